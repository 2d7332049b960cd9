#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalDamage.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "ui/hud/IDamageViewController.h"

namespace game::interaction {

// Shows the player who hits him, and tells others what he hits.
class SignalDamageSystem : public ecs::RequestSystem<&ecs::SignalEntity::signalDamage> {
 public:
  SignalDamageSystem(ecs::SignalContext& signal, ecs::GameContext& game,
                     ui::hud::IDamageViewController& damageView, engine::compose::SignalBus& signals)
      : RequestSystem(signal, ecs::SignalMatcher::SignalDamage()),
        _game(game),
        _damageView(damageView),
        _signals(signals) {}

 private:
  void CarryOut(const Request& damage) override;

  ecs::GameContext& _game;
  ui::hud::IDamageViewController& _damageView;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
