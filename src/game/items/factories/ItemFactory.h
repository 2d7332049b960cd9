/*
 * Makes one new entity per call, with a method for each kind of object. The methods share
 * CreateObject, which draws the uid, so an entity has its identity and type before anything else
 * is added. Consumables and stations also need their settings.
 */
#pragma once

#include "core/settings/IConsumableObjectsBase.h"
#include "core/settings/IStationsSettingBase.h"
#include "game/items/IItemFactory.h"

namespace ecs {
class GameContext;
class UidGenerator;
}  // namespace ecs

namespace game::items {

class ItemFactory : public IItemFactory {
 public:
  ItemFactory(ecs::GameContext& game, ecs::UidGenerator& uids,
              const core::settings::IConsumableObjectsBase& consumables,
              const core::settings::IStationsSettingBase& stations)
      : _game(game), _uids(uids), _consumables(consumables), _stations(stations) {}

  ecs::GameEntity& CreateItem(ecs::ObjectType type) override;
  ecs::GameEntity& CreateResource(ecs::ObjectType type) override;
  ecs::GameEntity& CreateTool(ecs::ObjectType type) override;
  ecs::GameEntity& CreateConsumable(ecs::ObjectType type) override;
  ecs::GameEntity& CreateStructure(ecs::ObjectType type) override;
  ecs::GameEntity& CreateStation(ecs::ObjectType type) override;
  // Neither this nor the next method takes a type, because each makes just one.
  ecs::GameEntity& CreateDropContainer() override;
  ecs::GameEntity& CreateFlyingBox() override;

 private:
  ecs::GameEntity& CreateObject(ecs::ObjectType type);

  // All four are held by reference and must outlive the factory.
  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  const core::settings::IConsumableObjectsBase& _consumables;
  const core::settings::IStationsSettingBase& _stations;
};

}  // namespace game::items
