#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/streams/Scheduler.h"
#include "game/world/loot/ILootSpawnService.h"

namespace game::world {

// A new game begins with loot all over the map; a saved one has its own.
class LootInitializeSystem : public ecs::IInitializeSystem {
 public:
  LootInitializeSystem(ecs::GameContext& game, ILootSpawnService& loot, engine::streams::Scheduler& scheduler)
      : _game(game), _loot(loot), _scheduler(scheduler) {}

  void Initialize() override {
    _filling = {};
    if (_game.isLoaded()) return;
    // The ground gets its objects in the next frame, and loot lies on them.
    _filling = _scheduler.AfterFrames(2, [this] { _loot.InitLoot(); });
  }

 private:
  ecs::GameContext& _game;
  ILootSpawnService& _loot;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _filling;
};

}  // namespace game::world
