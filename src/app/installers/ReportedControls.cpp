/*
 * Lists, for each panel, the controls whose use is reported, together with what is reported.
 * ReportedView calls the overload that fits its view whenever the controls are asked for, and the
 * list is built anew from the view's links. The full view classes are included here because the
 * header merely declares them. A new panel needs its overload declared in the header above
 * ReportedView, or the template may not find it.
 */
#include "app/installers/ReportedControls.h"

#include "app/loading/HomeController.h"
#include "ui/hud/interact/InteractView.h"
#include "ui/menu/MainMenuViewController.h"
#include "ui/menu/SettingsController.h"
#include "ui/placement/PlacementView.h"
#include "ui/rewards/GameResultView.h"
#include "ui/rewards/SpinnerView.h"

namespace app {

using analytics::events::SettingsAttribute;
using analytics::events::UiEventAttribute;

Controls ControlsOf(const ui::hud::InteractView& view) {
  // An entry holds the name of the view's member, the control itself, and the attribute with the
  // name for the report. The member's name and the reported name are independent: ButtonInventory
  // is reported as "open_inventory".
  return {{"ButtonInventory", view.ButtonInventory.Get(), UiEventAttribute{"open_inventory"}}};
}

Controls ControlsOf(const ui::placement::PlacementView& view) {
  return {{"ButtonInteract", view.ButtonInteract.Get(), UiEventAttribute{"placement_interact"}},
          {"ButtonCancel", view.ButtonCancel.Get(), UiEventAttribute{"placement_cancel"}}};
}

Controls ControlsOf(const HomeView& view) {
  return {{"Home", view.Home.Get(), UiEventAttribute{"home"}}};
}

Controls ControlsOf(const ui::menu::MainMenuView& view) {
  return {{"ButtonPlay", view.ButtonPlay.Get(), UiEventAttribute{"play_menu"}}};
}

Controls ControlsOf(const ui::menu::SettingsView& view) {
  // Switches carry a SettingsAttribute with the name of the setting, where buttons carry a
  // UiEventAttribute with the name of an event.
  return {{"ToggleMusic", view.ToggleMusic.Get(), SettingsAttribute{"music"}},
          {"ToggleSoundFx", view.ToggleSoundFx.Get(), SettingsAttribute{"soundFx"}},
          {"ToggleVibration", view.ToggleVibration.Get(), SettingsAttribute{"vibration"}}};
}

Controls ControlsOf(const ui::rewards::SpinnerView& view) {
  return {{"ButtonFree", view.ButtonFree.Get(), UiEventAttribute{"spinner_spin_free"}},
          {"ButtonSpin", view.ButtonSpin.Get(), UiEventAttribute{"spinner_spin_free"}},
          {"ButtonNoThanks", view.ButtonNoThanks.Get(), UiEventAttribute{"spinner_no_thanks"}},
          {"ButtonSpinAgain", view.ButtonSpinAgain.Get(), UiEventAttribute{"spinner_spin_again"}},
          {"ButtonWatchAndSpin", view.ButtonWatchAndSpin.Get(), UiEventAttribute{"spinner_spin_ads"}}};
}

Controls ControlsOf(const ui::rewards::GameResultView& view) {
  return {{"ButtonPlayAgain", view.ButtonPlayAgain.Get(), UiEventAttribute{"play_again_game_over"}},
          {"ButtonFreeSpin", view.ButtonFreeSpin.Get(), UiEventAttribute{"free_spin_game_over", true}},
          {"ButtonWatchAndSpin", view.ButtonWatchAndSpin.Get(), UiEventAttribute{"spin_ad_game_over", true}}};
}

Controls ControlsOf(const ui::rewards::GameResultDefeatView& view) {
  // The buttons match those of GameResultView, but the events end in "_defeat", so that reports
  // can tell the two panels apart: "play_again_game_over" becomes "play_again_game_over_defeat".
  return {{"ButtonPlayAgain", view.ButtonPlayAgain.Get(), UiEventAttribute{"play_again_game_over_defeat"}},
          {"ButtonFreeSpin", view.ButtonFreeSpin.Get(), UiEventAttribute{"free_spin_game_over_defeat", true}},
          {"ButtonWatchAndSpin", view.ButtonWatchAndSpin.Get(),
           UiEventAttribute{"spin_ad_game_over_defeat", true}}};
}

}  // namespace app
