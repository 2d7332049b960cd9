/*
 * Connects the panel with the game. The constructor binds the presses, so the links of the view
 * must be set by then, and Initialize later links the widgets to their entities. A press leaves a
 * request: a new input entity, a flag on the input context, another game mode, or a signal to open
 * a window. The widgets are not changed here by a press; they follow the entities.
 */
#include "ui/hud/interact/InteractViewController.h"

#include "core/signals/GameWindows.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/InputContext.h"

namespace ui::hud {

using engine::canvas::Button;
using signals::SignalOpenWindow;

InteractViewController::InteractViewController(InteractView& view, ecs::GameContext& game,
                                               ecs::InputContext& input, engine::compose::SignalBus& signals,
                                               IWeaponCrosshairHandler& weaponCrosshair)
    : UiController(view), _game(game), _input(input), _signals(signals), _weaponCrosshair(weaponCrosshair) {
  for (const auto& widget : {View.InteractLinkableButton, View.LeftInteractLinkableButton})
    _buttons.Add(widget->ButtonInteract->Clicked().On([this] { Interact(); }));

  const auto onClick = [this](const Button& button, void (InteractViewController::*call)()) {
    // The method pointer is captured by value, since the click comes long after this helper has
    // returned.
    _buttons.Add(button.Clicked().On([this, call] { (this->*call)(); }));
  };
  onClick(*View.ButtonInventory, &InteractViewController::OpenInventory);
  onClick(*View.ButtonCraft, &InteractViewController::OpenCraft);
  onClick(*View.EditPlacementView->ButtonEdit, &InteractViewController::StartPreEditPlacement);
  onClick(*View.EditPlacementView->ButtonClose, &InteractViewController::StopPreEditPlacement);
  _buttons.Add(View.ButtonSettings->Clicked().On(
      [this] { _signals.Fire(SignalOpenWindow::Build<windows::InGameSettingsWindow>()); }));
  // Jumps on the press, not on the release.
  _buttons.Add(engine::canvas::PointerTarget::Of(View.ButtonJump->Owner())
                   .On(engine::canvas::Gesture::Down, [this](const auto&) { OnJump(); }));
}

// The aim and game mode entities must exist before this call. Both buttons, the text and the
// crosshair follow the same aim, so they describe the same thing.
void InteractViewController::Initialize() {
  ecs::GameEntity& aim = *_game.interactInfoEntity();
  View.InteractLinkableButton->LinkTo(aim);
  View.LeftInteractLinkableButton->LinkTo(aim);
  View.InteractObjectText->LinkTo(aim);
  View.InteractCrosshair->LinkTo(aim);
  View.EditPlacementView->LinkTo(*_game.gameModeEntity());
  _weaponCrosshair.Initialize(View);
}

// The player may still aim at the handle after he has filled the burner in its window.
void InteractViewController::OnShow() {
  ecs::GameEntity* aim = _game.interactInfoEntity();
  // Unlike Initialize, this allows for a missing aim entity and then leaves the text alone.
  if (!aim) return;
  // Listen makes the text forget what it showed. While it remembers, OnInteractInfo returns early
  // for an equal value, and the processors would not look at the fuel again.
  View.InteractObjectText->LinkTo(*aim);
  // Listen clears the text without showing the present value, so that value is passed on by hand.
  View.InteractObjectText->OnInteractInfo(*aim, aim->interactInfo().Value);
}

void InteractViewController::Interact() {
  // Each press makes an entity of its own, so two presses leave two requests.
  _input.CreateEntity().isInteract(true);
}

void InteractViewController::OpenInventory() {
  if (!IsActive()) return;  // the second press of one frame: the bag lies over these buttons already
  _signals.Fire(SignalOpenWindow::Build<windows::EquipmentWindow>());
}

void InteractViewController::OpenCraft() {
  // A flag on the whole context: a second press before it is cleared adds nothing.
  _input.isOpenCraft(true);
}

void InteractViewController::OnJump() {
  _input.isJump(true);
}

void InteractViewController::StartPreEditPlacement() {
  // The edit view listens to the game mode and swaps its buttons itself.
  _game.ReplaceGameMode(ecs::GameMode::PreEditPlacement);
}

void InteractViewController::StopPreEditPlacement() {
  // Goes back to normal play whatever the mode was before choosing began.
  _game.ReplaceGameMode(ecs::GameMode::Game);
}

}  // namespace ui::hud
