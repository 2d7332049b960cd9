#pragma once

#include "engine/base/Vector.h"

namespace ecs {
class GameEntity;
}

namespace game::interaction {

// Finds the thing that the player could take, open or use.
class IDetectInteractableService {
 public:
  virtual ~IDetectInteractableService() = default;
  virtual float RayCastDistance() const = 0;  // how far his hands reach
  virtual void SetRayCastDistance(float distance) = 0;

  // Asks what can be done with it, anew each frame. True while there is something.
  virtual bool Detect(engine::Vector3 position, engine::Vector3 lookDirection) = 0;
  // What he could take, open or use if he stood a few steps nearer. Null in a fight, and when an enemy or a
  // flying box is near his crosshair: then he means that.
  virtual const ecs::GameEntity* FindTooFar() const = 0;
};

}  // namespace game::interaction
