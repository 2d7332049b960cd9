#pragma once

#include <string_view>
#include <unordered_map>

#include "ecs/runtime/SystemKinds.h"
#include "engine/compose/Container.h"
#include "engine/compose/TypeInfo.h"

namespace ecs {

// Where each subject registers its systems. The SystemList names their classes in the order in which they
// run.
//
//   systems.Add<PlayerMoveFixedSystem>();
//   systems.Add<EngineTimeProvider, core::ITimeProvider>();   // others may ask for it
class SystemCatalog {
 public:
  template <class System, class... Contracts>
  void Add() {
    constexpr std::string_view name = engine::compose::TypeInfoOf<System>.Name;
    AddBinder(name.substr(name.rfind(':') + 1), [](engine::compose::Container& scene) {
      scene.Single<System>().template As<ISystem, System, Contracts...>();
    });
  }

  // Binds the systems in the order of the list.
  void BindAll(engine::compose::Container& scene) const;
  // Throws an Error that names the systems of the list that have no class here.
  void RequireAll() const;

 private:
  using Binder = void (*)(engine::compose::Container& scene);
  // Throws when the list has no such name, or it is taken.
  void AddBinder(std::string_view name, Binder binder);

  std::unordered_map<std::string_view, Binder> _binders;
};

}  // namespace ecs
