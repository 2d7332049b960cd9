/*
 * Decides what the player is offered for the thing he looks at. Each filter tests for one kind of
 * thing, marks it as being interacted with and publishes the kind of interaction with the data it
 * needs. Returning true ends the search, while false leaves the request to the filters after it;
 * the last system here clears what nobody took.
 */
#include "game/interaction/aim/InteractingFilters.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/UseHandle.h"
#include "game/items/IUseHandler.h"

namespace game::interaction {

using ecs::GameEntity;
using ecs::GameMode;
using ecs::InteractType;

bool InteractingPlacementFilterSystem::Recognize(GameEntity& thing) {
  // In placement mode the kind of thing does not matter, so this test has to come before the
  // others: a station is then offered for placement and not for use.
  if (!IsMode(GameMode::Placement)) return false;
  thing.isInteracting(true);
  Show(InteractType::Placement,
       ecs::PlacementInteractParameters{thing.uid().Value, thing.objectType().Value});
  return true;
}

bool InteractingStationFilterSystem::Recognize(GameEntity& thing) {
  // While placed things are being chosen for editing, a station is refused here, which leaves it
  // to later filters.
  if (!thing.hasStation() || IsMode(GameMode::PreEditPlacement)) return false;
  thing.isInteracting(true);
  Show(InteractType::Station, ecs::StationInteractParameters{thing.uid().Value, thing.objectType().Value});
  return true;
}

bool InteractingDropContainerFilterSystem::Recognize(GameEntity& thing) {
  if (!thing.isDropContainer()) return false;
  thing.isInteracting(true);
  // The container's owner is marked along with it if its entity still exists; the panel gets the
  // uid of the container alone.
  GameEntity* const dead = thing.hasOwner() ? _game.GetEntityWithUid(thing.owner().Uid) : nullptr;
  if (dead) dead->isInteracting(true);
  Show(InteractType::Usable, ecs::UsableInteractParameters{thing.uid().Value});
  return true;
}

bool InteractingNoteFilterSystem::Recognize(GameEntity& thing) {
  if (!thing.hasNote()) return false;
  thing.isInteracting(true);
  Show(InteractType::Note, ecs::UsableInteractParameters{thing.uid().Value});
  return true;
}

bool InteractingUsableFilterSystem::Recognize(GameEntity& thing) {
  if (!thing.isUsable()) return false;
  GameEntity* const owner = thing.hasOwner() ? _game.GetEntityWithUid(thing.owner().Uid) : nullptr;
  // The handle is asked only when there is both an owner and a handle; if either is missing, the
  // thing counts as responding.
  const bool responds = !owner || !thing.hasUseHandle() || thing.useHandle().Value->Responds(thing, *owner);
  thing.isInteracting(responds);
  // A thing that does not respond is still shown, with success false, and its request is used up,
  // so no later filter offers it as something else.
  Show(InteractType::Usable, ecs::UsableInteractParameters{thing.uid().Value}, responds);
  return true;
}

bool InteractingItemFilterSystem::Recognize(GameEntity& thing) {
  if (!thing.isItem() && !thing.isConsumable()) return false;
  thing.isInteracting(true);
  Show(InteractType::Loot, ecs::LootInteractParameters{thing.uid().Value, thing.objectType().Value});
  return true;
}

InteractingClearFilterSystem::InteractingClearFilterSystem(ecs::ActionContext& action)
    : ReactiveSystem(action, {ecs::ActionMatcher::InteractingWithItem().Added()}) {}

bool InteractingClearFilterSystem::Filter(ecs::ActionEntity& request) {
  return request.hasInteractingWithItem() && !request.isDestroyed();
}

void InteractingClearFilterSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  // The thing is not looked up, so requests for entities that no longer exist end here too.
  for (ecs::ActionEntity& request : requests) request.isDestroyed(true);
}

}  // namespace game::interaction
