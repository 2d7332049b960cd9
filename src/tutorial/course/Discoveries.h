#pragma once

#include <memory>
#include <vector>

#include "ecs/model/GameContext.h"
#include "ecs/model/ObjectType.h"
#include "engine/compose/SignalBus.h"
#include "tutorial/course/ETutorialType.h"
#include "tutorial/flow/ICondition.h"

namespace tutorial {

// Tells analytics when a new player opens a crate or uses up a tree or a boulder, which no lesson asks for.
class Discoveries {
 public:
  Discoveries(ecs::GameContext& game, engine::compose::SignalBus& signals) : _game(game), _signals(signals) {}

  void Watch();
  void Clear();

 private:
  void WatchHarvest(ETutorialType type, ecs::ObjectType resource);

  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
  std::vector<std::unique_ptr<ICondition>> _harvests;
  engine::Subscription _crates;
};

}  // namespace tutorial
