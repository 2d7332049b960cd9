/*
 * Sets up the user interface on a screen that shows nothing, and moves it on frame by frame under
 * the test's control. The constructor builds the screen, then binds the shared services, scripts,
 * panels and signals into the scene and gets the canvas from it. Touch and Press put pointer steps
 * into the input, which the next Frame hands to the canvases.
 */
#include "ui/UiFixture.h"

#include "engine/base/Errors.h"
#include "engine/canvas/Pointers.h"
#include "engine/canvas/panels/Panels.h"
#include "engine/render/CameraView.h"
#include "engine/render/Looks.h"
#include "engine/render/Renderer.h"
#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/Templates.h"
#include "engine/scene/World.h"

namespace ui {

// Members are built from top to bottom and need each other in that order: the renderer takes the
// window and the looks, the canvases the renderer and the theme's fonts, the pointers the
// canvases.
struct UiFixture::Screen {
  explicit Screen(UiFixture& test) : Renderer(Window, test.Clock, Looks), Pointers(test.Input, Canvases) {}

  engine::render::Window Window{{.Width = 1920, .Height = 1080, .Shows = engine::render::Showing::Nothing}};
  engine::render::Looks Looks;
  engine::render::Renderer Renderer;
  engine::canvas::panels::Theme Theme{Looks.Palette()};
  engine::canvas::Canvases Canvases{Renderer, Theme.Fonts()};
  engine::canvas::Pointers Pointers;
};

// The references point into the screen, so it must be built first. Canvas is the last member,
// because MakeCanvas uses the world, the scripts, the signals and the scene.
UiFixture::UiFixture()
    : _screen(std::make_unique<Screen>(*this)),
      Renderer(_screen->Renderer),
      Theme(_screen->Theme),
      Canvases(_screen->Canvases),
      Canvas(MakeCanvas()) {}

// Defined here because Screen is an incomplete type in the header and the unique_ptr must be able
// to delete it.
UiFixture::~UiFixture() = default;

engine::scene::Object& UiFixture::MakeCanvas() {
  Canvases.SetScreenSize(1920, 1080);
  Scene.Instance(Clock);
  Scene.Instance(Scheduler);
  Scene.Instance(Tweens);
  Scene.Instance(Renderer);
  Scene.Instance(Theme);
  Scene.Instance(Canvases);
  Scene.Instance(Input);
  Scene.Instance(_screen->Pointers);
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

void UiFixture::Open(const signals::SignalOpenWindow& window) {
  Signals.Fire(window);
}

void UiFixture::Back() {
  Signals.Fire(signals::SignalBackWindow{});
}

void UiFixture::Touch(engine::input::PointerStep step, engine::Vector2 at) {
  // Moves the origin from the middle to the corner: {30, 0} becomes {990, 540}.
  Input.MovePointer({0, step, at + engine::Vector2{960, 540}});
}

void UiFixture::Press(std::string_view name) {
  // Lets pending changes take effect before the position is read.
  Frame();
  engine::scene::Object* object = World.Find(name);
  if (!object) throw engine::Error(std::string(name) + " is not on the screen");
  const engine::Vector2 middle = object->Get<engine::canvas::Rectangle>()->Area().Center();
  const engine::Vector3 at = object->ToWorld({middle.X, middle.Y, 0});
  Touch(engine::input::PointerStep::Down, {at.X, at.Y});
  Touch(engine::input::PointerStep::Up, {at.X, at.Y});
  Frame();
}

void UiFixture::Frame() {
  // The clock goes first, so everything below sees the new time. The input begins its next frame
  // last, so touches made between two frames are still there when the pointers update.
  Clock.Advance(engine::Clock::FixedStep);
  _screen->Pointers.Update();
  World.Update();
  Tweens.Update();
  Scheduler.Update();
  World.LateUpdate();
  Canvases.Paint();
  World.EndFrame();
  Input.BeginFrame();
}

void UiFixture::Run(float seconds) {
  // The small margin keeps rounding in the summed time from adding one more frame.
  for (const double end = Clock.Time() + seconds; Clock.Time() < end - 0.001;) Frame();
}

}  // namespace ui
