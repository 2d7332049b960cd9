#pragma once

#include "engine/canvas/DebugGui.h"
#include "engine/compose/Driven.h"
#include "ui/rewards/SpinnerController.h"

namespace ui::rewards {

// Buttons for developers beside the wheel: they turn it and let rewards fly. Only turning it gives a
// reward.
class SpinnerPreview : public engine::compose::IGuiRenderable {
 public:
  SpinnerPreview(engine::canvas::DebugGui& gui, SpinnerView& view, ISpinnerController& controller,
                 const UiCoinsView& coins, const UiExperienceBarView& experience,
                 core::IRandomProvider& random)
      : _gui(gui),
        _view(view),
        _controller(controller),
        _coins(coins),
        _experience(experience),
        _random(random) {}

  void GuiRender() override;

 private:
  void Fly(ecs::ERewardType type, int amount);

  engine::canvas::DebugGui& _gui;
  SpinnerView& _view;
  ISpinnerController& _controller;
  const UiCoinsView& _coins;
  const UiExperienceBarView& _experience;
  core::IRandomProvider& _random;
};

}  // namespace ui::rewards
