/*
 * Brings the entities of an older world up to date, one kind of change per patch. Each patch looks
 * for what is missing before it adds anything, so a second run finds nothing left to do.
 */
#include "persistence/state/patches/Patches.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Experience.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Weapon.h"
#include "game/GameExtensions.h"
#include "game/building/constructors/BalloonConstructor.h"

namespace persistence {

using ecs::GameEntity;
using M = ecs::GameMatcher;

void MakeBalloonAsFuelBurner::ApplyPatch() {
  for (GameEntity& object : _game.GetGroup(M::ObjectType())) {
    if (object.objectType().Value != ecs::ObjectType::Balloon) continue;
    if (!object.isBalloon()) _constructor.Configure(object);
    // Ends at the first balloon, whether or not it had to be configured.
    return;
  }
}

void ReplaceHealthWithDurabilityForResources::ApplyPatch() {
  for (GameEntity& resource : _game.GetGroup(M::AllOf(M::Resource(), M::Health()).NoneOf(M::Durability()))) {
    // The value has to be read before its component goes: health 40 becomes durability 40.
    // Afterwards the resource no longer matches the query.
    resource.AddDurability(resource.health().Value);
    resource.RemoveHealth();
  }
}

void CreateEquipment::ApplyPatch() {
  const GameEntity* const player = _game.playerEntity();
  // Equipment is created for the uid of the player, so without a player nothing happens.
  if (player && !_game.isEquipment()) game::CreateEquipment(_game, _uids, player->uid().Value, _slots);
}

void CreateWeapons::ApplyPatch() {
  for (GameEntity& object : _game.GetGroup(M::AllOf(M::ObjectType()).NoneOf(M::Weapon())))
    if (const ecs::ObjectType type = object.objectType().Value; _weapons.IsWeapon(type))
      object.AddWeapon(&_weapons.Get(type));
}

void AddPlayerExperience::ApplyPatch() {
  GameEntity* const player = _game.playerEntity();
  if (player && !player->hasExperience()) player->AddExperience(0);
}

}  // namespace persistence
