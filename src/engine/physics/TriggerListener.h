#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/physics/Collider.h"
#include "engine/scene/Ref.h"

namespace engine::physics {

struct TriggerListenerSettings {
  std::vector<std::string> Layers;  // which colliders it notices; all when empty
};
MARKS(TriggerListenerSettings, {.MayMiss = true})
DESCRIBE(TriggerListenerSettings, Layers)

// Tells which colliders enter and leave the one of its object, solid or trigger, after each physics step.
class TriggerListener : public scene::Script {
 public:
  // Gets null for a collider that has been destroyed since it entered.
  using Call = std::function<void(Collider*)>;

  TriggerListener(IPhysics& physics, TriggerListenerSettings settings);

  // Colliders that are inside already are told as entering. One that is switched off or destroyed inside has
  // left. When the listener itself is switched off, all have left.
  Subscription Listen(Call entered, Call left);
  // At once, after things have been moved outside of the physics step.
  void Look();

  void OnCreated() override;
  void OnEnabled() override;
  void OnDisabled() override;

 private:
  struct Listener;

  void Tell(const std::vector<Collider*>& inside);

  IPhysics& _physics;
  TriggerListenerSettings _settings;
  Filter _noticed;
  std::vector<std::shared_ptr<Listener>> _listeners;
  Subscription _steps;
};

}  // namespace engine::physics
