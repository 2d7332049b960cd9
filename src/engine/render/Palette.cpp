/*
 * Looks a colour up by its exact name, copying the view into a string because the map compares
 * only strings.
 */
#include "engine/render/Palette.h"

#include "engine/base/Errors.h"

namespace engine::render {

Color Palette::Get(std::string_view name) const {
  const auto found = _colors.find(std::string(name));
  if (found == _colors.end()) throw ArgumentError("The palette has no colour \"" + std::string(name) + "\"");
  return found->second;
}

}  // namespace engine::render
