#pragma once

#include <map>
#include <vector>

#include "engine/base/Errors.h"

namespace core {

template <class Owner, class Key>
class IFsmState {
 public:
  virtual ~IFsmState() = default;
  virtual Key State() const = 0;
  virtual void Enter(Owner& owner) = 0;
  virtual void Execute(Owner& owner) = 0;
  virtual void Exit(Owner& owner) = 0;
};

// Holds the states, and calls them in order at a change. The current state is kept by its owner. The game has
// no states of this kind yet.
template <class Owner, class Key>
class StateMachine {
 public:
  explicit StateMachine(const std::vector<IFsmState<Owner, Key>*>& states) {
    for (auto* state : states)
      if (!_states.emplace(state->State(), state).second)
        throw engine::ArgumentError("An item with the same key has already been added.");
  }

  void Execute(const Key& current, const Key& next, Owner& owner) {
    auto& state = At(next);
    if (!(current == next)) {
      At(current).Exit(owner);
      state.Enter(owner);
    }
    state.Execute(owner);
  }

 private:
  IFsmState<Owner, Key>& At(const Key& key) {
    const auto state = _states.find(key);
    if (state == _states.end()) throw engine::Error("The given key was not present in the dictionary.");
    return *state->second;
  }

  std::map<Key, IFsmState<Owner, Key>*> _states;
};

}  // namespace core
