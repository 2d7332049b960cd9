/*
 * Draws a sprite into the atlas once for each size and reuses its region until the atlas has a new
 * edition, which makes all regions void.
 */
#include "engine/canvas/Easel.h"

namespace engine::canvas {

const paint::Region& Pictures::Get(const Sprite& sprite, int width, int height) {
  if (_edition != _atlas.Edition()) _pictures.clear();
  _edition = _atlas.Edition();
  const auto [at, isNew] = _pictures.try_emplace({sprite.Id(), width, height});
  if (isNew) at->second = _atlas.Add(sprite.Draw(width, height));
  return at->second;
}

}  // namespace engine::canvas
