/*
 * Tests walking and looking by thumb, finger, keys and mouse, up to the values in the input
 * context: the stick's Deflection and the RotateVelocity. Touches and keys are set first, then
 * Frame carries them through the frame driver, the UI and the touchpad controller's tick.
 * ExpectWalk and Turn run a frame themselves before they read. The fixture opens the Hud window,
 * so each test starts with the controls in use; the Bag and Alert windows serve to take them away.
 */
#include "ecs/model/Contexts.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/input/RotateVelocity.h"
#include "ecs/model/input/Stick.h"
#include "engine/frame/ServiceCalls.h"
#include "ui/UiFixture.h"
#include "ui/framework/WindowBase.h"
#include "ui/hud/DesktopControls.h"
#include "ui/hud/FilterStickHandler.h"
#include "ui/hud/TouchpadViewController.h"

namespace ui::hud {
namespace {

using engine::Vector2;
using engine::Vector3;
using engine::input::Key;
using engine::input::PointerStep;

struct Hud : Window<"Hud"> {
  void AddControllers() override {
    AddController<MoveViewController>();
    AddController<TouchpadViewController>();
  }
};
struct Bag : Window<"Bag"> {
  void AddControllers() override {}
};
struct Alert : Window<"Alert", IPopUp> {
  void AddControllers() override {}
};

struct MoveAndLookTest : UiFixture {
  MoveAndLookTest() {
    using namespace engine::compose;
    Scripts.Add<StickView>("StickView");
    Scene.Instance(Contexts.input());
    Scene.Instance(Frames);
    BindUiView<MoveViewController, MoveView>(Scene, Canvas)
        .As<MoveViewController, ecs::IResetable, IInitializable, IDisposable>();
    BindUiView<TouchpadViewController, TouchpadView>(Scene, Canvas).As<TouchpadViewController, ITickable>();
    Scene.Single<DesktopControls>().As<IInitializable>();
    Scene.Single<Hud>().As<IWindow>();
    Scene.Single<Bag>().As<IWindow>();
    Scene.Single<Alert>().As<IWindow>();
    Scene.Start();
    Open(signals::SignalOpenWindow::Build<Hud>());
    Frame();
  }

  // Keys and mouse are read first in each frame.
  void Frame() {
    Frames.RunFrame();
    UiFixture::Frame();
    // The tick comes last, so that what the finger moved turns the view in the same frame.
    Scene.Get<TouchpadViewController>().Tick();
  }
  void ExpectWalk(Vector2 velocity) {
    Frame();
    EXPECT_LT(Distance(Contexts.input().stick().Deflection, velocity), 0.001f);
  }
  // What the view turns by, in pixels; nothing when it was not touched.
  std::optional<Vector3> Turn() {
    // A value left from an earlier frame would look like a new turn, so it is removed first. An
    // empty result means that none was written during this frame.
    if (Contexts.input().hasRotateVelocity()) Contexts.input().RemoveRotateVelocity();
    Frame();
    if (!Contexts.input().hasRotateVelocity()) return {};
    return Contexts.input().rotateVelocity().Value;
  }

  ecs::Contexts Contexts;
  engine::frame::FrameDriver Frames{Clock, Scheduler};
};

TEST_F(MoveAndLookTest, TheStickFollowsTheThumb) {
  const StickView& stick = *Scene.Get<MoveView>().Stick;
  const Vector3 home = stick.Touch->Owner().Position();
  Touch(PointerStep::Down, {-700, -100});
  Frame();
  EXPECT_LT(Distance(stick.Touch->Owner().Position(), {-700, -100, 0}), 0.01f);
  // 60 pixels give 0.5, so 120 are a full deflection. The move after this goes 500 up and is cut
  // to 1, with the knob at -100 + 120 = 20.
  Touch(PointerStep::Move, {-640, -100});
  ExpectWalk({0.5f, 0});
  Touch(PointerStep::Move, {-700, 400});
  ExpectWalk({0, 1});
  EXPECT_LT(Distance(stick.Stick->Owner().Position(), {-700, 20, 0}), 0.01f) << "the knob stays on the ring";
  Touch(PointerStep::Up, {-700, 400});
  // Walking ends in the frame of the release, while the stick is given 0.3 seconds to return home.
  ExpectWalk({0, 0});
  Run(0.3f);
  EXPECT_LT(Distance(stick.Touch->Owner().Position(), home), 0.01f);
  EXPECT_LT(Distance(stick.Stick->Owner().Position(), home), 0.01f);
}

TEST_F(MoveAndLookTest, TheStickIsSeenOnlyUnderAThumb) {
  StickView& stick = *Scene.Get<MoveView>().Stick;
  const float& alpha = stick.Visible->Alpha;
  Input.Press(Key::W);
  ExpectWalk({0, 1});
  EXPECT_EQ(alpha, 0);
  Input.Release(Key::W);
  // The second pass runs with an empty handler in place: the stick must show itself under the
  // thumb even when it moves nobody.
  for (const PointerStep end : {PointerStep::Up, PointerStep::Lost}) {
    Touch(PointerStep::Down, {-700, 0});
    Frame();
    EXPECT_EQ(alpha, 1);
    Touch(end, {-700, 0});
    Frame();
    EXPECT_EQ(alpha, 0);
    stick.SetStickHandler(std::make_shared<EmptyStickHandler>(stick.StickHandler()));  // as in a lesson
  }
  Touch(PointerStep::Down, {-700, 0});
  Frame();
  Open(signals::SignalOpenWindow::Build<Bag>());
  Back();
  EXPECT_EQ(alpha, 0);
}

// With Control held, the mouse points. A click beside all buttons lands on the stick's area.
TEST_F(MoveAndLookTest, WhoWalksByKeyWalksOnWhenTheStickIsTouched) {
  Input.Press(Key::W);
  ExpectWalk({0, 1});
  // A thumb that rests has no deflection, and that zero must not replace the walk by key, neither
  // here nor on release.
  Touch(PointerStep::Down, {-400, 300});
  Frame();
  ExpectWalk({0, 1});
  Touch(PointerStep::Up, {-400, 300});
  Frame();
  ExpectWalk({0, 1});
  Input.Release(Key::W);
  ExpectWalk({0, 0});
}

TEST_F(MoveAndLookTest, TheTutorialHoldsTheStick) {
  StickView& stick = *Scene.Get<MoveView>().Stick;
  Touch(PointerStep::Down, {-700, 0});
  Touch(PointerStep::Move, {-640, 60});
  ExpectWalk({0.5f, 0.5f});
  stick.SetStickHandler(std::make_shared<ForwardStickHandler>(stick.StickHandler()));
  // A new handler drops the deflection that was there, until the next move. From {-700, 0} to
  // {-760, 60} would be {-0.5, 0.5}, of which the forward handler lets through {0, 0.5}; of a move
  // backwards it lets through nothing.
  ExpectWalk({0, 0});
  Touch(PointerStep::Move, {-760, 60});
  ExpectWalk({0, 0.5f});
  Touch(PointerStep::Move, {-700, -60});
  ExpectWalk({0, 0});
  stick.SetStickHandler(std::make_shared<EmptyStickHandler>(stick.StickHandler()));
  Touch(PointerStep::Move, {-700, 60});
  ExpectWalk({0, 0});
  stick.SetDefaultStick();
  Touch(PointerStep::Move, {-640, 60});
  ExpectWalk({0, 0});  // the thumb was put down while the tutorial's handler was there
  Touch(PointerStep::Up, {-640, 60});
  Frame();
  Input.Press(Key::D);
  ExpectWalk({1, 0});
}

TEST_F(MoveAndLookTest, ThePadTurnsTheViewByWhatTheFingerMoves) {
  EXPECT_FALSE(Turn());
  Touch(PointerStep::Down, {200, 0});
  EXPECT_FALSE(Turn());
  Touch(PointerStep::Move, {230, 20});
  EXPECT_EQ(Turn(), (Vector3{30, 0, -20}));
  EXPECT_FALSE(Turn());

  // Moves made while the pad is off are lost, not saved up: afterwards the turn counts from 300
  // and gives 10, not the 80 from 230.
  Scene.Get<TouchpadView>().SetActivated(false);
  Touch(PointerStep::Move, {300, 20});
  EXPECT_FALSE(Turn());
  Scene.Get<TouchpadView>().SetActivated(true);
  Frame();
  Touch(PointerStep::Move, {310, 20});
  EXPECT_EQ(Turn(), (Vector3{10, 0, 0}));
}

TEST_F(MoveAndLookTest, KeysAndMouseDoTheSame) {
  Input.Press(Key::W);
  Input.Press(Key::D);
  ExpectWalk(Vector2{1, 1}.Normalized());
  Input.Release(Key::D);
  ExpectWalk({0, 1});
  Input.Press(Key::S);
  ExpectWalk({0, 0});
  EXPECT_FALSE(Contexts.input().isJump());
  Input.Press(Key::Space);
  Frame();
  EXPECT_TRUE(Contexts.input().isJump());

  EXPECT_TRUE(Input.IsCursorLocked());
  Input.MoveMouse({}, {15, 5});
  EXPECT_EQ(Turn(), (Vector3{15, 0, -5}));
  Clock.SetTimeScale(10);  // ten times the game time in a frame must not turn the view ten times as far
  Input.MoveMouse({}, {15, 5});
  // The pixels are divided by the time scale: 15 / 10 = 1.5 and 5 / 10 = 0.5.
  EXPECT_LT(Distance(Turn().value(), {1.5f, 0, -0.5f}), 0.001f);
  Clock.SetTimeScale(1);
  for (const Key key : {Key::Alt, Key::Control}) {
    Input.Press(key);
    Input.MoveMouse({}, {15, 5});
    EXPECT_FALSE(Turn());
    EXPECT_FALSE(Input.IsCursorLocked());
    EXPECT_TRUE(Input.IsCursorVisible());
    Input.Release(key);
    Input.MoveMouse({}, {15, 5});  // on the way to a button, when the cursor was still free
    EXPECT_FALSE(Turn());
    EXPECT_TRUE(Input.IsCursorLocked());
  }
}

TEST_F(MoveAndLookTest, ThumbAndMouseEndWhereAWindowHidesThem) {
  Touch(PointerStep::Down, {-700, 0});
  Touch(PointerStep::Move, {-700, 60});
  ExpectWalk({0, 0.5f});
  Scene.Get<TouchpadView>().Drag({30, 20});
  // Runs the UI's own frame without the controller's tick, so the drag is still waiting when the
  // bag opens and must be dropped.
  UiFixture::Frame();  // the mouse has moved in the frame in which the key opens the bag
  Open(signals::SignalOpenWindow::Build<Bag>());
  EXPECT_FALSE(Turn());
  ExpectWalk({0, 0});
  Touch(PointerStep::Move, {-700, 100});
  ExpectWalk({0, 0});
  // The thumb was not lifted, yet it does not walk again once the bag is closed; a key does.
  Back();
  ExpectWalk({0, 0});
  Input.Press(Key::W);
  ExpectWalk({0, 1});
}

TEST_F(MoveAndLookTest, AWindowTakesTheHandsOffTheControls) {
  Input.Press(Key::W);
  ExpectWalk({0, 1});
  Open(signals::SignalOpenWindow::Build<Alert>());
  ExpectWalk({0, 0});
  EXPECT_FALSE(Input.IsCursorLocked());
  // The key is held throughout, so walking resumes without a new press.
  Back();
  ExpectWalk({0, 1});
}

}  // namespace
}  // namespace ui::hud
