#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalOpenDropContainer.h"
#include "ecs/model/signal/SignalOpenStation.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "ui/containers/IChestViewController.h"
#include "ui/crafting/ICraftWindows.h"
#include "ui/fuel/IFuelBurnerViewController.h"

// Opens the window of the container that the player has interacted with.
namespace game::items {

class SignalOpenDropContainerSystem : public ecs::RequestSystem<&ecs::SignalEntity::signalOpenDropContainer> {
 public:
  SignalOpenDropContainerSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : RequestSystem(signal, ecs::SignalMatcher::SignalOpenDropContainer()), _signals(signals) {}

 private:
  void CarryOut(const Request& request) override;

  engine::compose::SignalBus& _signals;
};

// Opens the window of a station. Chests, the burner and the player's hands are stations, too.
class SignalOpenStationSystem : public ecs::RequestSystem<&ecs::SignalEntity::signalOpenStation> {
 public:
  SignalOpenStationSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals,
                          ui::containers::IChestViewController& chest,
                          ui::fuel::IFuelBurnerViewController& burner, ui::crafting::ICraftWindows& crafts)
      : RequestSystem(signal, ecs::SignalMatcher::SignalOpenStation()),
        _signals(signals),
        _chest(chest),
        _burner(burner),
        _crafts(crafts) {}

 private:
  void CarryOut(const Request& station) override;

  engine::compose::SignalBus& _signals;
  ui::containers::IChestViewController& _chest;
  ui::fuel::IFuelBurnerViewController& _burner;
  ui::crafting::ICraftWindows& _crafts;
};

}  // namespace game::items
