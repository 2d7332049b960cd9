#pragma once

#include "game/interaction/enemies/AAiView.h"

namespace game::interaction {

class BeetleView : public AAiView {
 public:
  using AAiView::AAiView;
  void OnLateUpdate() override;
  void OnDead(ecs::GameEntity& beetle) override;

 protected:
  ParameterId ChooseAttack() override;
};

}  // namespace game::interaction
