#pragma once

#include "core/storage/IDao.h"
#include "ecs/model/ActionContext.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "persistence/state/GameState.h"
#include "persistence/state/IAccess.h"

namespace persistence {

// Saves the game once for each request.
class SaveGameSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  SaveGameSystem(ecs::ActionContext& action, core::IDao<GameState>& store, IAccess<GameState>& access,
                 engine::compose::SignalBus& signals);

 protected:
  bool Filter(ecs::ActionEntity& request) override { return request.isSaveGame() && !request.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  core::IDao<GameState>& _store;
  IAccess<GameState>& _access;
  engine::compose::SignalBus& _signals;
};

}  // namespace persistence
