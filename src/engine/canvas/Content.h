#pragma once

namespace engine::canvas::paint {
class Fonts;
}

namespace engine::canvas {

// What measuring needs. Texts have whole pixels, so their length in units depends on the screen a little.
class Ruler {
 public:
  Ruler(paint::Fonts& fonts, float scale) : Fonts(fonts), Scale(scale) {}
  paint::Fonts& Fonts;
  const float Scale;  // pixels for each unit
};

// What gives an element a size of its own: a text, or the elements that a stack holds.
class IContent {
 public:
  virtual ~IContent() = default;
  virtual float WidthOfContent(const Ruler& ruler) const = 0;
  virtual float HeightOfContent(const Ruler& ruler, float width) const = 0;
};

// Puts the children in their places.
class ILayout : public IContent {
 public:
  virtual void Arrange(const Ruler& ruler) = 0;
};

}  // namespace engine::canvas
