#pragma once

#include "engine/compose/Driven.h"
#include "ui/framework/ITutorialRelatedObject.h"
#include "ui/framework/UiController.h"
#include "ui/hud/INoiseIndicatorViewController.h"
#include "ui/hud/indicators/NoiseIndicatorView.h"

namespace ui::hud {

class NoiseIndicatorViewController : public UiController<NoiseIndicatorView>,
                                     public INoiseIndicatorViewController,
                                     public ui::ITutorialRelatedObject,
                                     public engine::compose::IInitializable {
 public:
  using UiController::UiController;

  void Initialize() override { View.SetNoiseLevel(0); }
  void SetNoiseLevel(float noise, float appearSeekerNoise) override {
    View.SetNoiseLevel(noise / appearSeekerNoise);
  }
  void HandleStartTutorial() override { View.Root->SetActive(false); }
  void HandleCompleteTutorial() override { View.Root->SetActive(true); }
};

}  // namespace ui::hud
