/*
 * Gives an entity the components and flags that follow from its kind and the settings. The small
 * functions set the flags that say what a thing is, and CompleteObject reads those flags, so it
 * has to run after them. Add serves for components that the entity does not hold yet; Replace, or
 * a test beforehand, serves where it may hold one already. Whoever calls these supplies the
 * changing state, such as position or current health.
 */
#include "game/Kinds.h"

#include "ecs/model/GameEntity.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/CollisionFlags.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/GravityForce.h"
#include "ecs/model/game/GravityTime.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/MaxDurability.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/MaxHunger.h"
#include "ecs/model/game/MaxThirst.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/SecondsFromOneFuel.h"
#include "ecs/model/game/Speed.h"
#include "ecs/model/game/Thirst.h"
#include "ecs/model/game/Velocity.h"
#include "ecs/model/game/Weapon.h"

namespace game {

using ecs::GameEntity;
using engine::Vector3;

// Zero in the settings means that the thing lacks the trait: it then gets no component at all, so
// readers must ask whether it is there first.
void CompleteObject(GameEntity& object, const core::settings::ObjectSettingVo& settings,
                    const core::settings::IWeaponBase& weapons) {
  // Furniture with a station is left out because the Capacity of a station counts its craft slots.
  // Replacing it with MaxItemCountInSlot, say 1, would lose the 4 set by CreateStation. The
  // Station must therefore be on the entity before this runs.
  const bool fitsIntoSlots = object.isItem() || object.isTool() || object.isConsumable() ||
                             (object.isFurniture() && !object.hasStation());
  if (fitsIntoSlots && settings.MaxItemCountInSlot > 0) object.ReplaceCapacity(settings.MaxItemCountInSlot);
  if (settings.EquipmentType != ecs::EEquipmentType{}) object.AddEquippable(settings.EquipmentType);
  if (settings.Durability > 0) object.AddMaxDurability(static_cast<float>(settings.Durability));
  // The entity keeps a pointer into the weapon settings, so these must outlive it.
  if (weapons.IsWeapon(settings.Type)) object.AddWeapon(&weapons.Get(settings.Type));
}

void CompleteItem(GameEntity& item) {
  item.isItem(true);
  item.isCanBeInteracted(true);
}

// The resource flag is not among those that CompleteObject tests, so a thing that is just a
// resource gets no slot capacity there.
void CompleteResource(GameEntity& resource) {
  resource.isResource(true);
  resource.isCanBeInteracted(true);
}

void CompleteTool(GameEntity& tool) {
  tool.isTool(true);
}

// On a consumable, Health, Hunger and Thirst hold the effect and not a condition. With Health 0
// and Hunger 20 it gets Hunger alone. A search for everything with Health can thus find
// consumables as well.
void CompleteConsumable(GameEntity& consumable, const core::settings::ConsumableObjectVo& effect) {
  consumable.isConsumable(true);
  consumable.isCanBeInteracted(true);
  if (effect.Health > 0) consumable.AddHealth(effect.Health);
  if (effect.Hunger > 0) consumable.AddHunger(effect.Hunger);
  if (effect.Thirst > 0) consumable.AddThirst(effect.Thirst);
}

void CompleteStructure(GameEntity& structure) {
  structure.isFurniture(true);
}

// Gives the crate no room; GiveSlots does that separately. An owner that is already set is kept,
// and otherwise the empty uid stands for nobody.
void CompleteDropContainer(GameEntity& crate) {
  crate.ReplaceObjectType(ecs::ObjectType::DropContainer);
  crate.isDropContainer(true);
  crate.isCanBeInteracted(true);
  if (!crate.hasOwner()) crate.AddOwner(ecs::Uid::Empty);
}

// Capacity and StartCapacity get the same count, 10 unless the caller says otherwise. Both are
// added, not replaced, so call it once for a crate.
void GiveSlots(GameEntity& crate, int count) {
  crate.AddCapacity(count);
  crate.AddContainerSettings(ecs::ContainerSettings{.StartCapacity = count});
}

void CompleteBalloon(GameEntity& balloon, const core::settings::IBalloonSettingBase& settings) {
  balloon.isBalloon(true);
  balloon.ReplaceSecondsFromOneFuel(settings.SecondsFromOneFuel());
  balloon.ReplaceMaxFuel(settings.MaxFuelCapacity());
}

// Sets the maxima but not the current values, so a player who comes with Health 40 keeps it and
// gets a MaxHealth of, say, 100.
void CompletePlayer(GameEntity& player, const core::settings::IPlayerParameters& parameters) {
  player.AddPrefab("Player");
  player.AddVelocity(Vector3());
  player.AddLookDirection(Vector3::Forward());
  player.AddSpeed(parameters.Speed());
  player.AddGravityTime(0.0f);
  player.AddGravityForce(0.0f);
  player.AddCollisionFlags(engine::physics::CollisionFlags::None);
  player.AddMaxHealth(parameters.InitialHealth());
  player.AddMaxHunger(parameters.InitialHunger());
  player.AddMaxThirst(parameters.InitialThirst());
  player.isLeader(true);
  player.isPlayer(true);
  player.isInstantiate(true);
}

void CompleteCamera(GameEntity& camera) {
  camera.AddPrefab("Camera");
  camera.isCamera(true);
  camera.isInstantiate(true);
}

void CompleteFurnitureContainer(GameEntity& deck) {
  deck.AddPrefab("FurnitureContainer");
  // Bounds that the deck already has are kept; these are the ones it starts with.
  if (!deck.hasBounds()) deck.AddBounds(engine::Bounds{{0, 1, 0}, {1, 5, 1}});
  deck.isFurnitureContainer(true);
  deck.isInstantiate(true);
}

void CompleteInventory(GameEntity& inventory, const ecs::ContainerSettings& settings) {
  inventory.AddContainerSettings(settings);
  inventory.isContainer(true);
  inventory.isInventory(true);
}

// The settings decide the number of slots, so a Capacity from before is overwritten.
void CompleteEquipment(GameEntity& equipment, const core::settings::IEquipmentSlots& slots) {
  equipment.ReplaceCapacity(slots.Count());
  equipment.isContainer(true);
  equipment.isEquipment(true);
}

void CompleteGround(GameEntity& ground) {
  ground.AddPrefab("SandGround");
  ground.isOnGround(true);
  ground.isGround(true);
  ground.isInstantiate(true);
}

// The caller must add the prefab, as CreateEnvironment does.
void CompleteEnvironment(GameEntity& scenery) {
  scenery.isEnvironment(true);
  scenery.isOnGround(true);
  scenery.isInstantiate(true);
}

}  // namespace game
