/*
 * Checks the systems that apply requested changes to health, hunger, thirst, durability, coins and
 * experience. A test adds requests to the Action context, addressed by uid, and runs a frame; the
 * systems sum them, keep the result within its bounds and write the component. The fixture watches
 * the side effects: currency signals go to Told, rewards to a recording service, and the profile
 * to an in-memory store. Two tests also drive a single system by hand, to catch its exception or
 * to see the requests it leaves behind.
 */
#include "core/profile/PlayerService.h"
#include "core/services/DateTimeService.h"
#include "core/settings/ConsumableObjectVo.h"
#include "core/settings/IConsumableObjectsBase.h"
#include "core/settings/InitialPlayerParametersBase.h"
#include "core/settings/PlayerBase.h"
#include "core/settings/PlayerXpProgressionVo.h"
#include "core/storage/DaoEmpty.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/ClaimReward.h"
#include "ecs/model/action/ConsumeItem.h"
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/MaxDurability.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Thirst.h"
#include "game/AddSystems.h"
#include "game/items/IRewardService.h"
#include "game/items/changes/ChangeCoinsSystem.h"
#include "game/items/changes/ChangeExperienceSystem.h"
#include "game/items/changes/ChangeVitalSystems.h"
#include "game/items/changes/ConsumeItemSystem.h"
#include "game/world/SmallWorld.h"

namespace game::items {
namespace {

using ecs::GameEntity;

struct ChangesTest : world::SmallWorld {
  struct Rewards : IRewardService {
    void Collect(const ecs::RewardVo& reward, const std::string& source) override {
      // Source and amount are joined into one text, so 3 from "Wheel" is recorded as "Wheel3".
      Collected += source + std::to_string(reward.Amount);
    }
    std::string Collected;
  } Rewards;
  struct Watcher : ecs::game::IHealthListener {
    void OnHealth(GameEntity&, float) override { ++Calls; }
    int Calls = 0;
  } Watcher;

  ChangesTest() {
    core::profile::PlayerVo profile;
    // The profile is stored before the service is asked for it, and both happen before the systems
    // begin.
    Store.Save(profile);
    Players.GetPlayer();
    Signals.Declare<signals::SignalChangeVirtualCurrencyBalance>();
    _spent = Signals.On<signals::SignalChangeVirtualCurrencyBalance>(
        [this](const signals::SignalChangeVirtualCurrencyBalance& change) { Told.push_back(change); });
    Scene.Instance<core::profile::IPlayerService>(Players);
    Scene.Instance<IRewardService>(Rewards);
    Scene.Single<core::DateTimeService>().As<core::IDateTimeService>();
    AddChangeSystems(Systems);
    Begin();
  }
  // Creates the player on first use and returns the same entity afterwards. A test that needs a
  // player in the frame must therefore call this, or Me(), before RunFrame.
  GameEntity& Player() {
    if (!Game.playerEntity())
      game::CreatePlayer(Game, Uids, {}, 0, 20,
                         Settings().Get<core::settings::InitialPlayerParametersBase>());
    return *Game.playerEntity();
  }
  ecs::Uid Me() { return Player().uid().Value; }
  ecs::ActionEntity& Ask() { return Action.CreateEntity(); }

  std::vector<signals::SignalChangeVirtualCurrencyBalance> Told;
  // Store, Levels and Players must stay in this order: members are initialized as declared, and
  // Players is built from the two before it.
  core::DaoEmpty<core::profile::PlayerVo> Store;
  core::profile::PlayerLevelCalculator Levels{Settings().Get<core::settings::PlayerXpProgressionVo>()};
  core::profile::PlayerService Players{Store, Levels};
  engine::Subscription _spent;
};

TEST_F(ChangesTest, OfOneFrameAreAddedUp) {
  // The starting value is set and a frame is run before the watcher subscribes, so that this
  // change is not among its calls.
  Player().ReplaceHealth(90);
  RunFrame();
  const engine::Subscription watching = Player().SubscribeHealthListener(Watcher);
  GameEntity& other = game::CreateAi(Game, Uids, {}, {});
  other.AddHealth(10);
  other.AddMaxHealth(10);

  // The requests are added up before the limit applies: 90 + 30 - 50 = 70. Applied one by one, the
  // first would stop at 100 and the result would be 50.
  Ask().AddChangeHealth(Me(), 30);
  Ask().AddChangeHealth(other.uid().Value, -4);
  Ask().AddChangeHealth(Me(), -50);
  Ask().AddChangeHealth(ecs::Uid(12345), -50);  // no such entity
  RunFrame();
  EXPECT_EQ(Player().health().Value, 70);
  EXPECT_EQ(other.health().Value, 6);
  // Two requests for the player lead to a single write, and so to a single notification.
  EXPECT_EQ(Watcher.Calls, 1);

  // Far beyond both ends: the sums are held at the maximum of 100 and at 0.
  Ask().AddChangeHealth(Me(), 500);
  Ask().AddChangeHealth(other.uid().Value, -500);
  Ask().AddChangeHunger(Me(), 500);
  Ask().AddChangeThirst(Me(), 500);
  RunFrame();
  EXPECT_EQ(Player().health().Value, 100);
  EXPECT_EQ(Player().hunger().Value, 100);
  EXPECT_EQ(Player().thirst().Value, 100);
  EXPECT_EQ(other.health().Value, 0);
  EXPECT_EQ(Action.Count(), 0);
}

TEST_F(ChangesTest, OfDurabilityAffectOnlyThingsThatWearOut) {
  // The player has no durability, and the request must not give him one.
  Ask().AddChangeDurability(Me(), -1);
  GameEntity& axe = Game.CreateEntity();
  axe.AddUid(Uids.Next());
  axe.AddDurability(5);
  axe.AddMaxDurability(8);
  // 5 + 10 would be 15, but the axe's own maximum of 8 holds.
  Ask().AddChangeDurability(axe.uid().Value, 10);
  RunFrame();
  EXPECT_FALSE(Player().hasDurability());
  EXPECT_EQ(axe.durability().Value, 8);
}

TEST_F(ChangesTest, OfCoinsAreAnnouncedAndStored) {
  // The player starts with 20 coins, so the two requests leave 20 + 10 - 25 = 5.
  Ask().AddChangeCoins(ecs::VirtualBalanceSource{"AddToInventory", "Loot"}, Me(), 10);
  Ask().AddChangeCoins(ecs::VirtualBalanceSource{"ActionForCoins", ""}, Me(), -25);
  RunFrame();
  EXPECT_EQ(Player().coins().Value, 5);
  EXPECT_EQ(Store.Load()->Coins, 5);
  EXPECT_GT(Action.GetGroup(ecs::ActionMatcher::SaveGame()).Count(), 0) << "with what they have paid for";

  Ask().AddChangeCoins(ecs::VirtualBalanceSource{"InstantCraft", ""}, Me(), -30);
  RunFrame();
  EXPECT_EQ(Player().coins().Value, 0);
  ASSERT_EQ(Told.size(), 2u);
  // One announcement for the frame, with the net change 10 - 25 = -15 and the source of the first
  // request; the second source is not reported.
  EXPECT_EQ(Told[0].Delta, -15);
  EXPECT_EQ(Told[0].Source, (ecs::VirtualBalanceSource{"AddToInventory", "Loot"}));
  EXPECT_EQ(Told[1].Delta, -30);  // the requested change, although there were fewer coins
}

TEST_F(ChangesTest, OfExperienceMustNotBeNegative) {
  // A negative request is accepted as long as the sum of the frame is not negative: 5 - 3 = 2.
  Ask().AddChangeExperience(Me(), 5);
  Ask().AddChangeExperience(Me(), -3);
  RunFrame();
  EXPECT_EQ(Player().experience().Value, 2);

  // A separate instance is run directly, so that the exception can be caught here and its text
  // compared.
  ChangeExperienceSystem experience(Action, Game);
  Ask().AddChangeExperience(Me(), -3);
  try {
    experience.Execute();
    FAIL();
  } catch (const engine::ArgumentError& error) {
    EXPECT_STREQ(error.what(), "[ChangeExperienceSystem] delta cannot be less then 0. delta = -3");
  }
}

TEST_F(ChangesTest, FollowWhatThePlayerDoes) {
  const int lesson =
      Settings().Get<core::settings::PlayerBase>().GetExperienceByAction(ecs::EPlayerAction::Harvest);
  // With a lesson of 0 the comparison below would hold even if nothing had happened.
  ASSERT_GT(lesson, 0);
  // Called for its effect: the player has to exist before the frame runs.
  Player();
  Ask().AddPlayerAction(ecs::EPlayerAction::Harvest, 1);
  Ask().AddClaimReward(ecs::RewardVo{.Amount = 3}, "Wheel");
  RunFrame();
  EXPECT_EQ(Player().experience().Value, lesson);
  EXPECT_EQ(Rewards.Collected, "Wheel3");
}

TEST_F(ChangesTest, ComeFromFood) {
  struct Kitchen : core::settings::IConsumableObjectsBase {
    const core::settings::ConsumableObjectVo& GetConsumable(ecs::ObjectType) const override { return Stew; }
    core::settings::ConsumableObjectVo Stew{.Health = 0.05f, .Hunger = 20, .Thirst = -5};
  } kitchen;
  // Run on its own, without a frame, so the change requests stay in the Action context and can be
  // counted.
  ConsumeItemSystem eating(Action, Game, kitchen);
  GameEntity& stew = Game.CreateEntity();
  stew.AddUid(Uids.Next());
  stew.AddObjectType(ecs::ObjectType::Stew);
  Ask().AddConsumeItem(Me(), stew.uid().Value);
  eating.Execute();

  const auto changes = [this](const auto& kind) { return Action.GetGroup(kind).Count(); };
  // 0.05 health is too little to be worth a request, while a negative value such as the thirst of
  // -5 is passed on.
  EXPECT_EQ(changes(ecs::ActionMatcher::ChangeHealth()), 0);
  EXPECT_EQ(Action.GetGroup(ecs::ActionMatcher::ChangeHunger()).Single()->changeHunger().Delta, 20);
  EXPECT_EQ(Action.GetGroup(ecs::ActionMatcher::ChangeThirst()).Single()->changeThirst().Delta, -5);

  // The system reads the kitchen's values again for each meal, so this change counts for the
  // second one.
  kitchen.Stew.Health = 30;
  Ask().AddConsumeItem(Me(), stew.uid().Value);
  eating.Execute();
  ASSERT_EQ(changes(ecs::ActionMatcher::ChangeHealth()), 1);
  EXPECT_EQ(Action.GetGroup(ecs::ActionMatcher::ChangeHealth()).Single()->changeHealth().Delta, 30);
}

}  // namespace
}  // namespace game::items
