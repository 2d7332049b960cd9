#pragma once

#include "game/interaction/ObjectView.h"

namespace game::world {

// A tile of the ground. It keeps its place relative to the ground, which may have moved before the tile is
// shown.
class MapTileView : public interaction::ObjectView {
 public:
  void OnParentTransform(ecs::GameEntity&, engine::scene::Object* value) override {
    Owner().SetParent(value, engine::scene::Keep::LocalPose);
  }
};

}  // namespace game::world
