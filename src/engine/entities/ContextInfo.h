#pragma once

#include <span>
#include <string_view>

namespace engine::entities {

struct Kind {
  std::string_view Name;
  std::string_view RecordName;  // with its namespace, as messages show it
};

// What a context is called and which kinds its entities may have, in the order of their numbers.
struct ContextInfo {
  std::string_view Name;
  std::span<const Kind> Kinds;
};

}  // namespace engine::entities
