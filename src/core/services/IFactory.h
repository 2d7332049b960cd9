#pragma once

#include <memory>

#include "engine/compose/Container.h"

namespace core {

// Makes things whose class its user does not know. The game has no such factory yet.
template <class Contract, class... Parameters>
class IFactory {
 public:
  virtual ~IFactory() = default;
  virtual std::unique_ptr<Contract> Create(Parameters... parameters) = 0;
};

//   BindFactoryInterface<BeetleFactory, IEnemy, engine::Vector3>(scene);
template <class Factory, class Contract, class... Parameters>
auto BindFactoryInterface(engine::compose::Container& scene) {
  return scene.Single<Factory>().template As<IFactory<Contract, Parameters...>>();
}

}  // namespace core
