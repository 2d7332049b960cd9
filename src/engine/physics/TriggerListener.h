#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/physics/Collider.h"
#include "engine/scene/Ref.h"

namespace engine::physics {

struct TriggerListenerSettings {
  std::vector<std::string> Layers;  // whom it notices; without any, everybody
};
MARKS(TriggerListenerSettings, {.MayMiss = true})
DESCRIBE(TriggerListenerSettings, Layers)

// Tells who enters and leaves the collider of its object, solid or trigger, after each physics step.
class TriggerListener : public scene::Script {
 public:
  // Null for somebody who has been destroyed since he entered.
  using Call = std::function<void(Collider*)>;

  TriggerListener(IPhysics& physics, TriggerListenerSettings settings);

  // Who is inside already counts as entering. Whoever is switched off or destroyed inside has left, and all
  // have left when the listener itself is.
  Subscription Listen(Call entered, Call left);

  void OnCreated() override;
  void OnEnabled() override;
  void OnDisabled() override;

 private:
  struct Listener;

  void Look();
  void Tell(const std::vector<Collider*>& inside);

  IPhysics& _physics;
  TriggerListenerSettings _settings;
  Filter _noticed;
  std::vector<std::shared_ptr<Listener>> _listeners;
  Subscription _steps;
};

}  // namespace engine::physics
