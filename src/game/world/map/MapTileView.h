#pragma once

#include "game/interaction/ObjectView.h"

namespace game::world {

// Takes its cell in the grid of the ground, wherever that has come to in the meantime.
class MapTileView : public interaction::ObjectView {
 public:
  void OnParentTransform(ecs::GameEntity&, engine::scene::Object* value) override {
    Owner().SetParent(value, engine::scene::Keep::LocalPose);
  }
};

}  // namespace game::world
