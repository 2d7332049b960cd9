#include "app/loading/GameStateService.h"

#include "core/signals/WindowSignals.h"
#include "game/world/GameSignals.h"

namespace app {

void GameStateService::Initialize() {
  _subscriptions.Add(_signals.On<signals::SignalNewGame>([this](const signals::SignalNewGame&) {
    _noise.DestroyAllNoise();
    // Waits for the end of the frame, because the request comes from a system of the old game.
    _subscriptions.Add(_scheduler.AtEndOfFrame([this] { BeginAnew(); }));
  }));
  _subscriptions.Add(_signals.On<signals::SignalPauseGame>(
      [this](const signals::SignalPauseGame& signal) { _bootstrap.Pause(signal.IsPaused); }));
}

void GameStateService::BeginAnew() {
  for (core::IPersistenceService* service : _persistenceServices) service->RemoveStored();
  _gameState.Remove();
  _signals.Fire(signals::SignalCloseAllWindows{});
  _bootstrap.Reset();
}

}  // namespace app
