#pragma once

#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "ecs/runtime/SystemKinds.h"
#include "engine/compose/Container.h"

namespace ecs {

// Where each subject registers its systems, under the names of the SystemList, which says when they run.
//
//   systems.Add<PlayerMoveFixedSystem>("PlayerMoveFixedSystem");
//   systems.Add<EngineTimeProvider, core::ITimeProvider>("EngineTimeProvider");   // others may ask for it
class SystemCatalog {
 public:
  template <class System, class... Contracts>
  void Add(std::string_view name) {
    AddBinder(name, [](engine::compose::Container& scene) {
      scene.Single<System>().template As<ISystem, System, Contracts...>();
    });
  }

  // Binds the systems in the order of the list.
  void BindAll(engine::compose::Container& scene) const;
  // Names in the list that nobody has written yet.
  std::vector<std::string_view> Missing() const;

 private:
  using Binder = void (*)(engine::compose::Container& scene);
  // Throws when the list has no such name, or it is taken.
  void AddBinder(std::string_view name, Binder binder);

  std::unordered_map<std::string_view, Binder> _binders;
};

}  // namespace ecs
