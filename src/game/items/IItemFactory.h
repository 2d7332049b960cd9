/*
 * Offers a separate creation method for each group of objects. They return references, so a caller
 * has no null to test for.
 */
#pragma once

#include "ecs/model/ObjectType.h"

namespace ecs {
class GameEntity;
}

namespace game::items {

// Makes the bare entity of each group of objects.
class IItemFactory {
 public:
  virtual ~IItemFactory() = default;
  virtual ecs::GameEntity& CreateItem(ecs::ObjectType type) = 0;
  virtual ecs::GameEntity& CreateResource(ecs::ObjectType type) = 0;
  virtual ecs::GameEntity& CreateTool(ecs::ObjectType type) = 0;
  virtual ecs::GameEntity& CreateConsumable(ecs::ObjectType type) = 0;
  virtual ecs::GameEntity& CreateStructure(ecs::ObjectType type) = 0;
  virtual ecs::GameEntity& CreateStation(ecs::ObjectType type) = 0;
  // Crates and flying boxes take no type, so the caller has none to choose.
  virtual ecs::GameEntity& CreateDropContainer() = 0;
  virtual ecs::GameEntity& CreateFlyingBox() = 0;
};

}  // namespace game::items
