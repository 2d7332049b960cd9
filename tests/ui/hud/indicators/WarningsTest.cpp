/*
 * Tests the damage arrows and the throbbing screen, the noise meter, the message outside the safe
 * area and the balloon's fuel gauge. The fixtures declare the signals, then a test initializes a
 * controller and fires them by hand; the gauge also follows the components of a game entity.
 * Fading and pulsing are watched by running frames and reading the alpha.
 */
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/MaxFuel.h"
#include "game/world/GameSignals.h"
#include "ui/hud/indicators/BalloonFuelIndicatorViewController.h"
#include "ui/hud/indicators/DamageViewController.h"
#include "ui/hud/indicators/IndicatorsFixture.h"
#include "ui/hud/indicators/LeaveAreaViewController.h"
#include "ui/hud/indicators/NoiseIndicatorViewController.h"

namespace ui::hud {
namespace {

using engine::Vector3;

struct WarningsTest : IndicatorsFixture {
  WarningsTest() {
    using namespace signals;
    Signals.Declare<SignalPlayerHealth>();
    Signals.Declare<SignalPlayerHurt>();
    Signals.Declare<SignalNoiseLevel>();
    Signals.Declare<SignalLeaveArea>();
  }
};

TEST_F(WarningsTest, AnArrowPointsToTheAttacker) {
  auto& view = Open<DamageView>();
  DamageViewController controller(view, Signals);
  controller.Initialize();
  const auto& arrows = view.DamageDirectionCollection.GetItems();
  struct Case {
    Vector3 Look;
    Vector3 Attacker;  // seen from the player
    Vector3 Arrow;     // where it points on the screen
  };
  // In the last case height plays no part: for a player looking along +X, an attacker at +Z is on
  // the left, whatever the Y values are.
  const Case cases[] = {{{0, 0, 1}, {-1, 0, 0}, {-1, 0, 0}},
                        {{0, 0, 1}, {1, 0, 0}, {1, 0, 0}},
                        {{0, 0, 1}, {0, 0, -1}, {0, -1, 0}},
                        {{1, -0.9f, 0}, {0, 2, 3}, {-1, 0, 0}}};
  for (const Case& hit : cases) {
    // The signal carries the way from the attacker to the player, hence the minus. An arrow
    // without rotation points up, which stands for straight ahead.
    Signals.Fire(signals::SignalPlayerHurt{hit.Look, -hit.Attacker});
    const Vector3 points = arrows.back()->Owner().LocalRotation() * Vector3::Up();
    EXPECT_LT(Distance(points, hit.Arrow), 0.01f) << hit.Attacker.X << " " << hit.Attacker.Z;
  }
  EXPECT_EQ(arrows.size(), std::size(cases)) << "they come so quickly that all can be seen";

  // After its delay and its fading the first arrow is invisible and can be used again, so the next
  // hit adds none.
  Run(arrows[0]->HideDelayTime + arrows[0]->HideTime + 0.1f);
  EXPECT_EQ(arrows[0]->Image->Color.A, 0);
  Signals.Fire(signals::SignalPlayerHurt{{0, 0, 1}, {1, 0, 0}});
  EXPECT_EQ(arrows.size(), std::size(cases)) << "the first one is free again";
  EXPECT_EQ(arrows[0]->Image->Color.A, 1);
}

TEST_F(WarningsTest, TheScreenThrobsUntilThePlayerIsWell) {
  auto& view = Open<DamageView>();
  const float& alpha = view.FullScreenDamage->Color.A;
  view.SetHealth(0.25f);
  const float least = view.FullScreenAlpha.At(0.25f);
  float highest = 0, lowest = 1;
  // Alpha swings between a floor that depends on health and that floor plus the pulse. 100 frames
  // are enough to meet both ends.
  for (int i = 0; i < 100; ++i, Frame()) highest = std::max(highest, alpha), lowest = std::min(lowest, alpha);
  EXPECT_NEAR(lowest, least, 0.01f);
  EXPECT_NEAR(highest, least + view.FullScreenPulseAlpha, 0.02f);
  view.SetHealth(1);
  Run(0.5f);
  EXPECT_EQ(alpha, 0);
}

TEST_F(WarningsTest, TheNoiseMeterFillsUpToTheSeeker) {
  auto& view = Open<NoiseIndicatorView>();
  NoiseIndicatorViewController controller(view, Signals);
  controller.Initialize();
  const auto colors = [&] {
    std::vector<engine::Color> shown;
    for (const NoiseElement& element : view.NoiseElements) shown.push_back(element.Image->Color);
    return shown;
  };
  for (const engine::Color& color : colors()) EXPECT_EQ(color.A, 0) << "silence is not shown";
  Signals.Fire(signals::SignalNoiseLevel{100, 100});
  for (const engine::Color& color : colors()) EXPECT_GT(color.A, 0.5f);
  const auto full = colors();
  // Noise above the limit fills the meter no further: 120 of 100 looks like 100 of 100.
  Signals.Fire(signals::SignalNoiseLevel{120, 100});
  EXPECT_EQ(colors(), full);
}

TEST_F(WarningsTest, APartOfTheMeterTakesTheColorOfItsThreshold) {
  auto& view = Open<NoiseIndicatorView>();
  const engine::Color green{0, 1, 0}, red{1, 0, 0};
  const NoiseElement part{view.NoiseElements[0].Image, {{0.5f, green}, {1, red}}};
  // The lowest threshold that is not below the level gives the color: 0.5 is still green, 0.51 is
  // red. A level of 2 is above both; it comes right after 0, and the part is still green.
  const std::pair<float, engine::Color> cases[] = {
      {0.5f, green}, {0.51f, red}, {1, red}, {0, green}, {2, green}};
  for (const auto& [level, color] : cases) {
    part.SetNoiseThreshold(level);
    EXPECT_EQ(part.Image->Color, color) << level;
  }
}

TEST_F(WarningsTest, TheWarningOutsideTheAreaFadesWhenItIsNotRepeated) {
  auto& view = Open<LeaveAreaView>();
  LeaveAreaViewController controller(view, Signals);
  controller.Initialize();
  const float& alpha = view.LeaveSafeAreaMessageGroup->Alpha;
  EXPECT_EQ(alpha, 0);
  // Signals a second apart keep the message up. It can still be seen 1.5 seconds after the last
  // one and is gone after 2.6.
  for (int seconds = 3; seconds >= 0; --seconds) {
    Signals.Fire(signals::SignalLeaveArea{seconds});
    EXPECT_EQ(view.LeaveSafeAreaSecondsText->Text(), std::to_string(seconds));
    Run(1);
    EXPECT_GT(alpha, 0.9f);
  }
  Run(0.5f);
  EXPECT_GT(alpha, 0);
  Run(1.1f);
  EXPECT_EQ(alpha, 0);
}

struct FuelGaugeTest : IndicatorsFixture {
  ecs::GameEntity& Balloon = Game.CreateEntity();
  BalloonFuelIndicatorView& View = Open<BalloonFuelIndicatorView>();
  // Built after the view it takes, in the order of the members. Initialize is left to the tests,
  // so that they can set the balloon's flags first.
  BalloonFuelIndicatorViewController Controller{View, Game, Signals, Scheduler};

  FuelGaugeTest() {
    Signals.Declare<signals::SignalNoFuelInBalloon>();
    Balloon.AddFuel(12.9f);
    Balloon.AddMaxFuel(99.6f);
  }
  bool IsSeen() {
    // The frame delivers pending changes before the look. Only full alpha counts as seen.
    Frame();
    return View.Canvas->Alpha == 1;
  }
};

TEST_F(FuelGaugeTest, TheGaugeIsThereWhileTheBurnerBurns) {
  Balloon.isBalloon(true);
  Controller.Initialize();
  // Both numbers are made whole first, 12.9 down to 12 and 99.6 up to 100, and the bar shows 12 /
  // 100 rather than 12.9 / 99.6.
  EXPECT_EQ(View.FuelIndicator->TextValue->Text(), "<b><size=20>12</size></b> / 100");
  EXPECT_FLOAT_EQ(View.FuelIndicator->ImageProgress->Amount, 0.12f);
  EXPECT_FALSE(IsSeen());
  Balloon.isInProcessing(true);
  EXPECT_TRUE(IsSeen());
  Balloon.ReplaceFuel(0);
  EXPECT_FALSE(IsSeen());
  Balloon.ReplaceFuel(50);
  EXPECT_TRUE(IsSeen());
  Balloon.isInProcessing(false);
  EXPECT_FALSE(IsSeen());
}

TEST_F(FuelGaugeTest, AnEmptyBurnerShowsItselfForFiveSeconds) {
  Balloon.isBalloon(true);
  Balloon.isInProcessing(true);
  Controller.Initialize();
  // Without fuel and burning the gauge would be hidden, so only the signal can keep it up. The
  // runs of 4.8 and 0.2 seconds, with the frames that IsSeen adds, end just past five seconds.
  Balloon.ReplaceFuel(0);
  Balloon.isInProcessing(false);
  Signals.Fire(signals::SignalNoFuelInBalloon{});
  EXPECT_TRUE(IsSeen());
  Run(4.8f);
  EXPECT_TRUE(IsSeen());
  Run(0.2f);
  EXPECT_FALSE(IsSeen());
}

TEST_F(FuelGaugeTest, WithoutABalloonItSaysSo) {
  // The entity has fuel but is not marked as a balloon, so the controller finds none.
  Controller.Initialize();
  EXPECT_EQ(View.FuelIndicator->TextValue->Text(), "No balloon (Tests)");
}

}  // namespace
}  // namespace ui::hud
