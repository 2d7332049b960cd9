#pragma once

#include <vector>

#include "engine/base/Color.h"
#include "engine/canvas/paint/Atlas.h"

namespace engine::canvas::paint {

// Where the top left corner of an element lies on the screen, and how far a step of one of its pixels to the
// right and down goes there. Unless it turns or swells, that is one pixel: edges and letters stay crisp.
struct Place {
  Vector2 Origin;
  Vector2 Right = {1, 0};
  Vector2 Down = {0, 1};

  Vector2 operator*(Vector2 point) const { return Origin + Right * point.X + Down * point.Y; }
};

// Keeps what lies on one side of a line: the points p with p * Inwards >= Distance.
struct Cut {
  Vector2 Inwards;
  float Distance = 0;
};

// Puts pictures onto a sheet. All clipping happens here, so that no draw call ends because of it.
class Brush {
 public:
  Brush(const Atlas& atlas, render::Sheet& sheet) : _atlas(atlas), _sheet(sheet) {}

  void SetPlace(const Place& place) { _place = place; }
  void SetAlpha(float alpha) { _alpha = alpha; }
  void SetWindow(const Rect* window);  // a part of the screen; null for all of it
  void SetCuts(std::vector<Cut> cuts) { _cuts = std::move(cuts); }  // in the element's pixels

  // Areas are in the element's pixels, from its top left corner down.
  void Draw(const Region& region, const Rect& area, const Color& color);
  void Fill(const Rect& area, const Color& color) { Draw(_atlas.White(), area, color); }
  // What a camera has drawn, whose first row is the lowest. It costs a draw call.
  void DrawImage(render::ImageId image, const Rect& area, const Color& color);

 private:
  struct Corner {
    Vector2 At;
    Vector2 Source;  // in parts of the picture
  };
  void Draw(render::ImageId image, const Rect& source, const Rect& area, const Color& color);
  void Apply(const Cut& cut);

  const Atlas& _atlas;
  render::Sheet& _sheet;
  Place _place;
  float _alpha = 1;
  std::vector<Cut> _cuts;
  std::vector<Cut> _window;
  std::vector<Corner> _corners;
};

}  // namespace engine::canvas::paint
