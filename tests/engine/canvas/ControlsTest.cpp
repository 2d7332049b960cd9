/*
 * Drives buttons, toggles, sliders, debug controls and typed text as a player or the program
 * would, and checks their values and their looks. Touches are only queued in the input; Frame
 * hands them to the controls, so a test touches first, runs a frame and then looks. The debug
 * controls are the exception: they read the input themselves, in the very call that draws them.
 */
#include "CanvasFixture.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/DebugGui.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/Motions.h"
#include "engine/canvas/Slider.h"
#include "engine/canvas/Toggle.h"
#include "engine/tween/Tweens.h"

namespace engine::canvas {
namespace {

using testing::ElementsAre;

using ControlsTest = CanvasFixture;

TEST_F(ControlsTest, AButtonThatRefusesFingersStillObeysTheProgram) {
  scene::Object& object = Box("button", {100, 100});
  auto& button = object.Add<Button>();
  int clicks = 0;
  const auto counting = button.Clicked().On([&] { ++clicks; });
  Click({0, 0});
  EXPECT_EQ(clicks, 1);
  button.Interactable = false;
  Click({0, 0});
  // A gesture sent by the program is refused just like a finger; only the button's own Click below
  // gets past Interactable.
  PointerTarget::Send(object, Gesture::Click);
  EXPECT_EQ(clicks, 1);
  button.Click();
  EXPECT_EQ(clicks, 2);

  button.Interactable = true;
  // A group on the parent is enough to refuse clicks for the button below it, though the button
  // itself is interactable.
  Root.Add<Group>().Clickable = false;
  Click({0, 0});
  EXPECT_EQ(clicks, 2);
}

TEST_F(ControlsTest, AControlShowsItsStateAndGivesTheColorBack) {
  scene::Object& object = Box("button", {100, 100});
  const auto& image = *object.Get<ImageView>();
  auto& button = object.Add<Button>();
  button.PressedColor = {1, 0, 0, 1};
  button.RefusingColor = {0, 1, 0, 1};
  Touch(input::PointerStep::Down, {0, 0});
  Frame();
  // Instead stands in for the image's own color while the button is pressed. Once it is empty
  // again the own color shows, so nothing has to be remembered and restored.
  EXPECT_EQ(image.Instead, button.PressedColor);
  Touch(input::PointerStep::Up, {0, 0});
  Frame();
  EXPECT_EQ(image.Instead, std::nullopt);
  button.Interactable = false;
  Frame();
  EXPECT_EQ(image.Instead, button.RefusingColor);
}

TEST_F(ControlsTest, OfThePagesOnlyOneIsOpen) {
  std::vector<Toggle*> pages;
  std::vector<bool> clicked;
  std::vector<Subscription> listening;
  for (int i = 0; i < 3; ++i) {
    scene::Object& object = Box("page", {100, 100}, {i * 200.0f, 0});
    for (const char* knob : {"On", "Off"}) World.Create(knob, &object);
    pages.push_back(&object.Add<Toggle>());
    pages.back()->OneOfMany = true;
    // The value is read inside the callback, so the list also proves that a page is already
    // switched on when its click is reported. The index is copied because it changes with the
    // loop.
    listening.push_back(
        pages.back()->PointerClicked().On([&, i] { clicked.push_back(pages[i]->IsOn.Value()); }));
  }
  pages[0]->IsOn.Set(true);
  Click({200, 0});
  const auto open = [&] {
    return std::vector{pages[0]->IsOn.Value(), pages[1]->IsOn.Value(), pages[2]->IsOn.Value()};
  };
  EXPECT_THAT(open(), ElementsAre(false, true, false));
  for (const int page : {0, 1}) {
    EXPECT_EQ(pages[page]->Owner().Find("On")->IsActive(), page == 1);
    EXPECT_EQ(pages[page]->Owner().Find("Off")->IsActive(), page == 0);
  }
  // A click on the open page must not close it, or no page would be open; the click is still
  // reported.
  Click({200, 0});
  EXPECT_THAT(open(), ElementsAre(false, true, false));
  EXPECT_THAT(clicked, ElementsAre(true, true));  // also when it is open already
}

TEST_F(ControlsTest, AValueCanBeHeardFromNowOnOrWithWhatItIs) {
  auto& toggle = Box("music", {100, 100}).Add<Toggle>();
  std::vector<std::string> heard;
  const auto settings = toggle.IsOn.On([&](bool on) { heard.push_back(on ? "setting on" : "setting off"); });
  const auto reports =
      toggle.IsOn.OnChange([&](bool on) { heard.push_back(on ? "report on" : "report off"); });
  Click({0, 0});
  // On calls back at once with the present value, hence "setting off" before any click. OnChange
  // waits for the first change.
  EXPECT_THAT(heard, ElementsAre("setting off", "setting on", "report on"));
}

TEST_F(ControlsTest, ASliderFollowsTheFingerWithinItsLimits) {
  scene::Object& object = Box("volume", {200, 40});
  scene::Object& fill = Box("Fill", {200, 40}, {}, &object);
  scene::Object& knob = Box("Knob", {40, 40}, {}, &object);
  const auto middleOfKnob = [&] { return knob.ToWorld({knob.Get<Rectangle>()->Area().Center().X, 0, 0}).X; };
  auto& slider = object.Add<Slider>();
  slider.Most = 10;
  Frame();
  Touch(input::PointerStep::Down, {-50, 0});
  Frame();
  // The slider reaches from -100 to 100, so -50 is a quarter of the way: 0.25 * 10 = 2.5.
  EXPECT_FLOAT_EQ(slider.Value().Value(), 2.5f);
  EXPECT_FLOAT_EQ(fill.Get<ImageView>()->Amount, 0.25f);
  // The finger has left the slider but still holds it, and the value stops at the limit.
  Touch(input::PointerStep::Move, {500, 0});
  Frame();
  EXPECT_EQ(slider.Value().Value(), 10);
  // The middle of the knob stays half its width away from the end: 100 - 20 = 80.
  EXPECT_FLOAT_EQ(middleOfKnob(), 80) << "the knob sticks out at the end";
  slider.SetValue(0);
  Frame();
  EXPECT_FLOAT_EQ(middleOfKnob(), -80);
  slider.Whole = true;
  slider.SetValue(3.6f);
  EXPECT_EQ(slider.Value().Value(), 4);
}

TEST_F(ControlsTest, DebugControlsAnswerTheCallThatDrawsThem) {
  DebugGui gui(Canvases, Input);
  bool damage = true;
  float speed = 1;
  int deaths = 0;
  // Plays one frame of a program that uses the debug controls: each call draws a control and
  // returns its answer. Clear comes after the batches are counted, and BeginFrame ends the input's
  // frame so that a touch is not answered twice.
  const auto show = [&] {
    if (gui.Button({100, 100, 50, 30}, "Dead")) ++deaths;
    damage = gui.Toggle({100, 140, 50, 30}, damage, "Damage");
    speed = gui.Slider({200, 100, 100, 30}, speed, 1, 10);
    gui.Label({0, 0, 300, 50}, "30", {{1, 0, 1, 1}, 40});
    EXPECT_EQ(gui.Finish().Batches.size(), 1u);
    gui.Clear();
    Input.BeginFrame();
  };
  // Debug controls measure Y from the top of the screen, pointers from the bottom, so the height
  // is turned over here.
  const auto touch = [&](input::PointerStep step, float x, float fromTop) {
    Input.MovePointer({0, step, {x, 1080 - fromTop}});
  };
  // Two whole taps fall into one frame, and both the button and the toggle must notice theirs.
  touch(input::PointerStep::Down, 110, 110);
  touch(input::PointerStep::Up, 110, 110);
  touch(input::PointerStep::Down, 110, 150);
  touch(input::PointerStep::Up, 110, 150);
  show();
  EXPECT_EQ(deaths, 1);
  EXPECT_FALSE(damage);
  EXPECT_EQ(speed, 1);
  touch(input::PointerStep::Down, 210, 110);
  show();
  touch(input::PointerStep::Move, 250, 400);
  show();
  // The slider was pressed before, so it follows though the finger is far below it. X 250 is half
  // of 200 to 300, which gives 1 + 0.5 * 9 = 5.5.
  EXPECT_EQ(speed, 5.5f);
  touch(input::PointerStep::Up, 250, 400);
  show();
  // This press begins outside the slider, so it moves nothing.
  touch(input::PointerStep::Down, 290, 400);
  show();
  EXPECT_EQ(speed, 5.5f);
  EXPECT_EQ(deaths, 1);

  gui.IsShown = false;
  touch(input::PointerStep::Down, 110, 110);
  EXPECT_FALSE(gui.Button({100, 100, 50, 30}, "Dead"));
  EXPECT_TRUE(gui.Finish().Batches.empty());
}

TEST_F(ControlsTest, TextIsTypedOverWhatStoodThere) {
  tween::Tweens tweens(Clock);
  TextView view({.Text = "300"});
  std::vector<std::string> seen;
  const auto listening = view.Changed().On([&] { seen.push_back(view.Text()); });
  tweens.Play(TypeText(view, "<b>+3</b>01", 0.2f).With(tween::Ease::Linear()));
  for (int i = 0; i < 9; ++i) {
    Clock.Advance(0.025);
    tweens.Update();
  }
  // Four visible letters share 0.2 seconds, and tags take no time of their own. The first step
  // puts + over the 3 and leaves "00" standing. Nine updates give four reports, one for each
  // change of the text.
  EXPECT_THAT(seen, ElementsAre("<b>+00", "<b>+30", "<b>+3</b>0", "<b>+3</b>01"));
}

}  // namespace
}  // namespace engine::canvas
