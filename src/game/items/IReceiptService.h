#pragma once

#include <vector>

#include "ecs/model/ItemVo.h"
#include "ecs/model/StationType.h"

namespace game::items {

// Answers questions about recipes. Where several would do, the first in the settings counts. Those that make
// two things at once have no price, time or count: the answer is -1, as it is when there is no recipe.
class IReceiptService {
 public:
  virtual ~IReceiptService() = default;

  // Coins that finish it at once.
  virtual int GetPrice(ecs::StationType stationType, ecs::ObjectType outcomeItem) const = 0;
  virtual int GetProcessTimeS(ecs::ObjectType outcomeItem, ecs::StationType stationType) const = 0;
  // Holds until the game ends. The tutorial shortens the player's first crafts with it.
  virtual void SetProcessTimeS(ecs::ObjectType outcomeItem, int processTimeS,
                               ecs::StationType stationType) = 0;
  virtual int GetCount(ecs::ObjectType outcomeItem, ecs::StationType stationType) const = 0;

  // What a recipe with this single ingredient makes at the station. StationType None is for harvesting.
  virtual const std::vector<ecs::ItemVo>& GetOutcomeObjects(ecs::ObjectType incomeObject,
                                                            ecs::StationType stationType) const = 0;
  // The ingredients. Throws when it can't be made there.
  virtual const std::vector<ecs::ItemVo>& GetIncomeObjects(ecs::StationType stationType,
                                                           ecs::ObjectType outcomeObject) const = 0;

  // How many pieces an advert is worth.
  virtual int GetWatchAdToEquivalent(ecs::ObjectType outcomeType, ecs::StationType stationType) const = 0;
  virtual std::vector<ecs::ItemVo> GetAllItemsForStation(ecs::StationType type) const = 0;
  virtual bool CanStationCraftItem(ecs::StationType type, ecs::ObjectType itemType) const = 0;
};

}  // namespace game::items
