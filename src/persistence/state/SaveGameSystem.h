/*
 * A reactive system that is triggered by added save requests, filters out those already handled,
 * and passes the rest to a saver that it refers to but does not own.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "persistence/state/GameSaver.h"

namespace persistence {

// Saves the game once for each request.
class SaveGameSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  SaveGameSystem(ecs::ActionContext& action, GameSaver& saver, engine::compose::SignalBus& signals);

 protected:
  // React marks a request as destroyed, so the second test keeps it from being saved again.
  bool Filter(ecs::ActionEntity& request) override { return request.isSaveGame() && !request.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  GameSaver& _saver;
  engine::compose::SignalBus& _signals;
};

}  // namespace persistence
