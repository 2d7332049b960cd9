#pragma once

#include "engine/behaviour/Parents.h"

// Parents that ask the children before the busy one again in each frame, so that an enemy notices when
// something has changed. A child that is left in the middle goes on from there when its turn comes again.
namespace game::world {

// A sequence that goes on only as long as all that comes before still holds.
class Repeater : public engine::behaviour::Composite {
 public:
  engine::behaviour::Status Update() override;
};

// A selector that drops what it is busy with as soon as something more important can be done.
class SelectorRepeater : public engine::behaviour::Composite {
 public:
  engine::behaviour::Status Update() override;
};

}  // namespace game::world
