/*
 * Holds what is needed to pause the game or begin it again: the loop behind IBootstrap, the
 * windows, the stored GameState, the persistence services, the noise service, the signals and the
 * scheduler. The constructor only stores these; Initialize comes after it, and Dispose ends what
 * _subscriptions holds.
 */
#pragma once

#include <vector>

#include "ecs/runtime/IBootstrap.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "engine/streams/Subscriptions.h"
#include "game/world/INoiseService.h"
#include "persistence/local/IDao.h"
#include "persistence/local/IPersistenceService.h"
#include "ui/framework/IWindowsController.h"

namespace persistence {
// A declaration is enough here, because the class holds only a reference to the IDao of this type.
struct GameState;
}

namespace ecs {

// Turns the wish to pause, or to begin again, into calls of the main loop.
class GameStateService : public engine::compose::IInitializable, public engine::compose::IDisposable {
 public:
  GameStateService(ui::IWindowsController& windows, IBootstrap& bootstrap,
                   std::vector<persistence::IPersistenceService*> persistenceServices,
                   persistence::IDao<persistence::GameState>& gameState, game::world::INoiseService& noise,
                   engine::compose::SignalBus& signals, engine::streams::Scheduler& scheduler)
      : _windows(windows),
        _bootstrap(bootstrap),
        _persistenceServices(std::move(persistenceServices)),
        _gameState(gameState),
        _noise(noise),
        _signals(signals),
        _scheduler(scheduler) {}

  void Initialize() override;
  // Ends the subscriptions only. The collaborators are borrowed, and nothing here deletes them.
  void Dispose() override { _subscriptions.Dispose(); }

 private:
  void BeginAnew();

  // The references cannot be rebound, so their targets must outlive this service.
  ui::IWindowsController& _windows;
  IBootstrap& _bootstrap;
  // The list itself belongs to this service, the services it points to do not.
  std::vector<persistence::IPersistenceService*> _persistenceServices;
  persistence::IDao<persistence::GameState>& _gameState;
  game::world::INoiseService& _noise;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  engine::streams::Subscriptions _subscriptions;
};

}  // namespace ecs
