#include "persistence/state/EntityCompletion.h"

#include "ecs/model/common/Owner.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Station.h"
#include "game/Kinds.h"

namespace persistence {

using core::settings::ObjectSettingVo;
using ecs::GameEntity;
using ecs::StationType;

namespace {

constexpr int SlotsOfCrate = 10;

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
  item.isItem(true);
  item.isCanBeInteracted(true);
  item.isInitialized(true);
  game::CompleteObject(item, SettingsOf(item), _weapons);
}

void EntityCompletion::Resource(GameEntity& resource) const {
  resource.isResource(true);
  if (!resource.hasParent()) resource.isOnGround(true);
  resource.isInstantiate(true);
  resource.isCanBeInteracted(true);
  game::CompleteObject(resource, SettingsOf(resource), _weapons);
}

void EntityCompletion::Tool(GameEntity& tool) const {
  tool.isTool(true);
  game::CompleteObject(tool, SettingsOf(tool), _weapons);
}

void EntityCompletion::Consumable(GameEntity& consumable) const {
  game::CompleteConsumable(consumable, _consumables.GetConsumable(consumable.objectType().Value));
  game::CompleteObject(consumable, SettingsOf(consumable), _weapons);
}

void EntityCompletion::Structure(GameEntity& structure) const {
  structure.isFurniture(true);
  game::CompleteObject(structure, SettingsOf(structure), _weapons);
}

void EntityCompletion::Station(GameEntity& station) const {
  const ObjectSettingVo& settings = SettingsOf(station);
  const StationType kind = station.station().Type;
  if (kind == StationType::Chest) {
    station.AddContainerSettings(_chests.GetSettingsByType(settings.Type));
  } else if (kind != StationType::FuelBurner) {
    station.ReplaceCapacity(settings.MaxItemCountInSlot);
  } else if (settings.Type == ecs::ObjectType::Balloon) {
    game::CompleteBalloon(station, _balloon);
  }
  station.isFurniture(true);
}

void EntityCompletion::CraftSlot(GameEntity& slot) const {
  slot.isCraftSlot(true);
}

void EntityCompletion::Environment(GameEntity& scenery) const {
  const std::string& name = _prefabs.Get(scenery.prefab().Value);
  if (scenery.isOasis()) _oases.GetOasisByName(name);
  game::CompleteEnvironment(scenery);
  scenery.isInitialized(true);  // the save has its loot, so it gets no more
}

void EntityCompletion::DropContainer(GameEntity& crate) const {
  crate.AddObjectType(ecs::ObjectType::DropContainer);
  crate.AddCapacity(SlotsOfCrate);
  crate.AddContainerSettings(core::settings::ContainerSettings{.StartCapacity = SlotsOfCrate});
  if (!crate.hasOwner()) crate.AddOwner(ecs::Uid::Empty);
  crate.isOnGround(HangsFromNothing(crate));
  crate.isInstantiate(true);
  game::CompleteDropContainer(crate);
}

void EntityCompletion::FuelSlot(GameEntity& slot) const {
  slot.isFuelSlot(true);
}

void EntityCompletion::Player(GameEntity& player) const {
  game::CompletePlayer(player, _player);
}

void EntityCompletion::Camera(GameEntity& camera) const {
  game::CompleteCamera(camera);
}

void EntityCompletion::FurnitureContainer(GameEntity& deck) const {
  game::CompleteFurnitureContainer(deck);
}

void EntityCompletion::Inventory(GameEntity& inventory) const {
  game::CompleteInventory(inventory, _inventory.ContainerSettings());
}

void EntityCompletion::Ground(GameEntity& ground) const {
  ground.AddPrefab("SandGround");
  ground.isOnGround(true);
  ground.isGround(true);
  ground.isInstantiate(true);
}

// A Seeker that hides below the sand does not move along with it.
void EntityCompletion::Enemy(GameEntity& enemy) const {
  const ecs::EEnemyType type = _ai.Get(enemy.enemyType().Value).EnemyType;
  const bool isHidden = !enemy.hasAiState() || enemy.aiState().Value == ecs::EAiState::Hide;
  enemy.isAi(true);
  if (type != ecs::EEnemyType::Seeker || !isHidden) enemy.isOnGround(true);
}

void EntityCompletion::Equipment(GameEntity& equipment) const {
  game::CompleteEquipment(equipment);
}

}  // namespace persistence
