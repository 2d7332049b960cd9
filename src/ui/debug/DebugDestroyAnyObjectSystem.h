/*
 * Writes a log line for a destroyed note; it only watches and changes no entity.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "engine/base/Log.h"
#include "engine/entities/ReactiveSystem.h"

namespace ui::debug {

// Logs when a note is destroyed, since quests depend on notes.
class DebugDestroyAnyObjectSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  explicit DebugDestroyAnyObjectSystem(ecs::GameContext& game)
      : ReactiveSystem(game, {ecs::GameMatcher::Destroyed().Added()}) {}

 protected:
  // Entities without a uid are passed over, and so is one that no longer carries the Destroyed
  // flag when this is asked.
  bool Filter(ecs::GameEntity& entity) override { return entity.hasUid() && entity.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> entities) override {
    for (const ecs::GameEntity& entity : entities)
      if (entity.hasNote()) engine::LogInfo("Note destroyed");
  }
};

}  // namespace ui::debug
