/*
 * Builds a flow of one step that shows a hint and a moving finger, enables the touchpad and waits
 * until the player has turned his view. It gives null when no progress is loaded.
 */
#include "tutorial/course/CameraControlTutorialFactory.h"

#include "tutorial/conditions/WorldConditions.h"
#include "tutorial/flow/ComplexExecutor.h"
#include "tutorial/steps/ScreenSteps.h"
#include "ui/hud/TouchpadView.h"

namespace tutorial {

Flow CameraControlTutorialFactory::Create() {
  const std::optional<TutorialInfo> soFar = _flows.LoadProgress(ETutorialType::CameraControl);
  if (!soFar) return nullptr;

  auto shown = Together(_screen.ShowNarrativeTip("Swipe and rotate camera."), _screen.MoveFinger(),
                        _screen.EnableView(_touchpad));
  // With Any the direction of the swipe is ignored, and only the angle decides.
  auto turned = std::make_unique<PlayerRotateCondition>(_game, _input, SwipeSide::Any);
  turned->SetSuccessAction(_flows.TellStep(*soFar, "Camera_Control"));

  TutorialFlow::Steps steps;
  steps.push_back({"SwapLeft", 0, std::move(shown), std::move(turned)});
  return _flows.Create(*soFar, std::move(steps));
}

}  // namespace tutorial
