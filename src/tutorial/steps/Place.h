#pragma once

#include <functional>
#include <optional>

#include "engine/base/Vector.h"

namespace tutorial {

// Where to look or to go. It is asked anew each time, since things move; empty while there is no such place.
using Place = std::function<std::optional<engine::Vector3>()>;

}  // namespace tutorial
