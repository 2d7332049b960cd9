/*
 * Applies a frame's coin requests as one sum for each target and tells the signal bus of it. The
 * base class collects the requests and calls UpdateParameter.
 */
#pragma once

#include "ecs/model/action/ChangeCoins.h"
#include "ecs/model/game/Coins.h"
#include "engine/compose/SignalBus.h"
#include "game/items/changes/AChangeParameterSystem.h"
#include "game/world/GameSignals.h"

namespace game::items {

class ChangeCoinsSystem : public AChangeParameterSystem<ecs::action::ChangeCoinsComponent> {
 public:
  ChangeCoinsSystem(ecs::ActionContext& action, ecs::GameContext& game, engine::compose::SignalBus& signals)
      : AChangeParameterSystem(action, game, ecs::ActionMatcher::ChangeCoins(),
                               &ecs::ActionEntity::changeCoins),
        _signals(signals) {}

 private:
  void UpdateParameter(ecs::GameEntity& entity, const ecs::action::ChangeCoinsComponent& total) override {
    // The floor of 0 applies to the sum: with 10 coins, requests of -30 and +25 add up to -5 and
    // leave 5.
    entity.ReplaceCoins(std::max(0, entity.coins().Value + total.Delta));
    // When several requests were added up, Source is that of the first.
    _signals.Fire(signals::SignalChangeVirtualCurrencyBalance{
        .Currency = "Coins", .Delta = total.Delta, .Source = total.Source});
  }

  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
