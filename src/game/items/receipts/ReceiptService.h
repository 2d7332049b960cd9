/*
 * Tells what a station makes, from what, at what price and in what time, reading a recipe base
 * that it does not own. Its only state of its own is the table of process times, which
 * SetProcessTimeS fills and GetProcessTimeS prefers to the recipe's time.
 */
#pragma once

#include <map>
#include <utility>

#include "core/settings/IReceiptsBase.h"
#include "game/items/IReceiptService.h"

namespace game::items {

class ReceiptService : public IReceiptService {
 public:
  explicit ReceiptService(const core::settings::IReceiptsBase& receiptsBase) : _receiptsBase(receiptsBase) {}

  // Station and item change places from one method to the next, so check the order at each call.
  int GetPrice(ecs::StationType stationType, ecs::ObjectType outcomeItem) const override;
  int GetProcessTimeS(ecs::ObjectType outcomeItem, ecs::StationType stationType) const override;
  void SetProcessTimeS(ecs::ObjectType outcomeItem, int processTimeS, ecs::StationType stationType) override;
  int GetCount(ecs::ObjectType outcomeItem, ecs::StationType stationType) const override;
  // The reference points into the recipe base or at a shared empty list, so do not hold it across
  // a change of the recipes.
  const std::vector<ecs::ItemVo>& GetOutcomeObjects(ecs::ObjectType incomeObject,
                                                    ecs::StationType stationType) const override;
  const std::vector<ecs::ItemVo>& GetIncomeObjects(ecs::StationType stationType,
                                                   ecs::ObjectType outcomeObject) const override;
  int GetWatchAdToEquivalent(ecs::ObjectType outcomeType, ecs::StationType stationType) const override;
  std::vector<ecs::ItemVo> GetAllItemsForStation(ecs::StationType type) const override;
  bool CanStationCraftItem(ecs::StationType type, ecs::ObjectType itemType) const override;

 private:
  // The recipe that makes this and nothing else, or null.
  const core::settings::ReceiptVo* Find(ecs::ObjectType outcomeItem, ecs::StationType stationType) const;

  const core::settings::IReceiptsBase& _receiptsBase;
  std::map<std::pair<ecs::ObjectType, ecs::StationType>, int> _processTimes;  // set for this game
};

}  // namespace game::items
