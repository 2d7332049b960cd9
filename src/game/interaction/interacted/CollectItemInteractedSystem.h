#pragma once

#include "game/interaction/interacted/InteractedSystem.h"

namespace ecs {
class ActionContext;
}
namespace core::settings {
class IEquipmentSlots;
}
namespace game::items {
class IContainerService;
}

namespace game::interaction {

// Picks things up. What does not fit into the bag is put on, if it can be worn and nothing of its kind is.
// All else stays where it lies.
class CollectItemInteractedSystem : public InteractedSystem {
 public:
  CollectItemInteractedSystem(ecs::GameContext& game, ecs::ActionContext& action,
                              items::IContainerService& containers,
                              const core::settings::IEquipmentSlots& slots)
      : InteractedSystem(game), _action(action), _containers(containers), _slots(slots) {}

 protected:
  bool Concerns(const ecs::GameEntity& thing) const override {
    return thing.hasObjectType() && (thing.isItem() || thing.isConsumable());
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> things) override;

 private:
  bool MustBePutOn(const ecs::GameEntity& thing) const;
  void TakeAway(ecs::GameEntity& thing);

  ecs::ActionContext& _action;
  items::IContainerService& _containers;
  const core::settings::IEquipmentSlots& _slots;
};

}  // namespace game::interaction
