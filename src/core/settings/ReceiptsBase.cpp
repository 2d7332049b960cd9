/*
 * Validates recipes: FaultIn describes the first fault it meets, and Check throws it as an Error
 * that starts with the recipe's name. RemoteSettingsService runs Check on a patch before applying
 * it.
 */
#include "core/settings/ReceiptsBase.h"

#include "engine/base/Format.h"

namespace core::settings {

std::string ReceiptsBase::FaultIn(const ReceiptVo& receipt) {
  if (receipt.ProcessTimeS < 0) return "ProcessTimeS is below 0";
  if (receipt.Price < 0) return "Price is below 0";
  // Pointers, because a braced list of the vectors themselves would copy them.
  for (const auto* items : {&receipt.Income, &receipt.Outcome})
    for (const ecs::ItemVo& item : *items)
      if (item.Count < 1) return engine::Format("{0}: the count must be at least 1", item.Type);
  // Without a station, any number of outcomes passes, even none.
  if (receipt.StationType != ecs::StationType::None && receipt.Outcome.size() != 1)
    return "a station makes one thing at a time (Outcome)";
  return {};
}

void ReceiptsBase::Check() const {
  for (const ReceiptVo& receipt : Data)
    if (const std::string fault = FaultIn(receipt); !fault.empty())
      throw engine::Error(receipt.Name + ": " + fault);
}

}  // namespace core::settings
