#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/Uid.h"
#include "game/interaction/interacted/InteractedSystem.h"
#include "game/items/IReceiptService.h"

namespace ecs {
class ActionContext;
}

namespace game::interaction {

// Each stroke puts what the resource gives into the bag, and wears out both tool and resource. The first
// thing is what one strikes it for, and whatever is worth as much. When none of that fits into the bag, the
// stroke gives nothing and does not count.
class HarvestInteractedSystem : public InteractedSystem {
 public:
  HarvestInteractedSystem(ecs::GameContext& game, ecs::ActionContext& action,
                          const items::IReceiptService& receiptService,
                          const core::settings::IObjectsSettingBase& objects)
      : InteractedSystem(game), _action(action), _receiptService(receiptService), _objects(objects) {}

 protected:
  bool Concerns(const ecs::GameEntity& thing) const override {
    return thing.hasObjectType() && thing.isResource() && thing.hasDurability();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> resources) override;

 private:
  void Strike(const ecs::GameEntity& resource, const ecs::GameEntity& tool);
  int GetWorth(const ecs::ItemVo& item) const;
  const ecs::GameEntity* FindToolInHands() const;

  ecs::ActionContext& _action;
  const items::IReceiptService& _receiptService;
  const core::settings::IObjectsSettingBase& _objects;
};

}  // namespace game::interaction
