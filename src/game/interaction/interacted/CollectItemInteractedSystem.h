#pragma once

#include "ecs/model/Uid.h"
#include "game/TutorialState.h"
#include "game/interaction/interacted/InteractedSystem.h"

namespace ecs {
class ActionContext;
class SignalContext;
}  // namespace ecs
namespace core::settings {
class IEquipmentSlots;
}
namespace game::items {
class IContainerService;
}

namespace game::interaction {

// Picks things up. What does not fit into the bag is put on, if it can be worn and nothing of its kind is.
// For what a lesson sends the player for, the bag gets another slot: he could neither go on without it nor
// make a chest. All else stays where it lies.
class CollectItemInteractedSystem : public InteractedSystem {
 public:
  CollectItemInteractedSystem(ecs::GameContext& game, ecs::ActionContext& action, ecs::SignalContext& signal,
                              items::IContainerService& containers,
                              const core::settings::IEquipmentSlots& slots, const TutorialState& lessons)
      : InteractedSystem(game),
        _action(action),
        _signal(signal),
        _containers(containers),
        _slots(slots),
        _lessons(lessons) {}

 protected:
  bool Concerns(const ecs::GameEntity& thing) const override {
    return thing.hasObjectType() && (thing.isItem() || thing.isConsumable());
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> things) override;

 private:
  bool MustBePutOn(const ecs::GameEntity& thing) const;
  bool NeedsAnotherSlot(const ecs::GameEntity& thing) const;
  void AddSlot(ecs::Uid bag);
  void TakeAway(ecs::GameEntity& thing);

  ecs::ActionContext& _action;
  ecs::SignalContext& _signal;
  items::IContainerService& _containers;
  const core::settings::IEquipmentSlots& _slots;
  const TutorialState& _lessons;
};

}  // namespace game::interaction
