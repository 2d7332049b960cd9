/*
 * Turns presses on the placement buttons into rotations of the preview, action entities and the
 * end of placement mode. Cancelling only removes the mode from the input context. The window is
 * asked to close when SignalBuildingEnded arrives, and if it is closed from elsewhere, the mode is
 * removed in turn.
 */
#include "ui/placement/PlacementViewController.h"

#include "core/signals/WindowSignals.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/action/DoPlacement.h"
#include "ecs/model/game/GameMode.h"
#include "game/HudSignals.h"
#include "ui/framework/IWindow.h"

namespace ui::placement {

void PlacementViewController::Initialize() {
  _watched.Add(View.ButtonInteract->Clicked().On([this] { OnInteract(); }));
  _watched.Add(View.ButtonRight->Clicked().On([this] { _previewService.RotateRight(); }));
  _watched.Add(View.ButtonLeft->Clicked().On([this] { _previewService.RotateLeft(); }));
  _watched.Add(View.ButtonCancel->Clicked().On([this] { OnCancelPlacement(); }));
  _watched.Add(_signals.On<signals::SignalBuildingEnded>(
      [this](const auto&) { _signals.Fire(signals::SignalCloseWindowOf{this}); }));
  // Death closes all windows. Building mode must end with this one.
  _watched.Add(_signals.On<signals::SignalCloseWindow>([this](const signals::SignalCloseWindow& closed) {
    // The signal also comes for other windows, and those must not end placement.
    if (closed.Window->Name() == "Placement") OnCancelPlacement();
  }));
}

void PlacementViewController::OnShow() {
  // Read at each showing, since the same window serves both Placement and EditPlacement.
  View.HowToGoOn->SetActive(_game.gameMode().Value == ecs::GameMode::Placement);
}

void PlacementViewController::OnInteract() {
  // The mode decides which request is created; in other modes a press does nothing.
  const ecs::GameMode mode = _game.gameMode().Value;
  if (mode == ecs::GameMode::Placement) _action.CreateEntity().AddDoPlacement(std::nullopt);
  if (mode == ecs::GameMode::EditPlacement) _action.CreateEntity().isEditPlacement(true);
}

// Building mode may have ended already, as after a second press before the window has closed.
void PlacementViewController::OnCancelPlacement() {
  if (_input.hasPlacementMode()) _input.RemovePlacementMode();
}

}  // namespace ui::placement
