/*
 * Carries out what the preview shows: a new object is made by the furniture factory, while a moved
 * one gets a new place and rotation. Both ways end in a signal entity, which
 * SignalPlaceObjectSystem passes on. A begun move remains set until EndPlacement.
 */
#include "game/building/placement/PlacementService.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/game/Hidden.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/signal/SignalPlaceObject.h"

namespace game::building {

// Hides the object while its preview is shown. At once, so that the preview finds its place free.
void PlacementService::BeginPlacementItemById(ecs::Uid uid) {
  // Kept even if there is no such entity. DoPlacement then returns an empty response and sends no
  // signal.
  _changePlaceObjectUid = uid;
  ecs::GameEntity* object = _game.GetEntityWithUid(uid);
  if (!object) return;
  object->isHidden(true);
  ecs::TellHidden(*object);
}

DoPlacementResponse PlacementService::DoPlacement() {
  if (!CanPlace()) return {};
  ecs::ObjectType type = _placementObject;
  const ecs::ConstructionPlace place = _previewService.Place();
  if (_changePlaceObjectUid) {
    ecs::GameEntity* object = _game.GetEntityWithUid(*_changePlaceObjectUid);
    if (!object) return {};
    Move(*object);
    // BeginPlacementItemById leaves _placementObject alone, so the type for the signal has to come
    // from the object.
    type = object->objectType().Value;
  } else {
    _furnitureFactory.Create(type, place, _previewService.Rotation());
  }
  _signal.CreateEntity().AddSignalPlaceObject(type, place);
  return {.ObjectType = type, .PlaceX = place.X, .PlaceY = place.Y, .PlaceZ = place.Z, .Success = true};
}

void PlacementService::Move(ecs::GameEntity& object) {
  object.isHidden(false);
  object.ReplacePlace(_previewService.Place());
  object.ReplaceRotation(_previewService.Rotation());
}

void PlacementService::EndPlacement() {
  _placementObject = ecs::ObjectType::None;
  _changePlaceObjectUid.reset();
}

}  // namespace game::building
