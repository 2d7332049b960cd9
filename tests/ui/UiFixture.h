#pragma once

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <memory>
#include <string_view>

#include "core/signals/WindowSignals.h"
#include "engine/base/Clock.h"
#include "engine/base/Vector.h"
#include "engine/compose/Container.h"
#include "engine/compose/SignalBus.h"
#include "engine/input/Input.h"
#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/World.h"
#include "engine/streams/Scheduler.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/IWindow.h"
#include "ui/framework/UiBindExtensions.h"

namespace engine::canvas {
class Canvases;
}
namespace engine::canvas::panels {
class Theme;
}
namespace engine::render {
class Renderer;
}

namespace ui {

// The game's canvas on a screen of 1920 x 1080 pixels, and no game: a test binds the panels that it needs,
// starts, and then deals with them as a player does.
class UiFixture : public testing::Test {
 public:
  engine::Clock Clock;
  engine::streams::Scheduler Scheduler{Clock};
  engine::tween::Tweens Tweens{Clock};
  engine::input::Input Input;

 private:
  struct Screen;
  const std::unique_ptr<Screen> _screen;

 public:
  engine::render::Renderer& Renderer;
  engine::canvas::panels::Theme& Theme;
  engine::canvas::Canvases& Canvases;
  engine::scene::World World;
  engine::scene::ScriptCatalog Scripts;
  engine::compose::SignalBus Signals;
  engine::compose::Container Scene{"the test's scene"};
  engine::scene::Object& Canvas;

  UiFixture();
  ~UiFixture() override;

  void Open(const signals::SignalOpenWindow& window);
  void Back();

  // Positions are seen from the middle of the screen.
  void Touch(engine::input::PointerStep step, engine::Vector2 at);
  // A finger on the middle of what has that name. It reaches what lies on top there.
  void Press(std::string_view name);
  void Frame();
  void Run(float seconds);

 private:
  engine::scene::Object& MakeCanvas();
};

}  // namespace ui
