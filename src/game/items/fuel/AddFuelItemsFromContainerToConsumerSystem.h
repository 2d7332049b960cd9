#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/AddFuelItemsFromContainerToConsumer.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"

namespace ecs {
class GameContext;
class GameEntity;
class SignalContext;
}  // namespace ecs

namespace game::items {

// Fills a burner from the bag at one press. When no open slot takes any of it, the player is offered another
// one. When all slots are unlocked and filled, and he has no fuel, he is offered some. A full burner says
// that it is full.
class AddFuelItemsFromContainerToConsumerSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::addFuelItemsFromContainerToConsumer> {
 public:
  AddFuelItemsFromContainerToConsumerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                            ecs::SignalContext& signal,
                                            const core::settings::IObjectsSettingBase& objects,
                                            engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::AddFuelItemsFromContainerToConsumer()),
        _action(action),
        _game(game),
        _signal(signal),
        _objects(objects),
        _signals(signals) {}

 private:
  using Stacks = std::vector<const ecs::GameEntity*>;

  void CarryOut(const Request& request) override;
  Stacks FindFuel(ecs::Uid container) const;  // the stack with most fuel first
  // Leaves what the burner has room for, at least for one piece.
  void RemoveTooLarge(Stacks& fuel, ecs::Uid burner) const;
  // Whether an open slot is empty, or holds what is in one of the stacks.
  bool HasSlotFor(const Stacks& fuel, ecs::Uid burner) const;
  void Distribute(Stacks fuel, ecs::Uid burner);
  void OfferToUnlock(const Request& request, const ecs::GameEntity& slot);
  void OfferFuel(ecs::Uid burner);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  const core::settings::IObjectsSettingBase& _objects;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
