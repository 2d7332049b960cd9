#pragma once

#include "engine/describe/Value.h"

namespace engine::describe {

// What stands above wins; objects in both are laid over each other in the same way.
Value::Map Merge(Value::Map below, const Value::Map& above);

}  // namespace engine::describe
