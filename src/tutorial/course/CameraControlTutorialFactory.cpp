#include "tutorial/course/CameraControlTutorialFactory.h"

#include "core/signals/TutorialSignals.h"
#include "tutorial/conditions/WorldConditions.h"
#include "tutorial/flow/ComplexExecutor.h"

namespace tutorial {

Flow CameraControlTutorialFactory::Create() {
  return _flows.Create(ETutorialType::CameraControl, [this](const TutorialInfo& soFar) {
    auto shown = std::make_unique<ComplexExecutor>();
    shown->AddExecutor(_screen.ShowNarrativeTip("Swipe and rotate camera."))
        .AddExecutor(_screen.MoveFinger())
        .AddExecutor(_screen.EnableTouchpad());

    auto turned = std::make_unique<PlayerRotateCondition>(_game);
    turned->SetSuccessAction([this, type = soFar.Type] {
      _signals.Fire(signals::SignalTutorialStepComplete{.TutorialType = type, .StepName = "Camera_Control"});
    });
    TutorialFlow::Steps steps;
    steps.push_back({"SwapLeft", 0, std::move(shown), std::move(turned)});
    return steps;
  });
}

}  // namespace tutorial
