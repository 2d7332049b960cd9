#pragma once

#include "ecs/model/game/Bounds.h"
#include "game/interaction/ObjectView.h"

namespace game::interaction {

// The deck, the parent of everything that is built. Enemies walk round it.
class FurnitureContainerView : public ObjectView, public ecs::game::IBoundsListener {
 public:
  void OnBounds(ecs::GameEntity& entity, engine::Bounds value) override;

 protected:
  void OnLink(ecs::GameEntity& entity) override;
};

}  // namespace game::interaction
