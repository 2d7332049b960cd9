#pragma once

#include "engine/render/Eye.h"
#include "engine/render/Scenery.h"
#include "engine/render/Sheet.h"

namespace engine::render {

// Looks from 30 degrees above. The model fills a square picture up to the margin.
Eye EyeForIcon(const Scenery& scenery, Vector2 turn, int size, int margin);

// Adds a line of one colour round the model in the picture.
Image WithOutline(const Image& image, Color color, int width);

}  // namespace engine::render
