/*
 * Creates the entity that all constructors here start from, with its identity, type, place,
 * rotation, parent and owner. They call it first and then add the components of their own kind to
 * the entity that it returns.
 */
#include "game/building/constructors/AConstructor.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Rotation.h"
#include "game/Kinds.h"

namespace game::building {

ecs::GameEntity& AConstructor::CreateStaticObject(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                                                  engine::Quaternion rotation) {
  ecs::GameEntity& object = _game.CreateEntity();
  object.AddUid(_uids.Next());
  object.AddObjectType(objectType);
  // The furniture container must exist by now, and so must the player, whose uid becomes the owner
  // below.
  object.AddParent(_game.furnitureContainerEntity()->uid().Value);
  object.AddPlace(place);
  object.AddRotation(rotation);
  object.AddOwner(_game.playerEntity()->uid().Value);
  object.isInstantiate(true);
  CompleteStructure(object);
  return object;
}

}  // namespace game::building
