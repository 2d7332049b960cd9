/*
 * Checks how signal entities turn into messages for the screen and into requests for other
 * systems. A test creates entities in the Signal context and runs a frame; the systems added by
 * AddSignalSystems consume them and fire typed signals, which the fixture's listeners render as
 * short texts in Heard. One comparison of Heard therefore covers content, number and order
 * together. Where the outcome is a request instead, the tests count groups in the Action, tutorial
 * or Signal contexts. DamageTest builds on the same fixture and adds the entities that take part
 * in a fight.
 */
#include "core/profile/PlayerService.h"
#include "core/signals/GameWindows.h"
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
#include "game/AddSystems.h"
#include "game/HudSignals.h"
#include "game/world/GameSignals.h"
#include "game/world/INoiseService.h"
#include "game/world/SmallWorld.h"

namespace game::interaction {
namespace {

using testing::ElementsAre;

struct SignalSystemsTest : world::SmallWorld {
  struct : world::INoiseService {
    world::NoiseResult GetTotalNoise() override { return {.NoiseValue = 12}; }
    void DestroyAllNoise() override {}
  } Noise;

  SignalSystemsTest() {
    using namespace signals;
    Listen<SignalGameStart>([](const SignalGameStart&) { return "started"; });
    Listen<SignalRevive>([](const SignalRevive& revive) { return revive.Full ? "whole" : "robbed"; });
    Listen<SignalNewGame>([](const SignalNewGame&) { return "anew"; });
    Listen<SignalEnterLocation>([](const SignalEnterLocation& entered) {
      return entered.LocationName + ", " + entered.LocationDescription;
    });
    Listen<SignalOpenWindow>([](const SignalOpenWindow& window) {
      // Window types are told apart by the address of their type information, so a window other
      // than the HUD comes out as "?" and breaks the expected list.
      return window.Type == &engine::compose::TypeInfoOf<ui::windows::GameHudWindow> ? "screen" : "?";
    });
    Listen<SignalDealDamageEnemy>([](const SignalDealDamageEnemy& hit) {
      return std::string(engine::NameOf(hit.EnemyType)) + " hit with " +
             std::string(engine::NameOf(hit.WeaponType)) + " for " + engine::ToText(hit.Damage) +
             (hit.EnemyKilled ? ", dead" : "");
    });
    Listen<SignalNoFuelInBalloon>([](const SignalNoFuelInBalloon&) { return "no fuel"; });
    Listen<SignalDisplayHint>([this](const SignalDisplayHint& hint) {
      // The button's action is kept rather than run, so that a test can press it later, and more
      // than once.
      Accept = hint.ExecuteAction;
      return hint.Message + ": " + hint.ButtonText;
    });
    Listen<SignalPlayerHurt>([](const SignalPlayerHurt& hurt) {
      return "looks at " + engine::ToText(hurt.LookDirection.X) + ", hit towards " +
             engine::ToText(hurt.HitDirection.X);
    });
    Listen<SignalLeaveArea>([](const SignalLeaveArea& warning) {
      return engine::ToText(warning.SecondsBeforeDeath) + " s left";
    });
    Listen<SignalNoiseLevel>([](const SignalNoiseLevel& level) {
      return "noise " + engine::ToText(level.Noise) + " of " + engine::ToText(level.AppearSeekerNoise);
    });
    Scene.Instance<world::INoiseService>(Noise);
    Scene.Single<core::DaoEmpty<core::profile::PlayerVo>>().As<core::IDao<core::profile::PlayerVo>>();
    Scene.Single<core::profile::PlayerLevelCalculator>().As<core::profile::IPlayerLevelCalculator>();
    Scene.Single<core::profile::PlayerService>().As<core::profile::IPlayerService>();
    core::profile::PlayerVo player;
    // Save precedes GetPlayer so that the store already holds a profile when the service is first
    // used. The fuel hint test reads its counter back from this same store.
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
    // The signal is declared before it is subscribed to. The callback takes its own copy of
    // describe, because it outlives this call.
    Signals.Declare<Signal>();
    _listening.Add(
        Signals.On<Signal>([this, describe](const Signal& signal) { Heard.push_back(describe(signal)); }));
  }

  // Declared after Heard and Accept, and so destroyed before them: the callbacks write to both.
  engine::streams::Subscriptions _listening;
};

TEST_F(SignalSystemsTest, TheStartReachesTheTutorialAndTheFirstOasis) {
  Signal.CreateEntity().AddSignalGameStart(false);
  RunFrame();
  EXPECT_THAT(Heard, ElementsAre("started"));
  // The group is fetched once and read again after the second start, so its count follows later
  // changes: 0 after a start with false, 1 after one with true.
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
  // The order is not that of creation: the new game was requested first and is heard after both
  // revivals. Each revival opens the HUD before it is announced, hence a "screen" in front of
  // "whole" and another in front of "robbed".
  EXPECT_THAT(Heard,
              ElementsAre("screen", "whole", "screen", "robbed", "anew", "Palm Hollow, Shade at last"));
  EXPECT_EQ(Signal.Count(), 0);
}

struct DamageTest : SignalSystemsTest {
  static constexpr ecs::Uid Hero{1}, Foe{2}, Rock{3};

  DamageTest() {
    // Rock keeps nothing but its uid, which makes it a target that is no enemy.
    for (const ecs::Uid uid : {Hero, Foe, Rock}) Game.CreateEntity().AddUid(uid);
    At(Hero).isPlayer(true);
    At(Hero).AddLookDirection(engine::Vector3{5, 0, 0});
    At(Foe).AddEnemyType(ecs::EEnemyType::Beetle);
  }
  // Dereferences the lookup directly, so the uid must belong to an existing entity.
  ecs::GameEntity& At(ecs::Uid uid) { return *Game.GetEntityWithUid(uid); }
};

TEST_F(DamageTest, TellsWhoHitsThePlayerAndWhatThePlayerHits) {
  // The arguments are attacker, target, direction and amount. The look has X 5 and the blow X 7,
  // so a mix-up of the two directions would show in the text.
  Signal.CreateEntity().AddSignalDamage(Foe, Hero, engine::Vector3{7, 0, 0}, 8);
  // A rock has no enemy type, so this hit is consumed without a word.
  Signal.CreateEntity().AddSignalDamage(Hero, Rock, engine::Vector3{}, 5);
  Signal.CreateEntity().AddSignalDamage(Hero, Foe, engine::Vector3{}, 5);
  RunFrame();
  // Changed between the frames: the first hit finds empty hands and reads None, the second finds
  // the rifle and an enemy already marked as dead.
  At(Hero).AddItemInHands(ecs::Uid(9), ecs::ObjectType::Rifle);
  At(Foe).isDead(true);
  Signal.CreateEntity().AddSignalDamage(Hero, Foe, engine::Vector3{}, 45);
  RunFrame();
  EXPECT_THAT(Heard, ElementsAre("looks at 5, hit towards 7", "Beetle hit with None for 5",
                                 "Beetle hit with Rifle for 45, dead"));
  EXPECT_EQ(Signal.Count(), 0);
}

TEST_F(DamageTest, IsNotShownToADeadPlayer) {
  Game.isPlayerDead(true);
  Signal.CreateEntity().AddSignalDamage(Foe, Hero, engine::Vector3{}, 8);
  RunFrame();
  EXPECT_THAT(Heard, testing::IsEmpty());
  // The dead player's flag suppresses the message, not the consumption; the entity must not linger
  // into the next frame.
  EXPECT_EQ(Signal.Count(), 0);
}

TEST_F(SignalSystemsTest, NoiseAndDistanceReachTheScreen) {
  Signal.CreateEntity().AddSignalLeaveArea(4);
  Signal.CreateEntity().isSignalChangeNoise(true);
  RunFrame();
  // The 12 comes from the fixture's noise service, as the signal entity itself carries no amount.
  EXPECT_THAT(Heard, ElementsAre("4 s left", "noise 12 of 100"));
  EXPECT_EQ(Signal.Count(), 0);
}

TEST_F(SignalSystemsTest, EachThirdTimeThereIsNoHintAboutFuel) {
  std::string hints;
  for (int i = 0; i < 7; ++i) {
    // Emptied each round, so that the mark below stands for this round alone.
    Heard.clear();
    Signal.CreateEntity().isSignalBalloonOutOfFuel(true);
    RunFrame();
    hints += Heard.empty() ? "-" : "+";
  }
  // Rounds three and six are silent altogether, without even the "no fuel" message.
  EXPECT_EQ(hints, "++-++-+");
  // The stored counter starts over with each silent round: after seven rounds it has passed two
  // full cycles of three and stands at 1.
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
  // The same action is pressed again. It looks up the balloon and the inventory when it runs, not
  // when the hint was made, since both entities appeared only afterwards.
  Accept();
  const auto& stations = Signal.GetGroup(ecs::SignalMatcher::SignalOpenStation());
  // An assertion that ends the test, because First() is dereferenced next.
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
