#pragma once

namespace engine::render {

class Scenery;

// Implemented by scripts that show something.
class IVisible {
 public:
  virtual ~IVisible() = default;
  virtual void Show(Scenery& scenery) const = 0;
};

}  // namespace engine::render
