/*
 * Keeps the building preview in step with the game mode: it is shown anew in each frame of the two
 * placement modes and hidden once on leaving them. What is shown is either a new object or one
 * being moved.
 */
#include "game/interaction/aim/DetectPlacementForObjectSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Offset.h"
#include "ecs/model/game/Rotation.h"

namespace game::interaction {

void DetectPlacementForObjectSystem::Execute() {
  // Without a game mode the game counts as being in placement, so the preview is shown.
  const ecs::GameMode mode = _game.hasGameMode() ? _game.gameMode().Value : ecs::GameMode::Placement;
  if (mode == ecs::GameMode::Placement || mode == ecs::GameMode::EditPlacement) {
    ShowPreview();
  } else if (_isShowPreview) {
    _isShowPreview = false;
    _previewService.Hide();
  }
}

void DetectPlacementForObjectSystem::ShowPreview() {
  const ecs::GameEntity* camera = _game.cameraEntity();
  if (!camera || !camera->hasOffset()) return;
  // Takes the camera's offset back out: a camera at height 5 with an offset of 3 gives a view from
  // 2.
  const engine::Vector3 viewPosition = camera->position().Value - camera->offset().Value;
  const engine::Quaternion viewRotation = camera->rotation().Value;

  const auto movedUid = _placementService.ChangePlaceObjectUid();
  if (!movedUid) {
    _previewService.Show(_placementService.PlacementObject(), viewPosition, viewRotation, {}, {});
  } else if (const ecs::GameEntity* moved = _game.GetEntityWithUid(*movedUid)) {
    _previewService.Show(moved->objectType().Value, viewPosition, viewRotation, moved->rotation().Value,
                         movedUid);
  }
  _isShowPreview = true;
}

}  // namespace game::interaction
