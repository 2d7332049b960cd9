#pragma once

#include "engine/entities/EntitySet.h"
#include "game/interaction/IDetectInteractableService.h"
#include "game/interaction/aim/ADetectService.h"

namespace ecs {
class ActionContext;
class ActionEntity;
}  // namespace ecs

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
  const ecs::GameEntity* FindTooFar() const override;

 private:
  bool AimsAtTarget();
  bool LooksTowardsTarget() const;
  void AddInteracting(int objectId);
  void RemoveInteracting();

  ecs::ActionContext& _action;
  const engine::entities::EntitySet<ecs::GameEntity> _targets;
  const engine::entities::EntitySet<ecs::ActionEntity> _uses;
  float _rayCastDistance;
  engine::Vector3 _eyes, _look;  // as of the last frame
  std::optional<int> _last;
  bool _hasTarget = false;
};

}  // namespace game::interaction
