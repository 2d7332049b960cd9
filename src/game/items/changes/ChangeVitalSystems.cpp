/*
 * Adds a change to one stored value of an entity and writes the result back, held between 0 and
 * the maximum that the same entity carries. The methods differ in the component they touch.
 * Durability and fuel are checked for first, while health, hunger and thirst are taken as present.
 */
#include "game/items/changes/ChangeVitalSystems.h"

#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/MaxDurability.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/MaxHunger.h"
#include "ecs/model/game/MaxThirst.h"
#include "ecs/model/game/Thirst.h"
#include "engine/base/Maths.h"

namespace game::items {

using ecs::GameEntity;
using engine::Clamp;

void ChangeHealthSystem::UpdateParameter(GameEntity& entity,
                                         const ecs::action::ChangeHealthComponent& total) {
  // With health 90 of 100, a Delta of 25 gives 115 and is stored as 100, and a Delta of -120 is
  // stored as 0. What goes beyond either end is lost.
  entity.ReplaceHealth(Clamp(entity.health().Value + total.Delta, 0.0f, entity.maxHealth().Value));
}

void ChangeHungerSystem::UpdateParameter(GameEntity& entity,
                                         const ecs::action::ChangeHungerComponent& total) {
  entity.ReplaceHunger(Clamp(entity.hunger().Value + total.Delta, 0.0f, entity.maxHunger().Value));
}

void ChangeThirstSystem::UpdateParameter(GameEntity& entity,
                                         const ecs::action::ChangeThirstComponent& total) {
  entity.ReplaceThirst(Clamp(entity.thirst().Value + total.Delta, 0.0f, entity.maxThirst().Value));
}

void ChangeDurabilitySystem::UpdateParameter(GameEntity& entity,
                                             const ecs::action::ChangeDurabilityComponent& total) {
  // Leaves before durability and its maximum are read.
  if (!entity.hasDurability()) return;
  entity.ReplaceDurability(
      Clamp(entity.durability().Value + total.Delta, 0.0f, entity.maxDurability().Value));
}

void ChangeFuelSystem::UpdateParameter(GameEntity& entity, const ecs::action::ChangeFuelComponent& total) {
  // Only fuel itself is checked, so an entity with fuel must also have a maximum.
  if (!entity.hasFuel()) return;
  entity.ReplaceFuel(Clamp(entity.fuel().Value + total.Delta, 0.0f, entity.maxFuel().Value));
}

}  // namespace game::items
