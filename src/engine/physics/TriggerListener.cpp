/*
 * Tells listeners which colliders enter and leave the one on its own object. Each physics step
 * calls Look, which asks for the overlaps, and Tell compares them with what each listener knew
 * before.
 */
#include "engine/physics/TriggerListener.h"

#include <algorithm>

#include "engine/scene/World.h"

namespace engine::physics {

struct TriggerListener::Listener : Subscribed {
  Listener(Call entered, Call left) : Entered(std::move(entered)), Left(std::move(left)) {}
  Call Entered;
  Call Left;
  std::vector<scene::Ref<Collider>> Inside;
};

TriggerListener::TriggerListener(IPhysics& physics, TriggerListenerSettings settings)
    : _physics(physics), _settings(std::move(settings)) {}

Subscription TriggerListener::Listen(Call entered, Call left) {
  return Subscription(
      _listeners.emplace_back(std::make_shared<Listener>(std::move(entered), std::move(left))));
}

void TriggerListener::OnCreated() {
  // No names means every layer; otherwise the mask starts empty and gathers the named ones.
  scene::Layers::Mask layers = _settings.Layers.empty() ? ~scene::Layers::Mask{0} : 0;
  for (const std::string& name : _settings.Layers) layers |= Owner().Home().Layers().MaskOf({name});
  _noticed = {layers, Triggers::Hit, &Owner()};
}

void TriggerListener::OnEnabled() {
  _steps = _physics.OnStep().On([this] { Look(); });
}

void TriggerListener::OnDisabled() {
  _steps.End();
  // Whatever was inside counts as left once this is switched off.
  Tell({});
}

void TriggerListener::Look() {
  std::erase_if(_listeners, [](const auto& listener) { return !listener->Live; });
  if (_listeners.empty()) return;
  const Collider* own = Owner().Get<Collider>();
  const bool sees = own && own->IsEnabled();
  // Without an enabled collider nothing is inside, so all that was there leaves.
  Tell(sees ? _physics.AllOverlaps(own->Shape(), own->Place(), _noticed) : std::vector<Collider*>());
}

void TriggerListener::Tell(const std::vector<Collider*>& inside) {
  // Loops over a copy, as a callback may call Listen and change the list.
  for (const auto& listener : std::vector(_listeners)) {
    const auto before = std::exchange(listener->Inside, {inside.begin(), inside.end()});
    // From A and B to B and C: A left, then C entered. Live is asked each time because a callback
    // may end the subscription.
    for (const auto& one : before)
      if (listener->Live && std::find(inside.begin(), inside.end(), one.Get()) == inside.end())
        listener->Left(one.Get());
    for (Collider* one : inside)
      if (listener->Live && std::find(before.begin(), before.end(), one) == before.end())
        listener->Entered(one);
  }
}

}  // namespace engine::physics
