#pragma once

#include <string>
#include <vector>

#include "core/settings/MayMiss.h"
#include "ecs/model/ItemVo.h"
#include "ecs/model/StationType.h"

namespace core::settings {

// A recipe. Without a station it says what a resource gives at each swing of the tool.
struct ReceiptVo {
  std::string Name;
  bool IsDefault = false;
  ecs::StationType StationType{};
  int ProcessTimeS = 0;              // 0 is done at once
  int Price = 0;                     // coins that finish it at once
  int WatchAdToCountEquivalent = 0;  // pieces for an advert, without any ingredients
  std::vector<ecs::ItemVo> Income;
  std::vector<ecs::ItemVo> Outcome;
};
MAY_MISS(ReceiptVo, IsDefault, StationType, ProcessTimeS, Price, WatchAdToCountEquivalent)
DESCRIBE(ReceiptVo, Name, IsDefault, StationType, ProcessTimeS, Price, WatchAdToCountEquivalent, Income,
         Outcome)

}  // namespace core::settings
