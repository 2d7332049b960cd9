/*
 * While the mode is PreEditPlacement, this filter claims whatever it is given, so even things that
 * can't be moved return true, but without being shown. In any other mode it returns false.
 */
#include "game/interaction/aim/InteractingPlacedObjectFilterSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Rotation.h"
#include "game/items/ActionExtensions.h"

namespace game::interaction {

bool InteractingPlacedObjectFilterSystem::Recognize(ecs::GameEntity& thing) {
  if (!IsMode(ecs::GameMode::PreEditPlacement)) return false;
  // An old interacting mark is taken off through a request.
  if (!thing.hasPlace() || thing.isBalloon()) {
    if (thing.isInteracting()) items::CreateRemoveInteracting(_action, thing.uid().Value);
    return true;
  }
  const ecs::ConstructionPlace place = thing.place().Value;
  if (_constructionsService.IsFloor(thing) && place.Y == 0) return true;

  // A thing that can't move is still shown, with canMove false.
  const ecs::ObjectType type = thing.objectType().Value;
  const bool canMove = _constructionsService.CanMove(type, place, thing.rotation().Value);
  thing.isEditingPlacement(true);
  Show(ecs::InteractType::PlacedObject, ecs::PlaceObjectInteractParameters{thing.uid().Value, type}, canMove);
  return true;
}

}  // namespace game::interaction
