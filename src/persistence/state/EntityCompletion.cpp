/*
 * Turns an entity that has just been filled from its record into a working one, by adding markers
 * and by looking up the settings for its object type, prefab or enemy type. GameAccess calls one
 * function per record, after the saved components are copied, since most of the choices here read
 * them. A lookup that throws makes GameAccess destroy the half-made entity.
 */
#include "persistence/state/EntityCompletion.h"

#include <algorithm>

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

// A parent of Uid::Empty counts the same as no parent at all.
bool HangsFromNothing(const GameEntity& entity) {
  return !entity.hasParent() || entity.parent().Uid == ecs::Uid::Empty;
}

// A chest of an older game has at least as many as a new one.
void GiveSlots(GameEntity& chest, const ecs::ContainerSettings& slots) {
  // With a StartCapacity of 8, a chest saved with 12 slots keeps 12, while one saved with 6, or
  // with no capacity, gets 8.
  chest.AddContainerSettings(slots);
  const int saved = chest.hasCapacity() ? chest.capacity().Value : 0;
  chest.ReplaceCapacity(std::max(saved, slots.StartCapacity));
}

}  // namespace

const ObjectSettingVo& EntityCompletion::SettingsOf(const GameEntity& object) const {
  return _objects.GetObject(object.objectType().Value);
}

void EntityCompletion::Container(GameEntity& container) const {
  // The marker is not in the record: the list that the record stands in implies it. The next save
  // finds the entity by it.
  container.isContainer(true);
}

void EntityCompletion::Item(GameEntity& item) const {
  game::CompleteItem(item);
  item.isInitialized(true);
  game::CompleteObject(item, SettingsOf(item), _weapons);
}

void EntityCompletion::Resource(GameEntity& resource) const {
  game::CompleteResource(resource);
  // Without a parent the resource is put on the ground whatever its record says; with one, the
  // flag stays as it was restored.
  if (!resource.hasParent()) resource.isOnGround(true);
  resource.isInstantiate(true);
  game::CompleteObject(resource, SettingsOf(resource), _weapons);
}

void EntityCompletion::Tool(GameEntity& tool) const {
  game::CompleteTool(tool);
  game::CompleteObject(tool, SettingsOf(tool), _weapons);
}

void EntityCompletion::Consumable(GameEntity& consumable) const {
  game::CompleteConsumable(consumable, _consumables.GetConsumable(consumable.objectType().Value));
  game::CompleteObject(consumable, SettingsOf(consumable), _weapons);
}

void EntityCompletion::Structure(GameEntity& structure) const {
  game::CompleteStructure(structure);
  game::CompleteObject(structure, SettingsOf(structure), _weapons);
}

void EntityCompletion::Station(GameEntity& station) const {
  // Looked up before the kind is considered, so a station of an unknown object type is refused
  // whatever its kind.
  const ObjectSettingVo& settings = SettingsOf(station);
  const StationType kind = station.station().Type;
  if (kind == StationType::Chest) {
    const ecs::ContainerSettings& slots = _chests.GetSettingsByType(settings.Type);
    if (!station.hasInContainer()) GiveSlots(station, slots);  // a chest in a bag has none yet
  } else if (kind != StationType::FuelBurner) {
    // The setting wins over any capacity that the record brought. A fuel burner skips this line
    // and keeps its own.
    station.ReplaceCapacity(settings.MaxItemCountInSlot);
  } else if (settings.Type == ecs::ObjectType::Balloon) {
    game::CompleteBalloon(station, _balloon);
  }
  game::CompleteStructure(station);
}

void EntityCompletion::CraftSlot(GameEntity& slot) const {
  slot.isCraftSlot(true);
}

void EntityCompletion::Environment(GameEntity& scenery) const {
  const std::string& name = _prefabs.Get(scenery.prefab().Value);
  if (scenery.isOasis()) {
    // The result is not used. The call is there to refuse an oasis that the settings do not know;
    // what hangs from it is then removed by GameAccess::RemoveLost.
    _oases.GetOasisByName(name);
    scenery.position();  // throws without one, and the way to the next oasis is measured from there
  }
  game::CompleteEnvironment(scenery);
  scenery.isInitialized(true);  // the save has its loot, so it gets no more
}

void EntityCompletion::DropContainer(GameEntity& crate) const {
  game::CompleteDropContainer(crate);
  // The crate must have a capacity from here on: GameAccess::FitCrates reads it once everything is
  // loaded, and raises it if a stack lies in a higher slot.
  game::GiveSlots(crate);
  // Sets the flag either way, so a crate that hangs from something loses it even if its record had
  // it.
  crate.isOnGround(HangsFromNothing(crate));
  crate.isInstantiate(true);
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
  game::CompleteGround(ground);
}

// A Seeker that hides below the sand does not move along with it.
void EntityCompletion::Enemy(GameEntity& enemy) const {
  const ecs::EEnemyType type = _ai.Get(enemy.enemyType().Value).EnemyType;
  // An enemy without an AiState counts as hidden, so a Seeker whose record lacks one stays off the
  // ground. Enemy records hold no OnGround, which is why it is worked out here.
  const bool isHidden = !enemy.hasAiState() || enemy.aiState().Value == ecs::EAiState::Hide;
  enemy.isAi(true);
  if (type != ecs::EEnemyType::Seeker || !isHidden) enemy.isOnGround(true);
}

void EntityCompletion::Equipment(GameEntity& equipment) const {
  game::CompleteEquipment(equipment, _slots);
}

}  // namespace persistence
