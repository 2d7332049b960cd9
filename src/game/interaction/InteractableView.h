#pragma once

#include <functional>

#include "game/interaction/ObjectView.h"

namespace game::interaction {

// Something that the player can aim at.
class InteractableView : public ObjectView {
 public:
  // Where a view from a pool goes when its entity needs it no more.
  void SetDespawn(std::function<void(InteractableView&)> despawn) { _despawn = std::move(despawn); }

  // It takes the place that it is meant to have there.
  void OnParentTransform(ecs::GameEntity&, engine::scene::Object* value) override {
    Owner().SetParent(value, engine::scene::Keep::LocalPose);
  }

 protected:
  void DestroyObject() override {
    if (_despawn)
      _despawn(*this);
    else
      ObjectView::DestroyObject();
  }

 private:
  std::function<void(InteractableView&)> _despawn;
};

}  // namespace game::interaction
