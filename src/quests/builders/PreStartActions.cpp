/*
 * Lays out what a quest needs before it starts, in a crate the player can get at. It first asks
 * the records and then the crates themselves, so that running it again does not give the same
 * thing twice.
 */
#include "quests/builders/PreStartActions.h"

#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "game/GameExtensions.h"
#include "quests/builders/PutIntoDropContainer.h"
#include "quests/builders/QuestUtils.h"

namespace quests {

using ecs::GameEntity;

void AbstractAddObjectInNearestDropContainerPsa::Execute(const std::string& locationName) {
  const GameEntity* const player = _world.Game.playerEntity();
  if (!player || _world.Records.HasObtained(_questId, _adding.Type) || IsThereAlready(locationName)) return;
  // Where there is no crate at all, nothing is put anywhere and the action ends quietly.
  if (GameEntity* crate = GetNearestOpenDropContainer(_world, game::GetPosition(*player), locationName))
    PutIntoDropContainer(_world, *crate, _adding);
}

// One stack must hold the full count: if 3 are wanted, stacks of 2 and 1 do not count. That fits
// PutIntoDropContainer, which asks for a single stack.
bool AbstractAddObjectInNearestDropContainerPsa::IsThereAlready(const std::string& locationName) const {
  // Locked crates need no look, since a crate is unlocked when a quest puts something into it.
  for (const GameEntity& container : GetOpenDropContainers(_world.Game)) {
    if (IsCarriedByEnemy(container, _world.Game) ||
        !VerifyDropContainerInOasis(container, locationName, _world.Game))
      continue;
    for (const GameEntity& stack : _world.Game.GetEntitiesWithInContainer(container.uid().Value))
      if (stack.hasObjectType() && stack.objectType().Value == _adding.Type && stack.hasCount() &&
          stack.count().Value >= _adding.Count && !stack.isDestroyed())
        return true;
  }
  return false;
}

}  // namespace quests
