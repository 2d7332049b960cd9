/*
 * Takes a press that would otherwise do nothing or fire the weapon, if FindTooFar knows a thing
 * just out of reach, and answers it with a message. Concerns makes that choice, and Answer looks
 * the thing up again for its title.
 */
#include "game/input/InteractTooFarSystem.h"

#include "core/signals/MessageSignals.h"
#include "ecs/model/GameEntity.h"
#include "ecs/model/game/ObjectType.h"

namespace game::input {

bool InteractTooFarSystem::Concerns(const std::optional<ecs::InteractInfo>& aim) {
  return (!aim || aim->Type == ecs::InteractType::Weapon) && _interactables->FindTooFar();
}

void InteractTooFarSystem::Answer(const std::optional<ecs::InteractInfo>&) {
  // Needs no check for null, because Concerns lets a press through only when FindTooFar has found
  // something.
  const ecs::GameEntity& thing = *_interactables->FindTooFar();
  const bool hasName = thing.hasObjectType() && !thing.isInvisible();  // remains of enemies have none
  _signals.Fire(signals::SignalInfoMessage{
      hasName ? _objects.GetObject(thing.objectType().Value).Title + ": too far away" : "Too far away"});
}

}  // namespace game::input
