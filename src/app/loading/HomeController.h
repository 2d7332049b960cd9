#pragma once

#include "app/loading/SceneLoadingManager.h"
#include "engine/canvas/Button.h"
#include "engine/compose/Driven.h"
#include "ui/framework/UiController.h"
#include "ui/framework/UiView.h"

namespace app {

class HomeView : public ui::UiView {
 public:
  ui::Link<engine::canvas::Button> Home;
};
DESCRIBE_FIELDS(HomeView, Home)

// Ends the game and leads back to the menu. For a game that begins there: bind it, and list it in a window.
class HomeController : public ui::UiController<HomeView>, public engine::compose::IInitializable {
 public:
  HomeController(HomeView& view, ISceneLoadingManager& sceneLoading)
      : UiController(view), _sceneLoading(sceneLoading) {}

  void Initialize() override {
    _click = View.Home->Clicked().On([this] { _sceneLoading.FromGameToMenu(); });
  }

 private:
  ISceneLoadingManager& _sceneLoading;
  engine::Subscription _click;
};

}  // namespace app
