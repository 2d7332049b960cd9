/*
 * Finds a name in a plain list and returns the list's own string, not the one passed in.
 */
#include "core/settings/FindFirst.h"

namespace core::settings {

const std::string& GetFirst(const std::vector<std::string>& names, const std::string& name,
                            std::string_view fault) {
  for (const std::string& known : names)
    if (known == name) return known;
  throw engine::Error(engine::Format(fault, name));
}

}  // namespace core::settings
