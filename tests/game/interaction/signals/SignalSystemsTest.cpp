#include "core/profile/PlayerService.h"
#include "core/signals/MessageSignals.h"
#include "core/signals/WindowSignals.h"
#include "core/storage/DaoEmpty.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/TutorialContext.h"
#include "ecs/model/TutorialMatcher.h"
#include "ecs/model/action/AddFuelItemsFromContainerToConsumer.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/signal/SignalDamage.h"
#include "ecs/model/signal/SignalEnterLocation.h"
#include "ecs/model/signal/SignalGameStart.h"
#include "ecs/model/signal/SignalLeaveArea.h"
#include "ecs/model/signal/SignalOpenStation.h"
#include "ecs/model/signal/SignalRevive.h"
#include "engine/base/NumberText.h"
#include "game/interaction/signals/AddSignalSystems.h"
#include "game/world/GameSignals.h"
#include "game/world/INoiseService.h"
#include "game/world/SmallWorld.h"
#include "ui/framework/IUiInitializable.h"
#include "ui/hud/IDamageViewController.h"
#include "ui/hud/ILeaveAreaViewController.h"
#include "ui/hud/INoiseIndicatorViewController.h"
#include "ui/windows/GameWindows.h"

namespace game::interaction {
namespace {

using testing::ElementsAre;

struct SignalSystemsTest : world::SmallWorld {
  struct Panel : ui::IUiInitializable {
    explicit Panel(std::vector<std::string>& heard) : Heard(heard) {}
    void Initialize() override { Heard.push_back("panel"); }
    std::vector<std::string>& Heard;
  };
  // What the player would see.
  struct Screen : ui::hud::IDamageViewController,
                  ui::hud::ILeaveAreaViewController,
                  ui::hud::INoiseIndicatorViewController,
                  world::INoiseService {
    explicit Screen(std::vector<std::string>& heard) : Heard(heard) {}
    void SetHealth(float) override {}
    void AddTakeDamage(engine::Vector3 look, engine::Vector3 hit) override {
      Heard.push_back("looks at " + engine::ToText(look.X) + ", hit towards " + engine::ToText(hit.X));
    }
    void Show(int seconds) override { Heard.push_back(engine::ToText(seconds) + " s left"); }
    void SetNoiseLevel(float noise, float appearSeekerNoise) override {
      Heard.push_back("noise " + engine::ToText(noise) + " of " + engine::ToText(appearSeekerNoise));
    }
    world::NoiseResult GetTotalNoise() override { return {.NoiseValue = 12}; }
    void DestroyAllNoise() override {}
    std::vector<std::string>& Heard;
  };

  SignalSystemsTest() {
    using namespace signals;
    Listen<SignalGameStart>([](const SignalGameStart&) { return "started"; });
    Listen<SignalRevive>([](const SignalRevive& revive) { return revive.Full ? "whole" : "robbed"; });
    Listen<SignalNewGame>([](const SignalNewGame&) { return "anew"; });
    Listen<SignalEnterLocation>([](const SignalEnterLocation& entered) {
      return entered.LocationName + ", " + entered.LocationDescription;
    });
    Listen<SignalOpenWindow>([](const SignalOpenWindow& window) {
      return window.Type == &engine::compose::TypeInfoOf<ui::windows::GameHudWindow> ? "screen" : "?";
    });
    Listen<SignalDealDamageEnemy>([](const SignalDealDamageEnemy& hit) {
      return std::string(engine::NameOf(hit.EnemyType)) + " hit with " +
             std::string(engine::NameOf(hit.WeaponType)) + " for " + engine::ToText(hit.Damage) +
             (hit.EnemyKilled ? ", dead" : "");
    });
    Listen<SignalNoFuelInBalloon>([](const SignalNoFuelInBalloon&) { return "no fuel"; });
    Listen<SignalDisplayHint>([this](const SignalDisplayHint& hint) {
      Accept = hint.ExecuteAction;
      return hint.Message + ": " + hint.ButtonText;
    });
    Scene.Instance<ui::IUiInitializable>(_panel);
    Scene.Instance<ui::hud::IDamageViewController>(_screen);
    Scene.Instance<ui::hud::ILeaveAreaViewController>(_screen);
    Scene.Instance<ui::hud::INoiseIndicatorViewController>(_screen);
    Scene.Instance<world::INoiseService>(_screen);
    Scene.Single<core::DaoEmpty<core::profile::PlayerVo>>().As<core::IDao<core::profile::PlayerVo>>();
    Scene.Single<core::profile::PlayerLevelCalculator>().As<core::profile::IPlayerLevelCalculator>();
    Scene.Single<core::profile::PlayerService>().As<core::profile::IPlayerService>();
    core::profile::PlayerVo player;
    Scene.Get<core::IDao<core::profile::PlayerVo>>().Save(player);
    Scene.Get<core::profile::IPlayerService>().GetPlayer();
    AddSignalSystems(Systems);
    Begin();
  }

  std::vector<std::string> Heard;
  std::function<void()> Accept;  // the hint that was shown last

 private:
  template <class Signal, class Describe>
  void Listen(Describe describe) {
    Signals.Declare<Signal>();
    _listening.Add(
        Signals.On<Signal>([this, describe](const Signal& signal) { Heard.push_back(describe(signal)); }));
  }

  Panel _panel{Heard};
  Screen _screen{Heard};
  engine::streams::Subscriptions _listening;
};

TEST_F(SignalSystemsTest, TheStartReachesPanelsTutorialAndTheFirstOasis) {
  Signal.CreateEntity().AddSignalGameStart(false);
  RunFrame();
  EXPECT_THAT(Heard, ElementsAre("panel", "started"));
  const auto& firstOasis = Action.GetGroup(ecs::ActionMatcher::SpawnFirstOasisModuleWithNote());
  EXPECT_EQ(firstOasis.Count(), 0);

  Signal.CreateEntity().AddSignalGameStart(true);
  RunFrame();
  EXPECT_EQ(firstOasis.Count(), 1);
  EXPECT_EQ(Contexts.tutorial().GetGroup(ecs::TutorialMatcher::InitTutorial()).Count(), 2);
  EXPECT_EQ(Signal.Count(), 0);
}

TEST_F(SignalSystemsTest, RevivalArrivalAndANewGameAreToldInFull) {
  Signal.CreateEntity().isSignalNewGame(true);
  Signal.CreateEntity().AddSignalRevive(true);
  Signal.CreateEntity().AddSignalRevive(false);
  Signal.CreateEntity().AddSignalEnterLocation(ecs::Uid(7), "Palm Hollow", "Shade at last");
  RunFrame();
  EXPECT_THAT(Heard,
              ElementsAre("screen", "whole", "screen", "robbed", "anew", "Palm Hollow, Shade at last"));
  EXPECT_EQ(Signal.Count(), 0);
}

struct DamageTest : SignalSystemsTest {
  static constexpr ecs::Uid Hero{1}, Foe{2}, Rock{3};

  DamageTest() {
    for (const ecs::Uid uid : {Hero, Foe, Rock}) Game.CreateEntity().AddUid(uid);
    At(Hero).isPlayer(true);
    At(Hero).AddLookDirection(engine::Vector3{5, 0, 0});
    At(Foe).AddEnemyType(ecs::EEnemyType::Beetle);
  }
  ecs::GameEntity& At(ecs::Uid uid) { return *Game.GetEntityWithUid(uid); }
};

TEST_F(DamageTest, WhoIsHitDecidesWhoIsTold) {
  Signal.CreateEntity().AddSignalDamage(Foe, Hero, engine::Vector3{7, 0, 0}, 8);
  Signal.CreateEntity().AddSignalDamage(Hero, Rock, engine::Vector3{}, 5);
  Signal.CreateEntity().AddSignalDamage(Hero, Foe, engine::Vector3{}, 5);
  RunFrame();
  At(Hero).AddItemInHands(ecs::Uid(9), ecs::ObjectType::Rifle);
  At(Foe).isDead(true);
  Signal.CreateEntity().AddSignalDamage(Hero, Foe, engine::Vector3{}, 45);
  RunFrame();
  EXPECT_THAT(Heard, ElementsAre("looks at 5, hit towards 7", "Beetle hit with None for 5",
                                 "Beetle hit with Rifle for 45, dead"));
  EXPECT_EQ(Signal.Count(), 0);
}

TEST_F(DamageTest, TheDeadFeelNothing) {
  Game.isPlayerDead(true);
  Signal.CreateEntity().AddSignalDamage(Foe, Hero, engine::Vector3{}, 8);
  RunFrame();
  EXPECT_THAT(Heard, testing::IsEmpty());
  EXPECT_EQ(Signal.Count(), 0);
}

TEST_F(SignalSystemsTest, NoiseAndDistanceReachTheScreen) {
  Signal.CreateEntity().AddSignalLeaveArea(4);
  Signal.CreateEntity().isSignalChangeNoise(true);
  RunFrame();
  EXPECT_THAT(Heard, ElementsAre("4 s left", "noise 12 of 100"));
  EXPECT_EQ(Signal.Count(), 0);
}

TEST_F(SignalSystemsTest, EachThirdTimeThereIsNoHintAboutFuel) {
  std::string hints;
  for (int i = 0; i < 7; ++i) {
    Heard.clear();
    Signal.CreateEntity().isSignalBalloonOutOfFuel(true);
    RunFrame();
    hints += Heard.empty() ? "-" : "+";
  }
  EXPECT_EQ(hints, "++-++-+");
  EXPECT_EQ(Scene.Get<core::IDao<core::profile::PlayerVo>>().Load()->GasolineHintDisplayed, 1);
}

TEST_F(SignalSystemsTest, AnEmptyBurnerIsToldAtOnceAndCanBeFilledFromTheHint) {
  Signal.CreateEntity().isSignalBalloonOutOfFuel(true);
  RunFrame();
  EXPECT_THAT(Heard, ElementsAre("no fuel", "Get FREE fuel: ADD FUEL"));
  EXPECT_EQ(Signal.Count(), 0);
  Accept();  // there is neither a balloon nor a bag any more
  EXPECT_EQ(Signal.Count(), 0);

  for (const int uid : {7, 8}) Game.CreateEntity().AddUid(ecs::Uid(uid));
  Game.GetEntityWithUid(ecs::Uid(7))->isBalloon(true);
  Game.GetEntityWithUid(ecs::Uid(8))->isInventory(true);
  Accept();
  const auto& stations = Signal.GetGroup(ecs::SignalMatcher::SignalOpenStation());
  ASSERT_EQ(stations.Count(), 1);
  EXPECT_EQ(stations.First()->signalOpenStation().StationUid, ecs::Uid(7));
  EXPECT_EQ(stations.First()->signalOpenStation().StationType, ecs::StationType::FuelBurner);
  const auto& fillings = Action.GetGroup(ecs::ActionMatcher::AddFuelItemsFromContainerToConsumer());
  ASSERT_EQ(fillings.Count(), 1);
  EXPECT_EQ(fillings.First()->addFuelItemsFromContainerToConsumer().ContainerUid, ecs::Uid(8));
  EXPECT_EQ(fillings.First()->addFuelItemsFromContainerToConsumer().ConsumerUid, ecs::Uid(7));
}

}  // namespace
}  // namespace game::interaction
