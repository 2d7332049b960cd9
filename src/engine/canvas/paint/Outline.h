#pragma once

#include <string_view>

#include "engine/render/Sheet.h"

namespace engine::canvas::paint {

// Draws a symbol of lines and filled shapes, white on nothing. It is described on a square of 100 x 100, from
// the top left, by single letters and the numbers they need:
//
//   M x y         begin here             L x y  a straight line      Q x y x y  a curve, drawn towards the
//   first C x y x y x y  one with two such     Z  back to the beginning    O x y r    a circle
//
// Where shapes to fill overlap an even number of times, there is a hole. Throws an ArgumentError that says
// where the text makes no sense.
struct Outline {
  std::string_view Fill;
  std::string_view Line;
  float LineWidth = 0;
};
render::Image DrawOutline(const Outline& outline, int width, int height);

}  // namespace engine::canvas::paint
