/*
 * Keys found only below stay. A list or an empty value above replaces the whole value below, and
 * lower maps are moved through the recursion, not copied.
 */
#include "engine/describe/Merge.h"

namespace engine::describe {

Value::Map Merge(Value::Map below, const Value::Map& above) {
  for (const auto& [key, value] : above) {
    Value* there = below.Find(key);
    if (!there)
      below.Add(key, value);
    else if (there->As<Value::Map>() && value.As<Value::Map>())
      *there = Merge(std::move(*there->As<Value::Map>()), *value.As<Value::Map>());
    else
      *there = value;
  }
  return below;
}

}  // namespace engine::describe
