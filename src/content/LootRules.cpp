/*
 * Checks the sources of loot: things on the sand, crates, the remains of enemies and flying boxes.
 * CheckCrate holds the rules that crates and remains share, and its Database parameter decides
 * which file gets the blame.
 */
#include "content/Rules.h"
#include "content/Things.h"
#include "core/settings/AiContainerSettingsBase.h"
#include "core/settings/DropContainerVo.h"
#include "core/settings/DropContainersBaseScriptable.h"
#include "core/settings/FlyingBoxesBase.h"
#include "core/settings/ITileLootSpawn.h"
#include "core/settings/LootReplacementBase.h"
#include "core/settings/ObjectSettingVo.h"
#include "core/settings/TileLootSpawnScriptable.h"

namespace content {

using namespace core::settings;

namespace {

template <class Database>
void CheckCrate(Content& all, const std::string& path, const DropContainerVo& crate) {
  const auto tell = [&](std::string_view what) { all.Blame<Database>(path, what); };
  // Together the three comparisons keep both numbers within 1 to 10: 4 and 4 passes, 5 and 4 does
  // not.
  if (crate.MinItems < 1 || crate.MaxItems > 10 || crate.MaxItems < crate.MinItems)
    tell("MinItems and MaxItems must be from 1 to 10, the lesser one first");
  // Compares two answers, so a Locked crate without a price is a fault, and so is another crate
  // with one.
  if ((crate.Type == EDropContainerType::Locked) != (crate.UnlockCoinPrice > 0))
    tell("a Locked crate has an UnlockCoinPrice, and no other has one");
  std::vector<ObjectType> types;
  for (const auto& item : crate.Items) {
    if (item.Weight <= 0 || item.Count < 1)
      tell(engine::Format("{0} needs a Weight and a Count", item.ItemType));
    // Repeated entries count once: 12 Items of 9 types stay within the limit of 10.
    if (!std::ranges::count(types, item.ItemType)) types.push_back(item.ItemType);
  }
  if (types.empty() || types.size() > 10) tell("there must be 1 to 10 different Items");
}

}  // namespace

void TheSandHoldsLooseThings(Content& all) {
  for (const TileLootSpawnVo& tile : all.Get<TileLootSpawnScriptable>().Data) {
    const std::string path = std::to_string(tile.TileLevel);
    if (tile.TileLevel == 0 && !tile.Harvest.empty())
      all.Blame<TileLootSpawnScriptable>(path, "nothing may lie in the middle, where the deck lands");
    for (const TileLootSpawnHarvestItem& item : tile.Harvest) {
      const ObjectGroupType group = all.Setting(item.Harvest).ObjectGroup;
      const bool isLoose = group == ObjectGroupType::Item || group == ObjectGroupType::Consumable;
      // Coins and the things in LootReplacementBase are shut out even when their group would let
      // them lie here.
      if (!isLoose || item.Harvest == ObjectType::Coin ||
          all.Get<LootReplacementBase>().Contains(item.Harvest))
        all.Blame<TileLootSpawnScriptable>(path, "{0} does not lie about on the open sand", item.Harvest);
    }
  }
}

void CratesHoldSomething(Content& all) {
  const std::vector<DropContainerVo>& crates = all.Get<DropContainersBaseScriptable>().Data;
  for (const DropContainerVo& crate : crates)
    CheckCrate<DropContainersBaseScriptable>(all, crate.Name, crate);
  if (!FindFirst(crates, &DropContainerVo::Type, EDropContainerType::Unlocked))
    all.Blame<DropContainersBaseScriptable>("", "some crates must be Unlocked");
  for (const AiContainerVo& remains : all.Get<AiContainerSettingsBase>().Data)
    CheckCrate<AiContainerSettingsBase>(all, engine::Format("{0}", remains.EnemyType), remains.Container);
  // Less is asked of flying boxes than of crates: the weights are checked, but not counts or
  // variety.
  for (const auto& item : all.Get<FlyingBoxesBase>().Reward().Items)
    if (item.Weight <= 0) all.Blame<FlyingBoxesBase>("Reward.Items", "{0} needs a Weight", item.ItemType);
}

}  // namespace content
