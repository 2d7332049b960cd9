#pragma once

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/signals/WindowSignals.h"
#include "engine/base/Errors.h"
#include "engine/canvas/Pointers.h"
#include "engine/canvas/panels/Panels.h"
#include "engine/render/CameraView.h"
#include "engine/render/Looks.h"
#include "engine/streams/Scheduler.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/IWindow.h"
#include "ui/framework/UiBindExtensions.h"

namespace ui {

// The game's canvas on a screen of 1920 x 1080 pixels, and no game: a test binds the panels that it needs,
// starts, and then deals with them as a player does.
struct UiFixture : testing::Test {
  engine::Clock Clock;
  engine::streams::Scheduler Scheduler{Clock};
  engine::tween::Tweens Tweens{Clock};
  engine::render::Window Window{{.Width = 1920, .Height = 1080, .Shows = engine::render::Showing::Nothing}};
  engine::render::Looks Looks;
  engine::render::Renderer Renderer{Window, Clock, Looks};
  engine::canvas::panels::Theme Theme{Looks.Palette()};
  engine::canvas::Canvases Canvases{Renderer, Theme.Fonts()};
  engine::input::Input Input;
  engine::canvas::Pointers Pointers{Input, Canvases};
  engine::scene::World World;
  engine::scene::ScriptCatalog Scripts;
  engine::compose::SignalBus Signals;
  engine::compose::Container Scene{"the test's scene"};
  engine::scene::Object& Canvas = MakeCanvas();

  void Open(const signals::SignalOpenWindow& window) { Signals.Fire(window); }
  void Back() { Signals.Fire(signals::SignalBackWindow{}); }

  // Positions are seen from the middle of the screen.
  void Touch(engine::input::PointerStep step, engine::Vector2 at) {
    Input.MovePointer({0, step, at + engine::Vector2{960, 540}});
  }
  // A finger on the middle of what has that name. It reaches what lies on top there.
  void Press(std::string_view name) {
    Frame();
    engine::scene::Object* object = World.Find(name);
    if (!object) throw engine::Error(std::string(name) + " is not on the screen");
    const engine::Vector2 middle = object->Get<engine::canvas::Rectangle>()->Area().Center();
    const engine::Vector3 at = object->ToWorld({middle.X, middle.Y, 0});
    Touch(engine::input::PointerStep::Down, {at.X, at.Y});
    Touch(engine::input::PointerStep::Up, {at.X, at.Y});
    Frame();
  }
  void Frame() {
    Clock.Advance(engine::Clock::FixedStep);
    Pointers.Update();
    World.Update();
    Tweens.Update();
    Scheduler.Update();
    World.LateUpdate();
    Canvases.Paint();
    World.EndFrame();
    Input.BeginFrame();
  }
  void Run(float seconds) {
    for (const double end = Clock.Time() + seconds; Clock.Time() < end - 0.001;) Frame();
  }

 private:
  engine::scene::Object& MakeCanvas() {
    Canvases.SetScreenSize(1920, 1080);
    Scene.Instance(Clock);
    Scene.Instance(Scheduler);
    Scene.Instance(Tweens);
    Scene.Instance(Renderer);
    Scene.Instance(Theme);
    Scene.Instance(Canvases);
    Scene.Instance(Pointers);
    Scene.Instance(World);
    Scene.Instance(Scripts);
    Scene.Instance(Signals);
    Scripts.Add<engine::render::CameraView, engine::render::CameraSettings>("CameraView");
    engine::canvas::panels::AddCanvasScripts(Scripts);
    AddUiScripts(Scripts);
    Scene.Single<engine::scene::Templates>();
    engine::canvas::panels::TeachPanels(Scene.Get<engine::scene::Templates>(), Theme);
    BindUiSignals(Signals);
    BindWindowsController(Scene);
    return BindUiCanvas(Scene);
  }
};

}  // namespace ui
