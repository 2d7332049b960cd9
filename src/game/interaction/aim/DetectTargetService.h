#pragma once

#include "game/interaction/IDetectTargetService.h"
#include "game/interaction/aim/ADetectService.h"

namespace game::interaction {

// What a press would strike now. An enemy counts from as far as the weapon in hand reaches, so that its
// health is shown only when a blow can hurt it.
class DetectTargetService : public ADetectService, public IDetectTargetService {
 public:
  DetectTargetService(ecs::GameContext& game, ILinkedEntityRepository& entityRepository,
                      world::IRayCastProvider& rayCastProvider, const engine::scene::World& world);

  bool Detect(engine::Vector3 position, engine::Vector3 lookDirection) override;
  void RemoveFocusing() override;

 private:
  std::optional<float> ReachOfWeapon() const;  // empty without a weapon in hand
  bool IsTargetAlive() const;
  void AddFocusing(int objectId);

  std::optional<int> _last;
};

}  // namespace game::interaction
