/*
 * Checks that recipes are complete, take a fitting time, bring no profit in coins and can all be
 * reached by a player who starts with raw materials. Recipes with the station None describe
 * harvesting and follow rules of their own, so IsHarvest decides in most places which demands
 * apply. The rules read the tables afresh from Content and keep nothing between them;
 * EverythingCanBeReached alone builds up a state, the list of things the player can have. The last
 * two rules bind the bonfire, the chest and the floor to fixed limits.
 */
#include "content/Rules.h"
#include "content/Things.h"
#include "core/settings/AiContainerSettingsBase.h"
#include "core/settings/IToolForHarvestBase.h"
#include "core/settings/ObjectSettingVo.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/ReceiptVo.h"
#include "core/settings/ReceiptsBase.h"
#include "core/settings/StationSettingVo.h"
#include "core/settings/ToolForHarvestBase.h"
#include "core/settings/WeaponBase.h"
#include "core/settings/WeaponVo.h"

namespace content {

using namespace core::settings;
using ecs::ItemVo;
using ecs::StationType;

namespace {

// A recipe without a station is what a resource yields.
bool IsHarvest(const ReceiptVo& receipt) {
  return receipt.StationType == StationType::None;
}

// Reads the first entry of the type only: 2 and 3 of the same item in one list give 2, not 5. An
// absent item and one with count 0 look the same, which lets callers use the result as a yes or
// no.
int CountOf(const std::vector<ItemVo>& items, ObjectType type) {
  const ItemVo* item = FindFirst(items, &ItemVo::Type, type);
  return item ? item->Count : 0;
}

// The order of the table decides when several fit. The product may stand anywhere in Outcome, not
// only first.
const ReceiptVo* FindRecipe(const Content& all, StationType station, ObjectType product) {
  for (const ReceiptVo& receipt : all.Get<ReceiptsBase>().Data)
    if (receipt.StationType == station && CountOf(receipt.Outcome, product)) return &receipt;
  return nullptr;
}

}  // namespace

void RecipesAreWhole(Content& all) {
  const std::vector<ReceiptVo>& receipts = all.Get<ReceiptsBase>().Data;
  for (const ReceiptVo& receipt : receipts) {
    // The first recipe of a name finds itself; a later one finds another address and is reported.
    // So of two namesakes only the second is blamed.
    if (FindFirst(receipts, &ReceiptVo::Name, receipt.Name) != &receipt)
      all.Blame<ReceiptsBase>(receipt.Name, "two recipes have this name");
    // An empty text means no fault. A faulty recipe goes no further, as the steps below read
    // Outcome[0]. The text is passed as an argument and not as the format, so braces in it would
    // do no harm.
    if (const std::string fault = ReceiptsBase::FaultIn(receipt); !fault.empty()) {
      all.Blame<ReceiptsBase>(receipt.Name, "{0}", fault);
      continue;
    }
    if (receipt.Income.empty())
      all.Blame<ReceiptsBase>(receipt.Name, "something must be needed for it (Income)");
    if (IsHarvest(receipt)) continue;
    // Only the first product is compared, but with all that earlier recipes of the station make.
    // If one recipe gives Nail and Rope, a later one that gives Rope first is reported.
    if (const ReceiptVo* first = FindRecipe(all, receipt.StationType, receipt.Outcome[0].Type);
        first && first != &receipt)
      all.Blame<ReceiptsBase>(receipt.Name, "{0} makes {1} already, by {2}", receipt.StationType,
                              receipt.Outcome[0].Type, first->Name);
  }
}

void StationsTakeTheirTime(Content& all) {
  for (const ReceiptVo& receipt : all.Get<ReceiptsBase>().Data) {
    if (IsHarvest(receipt)) continue;
    // Regular stands for the player's hands. They must take exactly 0 seconds; at any other
    // station 10 passes and 9 does not.
    const bool isByHand = receipt.StationType == StationType::Regular;
    if (isByHand ? receipt.ProcessTimeS != 0 : receipt.ProcessTimeS < 10)
      all.Blame<ReceiptsBase>(receipt.Name, "ProcessTimeS must be {0}, found {1}",
                              isByHand ? "0, since hands work at once" : "at least 10", receipt.ProcessTimeS);
  }
}

void ResourcesCanBeHarvested(Content& all) {
  for (const ObjectSettingVo& object : all.Get<ObjectsSettingBase>().Data.ObjectSettings) {
    if (object.ObjectGroup != ObjectGroupType::Resource) continue;
    if (object.Durability < 1)
      all.Blame<ObjectsSettingBase>(engine::Format("ObjectSettings.{0}", object.Type),
                                    "Durability says after how many swings a resource is used up");
    std::ptrdiff_t tools = 0, yields = 0;
    // Entries are counted, not tools: one tool that lists the resource twice gives 2 and is
    // reported as well.
    for (const ToolHarvestVo& tool : all.Get<ToolForHarvestBase>().Data)
      tools += std::ranges::count(tool.Resources, object.Type);
    if (tools != 1)
      all.Blame<ToolForHarvestBase>("", "{0} needs exactly one tool, found {1}", object.Type, tools);
    // The comparison adds 1 or 0. A harvest that needs a second thing besides the resource does
    // not count as its yield.
    for (const ReceiptVo& receipt : all.Get<ReceiptsBase>().Data)
      yields += IsHarvest(receipt) && receipt.Income.size() == 1 && receipt.Income[0].Type == object.Type;
    if (yields != 1)
      all.Blame<ReceiptsBase>(
          "", "{0} needs exactly one recipe without a station, with it as the only Income; found {1}",
          object.Type, yields);
  }
  // Here the order within Outcome matters: exactly one Flint must stand first, and further things
  // may follow. Emptiness is asked before Outcome[0] is read.
  for (const ReceiptVo& receipt : all.Get<ReceiptsBase>().Data)
    if (IsHarvest(receipt) && CountOf(receipt.Income, ObjectType::StoneBoulder) &&
        (receipt.Outcome.empty() || !(receipt.Outcome[0] == ItemVo{ObjectType::Flint, 1})))
      all.Blame<ReceiptsBase>(receipt.Name, "the first thing from a boulder must be one Flint");
}

void CraftingNeverPaysInCoins(Content& all) {
  std::vector<ObjectType> worthless;
  for (const ReceiptVo& receipt : all.Get<ReceiptsBase>().Data) {
    if (IsHarvest(receipt)) continue;
    int worth = 0;
    for (const ItemVo& item : receipt.Income) {
      const int coins = all.Setting(item.Type).CoinsEquivalentPerOne;
      // Collected instead of reported at once, so that an ingredient used in many recipes is named
      // only once, after the loop.
      if (coins < 1 && !std::ranges::count(worthless, item.Type)) worthless.push_back(item.Type);
      worth += coins * item.Count;
    }
    // Equal is already too much: two ingredients at 5 coins are worth 10, so making 10 coins is
    // reported and 9 is not. Recipes that make no coins pass whatever they are worth.
    if (const int made = CountOf(receipt.Outcome, ObjectType::Coin); made && made >= worth)
      all.Blame<ReceiptsBase>(receipt.Name, "makes {0} coins of what {1} coins can buy", made, worth);
  }
  for (const ObjectType type : worthless)
    all.Blame<ObjectsSettingBase>(
        engine::Format("ObjectSettings.{0}", type),
        "things are made of it, so a missing piece needs a price (CoinsEquivalentPerOne)");
}

// Starts from four materials and adds what can be made of them, until a whole pass brings nothing
// new. Only kinds are tracked, not amounts, so one Plank stands for as many as a recipe asks for.
void EverythingCanBeReached(Content& all) {
  const std::vector<ReceiptVo>& receipts = all.Get<ReceiptsBase>().Data;
  std::vector<ObjectType> have = {ObjectType::Wood, ObjectType::Stone, ObjectType::Fiber, ObjectType::Flint};
  const auto has = [&](ObjectType type) { return std::ranges::count(have, type) > 0; };
  // What the player lacks to use a recipe: "Gear, Smithy". Resources stand about; they only need a tool.
  const auto lacks = [&](const ReceiptVo& receipt) {
    std::vector<ObjectType> needs;
    // For a harvest the need is the tool and not the resource itself, which the player never has
    // to own.
    for (const ItemVo& item : receipt.Income)
      needs.push_back(IsHarvest(receipt) ? all.Get<ToolForHarvestBase>().GetToolTypeByResource(item.Type)
                                         : item.Type);
    // The station itself must be attainable too. A station type without settings adds no need.
    for (const StationSettingVo& station : all.Get<ObjectsSettingBase>().Data.StationSettings)
      if (station.StationType == receipt.StationType) needs.push_back(station.Type);
    std::string missing;
    // None among the needs asks for nothing and must be left out, as it would never be in the
    // list.
    for (const ObjectType type : needs)
      if (type != ObjectType::None && !has(type))
        missing += engine::Format(missing.empty() ? "{0}" : ", {0}", type);
    return missing;
  };
  const auto learn = [&](ObjectType type) {
    if (!has(type)) have.push_back(type);
  };
  // known is 0 at first, so at least one pass is made. If that pass raises the list from 4 kinds
  // to 7, another starts with known at 7, and the loop ends when the size is still 7. Since learn
  // adds each type once, this comes to an end.
  for (std::size_t known = 0; known != have.size();) {
    known = have.size();
    for (const ReceiptVo& receipt : receipts)
      if (lacks(receipt).empty())
        for (const ItemVo& item : receipt.Outcome) learn(item.Type);
    // Any one weapon opens the remains in all containers of the table; which enemy they belong to
    // is not asked.
    if (std::ranges::any_of(all.Get<WeaponBase>().Data, has, &WeaponVo::Type))
      for (const AiContainerVo& remains : all.Get<AiContainerSettingsBase>().Data)
        for (const auto& item : remains.Container.Items) learn(item.ItemType);
  }
  // Only now is it certain what stays out of reach; during the passes a lack may still be made
  // good by a later recipe.
  for (const ReceiptVo& receipt : receipts)
    if (const std::string missing = lacks(receipt); !missing.empty())
      all.Blame<ReceiptsBase>(
          receipt.Name, "cannot be reached from wood, stone, fiber and flint, for want of {0}", missing);
}

void TheBonfireTeachesCrafting(Content& all) {
  const auto& receipts = all.Get<ReceiptsBase>().Data;
  const auto first = std::ranges::find(receipts, StationType::Bonfire, &ReceiptVo::StationType);
  if (first == receipts.end()) return all.Blame<ReceiptsBase>("", "the Bonfire has no recipe");
  // One batch, three times over, must fit into 10 planks: 3 planks make 9 and pass, 4 make 12 and
  // do not.
  if (!CountOf(first->Outcome, ObjectType::Coal) || first->ProcessTimeS < 1 || first->Income.size() != 1 ||
      first->Income[0].Type != ObjectType::Plank || first->Income[0].Count * 3 > 10)
    all.Blame<ReceiptsBase>(
        first->Name, "the first recipe of the Bonfire must make Coal of at most 3 planks, and take time");
  const auto* bonfire = FindFirst(all.Get<ObjectsSettingBase>().Data.StationSettings, &StationSettingVo::Type,
                                  ObjectType::Bonfire);
  // Without settings for the Bonfire nothing is said here about its slots.
  for (const int slot : {2, 3})
    if (bonfire && bonfire->GetUnlockPrice(slot) != 10)
      all.Blame<ObjectsSettingBase>("StationSettings.Bonfire", "slot {0} must cost 10 coins", slot);
}

void FirstBuildingsAreCheap(Content& all) {
  // The bounds are no longer allowed themselves: 9 planks, 1 nail and 3 ropes are the most a chest
  // may take.
  const std::pair<ObjectType, int> bounds[] = {
      {ObjectType::Plank, 10}, {ObjectType::Nail, 2}, {ObjectType::Rope, 4}};
  if (const ReceiptVo* chest = FindRecipe(all, StationType::Regular, ObjectType::Chest)) {
    for (const auto& [type, bound] : bounds)
      if (CountOf(chest->Income, type) >= bound)
        all.Blame<ReceiptsBase>(chest->Name, "a chest must take fewer than {0} {1}", bound, type);
  } else {
    all.Blame<ReceiptsBase>("", "the player's hands must be able to make a Chest");
  }
  if (all.Setting(ObjectType::WoodenFloor).CoinsEquivalentPerOne > 100)
    all.Blame<ObjectsSettingBase>("ObjectSettings.WoodenFloor", "a missing one must cost at most 100 coins");
}

}  // namespace content
