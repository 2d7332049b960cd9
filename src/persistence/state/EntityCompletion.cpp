#include "persistence/state/EntityCompletion.h"

#include "ecs/model/common/Owner.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/CollisionFlags.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/EnemyType.h"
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
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/SecondsFromOneFuel.h"
#include "ecs/model/game/Speed.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/Thirst.h"
#include "ecs/model/game/Velocity.h"
#include "ecs/model/game/Weapon.h"

namespace persistence {

using core::settings::ObjectSettingVo;
using ecs::GameEntity;
using ecs::StationType;
using engine::Vector3;

namespace {

constexpr int SlotsOfCrate = 10;

void MakeEquippable(GameEntity& object, const ObjectSettingVo& settings) {
  if (settings.EquipmentType != ecs::EEquipmentType{}) object.AddEquippable(settings.EquipmentType);
}

bool HangsFromNothing(const GameEntity& entity) {
  return !entity.hasParent() || entity.parent().Uid == ecs::Uid::Empty;
}

}  // namespace

const ObjectSettingVo& EntityCompletion::SettingsOf(const GameEntity& object) const {
  return _objects.GetObject(object.objectType().Value);
}

void EntityCompletion::Container(GameEntity& container) const {
  container.isContainer(true);
}

void EntityCompletion::Item(GameEntity& item) const {
  const ObjectSettingVo& settings = SettingsOf(item);
  item.ReplaceCapacity(settings.MaxItemCountInSlot);
  item.isItem(true);
  item.isCanBeInteracted(true);
  item.isInitialized(true);
  MakeEquippable(item, settings);
  // A tool that lies about is an item, too, until somebody picks it up.
  if (settings.Durability > 0) item.AddMaxDurability(static_cast<float>(settings.Durability));
  if (_weapons.IsWeapon(settings.Type)) item.AddWeapon(&_weapons.Get(settings.Type));
}

void EntityCompletion::Resource(GameEntity& resource) const {
  resource.AddMaxDurability(static_cast<float>(SettingsOf(resource).Durability));
  resource.isResource(true);
  if (!resource.hasParent()) resource.isOnGround(true);
  resource.isInstantiate(true);
  resource.isCanBeInteracted(true);
}

void EntityCompletion::Tool(GameEntity& tool) const {
  const ObjectSettingVo& settings = SettingsOf(tool);
  tool.AddMaxDurability(static_cast<float>(settings.Durability));
  tool.ReplaceCapacity(settings.MaxItemCountInSlot);
  MakeEquippable(tool, settings);
  tool.isTool(true);
}

void EntityCompletion::Consumable(GameEntity& consumable) const {
  const auto& effect = _consumables.GetConsumable(consumable.objectType().Value);
  if (effect.Health > 0) consumable.AddHealth(effect.Health);
  if (effect.Hunger > 0) consumable.AddHunger(effect.Hunger);
  if (effect.Thirst > 0) consumable.AddThirst(effect.Thirst);
  consumable.ReplaceCapacity(SettingsOf(consumable).MaxItemCountInSlot);
  consumable.isConsumable(true);
  consumable.isCanBeInteracted(true);
}

void EntityCompletion::Structure(GameEntity& structure) const {
  structure.ReplaceCapacity(SettingsOf(structure).MaxItemCountInSlot);
  structure.isFurniture(true);
}

void EntityCompletion::Station(GameEntity& station) const {
  const ObjectSettingVo& settings = SettingsOf(station);
  const StationType kind = station.station().Type;
  if (kind == StationType::Chest) {
    station.AddContainerSettings(_chests.GetSettingsByType(settings.Type));
  } else if (kind != StationType::FuelBurner) {
    station.ReplaceCapacity(settings.MaxItemCountInSlot);
  } else if (settings.Type == ecs::ObjectType::Balloon) {
    station.isBalloon(true);
    station.AddSecondsFromOneFuel(_balloon.SecondsFromOneFuel());
    station.AddMaxFuel(_balloon.MaxFuelCapacity());
  }
  station.isFurniture(true);
}

void EntityCompletion::CraftSlot(GameEntity& slot) const {
  slot.isCraftSlot(true);
}

void EntityCompletion::Environment(GameEntity& scenery) const {
  const std::string& name = _prefabs.Get(scenery.prefab().Value);
  if (scenery.isOasis()) _oases.GetOasisByName(name);
  scenery.isEnvironment(true);
  scenery.isOnGround(true);
  scenery.isInstantiate(true);
  scenery.isInitialized(true);
}

void EntityCompletion::DropContainer(GameEntity& crate) const {
  crate.AddObjectType(ecs::ObjectType::DropContainer);
  crate.AddCapacity(SlotsOfCrate);
  crate.AddContainerSettings(core::settings::ContainerSettings{.StartCapacity = SlotsOfCrate});
  if (!crate.hasOwner()) crate.AddOwner(ecs::Uid::Empty);
  crate.isDropContainer(true);
  crate.isOnGround(HangsFromNothing(crate));
  crate.isInstantiate(true);
  crate.isCanBeInteracted(true);
}

void EntityCompletion::FuelSlot(GameEntity& slot) const {
  slot.isFuelSlot(true);
}

void EntityCompletion::Player(GameEntity& player) const {
  player.AddPrefab("Player");
  player.AddVelocity(Vector3());
  player.AddSpeed(_player.Speed());
  player.AddGravityTime(0.0f);
  player.AddGravityForce(0.0f);
  player.AddCollisionFlags(engine::physics::CollisionFlags::None);
  player.AddMaxHealth(_player.InitialHealth());
  player.AddMaxHunger(_player.InitialHunger());
  player.AddMaxThirst(_player.InitialThirst());
  player.isInstantiate(true);
  player.isPlayer(true);
  player.AddLookDirection(Vector3());
}

void EntityCompletion::Camera(GameEntity& camera) const {
  camera.AddPrefab("Camera");
  camera.isCamera(true);
  camera.isInstantiate(true);
}

void EntityCompletion::FurnitureContainer(GameEntity& deck) const {
  deck.AddPrefab("FurnitureContainer");
  if (!deck.hasBounds()) deck.AddBounds(engine::Bounds{{0, 1, 0}, {1, 5, 1}});
  deck.isFurnitureContainer(true);
  deck.isInstantiate(true);
}

void EntityCompletion::Inventory(GameEntity& inventory) const {
  inventory.AddContainerSettings(_inventory.ContainerSettings());
  inventory.isContainer(true);
  inventory.isInventory(true);
}

void EntityCompletion::Ground(GameEntity& ground) const {
  ground.AddPrefab("SandGround");
  ground.isOnGround(true);
  ground.isGround(true);
  ground.isInstantiate(true);
}

// One that hides below the sand stays where it is when the sand moves on.
void EntityCompletion::Enemy(GameEntity& enemy) const {
  const ecs::EEnemyType type = _ai.Get(enemy.enemyType().Value).EnemyType;
  const bool isHidden = !enemy.hasAiState() || enemy.aiState().Value == ecs::EAiState::Hide;
  enemy.isAi(true);
  if (type != ecs::EEnemyType::Seeker || !isHidden) enemy.isOnGround(true);
}

void EntityCompletion::Equipment(GameEntity& equipment) const {
  equipment.isContainer(true);
  equipment.isEquipment(true);
}

}  // namespace persistence
