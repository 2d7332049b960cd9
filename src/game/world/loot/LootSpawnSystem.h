#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/world/loot/ILootSpawnService.h"

namespace game::world {

// Puts loot on the new row of sand that appears ahead each time the ground is put back. The ground also moves
// while it slides, but that raises no event.
class LootSpawnSystem : public ecs::IInitializeSystem,
                        public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  LootSpawnSystem(ecs::GameContext& game, ILootSpawnService& loot)
      : ReactiveSystem(game, {ecs::GameMatcher::Position().Added()}), _loot(loot) {}

  void Initialize() override { _isArmed = false; }

 protected:
  bool Filter(ecs::GameEntity& entity) override { return entity.isGround() && !entity.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity>) override {
    // The first event comes from creating the ground.
    if (std::exchange(_isArmed, true)) _loot.SpawnLootOnMapRound();
  }

 private:
  ILootSpawnService& _loot;
  bool _isArmed = false;
};

}  // namespace game::world
