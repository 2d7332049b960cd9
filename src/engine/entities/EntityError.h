#pragma once

#include "engine/base/Errors.h"

namespace engine::entities {

// Says what went wrong, and on a line of its own what to do instead.
struct EntityError : Error {
  EntityError(const std::string& message, const std::string& hint) : Error(message + "\n" + hint) {}
};

}  // namespace engine::entities
