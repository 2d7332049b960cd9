/*
 * Declares the main menu's view and the controller behind its buttons. The view also lists its
 * texts with their localization keys, so the words can be set without the controller. The
 * controller reaches the match manager directly and the windows through the signal bus, and it
 * does nothing until Initialize is called.
 */
#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/TextView.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "game/world/IMatchManager.h"
#include "ui/framework/UiController.h"
#include "ui/framework/UiView.h"
#include "ui/localization/LocalizationSetter.h"

namespace ui::menu {

class MainMenuView : public UiView, public localization::ILocalizable {
 public:
  Link<engine::canvas::Button> ButtonPlay;
  Link<engine::canvas::Button> ButtonSpin;
  Link<engine::canvas::Button> ButtonSettings;
  Link<engine::canvas::TextView> TextPlay;
  Link<engine::canvas::TextView> TextSpin;

  // Pairs a text with its key. The settings button has no text in this view, so it has no entry.
  std::vector<localization::LocalizedText> LocalizedTexts() const override {
    return {{TextPlay.Get(), "Menu.Button.Play"}, {TextSpin.Get(), "Menu.Button.Spin"}};
  }
};
DESCRIBE_FIELDS(MainMenuView, ButtonPlay, ButtonSpin, ButtonSettings, TextPlay, TextSpin)

class MainMenuViewController : public UiController<MainMenuView>, public engine::compose::IInitializable {
 public:
  MainMenuViewController(MainMenuView& view, game::world::IMatchManager& matches,
                         engine::compose::SignalBus& signals)
      : UiController(view), _matches(matches), _signals(signals) {}

  void Initialize() override;

 private:
  game::world::IMatchManager& _matches;
  engine::compose::SignalBus& _signals;
  // Holds the click handlers, which capture the controller.
  engine::streams::Subscriptions _clicks;
};

}  // namespace ui::menu
