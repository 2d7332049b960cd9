#pragma once

#include "game/interaction/interacted/InteractedSystem.h"
#include "game/items/IReceiptService.h"

namespace ecs {
class ActionContext;
}

namespace game::interaction {

// Each stroke puts what the resource gives into the bag, and wears out both tool and resource. When nothing
// of it fits into the bag, the stroke does not count.
class HarvestInteractedSystem : public InteractedSystem {
 public:
  HarvestInteractedSystem(ecs::GameContext& game, ecs::ActionContext& action,
                          const items::IReceiptService& receiptService)
      : InteractedSystem(game), _action(action), _receiptService(receiptService) {}

 protected:
  bool Concerns(const ecs::GameEntity& thing) const override {
    return thing.hasObjectType() && thing.isResource() && thing.hasDurability();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> resources) override;

 private:
  const ecs::GameEntity* FindToolInHands() const;

  ecs::ActionContext& _action;
  const items::IReceiptService& _receiptService;
};

}  // namespace game::interaction
