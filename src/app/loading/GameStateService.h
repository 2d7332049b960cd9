/*
 * Listens for the signals that pause the game or ask for a new one. A pause goes straight to the
 * bootstrap, while a new game first silences all noise and then waits for the end of the frame
 * before BeginAnew runs. Initialize must be called before any signal can have an effect.
 */
#pragma once

#include <vector>

#include "core/storage/IDao.h"
#include "core/storage/IPersistenceService.h"
#include "ecs/runtime/IBootstrap.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "engine/streams/Subscriptions.h"
#include "game/world/INoiseService.h"

namespace persistence {
// A declaration is enough, since the class holds just a reference to the store.
struct GameState;
}

namespace app {

// Pauses the main loop, or begins a new game, when a signal asks for it.
class GameStateService : public engine::compose::IInitializable, public engine::compose::IDisposable {
 public:
  GameStateService(ecs::IBootstrap& bootstrap, std::vector<core::IPersistenceService*> persistenceServices,
                   core::IDao<persistence::GameState>& gameState, game::world::INoiseService& noise,
                   engine::compose::SignalBus& signals, engine::streams::Scheduler& scheduler)
      : _bootstrap(bootstrap),
        _persistenceServices(std::move(persistenceServices)),
        _gameState(gameState),
        _noise(noise),
        _signals(signals),
        _scheduler(scheduler) {}

  void Initialize() override;
  void Dispose() override { _subscriptions.Dispose(); }

 private:
  // Removes the stored data and closes the windows before it resets the bootstrap, so that the new
  // world does not begin from the old save.
  void BeginAnew();

  ecs::IBootstrap& _bootstrap;
  std::vector<core::IPersistenceService*> _persistenceServices;
  core::IDao<persistence::GameState>& _gameState;
  game::world::INoiseService& _noise;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  // Also holds the wait for the end of the frame, not just the signals.
  engine::streams::Subscriptions _subscriptions;
};

}  // namespace app
