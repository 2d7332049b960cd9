/*
 * Answers questions about things that several rules share, by walking through the settings anew at
 * each call and keeping nothing between calls. Lists come back as they were gathered, so a caller
 * that needs each type once must see to that itself.
 */
#include "content/Things.h"

#include "core/settings/BalloonSettingBase.h"
#include "core/settings/IOasisBase.h"
#include "core/settings/ITileLootSpawn.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/ObjectSpawnSettingsBase.h"
#include "core/settings/ReceiptVo.h"
#include "core/settings/ReceiptsBase.h"
#include "core/settings/TileLootSpawnScriptable.h"
#include "ecs/model/LootChanceVo.h"
#include "ecs/model/SpawnPointVo.h"

namespace content {

using namespace core::settings;

// Takes the enum as it is, with no entry left out, not even one of value 0.
std::vector<ObjectType> AllTypes() {
  std::vector<ObjectType> types;
  for (const engine::EnumEntry& entry : engine::AboutEnum<ObjectType>())
    types.push_back(static_cast<ObjectType>(entry.Value));
  return types;
}

// A type appears as often as it is named, and however small its chance is. Notes are put in by
// hand, ahead of what the settings name.
std::vector<ObjectType> LooseTypes(const Content& all) {
  std::vector<ObjectType> types = {ObjectType::Note};
  const auto add = [&](const OasisVo& oasis) {
    for (const ecs::SpawnPointVo& point : oasis.SpawnPoints)
      for (const ecs::LootChanceVo& chance : point.LootChances) types.push_back(chance.Type);
  };
  const OasisSettings& oases = all.Get<OasisBaseScriptable>().Data;
  // The tutorial's oasis is kept apart from the list, so it has to be added separately.
  add(oases.TutorialOasis);
  for (const OasisVo& oasis : oases.Oasises) add(oasis);
  for (const TileLootSpawnVo& tile : all.Get<TileLootSpawnScriptable>().Data)
    for (const TileLootSpawnHarvestItem& item : tile.Harvest) types.push_back(item.Harvest);
  for (const ecs::LootChanceVo& chance : all.Get<ObjectSpawnSettingsBase>().Data.LootChances)
    types.push_back(chance.Type);
  return types;
}

// Counts points with exactly one possible type. If three points offer wood, wood or stone, and
// wood, the answer for wood is 2.
int CountCertain(const OasisVo& oasis, ObjectType type) {
  return static_cast<int>(std::ranges::count_if(oasis.SpawnPoints, [&](const ecs::SpawnPointVo& point) {
    return point.LootChances.size() == 1 && point.LootChances[0].Type == type;
  }));
}

// Receipts with station type None do not count, even when their outcome holds the type.
bool CanBeCrafted(const Content& all, ObjectType type) {
  for (const ReceiptVo& receipt : all.Get<ReceiptsBase>().Data)
    if (receipt.StationType != ecs::StationType::None && FindFirst(receipt.Outcome, &ecs::ItemVo::Type, type))
      return true;
  return false;
}

// A capacity of 100 gives 4.
float FirstFuel(const Content& all) {
  return 0.04f * all.Get<BalloonSettingBase>().Data.MaxFuelCapacity;
}

}  // namespace content
