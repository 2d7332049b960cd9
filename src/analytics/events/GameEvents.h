#pragma once

#include "analytics/events/EventTable.h"

namespace analytics::events {

// All that this game reports of itself. How to add an event stands in docs/telling.md.
const EventTable& GameEvents();

}  // namespace analytics::events
