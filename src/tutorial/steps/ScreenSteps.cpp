#include "tutorial/steps/ScreenSteps.h"

#include "engine/animation/Animator.h"
#include "engine/render/CameraView.h"
#include "tutorial/steps/DeedExecutor.h"
#include "tutorial/steps/DelayExecutor.h"
#include "tutorial/steps/HighlightUiElementStepExecutor.h"
#include "tutorial/steps/ShowObjectStepExecutor.h"

namespace tutorial {

using engine::scene::Object;
using Executor = ScreenSteps::Executor;

namespace {

void AddIdsBelow(const Object& object, std::vector<int>& ids) {
  ids.push_back(object.Id());
  for (const Object* child : object.Children()) AddIdsBelow(*child, ids);
}

}  // namespace

Executor ScreenSteps::ShowNarrativeTip(Tip tip) {
  const bool hasCheckbox = tip.HasCheckbox;
  return std::make_unique<DeedExecutor>(
      [this, tip = std::move(tip)] {
        _signals.Fire(signals::SignalNarrativeTip{
            .Message = tip.Message(), .ViewSettings = tip.Place, .ShowCheckbox = tip.HasCheckbox});
      },
      [this, hasCheckbox] { _signals.Fire(signals::SignalNarrativeTip::BuildComplete(hasCheckbox)); });
}

Executor ScreenSteps::MoveFinger() {
  return std::make_unique<ShowObjectStepExecutor>([this]() -> Object* {
    const engine::render::CameraView* camera = _camera.GetCamera();
    if (!camera) return nullptr;
    Object& finger = _templates.CreateFrom("Panels", "FingerMoveTutorialView", &camera->Owner().Root());
    finger.SetSiblingIndex(0);  // it only shows the way; panels stay in sight
    finger.Get<engine::animation::Animator>()->SetTrigger(engine::animation::Animator::Id("LeftToRight"));
    return &finger;
  });
}

Executor ScreenSteps::EnableTouchpad() {
  return std::make_unique<DeedExecutor>(
      [this] {
        std::vector<int> ids;
        AddIdsBelow(_touchpad.Owner(), ids);
        _filter.SetFilter(ids);
      },
      [this] { _filter.DropFilter(); });
}

Executor ScreenSteps::HighlightUiElement(ui::IUiView& view, std::string uiElementName, int delaySeconds) {
  return std::make_unique<DelayExecutor>(std::make_unique<HighlightUiElementStepExecutor>(
                                             view, std::move(uiElementName), _templates, _scheduler),
                                         delaySeconds, _scheduler);
}

}  // namespace tutorial
