/*
 * Checks the state that belongs to a match as a whole: ground speed, elapsed time, frame rate
 * samples and the sky. The fixture adds the match systems to a small world with a sky that only
 * remembers its name. Whatever a saved game brings is set before Begin, because the systems decide
 * there what to keep and what to start afresh. The last test uses the real sky service with a
 * renderer that shows nothing.
 */
#include <cmath>
#include <limits>

#include "core/settings/MapsBase.h"
#include "core/settings/MatchSettings.h"
#include "core/settings/MaterialsBase.h"
#include "ecs/model/game/InteractInfo.h"
#include "ecs/model/match/CurrentTime.h"
#include "ecs/model/match/Fps.h"
#include "ecs/model/match/GroundSpeed.h"
#include "ecs/model/match/PersistenceTimer.h"
#include "ecs/model/match/Settings.h"
#include "game/AddSystems.h"
#include "game/world/SmallWorld.h"
#include "game/world/match/FpsService.h"
#include "game/world/match/SkyService.h"

namespace game::world {
namespace {

struct MatchTest : SmallWorld {
  struct PaintedSky : ISkyService {
    void SetSky(const std::string& name) override { Name = name; }
    std::string Name;
  } Sky;
  // Bound to the scene in the constructor, and the match must hold this very object, not a copy.
  core::settings::MatchSettings MatchSettings{.MapSettings =
                                                  &Settings().Get<core::settings::MapsBase>().Get("Default")};

  MatchTest() {
    Scene.Instance<ISkyService>(Sky);
    Scene.Instance(MatchSettings);
    Scene.Single<FpsService>().As<IFpsService>();
    AddMatchSystems(Systems);
  }
  const std::vector<float>& Samples() { return Match.fps().FpsList; }
};

TEST_F(MatchTest, ANewGameStartsAtRest) {
  Begin();
  EXPECT_EQ(Match.groundSpeed().Value, 0);
  EXPECT_EQ(Match.currentTime().Value, 0);
  EXPECT_EQ(Match.persistenceTimer().Value, 0);
  EXPECT_EQ(Match.settings().Value, &MatchSettings);
  EXPECT_TRUE(Samples().empty());
  EXPECT_FALSE(Game.interactInfo().Value);
  RunFrame();
  EXPECT_EQ(Sky.Name, "SandSky");
}

TEST_F(MatchTest, ASavedGameGoesOnInFlight) {
  Game.isLoaded(true);
  Match.SetGroundSpeed(3.5f);
  Match.SetCurrentTime(70.0f);
  Begin();
  EXPECT_EQ(Match.groundSpeed().Value, 3.5f);
  // Only the speed is carried over from the saved game; the time of 70 starts again at 0.
  EXPECT_EQ(Match.currentTime().Value, 0);
}

TEST_F(MatchTest, ASavedGameWithoutASpeedRests) {
  Game.isLoaded(true);
  Begin();
  EXPECT_EQ(Match.groundSpeed().Value, 0);
}

TEST_F(MatchTest, TimeAndSmoothnessAreKeptForTheLastMinute) {
  Begin();
  // 1800 frames at 30 a second are the full minute.
  for (int i = 0; i < 1800; ++i) RunFrame();
  EXPECT_NEAR(Match.currentTime().Value, 60, 0.01);
  ASSERT_EQ(Samples().size(), 1800u);
  EXPECT_NEAR(Samples().back(), 30, 0.001);

  // A frame of 0.1 s is a sample of 10. The list stays at 1800, so the oldest sample has made room
  // for it.
  Frames.RunFrame(0.1);
  ASSERT_EQ(Samples().size(), 1800u);
  EXPECT_NEAR(Samples().back(), 10, 0.001);

  Clock.SetTimeScale(0);
  Run(0);
  RunFrame();
  EXPECT_NEAR(Samples().back(), 10, 0.001);  // a frame without length says nothing
}

TEST_F(MatchTest, FramesASecondAreSummedUp) {
  Begin();
  const IFpsService& service = Scene.Get<IFpsService>();
  const ecs::FpsData data = service.CalcMatchFpsData({30, 20, 25.004f});
  EXPECT_EQ(data.MinFps, 20);
  EXPECT_EQ(data.MaxFps, 30);
  // The mean is 75.004 / 3 = 25.0013 and is reported rounded.
  EXPECT_EQ(data.AvgFps, 25);
  // Without samples the minimum and maximum keep their starting values and the mean is no number,
  // so whoever reads the result has to reckon with that.
  const ecs::FpsData none = service.CalcMatchFpsData({});
  EXPECT_EQ(none.MinFps, std::numeric_limits<double>::max());
  EXPECT_EQ(none.MaxFps, 0);
  EXPECT_TRUE(std::isnan(none.AvgFps));
}

TEST(SkyService, ShowsOnlySkiesThatTheSettingsKnow) {
  const engine::Clock clock;
  engine::render::Window window{{.Shows = engine::render::Showing::Nothing}};
  engine::render::Looks looks;
  engine::render::Renderer renderer(window, clock, looks);
  SkyService service(SmallWorld::Settings().Get<core::settings::MaterialsBase>(), looks, renderer);
  service.SetSky("SandSky");
  EXPECT_EQ(renderer.Sky(), looks.GetMaterial("SandSky"));
  // The name must be one the settings list; a path that ends in a known name is refused.
  EXPECT_THROW(service.SetSky("../SandSky"), engine::Error);
}

}  // namespace
}  // namespace game::world
