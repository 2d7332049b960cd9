#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "ui/containers/IChestViewController.h"

// Opens the window of a container that the player has turned to.
namespace game::items {

class SignalOpenDropContainerSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalOpenDropContainerSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : ReactiveSystem(signal, {ecs::SignalMatcher::SignalOpenDropContainer().Added()}), _signals(signals) {}

 private:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.hasSignalOpenDropContainer() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> entities) override;

  engine::compose::SignalBus& _signals;
};

// Chests are stations too. The others come with what is made at them.
class SignalOpenStationSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalOpenStationSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals,
                          ui::containers::IChestViewController& chest)
      : ReactiveSystem(signal, {ecs::SignalMatcher::SignalOpenStation().Added()}),
        _signals(signals),
        _chest(chest) {}

 private:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.hasSignalOpenStation() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> entities) override;

  engine::compose::SignalBus& _signals;
  ui::containers::IChestViewController& _chest;
};

}  // namespace game::items
