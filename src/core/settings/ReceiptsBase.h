#pragma once

#include "core/settings/IReceiptsBase.h"

namespace core::settings {

class ReceiptsBase : public Patchable<ReceiptsBase, IReceiptsBase, RemoteConfigParameter::Receipts> {
 public:
  std::vector<ReceiptVo> Data;

  std::vector<ReceiptVo>& Receipts() override { return Data; }
  void Take(const ReceiptsBase& patch) { ApplyPatchToList(Data, patch.Data, &ReceiptVo::Name); }
};

}  // namespace core::settings
