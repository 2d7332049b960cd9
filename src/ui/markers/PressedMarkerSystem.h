/*
 * Answers the press of a marker with a request to look at its owner. The Pressed flag starts the
 * system, React clears it, and the request goes into the action context as LookTo.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/MarkerContext.h"
#include "ecs/model/MarkerMatcher.h"
#include "ecs/model/action/LookTo.h"
#include "ecs/model/common/Owner.h"
#include "engine/entities/ReactiveSystem.h"

namespace ui::markers {

// Turns the player towards the thing whose marker he has pressed.
class PressedMarkerSystem : public engine::entities::ReactiveSystem<ecs::MarkerEntity> {
 public:
  PressedMarkerSystem(ecs::MarkerContext& markers, ecs::ActionContext& action)
      : ReactiveSystem(markers, {ecs::MarkerMatcher::Pressed().Added()}), _action(action) {}

 protected:
  bool Filter(ecs::MarkerEntity& marker) override {
    return marker.isPressed() && marker.hasOwner() && !marker.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::MarkerEntity> markers) override {
    for (ecs::MarkerEntity& marker : markers) {
      // The system is triggered when Pressed is added, so the flag must go off for the next press
      // to count.
      marker.isPressed(false);
      // LookTo is replaced, so of several markers in one batch the last one wins.
      _action.ReplaceLookTo(marker.owner().Uid, engine::Vector3{});
    }
  }

 private:
  ecs::ActionContext& _action;
};

}  // namespace ui::markers
