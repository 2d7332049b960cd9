#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/SignalEntity.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "ui/hud/IDamageViewController.h"

namespace ecs {
class SignalContext;
}

namespace game::interaction {

// Shows the player who hits him, and tells others what he hits.
class SignalDamageSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalDamageSystem(ecs::SignalContext& signal, ecs::GameContext& game,
                     ui::hud::IDamageViewController& damageView, engine::compose::SignalBus& signals);

 protected:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.hasSignalDamage() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> hits) override;

 private:
  void Tell(const ecs::SignalEntity& hit, const ecs::GameEntity& player);

  ecs::GameContext& _game;
  ui::hud::IDamageViewController& _damageView;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
