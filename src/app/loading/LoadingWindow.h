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

// Follows the loading of scenes for as long as the game lives, seen or not.
class LoadingController : public ui::UiController<LoadingView>, public engine::compose::ITickable {
 public:
  LoadingController(LoadingView& view, ISceneLoadingManager& sceneLoading)
      : UiController(view), _sceneLoading(sceneLoading) {}

  void Tick() override { View.LoadingProgressSlider->SetValue(_sceneLoading.GetProgress()); }

 private:
  ISceneLoadingManager& _sceneLoading;
};

// Covers the change from one scene to another.
struct LoadingWindow : ui::Window<"Loading"> {
  void AddControllers() override { AddController<LoadingController>(); }
};

}  // namespace app
