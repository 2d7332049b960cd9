#pragma once

#include <memory>

#include "core/signals/TutorialSignals.h"
#include "engine/compose/SignalBus.h"
#include "engine/scene/Templates.h"
#include "engine/streams/Scheduler.h"
#include "tutorial/flow/IStepExecutor.h"
#include "ui/framework/IUiCameraHolder.h"
#include "ui/framework/IUiFilter.h"
#include "ui/framework/IUiView.h"
#include "ui/hud/TouchpadView.h"

namespace tutorial {

// What steps show on the screen, over the game.
class ScreenSteps {
 public:
  using Executor = std::unique_ptr<IStepExecutor>;

  struct Tip {
    std::function<std::string()> Message;  // asked for when it is shown
    bool HasCheckbox = true;               // which is ticked when the step is done
    signals::RectTransformSettings Place = signals::RectTransformSettings::BuildTopCenter();
  };

  ScreenSteps(engine::compose::SignalBus& signals, engine::scene::Templates& templates, ui::IUiFilter& filter,
              ui::IUiCameraHolder& camera, ui::hud::TouchpadView& touchpad,
              engine::streams::Scheduler& scheduler)
      : _signals(signals),
        _templates(templates),
        _filter(filter),
        _camera(camera),
        _touchpad(touchpad),
        _scheduler(scheduler) {}

  Executor ShowNarrativeTip(Tip tip);
  Executor ShowNarrativeTip(std::string message) {
    return ShowNarrativeTip(Tip{[message = std::move(message)] { return message; }});
  }
  Executor MoveFinger();      // a hand that wipes from left to right
  Executor EnableTouchpad();  // and no other control
  Executor HighlightUiElement(ui::IUiView& view, std::string uiElementName, int delaySeconds = 0);

 private:
  engine::compose::SignalBus& _signals;
  engine::scene::Templates& _templates;
  ui::IUiFilter& _filter;
  ui::IUiCameraHolder& _camera;
  ui::hud::TouchpadView& _touchpad;
  engine::streams::Scheduler& _scheduler;
};

}  // namespace tutorial
