/*
 * Checks hunger, thirst, the safe area, oases, death and revival in a small world with a player.
 * The fixture binds real services for revival, spawning and items, but replaces the noise service
 * and the item in hand with recorders, and the environment settings with values that a test may
 * change. Tests set components or add a Revive action, run frames and read the outcome. Signals
 * reach them in two ways: some call listeners that write into Told or a counter, others are
 * entities that the test collects and destroys.
 */
#include "core/services/EngineRandomProvider.h"
#include "core/settings/EnvironmentSettingsBase.h"
#include "core/settings/EquipmentSlots.h"
#include "core/settings/IEnvironmentSettings.h"
#include "core/settings/MapVo.h"
#include "core/settings/MatchSettings.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/ContainerSettings.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/common/Revive.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Description.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/Location.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/MaxHunger.h"
#include "ecs/model/game/MaxThirst.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Offset.h"
#include "ecs/model/game/Radius.h"
#include "ecs/model/game/Target.h"
#include "ecs/model/game/Thirst.h"
#include "ecs/model/match/GroundSpeed.h"
#include "ecs/model/signal/SignalEnterLocation.h"
#include "ecs/model/signal/SignalLeaveArea.h"
#include "ecs/runtime/IBootstrap.h"
#include "game/AddSystems.h"
#include "game/TutorialState.h"
#include "game/items/changes/ChangeVitalSystems.h"
#include "game/items/drops/DropContainerSpawnService.h"
#include "game/items/drops/ReviveDropContainerService.h"
#include "game/items/factories/ItemFactory.h"
#include "game/items/factories/ObjectFactory.h"
#include "game/world/GameSignals.h"
#include "game/world/PlayerWorld.h"
#include "game/world/map/RayCastProvider.h"
#include "game/world/player/PlayerCameraHolder.h"
#include "game/world/survival/GameReviveService.h"

namespace game::world {
namespace {

using ecs::GameEntity;
using engine::Vector3;

struct SurvivalTest : PlayerWorld {
  // Makes no noise and only counts how often it is silenced, so a test can tell that a revival did
  // it once.
  struct : INoiseService {
    NoiseResult GetTotalNoise() override { return {}; }
    void DestroyAllNoise() override { ++Silences; }
    int Silences = 0;
  } Noise;

  // Remembers what the hand was last told to hold; a disarm is recorded as None.
  struct : interaction::IItemInHandHandler {
    void HandleEquip(ecs::ObjectType type) override { Held = type; }
    void HandleInteract(GameEntity&) override {}
    void HandleDisarm() override { Held = ecs::ObjectType::None; }
    ecs::ObjectType Held{};
  } Hand;

  SurvivalTest() {
    MatchSettings.MapSettings = &Map;
    Scene.Instance(MatchSettings);
    Scene.Instance(Tutorial);
    // The earlier binding has to go first, so that the systems get the settings which the tests
    // fill in.
    Scene.Unbind<core::settings::IEnvironmentSettings>();
    Scene.Instance<core::settings::IEnvironmentSettings>(Environment);
    Signals.Declare<signals::SignalCloseAllWindows>();
    _closing = Signals.On<signals::SignalCloseAllWindows>([this](const auto&) { ++WindowResets; });
    Scene.Instance<INoiseService>(Noise);
    Scene.Instance<interaction::IItemInHandHandler>(Hand);
    Scene.Single<PlayerCameraHolder>().As<IPlayerCameraHolder>();
    Scene.Single<RayCastProvider>().As<IRayCastProvider>();
    Scene.Single<GameReviveService>().As<IGameReviveService>();
    Scene.Single<core::EngineRandomProvider>().As<core::IRandomProvider>();
    Scene.Single<items::ItemFactory>().As<items::IItemFactory>();
    Scene.Single<items::ObjectFactory>().As<items::IObjectFactory>();
    Scene.Single<items::DropContainerSpawnService>().As<items::IDropContainerSpawnService>();
    Scene.Single<items::ReviveDropContainerService>()
        .As<items::IReviveDropContainerService, items::IReviveDropContainerPositionCalculator>();
    Systems.Add<items::ChangeHealthSystem>();
    Systems.Add<items::ChangeHungerSystem>();
    Systems.Add<items::ChangeThirstSystem>();
    AddSurvivalSystems(Systems);

    using engine::compose::Listeners;
    // Optional, because these may be sent with nobody listening; the window signal has no listener
    // here at all.
    Signals.Declare<signals::SignalGameEnded>(Listeners::Optional);
    Signals.Declare<signals::SignalOpenWindow>(Listeners::Optional);
    Signals.Declare<signals::SignalExitLocation>(Listeners::Optional);
    _exits = Signals.On<signals::SignalExitLocation>(
        [this](const signals::SignalExitLocation& exit) { Told.push_back("out of " + exit.LocationName); });
    _ends = Signals.On<signals::SignalGameEnded>([this](const auto&) { Told.push_back("dead"); });
    Sand();
  }
  float Health() { return Player().health().Value; }
  // The circle lies around position plus offset, not around the position alone.
  GameEntity& Oasis(const std::string& name, Vector3 at, Vector3 offset, float radius = 5) {
    GameEntity& entity = Game.CreateEntity();
    entity.AddUid(Uids.Next());
    entity.AddPosition(at);
    entity.AddOffset(offset);
    entity.AddRadius(radius);
    entity.AddName(name);
    entity.AddDescription("");
    entity.isOasis(true);
    return entity;
  }

  core::settings::MapVo Map{.SafeAreaRadius = 30, .WaitSecondBeforeDeath = 3};
  core::settings::MatchSettings MatchSettings;
  core::settings::EnvironmentSettingsBase Environment;
  game::TutorialState Tutorial;
  std::vector<std::string> Told;
  int WindowResets = 0;

 private:
  // Held as members so that the listeners stay subscribed during the test. They come after Told
  // and WindowResets and are therefore destroyed before them, which keeps a listener from writing
  // into a dead member.
  engine::Subscription _exits, _ends, _closing;
};

TEST_F(SurvivalTest, HungerAndThirstCostHealth) {
  // Four different rates, so that a loss of health shows its cause. Both needs start at 2: after
  // one second hunger is 1 and thirst 0, in the next second thirst alone costs 4, and in the third
  // both cost 3 + 4 = 7.
  Environment.Data = {.DecreaseHungerPerSec = 1,
                      .DecreaseThirstPerSec = 2,
                      .DecreaseHealthPerSecFromHunger = 3,
                      .DecreaseHealthPerSecFromThirst = 4};
  Begin({});
  const float full = Health();
  Player().ReplaceHunger(2.0f);
  Player().ReplaceThirst(2.0f);
  Run(1);  // thirst is at an end, and costs nothing yet
  EXPECT_EQ(Player().hunger().Value, 1);
  EXPECT_EQ(Player().thirst().Value, 0);
  EXPECT_EQ(Health(), full);
  Run(1);
  EXPECT_EQ(Health(), full - 4);
  Run(1);
  EXPECT_EQ(Health(), full - 4 - 7);
  // In the tutorial the empty needs cost no health, however long they last.
  Tutorial.IsTutorial = true;
  Run(3);
  EXPECT_EQ(Health(), full - 4 - 7);
}

TEST_F(SurvivalTest, ThePlayerDiesFarFromTheBalloon) {
  std::vector<int> warnings;
  const auto hear = [&](float seconds) {
    warnings.clear();
    const auto signals = Signal.GetGroup(ecs::SignalMatcher::SignalLeaveArea());
    // The small slack keeps a rounding error in the clock from adding one more frame.
    for (const float end = static_cast<float>(Clock.Time()) + seconds; Clock.Time() < end - 0.001;) {
      RunFrame();
      for (ecs::SignalEntity& signal : signals) {
        warnings.push_back(signal.signalLeaveArea().SecondsBeforeDeath);
        // Destroyed once read, so that a warning is not counted again in the next frame.
        signal.Destroy();
      }
    }
    return warnings;
  };
  Begin({0, 0, 29});
  EXPECT_THAT(hear(2), testing::IsEmpty());
  // The safe area ends at 30, so 40 is outside while 29 and 20 are inside.
  Put({0, 0, 40});
  EXPECT_THAT(hear(3), testing::ElementsAre(3, 2, 1));
  // Coming back inside clears the countdown: the next time out starts again at 3 and does not go
  // on from 1.
  Put({0, 0, 20});
  EXPECT_THAT(hear(1), testing::IsEmpty());
  Put({0, 0, 40});
  EXPECT_THAT(hear(3), testing::ElementsAre(3, 2, 1));
  EXPECT_GT(Health(), 0);
  // The fourth second brings the warning 0, and death with it.
  EXPECT_THAT(hear(1), testing::ElementsAre(0));
  EXPECT_EQ(Health(), 0);
  EXPECT_TRUE(Player().isPlayerDead());
  EXPECT_THAT(hear(2), testing::IsEmpty());
}

TEST_F(SurvivalTest, ANewGameBeginsWithAFullCountdown) {
  Begin({0, 0, 40});
  Run(2);
  Scene.Get<ecs::IBootstrap>().Reset();
  Arrive({0, 0, 40});
  // Two of the three seconds were spent before the reset. Had they been kept, he would die after
  // one more second, well within these 2.5.
  Run(2.5f);
  EXPECT_FALSE(Player().isPlayerDead());
  Run(2);
  EXPECT_TRUE(Player().isPlayerDead());
}

TEST_F(SurvivalTest, ThePlayerKnowsWhichOasisHeIsIn) {
  Begin({});
  // Its centre is at z = 10. At z = 14 the player is 4 from there but 6 from the bare position, so
  // he is inside its radius of 5 only if the offset counts.
  Oasis("North", {0, 0, 8}, {0, 0, 2});
  GameEntity& south = Oasis("South", {0, 0, -10}, {});
  GameEntity& deck = Game.CreateEntity();  // which he has left
  deck.isFurnitureContainer(true);
  deck.AddPosition(Vector3{0, 14, 0});
  const auto entries = Signal.GetGroup(ecs::SignalMatcher::SignalEnterLocation());
  const auto hear = [&] {
    Run(1);
    for (ecs::SignalEntity& entry : entries) {
      Told.push_back("into " + entry.signalEnterLocation().LocationName);
      entry.Destroy();
    }
    // Hands over what was told and leaves the list empty for the next call. Exits are written
    // during Run and entries after it, so exits come first in the list.
    return std::exchange(Told, {});
  };
  EXPECT_THAT(hear(), testing::IsEmpty());
  Put({0, 0, 14});
  EXPECT_THAT(hear(), testing::ElementsAre("into North"));
  EXPECT_THAT(hear(), testing::IsEmpty());
  Put({0, 0, -8});  // from one into the other
  // Only the entry is told when he goes straight from one oasis into another; an exit is told when
  // he comes into the open.
  EXPECT_THAT(hear(), testing::ElementsAre("into South"));
  Put({0, 0, 0});
  EXPECT_THAT(hear(), testing::ElementsAre("out of South"));
  Put({0, 0, -8});
  hear();
  // An oasis that vanishes around him takes his location away without an exit being told.
  south.isDestroyed(true);
  EXPECT_THAT(hear(), testing::IsEmpty());
  EXPECT_FALSE(Player().hasLocation());
}

TEST_F(SurvivalTest, OnDeckThePlayerIsWhereTheBalloonIs) {
  Begin({});
  // The oasis reaches 22 from x = 20. A deck at the origin is 20 away from its centre and inside,
  // but at a height of 14 it is about 24.4 away and outside.
  Oasis("Beside", {20, 0, 0}, {}, 22);
  GameEntity& deck = Game.CreateEntity();
  deck.isFurnitureContainer(true);
  const auto stand = [&](float deckHeight, Vector3 at) {
    deck.ReplacePosition(Vector3{0, deckHeight, 0});
    // The box is 0.2 thick and its centre 0.1 lower, so its top is exactly where he is put.
    Box(at - Vector3{0, 0.1f, 0}, {2, 0.2f, 2}, core::layers::Floor);
    Put(at);
    Run(1.1f);
    return Player().hasLocation();
  };
  // He himself is only about 16.1 from the centre and would be inside, but the deck is not.
  EXPECT_FALSE(stand(14, {12, 14, 0})) << "he flies past, at the edge of a wide deck";
  // Now it is the other way round: he is about 25.6 away, and the deck at 20 decides.
  EXPECT_TRUE(stand(0, {0, 16, 0})) << "he has landed, and is on the fourth storey";
  EXPECT_FALSE(stand(14, {0, 30, 0}));
}

TEST_F(SurvivalTest, DeathEndsTheGameOnceAndARevivalBringsThePlayerToTheBalloon) {
  Begin({0, 0, 12});
  // From here to the enemies' states the test sets up what a revival must put right: a flight
  // under way, a burning balloon, and enemies on the attack.
  Match.isPlayerFly(true);
  Match.ReplaceGroundSpeed(5.0f);
  GameEntity& balloon = Game.CreateEntity();
  balloon.isBalloon(true);
  balloon.isInProcessing(true);
  GameEntity& seeker = game::CreateAi(Game, Uids, ecs::EEnemyType::Seeker, {9, 0, 9});
  GameEntity& beetle = game::CreateAi(Game, Uids, ecs::EEnemyType::Beetle, {9, 0, 5});
  for (GameEntity* enemy : {&seeker, &beetle}) enemy->ReplaceAiState(ecs::EAiState::Attack);
  seeker.ReplaceTarget(Player().uid().Value);

  // The limit lies between these two values: 0.01 is still alive, 0.005 already counts as dead.
  Player().ReplaceHealth(0.01f);
  RunFrame();
  EXPECT_FALSE(Player().isPlayerDead());
  Player().ReplaceHealth(0.005f);
  RunFrame();
  EXPECT_TRUE(Player().isPlayerDead());
  // Health changes once more after death, and the end of the game must still be told only once.
  Player().ReplaceHealth(0.0f);
  Run(0.5f);
  EXPECT_THAT(Told, testing::ElementsAre("dead"));
  EXPECT_TRUE(Player().isPlayerDead());

  Player().ReplaceThirst(0.0f);
  Player().ReplaceHunger(0.0f);
  Box({0, 1, 1.5f}, {1, 2, 1});  // the first place is taken
  Action.CreateEntity().AddRevive(true);
  Run(0.5f);
  EXPECT_FALSE(Player().isPlayerDead());
  EXPECT_EQ(Health(), Player().maxHealth().Value);
  EXPECT_EQ(Player().thirst().Value, Player().maxThirst().Value);
  EXPECT_EQ(Player().hunger().Value, Player().maxHunger().Value);
  // The first place is 1.5 straight ahead. The next one tried is 45 degrees further round the same
  // circle, and 1.5 times 0.707 is 1.06 in both X and Z.
  EXPECT_NEAR(At().X, 1.06f, 0.05f);
  EXPECT_NEAR(At().Z, 1.06f, 0.05f);
  EXPECT_FALSE(Match.isPlayerFly());
  EXPECT_FALSE(balloon.isInProcessing()) << "it would burn on after a restart";
  EXPECT_EQ(Match.groundSpeed().Value, 0);
  EXPECT_EQ(seeker.aiState().Value, ecs::EAiState::Hide);
  EXPECT_FALSE(seeker.hasTarget()) << "below the sand it would still count as an attacker";
  // Only the seeker is sent into hiding; the beetle goes on as before.
  EXPECT_EQ(beetle.aiState().Value, ecs::EAiState::Attack);
  EXPECT_EQ(Noise.Silences, 1);
  EXPECT_EQ(WindowResets, 1);
  EXPECT_EQ(Signal.GetGroup(ecs::SignalMatcher::SignalRevive()).Count(), 1);
}

TEST_F(SurvivalTest, OnlyAFullRevivalLeavesThePlayerWhatHeHad) {
  Begin({0, 0, 12});
  GameEntity& deck = Game.CreateEntity();
  deck.isFurnitureContainer(true);
  deck.AddPosition(Vector3());
  const GameEntity& bag =
      game::CreateInventory(Game, Uids, Player().uid().Value, ecs::ContainerSettings{.StartCapacity = 10});
  GameEntity& axe = Game.CreateEntity();
  axe.AddUid(Uids.Next());
  axe.AddObjectType(ecs::ObjectType::Axe);
  axe.AddCount(1);
  axe.AddInContainer(bag.uid().Value);
  Player().AddItemInHands(axe.uid().Value, ecs::ObjectType::Axe);
  const GameEntity& worn = game::CreateEquipment(Game, Uids, Player().uid().Value,
                                                 Settings().Get<core::settings::EquipmentSlots>());
  GameEntity& hat = Game.CreateEntity();
  hat.AddUid(Uids.Next());
  hat.AddObjectType(ecs::ObjectType::Hat);
  hat.AddCount(1);
  hat.AddInContainer(worn.uid().Value);
  const auto crates = Game.GetGroup(ecs::GameMatcher::DropContainer());

  // True is the full revival, which leaves bag, hands and clothes alone and makes no crate.
  Action.CreateEntity().AddRevive(true);
  RunFrame();
  EXPECT_EQ(axe.count().Value, 1);
  EXPECT_EQ(Hand.Held, ecs::ObjectType::Axe);
  EXPECT_EQ(crates.Count(), 0);

  Action.CreateEntity().AddRevive(false);
  RunFrame();
  // Items lost in the other kind of revival have their count set to 0; the entities can still be
  // read after this frame.
  EXPECT_EQ(axe.count().Value, 0);
  EXPECT_EQ(hat.count().Value, 0);
  EXPECT_EQ(Hand.Held, ecs::ObjectType::None);
  ASSERT_EQ(crates.Count(), 1);
  EXPECT_TRUE((*crates.begin()).isOnGround()) << "it stays where it is when he flies on";
  // The crate is dropped at nine tenths of the safe radius, 27 of 30, and so still inside the area
  // where he can fetch it without a countdown.
  EXPECT_NEAR((*crates.begin()).position().Value.Length(), 0.9f * Map.SafeAreaRadius, 0.1f);
  const auto requests = Action.GetGroup(ecs::ActionMatcher::AddItemToContainer());
  // One request for the axe from the bag and one for the hat he wore, both addressed to the same
  // crate.
  ASSERT_EQ(requests.Count(), 2);
  for (const ecs::ActionEntity& request : requests)
    EXPECT_EQ(request.addItemToContainer().Data.ContainerUid, (*crates.begin()).uid().Value);
}

TEST_F(SurvivalTest, WithoutRoomThePlayerComesBackOnTopOfIt) {
  // The block is 80 wide with its top at 2, so there is no free place at ground level around the
  // balloon.
  Box({0, 1, 0}, {80, 2, 80}, core::layers::Ground);
  Begin({0, 5, 0});
  Action.CreateEntity().AddRevive(true);
  RunFrame();
  // He gets the first place after all, 1.5 ahead, but lifted to just above the top of the block.
  EXPECT_NEAR(At().Z, 1.5f, 0.01f);
  EXPECT_NEAR(At().Y, 2.1f, 0.1f);
}

}  // namespace
}  // namespace game::world
