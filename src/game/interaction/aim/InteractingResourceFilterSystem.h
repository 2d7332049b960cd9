#pragma once

#include "core/settings/IToolForHarvestBase.h"
#include "game/interaction/aim/InteractingFilterSystem.h"

namespace game::interaction {

// Recognises trees, rocks and the like. If the player carries the tool for it, that is put into his hands.
class InteractingResourceFilterSystem : public InteractingFilterSystem {
 public:
  InteractingResourceFilterSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                  const core::settings::IToolForHarvestBase& tools)
      : InteractingFilterSystem(action, game), _action(action), _tools(tools) {}

 private:
  struct EquipToolResponse {
    ecs::ObjectType ToolType{};
    float DurabilityCoeff = -1;
    bool Success = false;
  };

  bool Recognize(ecs::GameEntity& thing) override;
  EquipToolResponse TryEquipToolForCollectResource(ecs::ObjectType resourceType);
  const ecs::GameEntity* FindCarried(ecs::ObjectType toolType) const;

  ecs::ActionContext& _action;
  const core::settings::IToolForHarvestBase& _tools;
};

}  // namespace game::interaction
