/*
 * Offers one function for each kind of record, all of the same signature, so that GameAccess can
 * pass them as member pointers along with the list they belong to. An entity must already have its
 * saved components when it comes here, because its object type, station, prefab or enemy type
 * picks the settings. The class changes nothing of its own and looks at one entity at a time;
 * links between entities are settled later by GameAccess.
 */
#pragma once

#include "core/settings/IAiSettingsBase.h"
#include "core/settings/IBalloonSettingBase.h"
#include "core/settings/IChestsBase.h"
#include "core/settings/IConsumableObjectsBase.h"
#include "core/settings/IEquipmentSlots.h"
#include "core/settings/IInventorySettingsBase.h"
#include "core/settings/IOasisBase.h"
#include "core/settings/IObjectsSettingBase.h"
#include "core/settings/IPlayerParameters.h"
#include "core/settings/IPrefabsBase.h"
#include "core/settings/IWeaponBase.h"

namespace ecs {
class GameEntity;
}

namespace persistence {

// Gives a loaded entity the components that saves do not hold, because they follow from the kind of thing and
// from the settings (game/Kinds.h). So a change of the settings also takes effect in saved games. Each
// function throws when the settings do not know the thing.
class EntityCompletion {
 public:
  // Keeps references only, so all of these settings must outlive the object.
  EntityCompletion(const core::settings::IObjectsSettingBase& objects,
                   const core::settings::IWeaponBase& weapons,
                   const core::settings::IConsumableObjectsBase& consumables,
                   const core::settings::IChestsBase& chests,
                   const core::settings::IBalloonSettingBase& balloon,
                   const core::settings::IInventorySettingsBase& inventory,
                   const core::settings::IPlayerParameters& player, const core::settings::IAiSettingsBase& ai,
                   const core::settings::IPrefabsBase& prefabs, const core::settings::IOasisBase& oases,
                   const core::settings::IEquipmentSlots& slots)
      : _objects(objects),
        _weapons(weapons),
        _consumables(consumables),
        _chests(chests),
        _balloon(balloon),
        _inventory(inventory),
        _player(player),
        _ai(ai),
        _prefabs(prefabs),
        _oases(oases),
        _slots(slots) {}

  // A function added here needs this same shape, or GameAccess::Read cannot take it. If it throws
  // for a record in a list, that record is left out and the next one is read; for a single record,
  // such as the player's, the error goes on to the caller of ReadState.
  void Container(ecs::GameEntity& container) const;
  void Item(ecs::GameEntity& item) const;
  void Resource(ecs::GameEntity& resource) const;
  void Tool(ecs::GameEntity& tool) const;
  void Consumable(ecs::GameEntity& consumable) const;
  void Structure(ecs::GameEntity& structure) const;
  void Station(ecs::GameEntity& station) const;
  void CraftSlot(ecs::GameEntity& slot) const;
  void Environment(ecs::GameEntity& scenery) const;
  void DropContainer(ecs::GameEntity& crate) const;
  void FuelSlot(ecs::GameEntity& slot) const;
  void Player(ecs::GameEntity& player) const;
  void Camera(ecs::GameEntity& camera) const;
  void FurnitureContainer(ecs::GameEntity& deck) const;
  void Inventory(ecs::GameEntity& inventory) const;
  void Ground(ecs::GameEntity& ground) const;
  void Enemy(ecs::GameEntity& enemy) const;
  void Equipment(ecs::GameEntity& equipment) const;

 private:
  // The entity must have an ObjectType, which is the key of the lookup.
  const core::settings::ObjectSettingVo& SettingsOf(const ecs::GameEntity& object) const;

  const core::settings::IObjectsSettingBase& _objects;
  // Handed on to game::CompleteObject for items, resources, tools, consumables and structures.
  const core::settings::IWeaponBase& _weapons;
  const core::settings::IConsumableObjectsBase& _consumables;
  const core::settings::IChestsBase& _chests;
  const core::settings::IBalloonSettingBase& _balloon;
  const core::settings::IInventorySettingsBase& _inventory;
  const core::settings::IPlayerParameters& _player;
  const core::settings::IAiSettingsBase& _ai;
  const core::settings::IPrefabsBase& _prefabs;
  // Asked only whether it knows the name of an oasis.
  const core::settings::IOasisBase& _oases;
  const core::settings::IEquipmentSlots& _slots;
};

}  // namespace persistence
