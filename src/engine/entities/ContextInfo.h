#pragma once

#include <span>
#include <string_view>

namespace engine::entities {

// What a context is called, and the kinds its entities may have, in the order of their numbers.
struct ContextInfo {
  std::string_view Name;
  std::span<const std::string_view> Kinds;
  std::span<const std::string_view> Records;  // the classes, with the namespaces that messages show
};

}  // namespace engine::entities
