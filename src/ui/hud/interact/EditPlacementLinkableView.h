/*
 * The game mode decides which of two buttons is visible. The first value, later changes and Reset
 * all go through Apply, so the buttons and the hint can't disagree. Clicks are handled by
 * InteractViewController, which changes the game mode, and that change comes back here as an
 * event.
 */
#pragma once

#include "ecs/model/game/GameMode.h"
#include "engine/canvas/Button.h"
#include "ui/framework/GameLinkableUiView.h"

namespace ui::hud {

// Lets the player choose something that he has built, to move it.
class EditPlacementLinkableView : public GameLinkableUiView, public ecs::game::IGameModeListener {
 public:
  Link<engine::canvas::Button> ButtonEdit;
  Link<engine::canvas::Button> ButtonClose;
  Link<engine::scene::Object> TextEditObjectPlace;  // says what to do now

  void OnCreated() override { TextEditObjectPlace->SetActive(false); }
  void OnGameMode(ecs::GameEntity&, ecs::GameMode value) override { Apply(value); }
  // Without a link, the view looks as in normal play: the edit button is visible, the close button
  // and the hint are not.
  void Reset() override { Apply(ecs::GameMode::Game); }

 protected:
  void Listen(ecs::GameEntity& mode) override {
    _change = mode.SubscribeGameModeListener(*this);
    // The mode may have been set long before, so its present value is applied at once.
    Apply(mode.gameMode().Value);
  }
  void Unlisten(ecs::GameEntity&) override { _change.End(); }

 private:
  void Apply(ecs::GameMode mode) {
    // Every mode but PreEditPlacement counts as not choosing, and shows the edit button.
    const bool isChoosing = mode == ecs::GameMode::PreEditPlacement;
    ButtonEdit->Owner().SetActive(!isChoosing);
    ButtonClose->Owner().SetActive(isChoosing);
    TextEditObjectPlace->SetActive(isChoosing);
  }

  engine::Subscription _change;
};
DESCRIBE_FIELDS(EditPlacementLinkableView, ButtonEdit, ButtonClose, TextEditObjectPlace)

}  // namespace ui::hud
