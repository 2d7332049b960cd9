#pragma once

namespace ui {

// A panel that behaves differently while the lessons run.
class ITutorialRelatedObject {
 public:
  virtual ~ITutorialRelatedObject() = default;
  virtual void HandleStartTutorial() = 0;
  virtual void HandleCompleteTutorial() = 0;
};

}  // namespace ui
