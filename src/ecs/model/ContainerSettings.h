#pragma once

#include "engine/describe/Describe.h"

namespace ecs {

// How far a container may grow, and what each step costs.
struct ContainerSettings {
  int StartCapacity = 0;
  int MaxSlotsForAd = 0;
  int AddSlotsForCoinsPrice = 0;
};
DESCRIBE(ContainerSettings, StartCapacity, MaxSlotsForAd, AddSlotsForCoinsPrice)

}  // namespace ecs
