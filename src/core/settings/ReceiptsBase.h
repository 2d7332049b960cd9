#pragma once

#include "core/settings/IReceiptsBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

class ReceiptsBase : public Patchable<ReceiptsBase, IReceiptsBase, RemoteConfigParameter::Receipts> {
 public:
  std::vector<ReceiptVo> Data;

  const std::vector<ReceiptVo>& Receipts() const override { return Data; }
  static std::string FaultIn(const ReceiptVo& receipt);  // empty when there is none
  void Check() const;  // throws an Error for a recipe that the game could not follow
  void Take(const ReceiptsBase& patch) { ApplyPatchToList(Data, patch.Data, &ReceiptVo::Name); }
};

}  // namespace core::settings
