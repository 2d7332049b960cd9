#pragma once

#include "game/interaction/IDetectInteractableService.h"
#include "game/interaction/aim/ADetectService.h"

namespace ecs {
class ActionContext;
}

namespace game::interaction {

// While the player aims his weapon at an enemy or a flying box, only what is exactly under the crosshair
// counts: a shot just past the balloon's handle would pull it.
class DetectInteractableService : public ADetectService, public IDetectInteractableService {
 public:
  DetectInteractableService(ecs::GameContext& game, ecs::ActionContext& action,
                            ILinkedEntityRepository& entityRepository,
                            world::IRayCastProvider& rayCastProvider, const engine::scene::World& world,
                            float rayCastDistance);

  float RayCastDistance() const override { return _rayCastDistance; }
  void SetRayCastDistance(float distance) override { _rayCastDistance = distance; }
  bool Detect(engine::Vector3 position, engine::Vector3 lookDirection) override;

 private:
  bool AimsAtTarget(engine::Vector3 position, engine::Vector3 lookDirection);
  void AddInteracting(int objectId);
  void RemoveInteracting();

  ecs::ActionContext& _action;
  float _rayCastDistance;
  std::optional<int> _last;
  bool _hasTarget = false;
};

}  // namespace game::interaction
