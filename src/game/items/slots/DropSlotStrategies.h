/*
 * Makes the drop rules for container, equipment and fuel slots, so that callers need not know what
 * each strategy depends on. Every call returns a new strategy, which takes its references straight
 * from here and does not refer back to this object.
 */
#pragma once

#include "game/items/IDropSlotStrategies.h"
#include "game/items/slots/ContainerDropSlotStrategy.h"
#include "game/items/slots/EquipmentDropStrategy.h"
#include "game/items/slots/FuelDropSlotStrategy.h"

namespace game::items {

class DropSlotStrategies : public IDropSlotStrategies {
 public:
  DropSlotStrategies(ecs::GameContext& game, ecs::ActionContext& action, ecs::SignalContext& signal,
                     const core::settings::IObjectsSettingBase& objects, IObjectFactory& factory,
                     engine::compose::SignalBus& signals)
      : _game(game),
        _action(action),
        _signal(signal),
        _objects(objects),
        _factory(factory),
        _signals(signals) {}

  std::shared_ptr<IDropSlotStrategy> ForContainer() const override {
    return std::make_shared<ContainerDropSlotStrategy>(_game, _action, _signal, _objects);
  }
  // The type is fixed for the strategy's lifetime, so each kind of body slot needs its own.
  std::shared_ptr<IDropSlotStrategy> ForEquipment(ecs::EEquipmentType type) const override {
    return std::make_shared<EquipmentDropStrategy>(_game, _action, _objects, _factory, type, _signals);
  }
  std::shared_ptr<IDropSlotStrategy> ForFuel() const override {
    return std::make_shared<FuelDropSlotStrategy>(_action);
  }

 private:
  // The strategies keep these references too, so the targets must outlive every strategy handed
  // out.
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  ecs::SignalContext& _signal;
  const core::settings::IObjectsSettingBase& _objects;
  IObjectFactory& _factory;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
