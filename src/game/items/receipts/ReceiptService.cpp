/*
 * Answers questions about a station's recipes by going through the recipe list and, for a single
 * recipe, taking the first match. Price, time, count and advert number rely on Find, which accepts
 * only a recipe with exactly one outcome, and they give -1 when there is none. The two ingredient
 * and outcome lookups have rules of their own. Process times set at run time take the place of the
 * recipe's time without changing the recipe.
 */
#include "game/items/receipts/ReceiptService.h"

#include <algorithm>

#include "engine/base/Errors.h"
#include "engine/base/Format.h"

namespace game::items {

using core::settings::ReceiptVo;
using ecs::ItemVo;
using ecs::ObjectType;
using ecs::StationType;

namespace {

constexpr int None = -1;

// The size is tested before front(), which must not be called on an empty list.
bool MakesOnly(const ReceiptVo& receipt, ObjectType item, StationType station) {
  return receipt.StationType == station && receipt.Outcome.size() == 1 &&
         receipt.Outcome.front().Type == item;
}

}  // namespace

const ReceiptVo* ReceiptService::Find(ObjectType outcomeItem, StationType stationType) const {
  for (const ReceiptVo& receipt : _receiptsBase.Receipts())
    if (MakesOnly(receipt, outcomeItem, stationType)) return &receipt;
  return nullptr;
}

int ReceiptService::GetPrice(StationType stationType, ObjectType outcomeItem) const {
  const ReceiptVo* receipt = Find(outcomeItem, stationType);
  return receipt ? receipt->Price : None;
}

int ReceiptService::GetProcessTimeS(ObjectType outcomeItem, StationType stationType) const {
  const ReceiptVo* receipt = Find(outcomeItem, stationType);
  // A time that was set for a pair without a recipe is not used, and the answer is still -1.
  if (!receipt) return None;
  const auto set = _processTimes.find({outcomeItem, stationType});
  return set == _processTimes.end() ? receipt->ProcessTimeS : set->second;
}

void ReceiptService::SetProcessTimeS(ObjectType outcomeItem, int processTimeS, StationType stationType) {
  _processTimes[{outcomeItem, stationType}] = processTimeS;
}

int ReceiptService::GetCount(ObjectType outcomeItem, StationType stationType) const {
  const ReceiptVo* receipt = Find(outcomeItem, stationType);
  return receipt ? receipt->Outcome.front().Count : None;
}

// Matches only a recipe with a single ingredient, so one that needs incomeObject and something
// else is passed over.
const std::vector<ItemVo>& ReceiptService::GetOutcomeObjects(ObjectType incomeObject,
                                                             StationType stationType) const {
  for (const ReceiptVo& receipt : _receiptsBase.Receipts())
    if (receipt.StationType == stationType && receipt.Income.size() == 1 &&
        receipt.Income.front().Type == incomeObject)
      return receipt.Outcome;
  // Static, so that the returned reference stays valid after the call.
  static const std::vector<ItemVo> nothing;
  return nothing;
}

// Looser than Find: a recipe with several outcomes matches by its first one. If it makes A and B,
// it is found for A but not for B. Without a match this throws, where the other lookups return -1
// or an empty list.
const std::vector<ItemVo>& ReceiptService::GetIncomeObjects(StationType stationType,
                                                            ObjectType outcomeObject) const {
  for (const ReceiptVo& receipt : _receiptsBase.Receipts())
    if (receipt.StationType == stationType && !receipt.Outcome.empty() &&
        receipt.Outcome.front().Type == outcomeObject)
      return receipt.Income;
  throw engine::Error(engine::Format("[ReceiptService] Can not find receipt in station {0} for object {1}",
                                     stationType, outcomeObject));
}

int ReceiptService::GetWatchAdToEquivalent(ObjectType outcomeType, StationType stationType) const {
  const ReceiptVo* receipt = Find(outcomeType, stationType);
  return receipt ? receipt->WatchAdToCountEquivalent : None;
}

// Outcomes are not merged, so an item that two recipes make is listed twice.
std::vector<ItemVo> ReceiptService::GetAllItemsForStation(StationType type) const {
  std::vector<ItemVo> items;
  for (const ReceiptVo& receipt : _receiptsBase.Receipts())
    if (receipt.StationType == type)
      items.insert(items.end(), receipt.Outcome.begin(), receipt.Outcome.end());
  return items;
}

// An outcome counts at any place in a recipe, so this can be true where GetPrice gives -1 because
// the recipe makes other things too.
bool ReceiptService::CanStationCraftItem(StationType type, ObjectType itemType) const {
  return std::ranges::any_of(GetAllItemsForStation(type),
                             [=](const ItemVo& item) { return item.Type == itemType; });
}

}  // namespace game::items
