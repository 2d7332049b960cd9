/*
 * Loads the shared look of the panels when a Theme is made, and answers questions about styles and
 * colours afterwards. Styles stay raw maps, because they are merged with an element's keys before
 * anything is read as an Element.
 */
#include "engine/canvas/panels/Theme.h"

#include "engine/base/Errors.h"
#include "engine/base/NumberText.h"
#include "engine/describe/Content.h"

namespace engine::canvas::panels {
namespace {

struct ThemeFile {
  std::vector<std::string> Regular;  // font files, the best first
  std::vector<std::string> Bold;
  describe::Value::Map Styles;
};
DESCRIBE(ThemeFile, Regular, Bold, Styles)

}  // namespace

// The palette is kept by reference and must outlive the theme.
Theme::Theme(const render::Palette& palette) : _palette(palette) {
  auto file = describe::ReadContent<ThemeFile>("Panels/Theme/Styles.json");
  _fonts = {std::move(file.Regular), std::move(file.Bold)};
  _styles = std::move(file.Styles);
  ReadSymbols();
}

void Theme::ReadSymbols() {
  const std::string name = "Panels/Theme/Symbols.json";
  describe::Faults faults;
  describe::ContentFile file(name, faults);
  for (const auto& [symbol, outline] : file.Read<OrderedMap<std::string, Symbol>>()) {
    // A symbol that cannot be drawn is noted under its name and the loop goes on, so that one
    // exception at the end tells of all of them.
    try {
      _sprites.AddSymbol(symbol, outline);
    } catch (const ArgumentError& error) {
      file.AddFault(symbol, error.what());
    }
  }
  faults.ThrowIfAny();
}

// Also null when the style is there but is not a map.
const describe::Value::Map* Theme::FindStyle(std::string_view name) const {
  const describe::Value* style = _styles.Find(std::string(name));
  return style ? style->As<describe::Value::Map>() : nullptr;
}

Color Theme::GetColor(std::string_view text) const {
  if (text.starts_with('#')) {
    if (const auto color = Color::Parse(text)) return *color;
    throw ArgumentError("\"" + std::string(text) + "\" is no colour: #RRGGBB or #RRGGBBAA expected");
  }
  // The first blank ends the name. "Night 55%" gives "Night" and "55%", so A becomes 0.55; without
  // a blank the colour keeps the alpha that the palette gives it.
  const auto blank = text.find(' ');
  Color color = _palette.Get(text.substr(0, blank));
  if (blank == text.npos) return color;
  const std::string_view alpha = text.substr(blank + 1);
  const auto percent =
      alpha.ends_with('%') ? ParseNumber<int>(alpha.substr(0, alpha.size() - 1)) : std::nullopt;
  // Only whole numbers from 0 to 100 with the sign % pass; "Night 55" is refused.
  if (!percent || *percent < 0 || *percent > 100)
    throw ArgumentError("\"" + std::string(text) + "\" is no colour: a name and then \"55%\" expected");
  color.A = static_cast<float>(*percent) / 100;
  return color;
}

}  // namespace engine::canvas::panels
