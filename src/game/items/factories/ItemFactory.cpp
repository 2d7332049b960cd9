/*
 * Builds entities for game objects in two steps. CreateObject gives a new entity its uid and its
 * type, and then a function for the kind of object adds the rest. A station is a structure with a
 * station type on top, while the drop container and the flying box have a fixed type.
 */
#include "game/items/factories/ItemFactory.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/Uid.h"
#include "game/Kinds.h"

namespace game::items {

using ecs::GameEntity;
using ecs::ObjectType;

GameEntity& ItemFactory::CreateObject(ObjectType type) {
  GameEntity& object = _game.CreateEntity();
  object.AddUid(_uids.Next());
  object.AddObjectType(type);
  return object;
}

GameEntity& ItemFactory::CreateItem(ObjectType type) {
  GameEntity& item = CreateObject(type);
  CompleteItem(item);
  return item;
}

GameEntity& ItemFactory::CreateResource(ObjectType type) {
  GameEntity& resource = CreateObject(type);
  CompleteResource(resource);
  return resource;
}

GameEntity& ItemFactory::CreateTool(ObjectType type) {
  GameEntity& tool = CreateObject(type);
  CompleteTool(tool);
  return tool;
}

GameEntity& ItemFactory::CreateConsumable(ObjectType type) {
  // The settings are read before the entity is created, so that a lookup that throws would leave
  // no half-made entity in the game. CreateStation keeps the same order.
  const core::settings::ConsumableObjectVo& effect = _consumables.GetConsumable(type);
  GameEntity& consumable = CreateObject(type);
  CompleteConsumable(consumable, effect);
  return consumable;
}

GameEntity& ItemFactory::CreateStructure(ObjectType type) {
  GameEntity& structure = CreateObject(type);
  CompleteStructure(structure);
  return structure;
}

GameEntity& ItemFactory::CreateStation(ObjectType type) {
  const ecs::StationType kind = _stations.GetStationSetting(type).StationType;
  GameEntity& station = CreateStructure(type);
  station.AddStation(kind);
  return station;
}

GameEntity& ItemFactory::CreateDropContainer() {
  GameEntity& container = CreateObject(ObjectType::DropContainer);
  CompleteDropContainer(container);
  return container;
}

GameEntity& ItemFactory::CreateFlyingBox() {
  GameEntity& box = CreateObject(ObjectType::FlyingBox);
  box.isFlyingBox(true);
  box.isInAir(true);
  box.isAimable(true);
  // Health and its maximum start equal, so the box begins undamaged.
  box.AddHealth(1.0f);
  box.AddMaxHealth(1.0f);
  return box;
}

}  // namespace game::items
