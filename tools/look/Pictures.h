#pragma once

#include <string>
#include <vector>

#include "engine/render/Renderer.h"
#include "engine/scene/World.h"

// What the tool can draw. Each function gives a finished picture.
namespace look {

struct From {
  float Yaw = 205;
  float Pitch = 15;
  float Distance = 0;  // metres from the middle; 0 chooses one that shows everything
};

// Models side by side on the sand, in morning light. Prints their sizes.
engine::render::Image Models(engine::render::Renderer& renderer, const std::vector<std::string>& names,
                             const std::string& material, From from);

// Icons as in the bag, ten in a row. Prints their names in the same order.
engine::render::Image Icons(engine::render::Renderer& renderer, const std::vector<std::string>& names);

// A row for each effect, at several moments.
engine::render::Image Effects(engine::render::Renderer& renderer, engine::Clock& clock,
                              const std::vector<std::string>& names);

// A model in a state of a motion, such as "Beetle/Stab Attack", at twelve moments from its beginning to its
// end. What moves a whole thing, not parts of a model, moves the model.
engine::render::Image Moments(engine::render::Renderer& renderer, engine::Clock& clock,
                              const std::string& motionAndState, const std::string& name, From from);

}  // namespace look
