#pragma once

#include "analytics/events/EventTable.h"

namespace analytics::events {

// All that this game reports of itself.
const EventTable& GameEvents();

}  // namespace analytics::events
