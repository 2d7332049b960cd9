/*
 * Plays tweens on a clock moved by hand and checks values and callbacks at chosen moments. A tween
 * is first described and does nothing until Tweens.Play takes it; each Update then moves it on,
 * and its completion follows the last value. In the fixture, LightTo changes a plain number evenly
 * and Tell writes down that a callback ran. Many runs go 0.01 s past an end, so that rounding in
 * the sum of steps doesn't decide a test.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "engine/base/Errors.h"
#include "engine/scene/World.h"
#include "engine/tween/Motions.h"
#include "engine/tween/Tweens.h"

namespace engine::tween {
namespace {

using testing::ElementsAre;
using testing::FloatNear;
using testing::IsEmpty;

struct TweenTest : testing::Test {
  TweenTest() { Clock.Advance(60); }  // after a stall game time and real time differ

  engine::Clock Clock;
  tween::Tweens Tweens{Clock};
  scene::World World;
  scene::Object& Lamp = World.Create("lamp");
  float Light = 0;
  std::vector<std::string> Told;

  // A hundred frames a second, so that the moments of a timeline can be asked for.
  void Run(float seconds) {
    // Rounds, because a product such as 0.51f * 100 may fall just below 51 and would lose a frame
    // if cut off.
    for (int i = 0; i < std::lround(seconds * 100); ++i) {
      Clock.Advance(0.01);
      Tweens.Update();
    }
  }
  Tween LightTo(float to, float seconds) {
    // Takes a way to read the value, not the value itself, so the start can be read late. Linear
    // is asked for because the default ease is not even.
    return ChangeTo([this] { return Light; }, [this](float now) { Light = now; }, to, seconds)
        .With(Ease::Linear());
  }
  std::function<void()> Tell(std::string what) {
    return [this, what] { Told.push_back(what); };
  }
};

TEST_F(TweenTest, ChangesAValueFromWhereItIsAndEndsExactly) {
  Tween tween = Tweens.Play(LightTo(0.3f, 1).OnComplete(Tell("done")));
  Light = 0.1f;  // moved before its first frame
  Run(0.5f);
  // The start is read in the first frame, after the light was moved: 0.1 + (0.3 - 0.1) * 0.5 =
  // 0.2.
  EXPECT_NEAR(Light, 0.2f, 0.001f);
  EXPECT_TRUE(tween.IsPlaying());
  Run(0.51f);
  // Compared exactly: the end value is set as given and isn't left to the sum of the steps.
  EXPECT_EQ(Light, 0.3f);
  EXPECT_FALSE(tween.IsPlaying());
  EXPECT_THAT(Told, ElementsAre("done"));
}

TEST_F(TweenTest, EasesKeepTheirEndsAndTheirCharacter) {
  struct Case {
    Ease Of;
    float AtQuarter;
    float AtThreeQuarters;
  };
  // The default slows down: 1 - 0.75 * 0.75 = 0.4375 at a quarter. The cubic start gives 0.25
  // cubed, 0.0156. The Back eases leave the range from 0 to 1 on one side, and with a strength of
  // 0 BackOut equals CubicOut.
  for (const Case& one : {Case{Ease(), 0.4375f, 0.9375f}, Case{Ease::Linear(), 0.25f, 0.75f},
                          Case{Ease::CubicIn(), 0.0156f, 0.4219f}, Case{Ease::CubicOut(), 0.5781f, 0.9844f},
                          Case{Ease::BackIn(), -0.0641f, 0.1826f}, Case{Ease::BackOut(), 0.8174f, 1.0641f},
                          Case{Ease::BackOut(0), 0.5781f, 0.9844f}}) {
    EXPECT_NEAR(one.Of(0), 0, 1e-6f);
    EXPECT_NEAR(one.Of(0.25f), one.AtQuarter, 0.001f);
    EXPECT_NEAR(one.Of(0.75f), one.AtThreeQuarters, 0.001f);
    EXPECT_NEAR(one.Of(1), 1, 1e-6f);
  }
}

TEST_F(TweenTest, ASequenceKeepsItsTimes) {
  // Append and Wait add at the end, Join starts with the part before it, and Insert takes a time
  // of its own. So the light rises from 0 to 1 s, "beside" comes at 0.5, "between" at 1.5 and
  // "after" at 2, and the light falls from 2 to 3 s.
  Tweens.Play(Sequence()
                  .Append(LightTo(1, 1))
                  .Join(Delay(0.5f, Tell("beside")))
                  .Wait(1)
                  .Call(Tell("after"))
                  .Insert(1.5f, Delay(0, Tell("between")))
                  .Append(LightTo(0, 1))
                  .OnComplete(Tell("done")));
  Run(0.49f);
  EXPECT_THAT(Told, ElementsAre());
  Run(0.02f);
  EXPECT_THAT(Told, ElementsAre("beside"));
  Run(1.48f);
  EXPECT_EQ(Light, 1);
  EXPECT_THAT(Told, ElementsAre("beside", "between"));
  Run(0.51f);
  EXPECT_NEAR(Light, 0.5f, 0.001f);
  EXPECT_THAT(Told, ElementsAre("beside", "between", "after"));
  Run(0.51f);
  EXPECT_EQ(Light, 0);
  EXPECT_EQ(Told.back(), "done");
}

TEST_F(TweenTest, AnEmptySequenceCompletesInTheNextFrame) {
  // The inner sequence is played during an update and has no length either, yet it must wait for
  // the next frame.
  Tweens.Play(Sequence().OnComplete([&] { Tweens.Play(Sequence().OnComplete(Tell("done"))); }));
  Run(0.01f);
  EXPECT_THAT(Told, ElementsAre());
  Run(0.01f);
  EXPECT_THAT(Told, ElementsAre("done"));
}

TEST_F(TweenTest, AnEaseBendsTheWholeTimeline) {
  // A fade from 1 s on, of a timeline of 2.5 s with a cubic start: it begins at 2.5 * cbrt(1 / 2.5) s.
  Light = 1;
  Tweens.Play(Sequence().Append(Delay(2.5f, {})).Insert(1, LightTo(0, 1.5f)).With(Ease::CubicIn()));
  // At 1.83 s the bent time is 2.5 * 0.732³ = 0.98 s, before the fade. At 1.86 s it is 1.03 s, and
  // the fade has begun.
  Run(1.83f);
  EXPECT_EQ(Light, 1);
  Run(0.03f);
  EXPECT_LT(Light, 1);
  Run(0.66f);
  EXPECT_EQ(Light, 0);
}

TEST_F(TweenTest, AnEndlessSequenceBeginsAgainFromItsFirstValues) {
  Light = 0.5f;
  Tweens.Play(Sequence().Append(LightTo(1, 1)).Append(LightTo(0, 1)).Call(Tell("round")).Forever());
  Run(2.5f);
  // The second round starts from 0.5 again, though the light stands at 0 by then. Halfway to 1
  // that gives 0.75; a start read anew would give 0.5.
  EXPECT_NEAR(Light, 0.75f, 0.01f);
  Run(2);
  EXPECT_NEAR(Light, 0.75f, 0.01f);
  EXPECT_THAT(Told, ElementsAre("round", "round"));
  // A part without an end leaves no time at which the sequence could go on, so it is refused.
  EXPECT_THROW(Sequence().Append(LightTo(1, 1).Forever()), ArgumentError);
}

TEST_F(TweenTest, StopsWhereItIsOrAtItsEnd) {
  const auto fade = [&] { return Tweens.Play(LightTo(1, 1).For(Lamp).OnComplete(Tell("done"))); };
  Tween tween = fade();
  Run(0.5f);
  // Leaves the light where it is and skips the completion.
  tween.Kill();
  Run(1);
  EXPECT_NEAR(Light, 0.5f, 0.001f);
  EXPECT_THAT(Told, ElementsAre());

  fade();
  // Another target's tweens are stopped, so this fade isn't touched.
  Tweens.Kill(World.Create("other"), Stop::AtItsEnd);
  EXPECT_THAT(Told, ElementsAre());
  // Sets the last value and completes within the call, without another frame.
  Tweens.Kill(Lamp, Stop::AtItsEnd);
  EXPECT_EQ(Light, 1);
  EXPECT_THAT(Told, ElementsAre("done"));
}

TEST_F(TweenTest, WhatACompletionStartsForTheSameTargetLives) {
  Tweens.Play(LightTo(1, 1).For(Lamp).OnComplete([&] {
    // The tween that is completing must no longer count as playing here, or its completion would
    // call itself again and again.
    Tweens.Kill(Lamp, Stop::AtItsEnd);
    Tweens.Play(LightTo(0, 1).For(Lamp).OnComplete(Tell("second")));
  }));
  Tweens.Kill(Lamp, Stop::AtItsEnd);
  // The outer Kill must leave the new tween alone. Had it been sent to its end too, the light
  // would be 0 already.
  EXPECT_EQ(Light, 1);
  Run(1.01f);
  EXPECT_EQ(Light, 0);
  EXPECT_THAT(Told, ElementsAre("second"));
}

TEST_F(TweenTest, EndsWithoutEffectWhenItsTargetIsGone) {
  Tweens.Play(MoveTo(Lamp, {1, 0, 0}, 1).OnComplete(Tell("done")));
  // The sequence itself names no target; its part does. That is enough to keep its later call from
  // being made.
  Tweens.Play(Sequence().Append(ScaleTo(Lamp, {2, 2, 2}, 1)).Call(Tell("called")));
  Run(0.5f);
  Lamp.Destroy();
  World.EndFrame();
  Run(1);
  EXPECT_THAT(Told, IsEmpty());
}

TEST_F(TweenTest, TheWorldMayRestWhileTheScreenGoesOn) {
  Clock.LetWorldRest(true);
  Tweens.Play(Delay(0.5f, Tell("screen")));
  // Stands still while the world rests, so its half second begins only when the rest is over. The
  // other one runs on.
  Tweens.Play(Delay(0.5f, Tell("world")).InWorldTime());
  Run(1);
  EXPECT_THAT(Told, ElementsAre("screen"));
  Clock.LetWorldRest(false);
  Run(0.6f);
  EXPECT_THAT(Told, ElementsAre("screen", "world"));
}

TEST_F(TweenTest, AFailingTweenEndsAndSparesTheOthers) {
  // Played first, so its error comes before the light's turn in the same Update.
  const Tween failing = Tweens.Play(Change(1, [](float) { throw Error("broken string"); }));
  Tweens.Play(LightTo(1, 0.5f));
  Run(0.6f);
  EXPECT_EQ(Light, 1);
  EXPECT_FALSE(failing.IsPlaying());
}

TEST_F(TweenTest, APunchSwingsBothWaysAndReturns) {
  // A scale other than 1 shows that the punch swings around the present scale.
  Lamp.SetLocalScale({2, 2, 2});
  Tweens.Play(PunchScale(Lamp));
  float least = 2, most = 2;
  for (int i = 0; i < 52; ++i) {
    // One frame at a time, so that the peaks on both sides are seen.
    Run(0.01f);
    least = std::min(least, Lamp.LocalScale().X);
    most = std::max(most, Lamp.LocalScale().X);
  }
  EXPECT_THAT(most, FloatNear(2.045f, 0.005f));
  EXPECT_THAT(least, FloatNear(1.965f, 0.005f));
  EXPECT_NEAR(Lamp.LocalScale().X, 2, 0.0001f);

  for (int i = 0; i < 5; ++i) {  // an impatient finger
    // Starts while the last punch is in mid-swing. If the scale found at that moment became the
    // new resting place, the lamp would not come back to 2.
    Tweens.Play(PunchScale(Lamp));
    Run(0.13f);
  }
  Run(1);
  EXPECT_NEAR(Lamp.LocalScale().X, 2, 0.0001f);
}

}  // namespace
}  // namespace engine::tween
