/*
 * Hands out the whole list of receipts, which can be patched through IPatcher.
 */
#pragma once

#include "core/settings/IPatcher.h"
#include "core/settings/ReceiptVo.h"

namespace core::settings {

class IReceiptsBase : public IPatcher {
 public:
  virtual const std::vector<ReceiptVo>& Receipts() const = 0;
};

}  // namespace core::settings
