#pragma once

#include <string_view>

#include "engine/base/Color.h"
#include "engine/canvas/Sprites.h"
#include "engine/canvas/paint/Fonts.h"
#include "engine/describe/Value.h"
#include "engine/render/Palette.h"

namespace engine::canvas::panels {

// What all panels share, so that they look like one family: the fonts, styles and symbols of
// assets/Panels/Theme, and the pictures of things, which are put in when the game starts.
class Theme {
 public:
  explicit Theme(const render::Palette& palette);

  const paint::FontFiles& Fonts() const { return _fonts; }
  canvas::Sprites& Sprites() { return _sprites; }
  const canvas::Sprites& Sprites() const { return _sprites; }

  // An element with some keys filled in; null when there is no such style.
  const describe::Value::Map* FindStyle(std::string_view name) const;
  // "Night", "Night 55%" or "#24304B". Throws an ArgumentError for anything else.
  Color GetColor(std::string_view text) const;

 private:
  void ReadSymbols();

  const render::Palette& _palette;
  canvas::Sprites _sprites;
  paint::FontFiles _fonts;
  describe::Value::Map _styles;
};

}  // namespace engine::canvas::panels
