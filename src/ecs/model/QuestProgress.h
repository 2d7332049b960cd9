/*
 * Pairs the value reached so far with the total, comparable member by member.
 */
#pragma once

#include "engine/describe/Describe.h"

namespace ecs {

struct QuestProgress {
  int CurrentValue = 0;
  int TotalValue = 0;

  bool operator==(const QuestProgress&) const = default;
};
DESCRIBE(QuestProgress, CurrentValue, TotalValue)

}  // namespace ecs
