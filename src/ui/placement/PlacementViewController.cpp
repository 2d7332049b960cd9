#include "ui/placement/PlacementViewController.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/action/DoPlacement.h"
#include "ecs/model/game/GameMode.h"

namespace ui::placement {

void PlacementViewController::Initialize() {
  _buttons.Add(View.ButtonInteract->Clicked().On([this] { OnInteract(); }));
  _buttons.Add(View.ButtonRight->Clicked().On([this] { _previewService.RotateRight(); }));
  _buttons.Add(View.ButtonLeft->Clicked().On([this] { _previewService.RotateLeft(); }));
  _buttons.Add(View.ButtonCancel->Clicked().On([this] { OnCancelPlacement(); }));
}

void PlacementViewController::OnInteract() {
  const ecs::GameMode mode = _game.gameMode().Value;
  if (mode == ecs::GameMode::Placement) _action.CreateEntity().AddDoPlacement(std::nullopt);
  if (mode == ecs::GameMode::EditPlacement) _action.CreateEntity().isEditPlacement(true);
}

// He may press twice before the window has closed.
void PlacementViewController::OnCancelPlacement() {
  if (_input.hasPlacementMode()) _input.RemovePlacementMode();
}

}  // namespace ui::placement
