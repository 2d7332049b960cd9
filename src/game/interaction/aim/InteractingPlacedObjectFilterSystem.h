#pragma once

#include "game/building/IConstructionsService.h"
#include "game/interaction/aim/InteractingFilterSystem.h"

namespace game::interaction {

// Recognises built things, which can be moved, while the player chooses one. The balloon and the lowest floor
// stay in place. All else can't be used until he has chosen.
class InteractingPlacedObjectFilterSystem : public InteractingFilterSystem {
 public:
  InteractingPlacedObjectFilterSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                      const building::IConstructionsService& constructionsService)
      : InteractingFilterSystem(action, game), _action(action), _constructionsService(constructionsService) {}

 private:
  bool Recognize(ecs::GameEntity& thing) override;

  ecs::ActionContext& _action;
  const building::IConstructionsService& _constructionsService;
};

}  // namespace game::interaction
