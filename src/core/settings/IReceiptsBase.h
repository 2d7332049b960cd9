#pragma once

#include "core/settings/Patch.h"
#include "core/settings/ReceiptVo.h"

namespace core::settings {

class IReceiptsBase : public IPatcher {
 public:
  // The tutorial shortens one of them for a while.
  virtual std::vector<ReceiptVo>& Receipts() = 0;
};

}  // namespace core::settings
