#pragma once

#include <optional>

#include "engine/compose/Container.h"

namespace scenarios {

// One object of each class for all helpers of a scenario, made at the first request. It needs neither an
// installer nor a running game.
class DependencyInjector {
 public:
  template <class T>
  static T& Resolve() {
    if (_components->List<T>().empty()) _components->Single<T>();
    return _components->Get<T>();
  }
  // Each Inject<T> leads to this one from now on. The caller keeps it.
  template <class T>
  static void ReplaceComponent(T& component) {
    _components->Unbind<T>();
    _components->Instance(component);
  }
  static void ClearCache() { _components.emplace("the scenario's helpers"); }

 private:
  static inline std::optional<engine::compose::Container> _components{std::in_place,
                                                                      "the scenario's helpers"};
};

// A field that leads to the shared T.
template <class T>
struct Inject {
  T* operator->() const { return &DependencyInjector::Resolve<T>(); }
};

}  // namespace scenarios
