#pragma once

#include <vector>

#include "ecs/model/ItemVo.h"
#include "ecs/model/StationType.h"

namespace game::items {

// Answers questions about recipes.
class IReceiptService {
 public:
  virtual ~IReceiptService() = default;
  // What becomes of a single thing there; without a station, what harvesting it gives.
  virtual const std::vector<ecs::ItemVo>& GetOutcomeObjects(ecs::ObjectType incomeObject,
                                                            ecs::StationType stationType) const = 0;
};

}  // namespace game::items
