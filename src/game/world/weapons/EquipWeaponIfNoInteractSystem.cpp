/*
 * When the interact info is set and offers nothing, asks through an action entity for the worn
 * weapon to be taken in hand. Once it is held, PlayerWeaponInteractSystem offers an attack instead
 * of an empty value, so the requests stop by themselves.
 */
#include "game/world/weapons/EquipWeaponIfNoInteractSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/EquipItem.h"
#include "ecs/model/game/InteractInfo.h"
#include "game/items/EcsEquipmentUtils.h"

namespace game::world {

EquipWeaponIfNoInteractSystem::EquipWeaponIfNoInteractSystem(ecs::GameContext& game,
                                                             ecs::ActionContext& action)
    : ReactiveSystem(game, {ecs::GameMatcher::InteractInfo().Added()}), _game(game), _action(action) {}

bool EquipWeaponIfNoInteractSystem::Filter(ecs::GameEntity& entity) {
  // An entity that has lost the component since the change counts as offering nothing, just like
  // an empty value.
  return !(entity.hasInteractInfo() && entity.interactInfo().Value) && !entity.isDestroyed();
}

void EquipWeaponIfNoInteractSystem::React(engine::entities::EntitySpan<ecs::GameEntity> infos) {
  // Where no weapon is worn, nothing is requested.
  for (int i = 0; i < infos.Count(); ++i)
    if (const ecs::GameEntity* weapon = items::FindEquippedItem(_game, ecs::EEquipmentType::Weapon))
      _action.CreateEntity().AddEquipItem(weapon->uid().Value);
}

}  // namespace game::world
