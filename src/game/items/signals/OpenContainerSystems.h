#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "ui/containers/IChestViewController.h"
#include "ui/crafting/ICraftWindows.h"
#include "ui/fuel/IFuelBurnerViewController.h"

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

// Chests and the burner are stations too, and so are the player's hands.
class SignalOpenStationSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalOpenStationSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals,
                          ui::containers::IChestViewController& chest,
                          ui::fuel::IFuelBurnerViewController& burner,
                          ui::crafting::ICraftWindows& crafts)
      : ReactiveSystem(signal, {ecs::SignalMatcher::SignalOpenStation().Added()}),
        _signals(signals),
        _chest(chest),
        _burner(burner),
        _crafts(crafts) {}

 private:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.hasSignalOpenStation() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> entities) override;

  engine::compose::SignalBus& _signals;
  ui::containers::IChestViewController& _chest;
  ui::fuel::IFuelBurnerViewController& _burner;
  ui::crafting::ICraftWindows& _crafts;
};

}  // namespace game::items
