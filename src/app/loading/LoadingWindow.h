#pragma once

#include "app/loading/SceneLoadingManager.h"
#include "engine/canvas/Slider.h"
#include "engine/canvas/TextView.h"
#include "engine/compose/Driven.h"
#include "ui/framework/UiController.h"
#include "ui/framework/UiView.h"
#include "ui/framework/WindowBase.h"

namespace app {

class LoadingView : public ui::UiView {
 public:
  ui::Link<engine::canvas::TextView> RoundTimeText;
  ui::Link<engine::canvas::Slider> LoadingProgressSlider;
};
DESCRIBE_FIELDS(LoadingView, RoundTimeText, LoadingProgressSlider)

// Shows the progress of loading. It is updated each frame, also while the window is closed.
class LoadingController : public ui::UiController<LoadingView>, public engine::compose::ITickable {
 public:
  LoadingController(LoadingView& view, ISceneLoadingManager& sceneLoading)
      : UiController(view), _sceneLoading(sceneLoading) {}

  void Tick() override { View.LoadingProgressSlider->SetValue(_sceneLoading.GetProgress()); }

 private:
  ISceneLoadingManager& _sceneLoading;
};

// Covers the screen while scenes change.
struct LoadingWindow : ui::Window<"Loading"> {
  void AddControllers() override { AddController<LoadingController>(); }
};

}  // namespace app
