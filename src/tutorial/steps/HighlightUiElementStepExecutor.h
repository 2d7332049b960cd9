#pragma once

#include "engine/scene/Ref.h"
#include "engine/scene/Templates.h"
#include "engine/streams/Scheduler.h"
#include "tutorial/flow/IStepExecutor.h"
#include "ui/framework/IUiView.h"

namespace tutorial {

// A finger that taps on an element of a panel, again and again. It goes where the element goes.
class HighlightUiElementStepExecutor : public IStepExecutor {
 public:
  HighlightUiElementStepExecutor(ui::IUiView& view, std::string uiElementName,
                                 engine::scene::Templates& templates, engine::streams::Scheduler& scheduler)
      : _view(view), _uiElementName(std::move(uiElementName)), _templates(templates), _scheduler(scheduler) {}

  void Execute() override;  // throws when the panel has no such element
  void Reset() override;

 private:
  void Follow();

  ui::IUiView& _view;
  const std::string _uiElementName;
  engine::scene::Templates& _templates;
  engine::streams::Scheduler& _scheduler;
  engine::scene::Ref<engine::scene::Object> _element;
  engine::scene::Ref<engine::scene::Object> _finger;
  engine::Subscription _following;
};

}  // namespace tutorial
