#pragma once

#include <map>
#include <string>
#include <string_view>

#include "engine/base/Color.h"

namespace engine::render {

// All colours of the world, by name.
class Palette {
 public:
  Palette() = default;
  explicit Palette(std::map<std::string, Color> colors) : _colors(std::move(colors)) {}

  // Throws an ArgumentError that names the colour when there is none.
  Color Get(std::string_view name) const;

 private:
  std::map<std::string, Color> _colors;
};

}  // namespace engine::render
