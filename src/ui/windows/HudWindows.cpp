/*
 * Fills the windows of play itself: the head-up display, placement, the end of the game and the
 * settings. A controller type may serve in several windows, as CoinsViewController does in the
 * display and at the end of the game. The calls run from the topmost panel down, so a new
 * controller needs a chosen place and not just a line at the end.
 */
#include "ui/diary/DiaryOpenViewController.h"
#include "ui/hud/GameEndedOnlyLabelViewController.h"
#include "ui/hud/InGameSettingsViewController.h"
#include "ui/hud/MoveViewController.h"
#include "ui/hud/TouchpadViewController.h"
#include "ui/hud/indicators/BackgroundViewController.h"
#include "ui/hud/indicators/BalloonFuelIndicatorViewController.h"
#include "ui/hud/indicators/CoinsViewController.h"
#include "ui/hud/indicators/DamageViewController.h"
#include "ui/hud/indicators/EnemyParametersViewController.h"
#include "ui/hud/indicators/LeaveAreaViewController.h"
#include "ui/hud/indicators/NoiseIndicatorViewController.h"
#include "ui/hud/indicators/PlayerExperienceViewController.h"
#include "ui/hud/indicators/VitalParametersViewController.h"
#include "ui/hud/interact/InteractViewController.h"
#include "ui/log/DisplayLogViewController.h"
#include "ui/log/InfoMessageViewController.h"
#include "ui/log/NarrativeTipViewController.h"
#include "ui/log/NotificationViewController.h"
#include "ui/markers/MarkerViewController.h"
#include "ui/messages/HintViewController.h"
#include "ui/placement/PlacementViewController.h"
#include "ui/quests/QuestViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

void GameHudWindow::AddControllers() {
  AddController<markers::MarkerViewController>();
  AddController<diary::DiaryOpenViewController>();
  AddController<log::NarrativeTipViewController>();
  AddController<hud::LeaveAreaViewController>();
  AddController<hud::VitalParametersViewController>();
  AddController<hud::NoiseIndicatorViewController>();
  AddController<hud::BalloonFuelIndicatorViewController>();
  AddController<messages::HintViewController>();
  AddController<hud::CoinsViewController>();
  AddController<quests::QuestViewController>();
  AddController<log::InfoMessageViewController>();
  AddController<hud::InteractViewController>();
  // It stands directly above TouchpadViewController, here as in PlacementWindow. Swapping the two
  // changes which of them is on top.
  AddController<hud::MoveViewController>();
  AddController<hud::TouchpadViewController>();
  AddController<hud::DamageViewController>();
  AddController<log::DisplayLogViewController>();
  AddController<log::NotificationViewController>();
  AddController<hud::PlayerExperienceViewController>();
  AddController<hud::EnemyParametersViewController>();
  // Last in the list and so beneath the other panels. A controller added after it would lie under
  // the background.
  AddController<hud::BackgroundViewController>();
}

void PlacementWindow::AddControllers() {
  // Five of these six panels also stand in GameHudWindow. Here the info message lies above the
  // vital parameters, while the display has them in the opposite order.
  AddController<log::NarrativeTipViewController>();
  AddController<log::InfoMessageViewController>();
  AddController<placement::PlacementViewController>();
  AddController<hud::VitalParametersViewController>();
  AddController<hud::MoveViewController>();
  AddController<hud::TouchpadViewController>();
}

void GameEndedWindow::AddControllers() {
  AddController<hud::GameEndedOnlyLabelViewController>();
  AddController<hud::CoinsViewController>();
}

void InGameSettingsWindow::AddControllers() {
  // The window is not marked IPlayed, so the game stands still while it is in front.
  AddController<hud::InGameSettingsViewController>();
}

}  // namespace ui::windows
