#pragma once

#include <optional>
#include <string>

#include "engine/canvas/Graphic.h"
#include "engine/describe/Describe.h"
#include "engine/render/Sheet.h"

namespace engine::canvas {

class Sprite;

// Which part of an image its Amount shows: from the left, from the bottom, or clockwise from the top.
ENUM(Filling, Across, Up, Around)

// A box, or with IsPicture a sprite in its middle. Lengths in units of the canvas.
class ImageView : public Graphic {
 public:
  float Corners = 0;  // their radius
  float Frame = 0;    // width of a line along the inside of the edge
  engine::Color FrameColor;
  float Shadow = 0;  // how far it reaches
  engine::Color ShadowColor;
  bool IsPicture = false;
  std::string Picture;  // the name of the sprite that a panel gives it
  Vector2 Padding;      // around a picture
  canvas::Filling Filling = canvas::Filling::Across;
  float Amount = 1;

  // Not set: nothing is shown of a picture.
  const canvas::Sprite* Sprite = nullptr;
  render::ImageId Image = 0;             // what a camera draws, instead of a sprite
  std::optional<engine::Color> Instead;  // of its colour, for as long as a control says so

  void Paint(const Easel& easel) const override;

 private:
  void PaintBox(const Easel& easel, const engine::Color& color) const;
  void PaintPicture(const Easel& easel, const engine::Color& color) const;
};
MARKS(ImageView, {.MayMiss = true})
DESCRIBE_FIELDS(ImageView, Color, Touch, Corners, Frame, FrameColor, Shadow, ShadowColor, IsPicture, Picture,
                Padding, Filling, Amount)

}  // namespace engine::canvas
