/*
 * Declares the system that answers the request for a fuel hint. React works when the signal entity
 * appears, while AddFuel works later from the hint's callback, which is why the system keeps all
 * its contexts as members.
 */
#pragma once

#include "core/services/HintTexts.h"
#include "ecs/model/SignalEntity.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
// Forward declarations are enough, as the contexts are held only by reference here.
class ActionContext;
class GameContext;
class SignalContext;
}  // namespace ecs

namespace game::interaction {

// Tells the player that the burner is empty, and offers to fill it from his bag.
class SignalDisplayOutOfFuelHintSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalDisplayOutOfFuelHintSystem(ecs::SignalContext& signal, ecs::GameContext& game,
                                   ecs::ActionContext& action, engine::compose::SignalBus& signals);

 protected:
  // Lets through only entities that still carry the flag and are not yet spent.
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.isSignalDisplayOutOfFuelHint() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> hints) override;

 private:
  void AddFuel();

  ecs::SignalContext& _signal;
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  engine::compose::SignalBus& _signals;
  // Looked up once at construction and held by reference, so the texts must stay alive as long as
  // the system.
  const core::HintTexts& _texts = core::HintTexts::GetTexts(core::EHintType::AddFuel);
};

}  // namespace game::interaction
