#pragma once

#include "game/building/IConstructionsService.h"
#include "game/interaction/aim/InteractingFilterSystem.h"

namespace game::interaction {

// Recognises built things, which can be moved. The balloon and the lowest floor stay in place.
class InteractingPlacedObjectFilterSystem : public InteractingFilterSystem {
 public:
  InteractingPlacedObjectFilterSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                      const building::IConstructionsService& constructionsService)
      : InteractingFilterSystem(action, game), _constructionsService(constructionsService) {}

 private:
  bool Recognize(ecs::GameEntity& thing) override;

  const building::IConstructionsService& _constructionsService;
};

}  // namespace game::interaction
