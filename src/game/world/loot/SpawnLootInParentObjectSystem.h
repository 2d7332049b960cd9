#pragma once

#include "core/settings/ILootReplacementBase.h"
#include "ecs/model/GameEntity.h"
#include "ecs/model/SpawnPointVo.h"
#include "ecs/model/Uid.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/items/IObjectFactory.h"
#include "game/items/IObjectService.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// Puts loot on the places that oases and groups of rocks have for it. The loot leaves the map with them.
class SpawnLootInParentObjectSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  SpawnLootInParentObjectSystem(ecs::GameContext& game, items::IObjectService& objects,
                                items::IObjectFactory& factory,
                                const core::settings::ILootReplacementBase& replacements);

 protected:
  bool Filter(ecs::GameEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> parents) override;

 private:
  void Fill(const ecs::SpawnPointVo& point, ecs::Uid parent);

  items::IObjectService& _objects;
  items::IObjectFactory& _factory;
  const core::settings::ILootReplacementBase& _replacements;
};

}  // namespace game::world
