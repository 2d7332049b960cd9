/*
 * Checks how many particles a view shows as time goes by, in a Studio that shows nothing. Run
 * moves the clock in fixed steps and updates the world after each one, and Count has the view put
 * its particles into an empty Scenery and takes their number.
 */
#include "engine/render/ParticleView.h"

#include "engine/render/Studio.h"

namespace engine::render {
namespace {

struct ParticleTest : Studio {
  ParticleTest() : Studio({"", Size, Size, Showing::Nothing}) {}

  ParticleView& Add(const char* effect, bool playsAtOnce = false) {
    return Things.Create(effect).Add<ParticleView>(Drawing, Time, ParticleViewSettings{effect, playsAtOnce});
  }
  void Run(double seconds) {
    // The millisecond taken off keeps a rounding error in the summed steps from adding one step
    // more.
    for (double end = Time.Time() + seconds - 0.001; Time.Time() < end;) {
      Time.Advance(Clock::FixedStep);
      Things.Update();
    }
  }
  static std::size_t Count(const ParticleView& view) {
    Scenery scenery;
    view.Show(scenery);
    return scenery.All().size();
  }
};

TEST_F(ParticleTest, BurstsOnceAndEndsByItself) {
  ParticleView& splinters = Add("Splinters");
  Run(0.1);
  EXPECT_EQ(Count(splinters), 0u);
  splinters.Play();
  Run(0.3);
  EXPECT_EQ(Count(splinters), 8u);
  EXPECT_TRUE(splinters.IsPlaying());
  Run(0.4);
  EXPECT_EQ(Count(splinters), 0u);
  EXPECT_FALSE(splinters.IsPlaying());
}

TEST_F(ParticleTest, FlowsUntilItIsStopped) {
  ParticleView& smoke = Add("Smoke", true);
  Run(3);
  EXPECT_NEAR(static_cast<double>(Count(smoke)), 10, 1);
  smoke.Stop();
  Run(0.5);
  // About half of them are gone after half a second, and the rest within the second that follows.
  EXPECT_NEAR(static_cast<double>(Count(smoke)), 5, 1);
  Run(1);
  EXPECT_EQ(Count(smoke), 0u);
}

TEST_F(ParticleTest, IsGoneWithItsObjectAndBeginsAnewWithIt) {
  ParticleView& splinters = Add("Splinters", true);
  Run(0.1);
  splinters.Owner().SetActive(false);
  EXPECT_EQ(Count(splinters), 0u);
  splinters.Owner().SetActive(true);
  // No Run comes in between: switching the object on starts the burst anew at once.
  EXPECT_EQ(Count(splinters), 8u);
}

}  // namespace
}  // namespace engine::render
