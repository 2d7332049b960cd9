#pragma once

#include "engine/render/Eye.h"
#include "engine/render/Scenery.h"
#include "engine/render/Sheet.h"

namespace engine::render {

// Looks from 30 degrees above, so that everything fills a square picture up to a margin.
Eye EyeForIcon(const Scenery& scenery, Vector2 turn, int size, int margin);

// A line of one colour round everything that is in the picture.
Image WithOutline(const Image& image, Color color, int width);

}  // namespace engine::render
