#pragma once

#include "Model.h"

namespace components {

// An event of one context, with the names that follow from its declaration.
struct NamedEvent {
  const Kind* Of = nullptr;
  Event How;
  std::string Name;       // GameIndex, CountRemoved: unlike any other in all contexts
  std::string Operation;  // OnIndex, OnCountRemoved
};

// In the order in which they are told: by priority, then by the component's name whatever its case, then
// added before removed.
std::vector<NamedEvent> EventsOf(const Context& context);

}  // namespace components
