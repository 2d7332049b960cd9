#include "game/input/InteractWithDropContainerSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/InteractedWithDropContainer.h"
#include "ecs/model/game/ObjectType.h"

namespace game::input {

bool InteractWithDropContainerSystem::Concerns(const std::optional<ecs::InteractInfo>& aim) {
  if (!aim) return false;
  const ecs::GameEntity* object = _game.GetEntityWithUid(ecs::GetInteractedObjectUid(aim->Parameters));
  return object && object->hasObjectType() && object->objectType().Value == ecs::ObjectType::DropContainer;
}

void InteractWithDropContainerSystem::Answer(const std::optional<ecs::InteractInfo>& aim) {
  _action.CreateEntity().AddInteractedWithDropContainer(ecs::GetInteractedObjectUid(aim->Parameters));
}

}  // namespace game::input
