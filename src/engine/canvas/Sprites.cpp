/*
 * Holds the sprites by name, whether made from pixels or from an outline that is drawn anew for
 * each size. Find hands out plain pointers, so a sprite that is replaced is kept alive beside the
 * map.
 */
#include "engine/canvas/Sprites.h"

#include "engine/canvas/paint/Outline.h"

namespace engine::canvas {
namespace {

class SymbolSprite : public Sprite {
 public:
  SymbolSprite(std::string name, Symbol symbol) : Sprite(std::move(name)), _symbol(std::move(symbol)) {}
  render::Image Draw(int width, int height) const override {
    return paint::DrawOutline({_symbol.Fill, _symbol.Line, _symbol.Width}, width, height);
  }

 private:
  Symbol _symbol;
};

}  // namespace

const Sprite* Sprites::Find(std::string_view name) const {
  const auto at = _sprites.find(name);
  return at == _sprites.end() ? nullptr : at->second.get();
}

const Sprite& Sprites::Add(std::unique_ptr<Sprite> sprite) {
  auto& place = _sprites[sprite->Name()];
  // Must come before the assignment below, which would destroy the old sprite.
  if (place) _replaced.push_back(std::move(place));
  return *(place = std::move(sprite));
}

const Sprite& Sprites::Add(std::string name, render::Image image) {
  return Add(std::make_unique<ImageSprite>(std::move(name), std::move(image)));
}

void Sprites::AddSymbol(std::string name, const Symbol& symbol) {
  auto sprite = std::make_unique<SymbolSprite>(std::move(name), symbol);
  // A trial whose picture is dropped. If it throws, the map is still as it was.
  sprite->Draw(8, 8);
  Add(std::move(sprite));
}

}  // namespace engine::canvas
