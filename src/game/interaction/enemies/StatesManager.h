/*
 * Holds at most one handler for a state and lets a single one be at work. SetState ends the
 * current handler with Dispose and then starts the next with Handle; AStateHandler ties a handler
 * to its state at compile time and gives it the view. The manager owns the handlers, which only
 * borrow the view.
 */
#pragma once

#include <memory>
#include <vector>

#include "ecs/model/EAiState.h"
#include "engine/base/Errors.h"
#include "engine/base/Format.h"

namespace ecs {
class GameEntity;
}

namespace game::interaction {

// Shows an enemy in one of its states.
class IStateHandler {
 public:
  virtual ~IStateHandler() = default;
  virtual ecs::EAiState State() const = 0;
  virtual void Handle(ecs::GameEntity& enemy) = 0;
  virtual void Dispose() {}  // the state is over
};

template <ecs::EAiState OfState, class View>
class AStateHandler : public IStateHandler {
 public:
  explicit AStateHandler(View& view) : _view(view) {}
  ecs::EAiState State() const final { return OfState; }

 protected:
  View& _view;
};

// Shows one state at a time. A state without a handler shows nothing.
class StatesManager {
 public:
  StatesManager& AddHandler(std::unique_ptr<IStateHandler> handler) {
    if (Find(handler->State()))
      throw engine::Error(
          engine::Format("[{0}] State handler {1} already added.", "StatesManager", handler->State()));
    _handlers.push_back(std::move(handler));
    return *this;
  }
  // Setting the same state again does nothing, so a motion isn't restarted. The old handler ends
  // before the new one starts: from Hide to Appear, the sinking timer is killed before the object
  // is activated.
  void SetState(ecs::GameEntity& enemy, ecs::EAiState state) {
    if (_current && _current->State() == state) return;
    Dispose();
    _current = Find(state);
    if (_current) _current->Handle(enemy);
  }
  void Dispose() {
    if (_current) _current->Dispose();
  }

 private:
  IStateHandler* Find(ecs::EAiState state) const {
    for (const auto& handler : _handlers)
      if (handler->State() == state) return handler.get();
    return nullptr;
  }

  std::vector<std::unique_ptr<IStateHandler>> _handlers;
  IStateHandler* _current = nullptr;
};

}  // namespace game::interaction
