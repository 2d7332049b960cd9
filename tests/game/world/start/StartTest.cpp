/*
 * Checks what the start systems make of a profile and of a world that is empty or was loaded.
 * Start writes the coins into the profile, saves it and only then begins the world, so whatever a
 * test wants to be there as saved must be created before that call. Results are read from the Game
 * entities, from requests left in the Action context and from the start signal, which tells a new
 * game from a continued one.
 */
#include "core/ads/IRewardVideoWrapper.h"
#include "core/profile/PlayerService.h"
#include "core/settings/InitialPlayerParametersBase.h"
#include "core/settings/InventorySettingsBase.h"
#include "core/settings/MapVo.h"
#include "core/settings/MatchSettings.h"
#include "core/settings/PlayerXpProgressionVo.h"
#include "core/storage/DaoEmpty.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/ContainerSettings.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/action/ChangeHealth.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Owner.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/ParentTransform.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/signal/SignalGameStart.h"
#include "game/AddSystems.h"
#include "game/world/SmallWorld.h"

namespace game::world {
namespace {

using ecs::ObjectType;
using testing::ElementsAre;
using testing::Pair;

struct StartTest : SmallWorld {
  // Writes the calls into one string, so that their order and number are checked together.
  struct Adverts : core::IRewardVideoWrapper {
    void Configure() override { Calls += "configured "; }
    void PreloadOnly() override { Calls += "loaded"; }
    std::string Calls;
  } Adverts;

  StartTest() {
    Profile.Coins = 0;
    Profile.Name = "Ada";
    Rules.InitialCoins = 50;
    Rules.MapSettings = &Map;
    Scene.Instance(Rules);
    Scene.Instance<core::profile::IPlayerService>(Players);
    Scene.Instance<core::IRewardVideoWrapper>(Adverts);
    AddStartSystems(Systems);
  }
  void Start(int coins) {
    Profile.Coins = coins;
    // Saved before Begin, because the start systems take the coins from the stored profile.
    Store.Save(Profile);
    Begin();
  }
  int CoinsInHand() { return Game.playerEntity()->coins().Value; }
  bool BeginsAnew() {
    return Signal.GetGroup(ecs::SignalMatcher::SignalGameStart()).Single()->signalGameStart().FirstStart;
  }

  core::settings::MapVo Map{.PlayerSpawnPoint = {0, 0.2f, -1.8f}, .PlayerAngleY = 90};
  core::settings::MatchSettings Rules;
  core::profile::PlayerVo Profile;
  core::DaoEmpty<core::profile::PlayerVo> Store;
  core::profile::PlayerLevelCalculator Levels{Settings().Get<core::settings::PlayerXpProgressionVo>()};
  // Comes after Store and Levels, since members are built in the order of their declaration and
  // this one is given both.
  core::profile::PlayerService Players{Store, Levels};
};

TEST_F(StartTest, ANewGameHasAPlayerWithHisBelongings) {
  Start(0);
  ecs::GameEntity& player = *Game.playerEntity();
  EXPECT_EQ(player.position().Value, Map.PlayerSpawnPoint);
  EXPECT_NEAR(player.rotation().Value.EulerAngles().Y, 90, 0.01f);
  EXPECT_EQ(player.name().Value, "Ada");
  EXPECT_EQ(CoinsInHand(), 50) << "a player without coins gets some";
  EXPECT_EQ(Game.gameMode().Value, ecs::GameMode::Game);
  EXPECT_TRUE(Game.cameraEntity());
  EXPECT_EQ(Game.equipmentEntity()->owner().Uid, player.uid().Value);
  EXPECT_TRUE(BeginsAnew());

  std::vector<std::pair<ObjectType, int>> items;
  // The first belongings are only asked for here. The test looks at the requests and their target,
  // not at a filled inventory.
  for (const ecs::ActionEntity& request : Action.GetGroup(ecs::ActionMatcher::AddItemToContainer())) {
    const ecs::AddItemToContainerData& data = request.addItemToContainer().Data;
    EXPECT_EQ(data.ContainerUid, Game.inventoryEntity()->uid().Value);
    EXPECT_EQ(data.Source, ecs::ItemToContainerSource::Default);
    items.emplace_back(data.ObjectType, data.Count);
  }
  EXPECT_THAT(items, ElementsAre(Pair(ObjectType::Apple, 2), Pair(ObjectType::BottleOfWater, 2)));
  EXPECT_EQ(Action.GetGroup(ecs::ActionMatcher::ChangeHealth()).Single()->changeHealth().Delta, 100);

  const ecs::GameEntity& hands = *Game.GetGroup(ecs::GameMatcher::Regular()).Single();
  EXPECT_EQ(hands.station().Type, ecs::StationType::Regular);
  EXPECT_EQ(hands.owner().Uid, player.uid().Value);

  // The adverts wait for about one second: nothing has been called after 0.9 seconds, and both
  // calls have been made after 1.1, configuring before loading.
  Run(0.9f);
  EXPECT_EQ(Adverts.Calls, "");
  Run(0.2f);
  EXPECT_EQ(Adverts.Calls, "configured loaded");
}

TEST_F(StartTest, TheProfileKeepsTheCoins) {
  Start(7);
  EXPECT_EQ(CoinsInHand(), 7);
}

struct RestoredTest : StartTest, testing::WithParamInterface<std::pair<int, int>> {};

TEST_P(RestoredTest, ASavedGameGoesOnWithTheCoinsOfTheProfile) {
  // This flag makes it a loaded game. Without it the start would count as a first one.
  Game.isLoaded(true);
  game::CreatePlayer(Game, Uids, {5, 0, 0}, 0, 33,
                     Settings().Get<core::settings::InitialPlayerParametersBase>());
  // Saved with other limits than the settings have, to show that the start brings the old
  // inventory up to the current settings and does not add a second one.
  game::CreateInventory(Game, Uids, Game.playerEntity()->uid().Value,
                        {.StartCapacity = 1, .MaxSlotsForAd = 1});
  Start(GetParam().first);
  EXPECT_EQ(CoinsInHand(), GetParam().second);
  // The saved place is kept; the spawn point of the map is for new games.
  EXPECT_EQ(Game.playerEntity()->position().Value.X, 5);
  EXPECT_FALSE(BeginsAnew());
  EXPECT_EQ(Game.GetGroup(ecs::GameMatcher::Inventory()).Count(), 1);
  const auto& bag = Settings().Get<core::settings::InventorySettingsBase>().ContainerSettings();
  EXPECT_EQ(Game.inventoryEntity()->containerSettings().Value.MaxSlotsForAd, bag.MaxSlotsForAd);
  EXPECT_EQ(Action.GetGroup(ecs::ActionMatcher::DestroyAllEmptyDropContainers()).Count(), 1);
}
// With 120 in the profile the saved 33 are replaced. With none in the profile the saved 33 stay,
// and the initial 50 are not given.
INSTANTIATE_TEST_SUITE_P(CoinsInProfileAndHand, RestoredTest,
                         testing::Values(std::pair{120, 120}, std::pair{0, 33}));

TEST_F(StartTest, FuelIsWorthWhatItsKindSays) {
  ecs::GameEntity& burner = game::CreateStation(Game, Uids, ecs::Uid::Empty, ecs::StationType::FuelBurner);
  // The saved fuels of the two stacks are 6 and 1, together already 7, so a burner that holds 6.5
  // shows the cap.
  burner.AddMaxFuel(6.5f);
  const auto stack = [&](ObjectType type, int count, float fuel) -> ecs::GameEntity& {
    ecs::GameEntity& item = Game.CreateEntity();
    item.isItem(true);
    item.AddObjectType(type);
    item.AddCount(count);
    item.AddFuel(fuel);
    item.AddInContainer(burner.uid().Value);
    return item;
  };
  ecs::GameEntity& wood = stack(ObjectType::Wood, 3, 6);
  ecs::GameEntity& stone = stack(ObjectType::Stone, 4, 1);
  Start(0);
  EXPECT_EQ(burner.fuel().Value, 6.5f) << "as it was saved, but not more than it can hold";
  EXPECT_EQ(wood.fuel().Value, 6);
  // The saved value of 1 does not last: a stack's fuel is set anew by its kind, and stone has
  // none.
  EXPECT_EQ(stone.fuel().Value, 0);
}

TEST_F(StartTest, ChildrenHangFromTheirParentsAsSoonAsThoseAreThere) {
  Start(0);
  ecs::GameEntity& parent = game::CreateEnvironment(Game, Uids, "Cart", {0, 0, 5}, {});
  // The parent exists as an entity but is not yet in the scene, so there is no transform to hang
  // the wheel from.
  parent.isInstantiate(false);
  const auto child = [&](ecs::Uid of) -> ecs::GameEntity& {
    ecs::GameEntity& wheel = game::CreateEnvironment(Game, Uids, "Wheel", {}, {});
    wheel.AddParent(of);
    return wheel;
  };
  ecs::GameEntity& wheel = child(parent.uid().Value);
  ecs::GameEntity& free = child(ecs::Uid::Empty);
  // A uid that leads to no parent. Such a child must simply stay without a transform and not stop
  // the others.
  ecs::GameEntity& orphan = child(ecs::Uid(4711));
  Run(0.2f);
  EXPECT_FALSE(wheel.hasParentTransform());

  parent.isInstantiate(true);
  Run(0.1f);
  EXPECT_EQ(wheel.parentTransform().Value->Position().Z, 5);
  EXPECT_FALSE(free.hasParentTransform());
  EXPECT_FALSE(orphan.hasParentTransform());

  ecs::GameEntity& other = game::CreateEnvironment(Game, Uids, "Cart", {0, 0, 9}, {});
  // Changing the parent later is noticed too: the transform moves from the cart at z = 5 to the
  // one at z = 9.
  wheel.ReplaceParent(other.uid().Value);
  Run(0.1f);
  EXPECT_EQ(wheel.parentTransform().Value->Position().Z, 9);
}

}  // namespace
}  // namespace game::world
