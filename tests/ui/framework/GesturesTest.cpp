/*
 * Tests what a finger does to a single touchable slot, and the ready-made motions that panels and
 * buttons use. Touch sends the steps of a press and Run lets time pass, which drives both the
 * scheduler behind the resting finger and the tweens behind the scales and positions. Checks made
 * in the middle of a motion pin down its length, and those after it pin down the final value.
 */
#include "ui/UiFixture.h"
#include "ui/framework/FlatUiButtonOffset.h"
#include "ui/framework/ObservablePointerStayTrigger.h"
#include "ui/framework/UiMotions.h"

namespace ui {
namespace {

using engine::Vector2;
using engine::Vector3;
using engine::canvas::Rectangle;
using engine::input::PointerStep;

struct GesturesTest : UiFixture {
  // Calls MakeSlot while the fixture is being built; this works because the base class with World
  // and Canvas is already complete.
  engine::scene::Object& Slot = MakeSlot();

  engine::scene::Object& MakeSlot() {
    engine::scene::Object& slot = World.Create("Slot", &Canvas);
    slot.Add<Rectangle>().Size = {200, 100};
    slot.Add<engine::canvas::ImageView>().Touch = true;
    return slot;
  }
  // Presses at the middle of the slot, rests there and lets go. The closing frame lets the release
  // take effect before the test goes on.
  void Hold(float seconds) {
    Touch(PointerStep::Down, {});
    Run(seconds);
    Touch(PointerStep::Up, {});
    Frame();
  }
};

TEST_F(GesturesTest, AFingerThatRestsIsToldOnce) {
  int early = 0, told = 0;
  const auto first = OnPointerStayAsObservable(Slot, Scheduler, 0.1f).On([&](const auto&) { ++early; });
  const auto second = OnPointerStayAsObservable(Slot, Scheduler, 0.5f).On([&](const auto& press) {
    ++told;
    EXPECT_EQ(press.Under, &Slot);
  });
  // Longer than the first delay but shorter than the second. With a delay of its own the first
  // listener would be told here and again in the long hold, which would make early 2.
  Hold(0.3f);
  Run(1);
  EXPECT_EQ(told, 0);
  Hold(2);
  EXPECT_EQ(told, 1);
  EXPECT_EQ(early, 1);  // they share the later delay

  // The panel closes under the finger.
  Touch(PointerStep::Down, {});
  Frame();
  // Switching the object off ends the press, so the 0.5 second delay that is running must not tell
  // anyone afterwards.
  Slot.SetActive(false);
  Run(1);
  EXPECT_EQ(told, 1);
}

TEST_F(GesturesTest, AFlatButtonGrowsWhileItIsHeld) {
  // A scale other than one shows that the button grows from its own size, 2 to 2.05, and returns
  // to 2 and not to one. Z is left alone.
  Slot.SetLocalScale({2, 2, 1});
  Slot.Add<engine::canvas::Button>();
  Slot.Add<FlatUiButtonOffset>(Tweens);
  Frame();
  Touch(PointerStep::Down, {});
  Run(0.2f);
  EXPECT_EQ(Slot.LocalScale(), (Vector3{2.05f, 2.05f, 1}));
  Touch(PointerStep::Up, {});
  Run(0.2f);
  EXPECT_EQ(Slot.LocalScale(), (Vector3{2, 2, 1}));

  Slot.Get<engine::canvas::Button>()->Interactable = false;
  Touch(PointerStep::Down, {});
  Run(0.2f);
  EXPECT_EQ(Slot.LocalScale(), (Vector3{2, 2, 1}));
}

TEST_F(GesturesTest, ButtonsSwingAtEachClick) {
  Slot.Add<engine::canvas::Button>();
  EnableButtonEffects(Canvas, Tweens);
  for (int click = 0; click < 3; ++click) {
    Press("Slot");
    Run(0.02f);  // in the middle of a swing, which must end before the next one
    EXPECT_NE(Slot.LocalScale(), Vector3::One());
  }
  Run(0.5f);
  // Each click cut off the swing before it. Had a new swing taken the half-way scale as its rest,
  // the slot would end at a size other than one.
  EXPECT_EQ(Slot.LocalScale(), Vector3::One());
}

TEST_F(GesturesTest, PanelsSlideOutByTheirOwnSizeAndBack) {
  auto& place = *Slot.Get<Rectangle>();
  Frame();
  const struct {
    EAnimationTarget Target;
    Vector2 Out;
    // Only the axis of the motion changes. The slot is 200 by 100, so Left goes out to x -200 and
    // comes back to x 0, while y stays 9.
    Vector2 Back;  // from (7, 9)
  } cases[] = {{EAnimationTarget::Left, {-200, 9}, {0, 9}},
               {EAnimationTarget::Right, {200, 9}, {0, 9}},
               {EAnimationTarget::Up, {7, 100}, {7, 0}},
               {EAnimationTarget::Down, {7, -100}, {7, 0}}};
  for (const auto& each : cases) {
    SCOPED_TRACE(engine::NameOf(each.Target));
    bool isDone = false;
    place.SetAnchoredPosition({7, 9});
    Tweens.Play(CollapseAnimation(place, each.Target).OnComplete([&] { isDone = true; }));
    // Still running after 0.35 seconds and done after 0.45, which brackets the length of the
    // motion.
    Run(0.35f);
    EXPECT_FALSE(isDone);
    Run(0.1f);
    EXPECT_TRUE(isDone);
    EXPECT_EQ(place.AnchoredPosition(), each.Out);
    place.SetAnchoredPosition({7, 9});
    Tweens.Play(ExpandAnimation(place, each.Target));
    Run(0.5f);
    EXPECT_EQ(place.AnchoredPosition(), each.Back);
  }
  // A value outside the enumeration is refused when the animation is built, before it is played.
  EXPECT_THROW(CollapseAnimation(place, EAnimationTarget{9}), engine::OutOfRangeError);
}

TEST_F(GesturesTest, APanelFadesInWithASmallSwing) {
  auto& group = Slot.Add<engine::canvas::Group>();
  Tweens.Play(FadeIn(*Slot.Get<Rectangle>(), group));
  // Play already sets the start value, so the panel is invisible at once and does not flash for a
  // frame.
  EXPECT_EQ(group.Alpha, 0);
  float largest = 0;
  // The peak has to be caught on the way, since the scale is back at one by the last of these
  // frames.
  for (int i = 0; i < 16; ++i) {
    Frame();
    largest = std::max(largest, Slot.LocalScale().X);
  }
  EXPECT_GT(largest, 1.01f);
  EXPECT_EQ(group.Alpha, 1);
  EXPECT_EQ(Slot.LocalScale(), Vector3::One());
}

}  // namespace
}  // namespace ui
