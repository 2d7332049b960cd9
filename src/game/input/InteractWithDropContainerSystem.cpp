/*
 * Turns a press on a drop container into an action entity that carries the container's uid.
 * Concerns also notes shots from a gun, and Answer uses them to keep a container with an owner
 * shut for as long as presses follow closely.
 */
#include "game/input/InteractWithDropContainerSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/InteractedWithDropContainer.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/game/ObjectType.h"
#include "game/items/EcsEquipmentUtils.h"

namespace game::input {

bool InteractWithDropContainerSystem::Concerns(const std::optional<ecs::InteractInfo>& aim) {
  if (!aim) return false;
  // Noted here and not in Answer, since a shot at anything but a container isn't the concern of
  // this system and never gets that far.
  if (aim->Type == ecs::InteractType::Weapon && items::HoldsGun(_game)) _shots.Press();
  const ecs::GameEntity* object = _game.GetEntityWithUid(ecs::GetInteractedObjectUid(aim->Parameters));
  return object && object->hasObjectType() && object->objectType().Value == ecs::ObjectType::DropContainer;
}

void InteractWithDropContainerSystem::Answer(const std::optional<ecs::InteractInfo>& aim) {
  const ecs::Uid container = ecs::GetInteractedObjectUid(aim->Parameters);
  const ecs::GameEntity& object = *_game.GetEntityWithUid(container);
  const bool isLeftOfEnemy = object.hasOwner() && object.owner().Uid != ecs::Uid::Empty;
  // The pause is 1 second: after a shot at 10.0 a press at 10.6 is used up without opening
  // anything, and the row then lasts until 11.6. Containers without an owner skip this test and
  // open at once.
  if (isLeftOfEnemy && _shots.Takes()) return;
  _action.CreateEntity().AddInteractedWithDropContainer(container);
}

}  // namespace game::input
