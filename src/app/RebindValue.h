#pragma once

#include <memory>

#include "engine/compose/Container.h"

namespace app {

// Lets a scene have a value of its own in the place of the one that is bound. The factory is asked when
// the value is first needed, and may answer null: then the usual one counts.
//
//   RebindValue<ISpinnerRewards>(menu, [](Container& services) { return … });
template <class Contract, class Factory>
void RebindValue(engine::compose::Container& scene, Factory factory) {
  Contract& usual = scene.Get<Contract>();
  scene.Unbind<Contract>();
  const auto own = std::make_shared<std::unique_ptr<Contract>>();
  scene.CachedFrom([&usual, own, factory](engine::compose::Container& services) -> Contract& {
    *own = factory(services);
    return *own ? **own : usual;
  });
}

}  // namespace app
