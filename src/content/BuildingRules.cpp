/*
 * Checks that the tables about building agree: the objects, their station settings, their
 * constructions and the structures that a new game begins with. ObjectType is the key that joins
 * them, so several rules look from both sides, for entries that are missing and for entries that
 * don't belong. Positions are cells of a grid whose even and odd coordinates tell floors, walls
 * and furniture apart.
 */
#include "content/Rules.h"
#include "content/Things.h"
#include "core/settings/ChestsBase.h"
#include "core/settings/ConstructionSettingVo.h"
#include "core/settings/ConstructionsBase.h"
#include "core/settings/DefaultStructureBase.h"
#include "core/settings/IDefaultStructureBase.h"
#include "core/settings/InventorySettingsBase.h"
#include "core/settings/MapVo.h"
#include "core/settings/MapsBase.h"
#include "core/settings/ObjectSettingVo.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/StationSettingVo.h"
#include "ecs/model/ContainerSettings.h"

namespace content {

using namespace core::settings;
using ecs::ConstructionPlace;
using ecs::StationType;

namespace {

// Compares with 0 because the remainder of a negative odd number is -1 in C++: -3 is rightly odd,
// where a test for 1 would call it even.
bool IsEven(int coordinate) {
  return coordinate % 2 == 0;
}

// Floors and walls share the even storeys, walls between the floors; all else stands on the odd ones.
bool Fits(ConstructionPlace place, ESectionType section) {
  // A floor may be at [2, 0, -4], a wall at [1, 0, 2] on the edge between two floors, and a chest
  // at [0, 1, 0]. A wall needs exactly one odd number out of x and z.
  const bool isOnFloor = IsEven(place.X) && IsEven(place.Z);
  switch (section) {
    case ESectionType::Floor:
      return isOnFloor && IsEven(place.Y);
    case ESectionType::Wall:
      return IsEven(place.Y) && IsEven(place.X) != IsEven(place.Z);
    default:
      return isOnFloor && !IsEven(place.Y);
  }
}

// Gives null for a type without a construction, which callers have to test.
const ConstructionSettingVo* FindConstruction(const Content& all, ObjectType type) {
  return FindFirst(all.Get<ConstructionsBase>().Data.Constructions, &ConstructionSettingVo::Type, type);
}

// Wants a floor on exactly this cell; a structure whose type has no construction is passed over.
bool HasFloor(const Content& all, ConstructionPlace place) {
  for (const DefaultStructureVo& structure : all.Get<DefaultStructureBase>().Data)
    if (const auto* construction = FindConstruction(all, structure.Type))
      if (construction->SectionType == ESectionType::Floor && structure.Place == place) return true;
  return false;
}

}  // namespace

void StationsHaveSettings(Content& all) {
  const auto& stations = all.Get<ObjectsSettingBase>().Data.StationSettings;
  // Goes through all types and not through the station list, so that a station without settings is
  // noticed as well as settings for something that is no station.
  for (const ObjectType type : AllTypes()) {
    const StationSettingVo* station = FindFirst(stations, &StationSettingVo::Type, type);
    const bool isStation = all.Setting(type).ObjectGroup == ObjectGroupType::Station;
    if (isStation != (station != nullptr))
      all.Blame<ObjectsSettingBase>(
          "StationSettings", isStation ? "{0} is a station, so it must stand here" : "{0} is no station",
          type);
    if (!station) continue;
    const std::string path = engine::Format("StationSettings.{0}", type);
    // Two conditions that must agree: a Chest with another station type is a fault, and so is
    // another object with the type Chest.
    if ((station->StationType == StationType::Chest) != (type == ObjectType::Chest))
      all.Blame<ObjectsSettingBase>(path, "Chest, and nothing else, is a station of type Chest");
    // These two kinds need no prices for slots here.
    if (station->StationType == StationType::Chest || station->StationType == StationType::FuelBurner)
      continue;
    // Slot 1 isn't asked for; the prices begin with the second slot.
    for (const int slot : {2, 3, 4})
      if (!FindFirst(station->SlotIndexToUnlockPriceList, &SlotIndexToUnlockPrice::SlotIndex, slot))
        all.Blame<ObjectsSettingBase>(path, "slot {0} has no price", slot);
  }
}

void BuildingsHaveAPlace(Content& all) {
  // First from the objects to the constructions, so that nothing that can be built lacks an entry;
  // the loop after it then looks at each entry by itself.
  for (const ObjectSettingVo& object : all.Get<ObjectsSettingBase>().Data.ObjectSettings) {
    const bool isBuilt =
        object.ObjectGroup == ObjectGroupType::Station || object.ObjectGroup == ObjectGroupType::Structure;
    if (isBuilt && !FindConstruction(all, object.Type))
      all.Blame<ConstructionsBase>("Constructions", "{0} can be built, so it must stand here", object.Type);
  }
  for (const ConstructionSettingVo& construction : all.Get<ConstructionsBase>().Data.Constructions) {
    const std::string path = engine::Format("Constructions.{0}", construction.Type);
    if (construction.SectionType == ESectionType::Pillar)
      all.Blame<ConstructionsBase>(path, "pillars can't be built");
    const bool isStructure =
        construction.SectionType == ESectionType::Floor || construction.SectionType == ESectionType::Wall;
    // The ConstructionType follows from the SectionType: Floor and Wall give Structure, everything
    // else gives Furniture.
    const EConstructionType must = isStructure ? EConstructionType::Structure : EConstructionType::Furniture;
    if (construction.ConstructionType != must)
      all.Blame<ConstructionsBase>(path, "with the SectionType {0} its ConstructionType is {1}",
                                   construction.SectionType, must);
  }
}

void TheFirstDeckHoldsTogether(Content& all) {
  const auto& structures = all.Get<DefaultStructureBase>().Data;
  int balloons = 0;
  for (const DefaultStructureVo& structure : structures) {
    const auto tell = [&](std::string_view what) {
      const ConstructionPlace& at = structure.Place;
      all.Blame<DefaultStructureBase>("", "{0} at [{1}, {2}, {3}] {4}", structure.Type, at.X, at.Y, at.Z,
                                      what);
    };
    const auto* construction = FindConstruction(all, structure.Type);
    // A type without a construction has no section to compare with, so its cell isn't judged here.
    if (construction && !Fits(structure.Place, construction->SectionType))
      tell(
          "stands on a cell of another kind: floors have even numbers, walls one odd x or z, all else an odd "
          "y");
    // FindFirst returns the first structure on this cell. If that isn't the present one, by
    // address, the cell was taken earlier in the list, so of two structures on one cell only the
    // later is blamed. This needs structures to be a reference to the list, not a copy.
    if (FindFirst(structures, &DefaultStructureVo::Place, structure.Place) != &structure)
      tell("stands where something else stands already");
    balloons += structure.Type == ObjectType::Balloon && structure.Place == ConstructionPlace{0, 1, 0};
    balloons += structure.Type == ObjectType::Balloon;
  }
  if (balloons != 2 || !HasFloor(all, {0, 0, 0}))
    all.Blame<DefaultStructureBase>("", "there must be one Balloon, at [0, 1, 0], and a floor at [0, 0, 0]");

  for (const MapVo& map : all.Get<MapsBase>().Data) {
    // Floors lie on even cells, so the point is halved, rounded and doubled: 2.9 becomes 1.45,
    // then 1, then cell 2, while 3.2 becomes 1.6, then 2, then cell 4.
    const auto nearestFloor = [](float x) { return 2 * static_cast<int>(std::lround(x / 2)); };
    if (!HasFloor(all, {nearestFloor(map.PlayerSpawnPoint.X), 0, nearestFloor(map.PlayerSpawnPoint.Z)}))
      all.Blame<MapsBase>(map.Name + ".PlayerSpawnPoint",
                          "there is no floor below it in DefaultStructureBase.json");
  }
}

void ContainersCanGrow(Content& all) {
  const ecs::ContainerSettings& bag = all.Get<InventorySettingsBase>().Data;
  // The start is an exact number for the bag, but only a lower limit for chests.
  if (bag.StartCapacity != 10 || bag.MaxSlotsForAd < 5)
    all.Blame<InventorySettingsBase>("", "the bag must begin with 10 slots and have at least 5 more to buy");
  for (const ChestVo& chest : all.Get<ChestsBase>().Data)
    if (chest.Settings.StartCapacity < 5 || chest.Settings.MaxSlotsForAd < 2 ||
        chest.Settings.AddSlotsForCoinsPrice < 1 || chest.Settings.AddSlotsForCoinsPrice > 100)
      all.Blame<ChestsBase>(
          engine::Format("{0}", chest.Type),
          "a chest must begin with at least 5 slots and have 2 more to buy, for 1 to 100 coins each");
}

}  // namespace content
