#pragma once

#include "core/settings/IReceiptsBase.h"
#include "game/items/IReceiptService.h"

namespace game::items {

class ReceiptService : public IReceiptService {
 public:
  explicit ReceiptService(core::settings::IReceiptsBase& receiptsBase) : _receiptsBase(receiptsBase) {}

  const std::vector<ecs::ItemVo>& GetOutcomeObjects(ecs::ObjectType incomeObject,
                                                    ecs::StationType stationType) const override {
    for (const core::settings::ReceiptVo& receipt : _receiptsBase.Receipts())
      if (receipt.StationType == stationType && receipt.Income.size() == 1 &&
          receipt.Income.front().Type == incomeObject)
        return receipt.Outcome;
    static const std::vector<ecs::ItemVo> nothing;
    return nothing;
  }

 private:
  core::settings::IReceiptsBase& _receiptsBase;
};

}  // namespace game::items
