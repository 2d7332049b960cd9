/*
 * Checks drop containers from filling to removal, with real services and systems running in a
 * small world. A test describes crate kinds in Crates or Remains, sends requests as Action
 * entities, runs frames and then reads the Game entities, the pending AddItemToContainer requests
 * and the unlock signals. The systems bound here ask for items but do not carry the requests out,
 * so what a crate receives is read from AddRequests and not from stacks inside it. The last tests
 * call the services directly to see how items are drawn and where a dead player's belongings go.
 */
#include <set>

#include "core/services/EngineRandomProvider.h"
#include "core/settings/AiContainerSettingsBase.h"
#include "core/settings/DropContainersBaseScriptable.h"
#include "core/settings/MapVo.h"
#include "core/settings/MatchSettings.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/ContainerSettings.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/action/SetEnemyAsDropContainer.h"
#include "ecs/model/action/UnlockDropContainer.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Parent.h"
#include "engine/base/Errors.h"
#include "game/AddSystems.h"
#include "game/items/CraftSignals.h"
#include "game/items/drops/DropContainerService.h"
#include "game/items/drops/DropContainerSpawnService.h"
#include "game/items/drops/ReviveDropContainerService.h"
#include "game/items/factories/ItemFactory.h"
#include "game/items/factories/ObjectFactory.h"
#include "game/world/SmallWorld.h"
#include "game/world/map/RayCastProvider.h"
#include "game/world/player/PlayerCameraHolder.h"

namespace game::items {
namespace {

using core::settings::EDropContainerType;
using ecs::CompleteActionSourceType;
using ecs::EEnemyType;
using ecs::GameEntity;
using ecs::GameMatcher;
using ecs::ObjectType;
using ecs::Uid;
using engine::Vector3;

struct DropsTest : world::SmallWorld {
  // MatchSettings holds a pointer to Map, so both are members and live as long as the scene's use
  // of them in a test. The pointer is set before the settings are handed to the scene.
  DropsTest() {
    MatchSettings.MapSettings = &Map;
    Scene.Instance(MatchSettings);
    // The base world already has a binding for each of these interfaces, so it is unbound before
    // the fixture's own object takes its place. The scene then refers to Crates and Remains
    // themselves, which is why a test can still fill their Data after construction.
    Scene.Unbind<core::settings::IDropContainersBase>();
    Scene.Instance<core::settings::IDropContainersBase>(Crates);
    Scene.Unbind<core::settings::IAiContainerSettingsBase>();
    Scene.Instance<core::settings::IAiContainerSettingsBase>(Remains);
    Scene.Single<core::EngineRandomProvider>().As<core::IRandomProvider>();
    Scene.Single<world::PlayerCameraHolder>().As<world::IPlayerCameraHolder>();
    Scene.Single<world::RayCastProvider>().As<world::IRayCastProvider>();
    Scene.Single<ItemFactory>().As<IItemFactory>();
    Scene.Single<ObjectFactory>().As<IObjectFactory>();
    Scene.Single<DropContainerService>().As<IDropContainerService>();
    Scene.Single<DropContainerSpawnService>().As<IDropContainerSpawnService>();
    Scene.Single<ReviveDropContainerService>()
        .As<IReviveDropContainerService, IReviveDropContainerPositionCalculator>();
    AddDropSystems(Systems);
    Signals.Declare<signals::SignalUnlockDropContainer>();
    _unlocked = Signals.On<signals::SignalUnlockDropContainer>(
        [this](const auto& unlocked) { Unlocked.emplace_back(unlocked.SourceType, unlocked.Price); });
  }

  // An empty owner makes a crate that belongs to no enemy; the sweeping test depends on this
  // difference.
  GameEntity& Crate(Uid owner = Uid::Empty) {
    GameEntity& crate = Scene.Get<IObjectFactory>().Create(ObjectType::DropContainer);
    crate.ReplaceOwner(owner);
    return crate;
  }
  // Places a stack by setting its components directly, without an AddItemToContainer request.
  // AddRequests therefore shows what the code under test asked for and nothing that a test has
  // laid out itself.
  GameEntity& Put(ObjectType type, int count, const GameEntity& container) {
    GameEntity& stack = Scene.Get<IObjectFactory>().Create(type);
    stack.AddCount(count);
    stack.AddInContainer(container.uid().Value);
    return stack;
  }
  // Copies the data out in the order of the group; tests compare that order too.
  std::vector<ecs::AddItemToContainerData> AddRequests() {
    std::vector<ecs::AddItemToContainerData> requests;
    for (const ecs::ActionEntity& request : Action.GetGroup(ecs::ActionMatcher::AddItemToContainer()))
      requests.push_back(request.addItemToContainer().Data);
    return requests;
  }
  // Tests keep a Uid and not a reference for a crate that may be destroyed, because a lookup by
  // Uid can still be asked after the entity is gone.
  bool IsThere(Uid uid) { return Game.GetEntityWithUid(uid); }

  core::settings::DropContainersBaseScriptable Crates;
  core::settings::AiContainerSettingsBase Remains;
  // BelongingsLieOnFreeSandWithinReach expects places 18 from the centre, which lies inside this
  // radius of 20.
  core::settings::MapVo Map{.SafeAreaRadius = 20};
  core::settings::MatchSettings MatchSettings;
  std::vector<std::pair<CompleteActionSourceType, int>> Unlocked;

 private:
  // Declared after Unlocked, so it is destroyed first and the handler cannot write into a list
  // that no longer exists.
  engine::Subscription _unlocked;
};

TEST_F(DropsTest, ACrateIsFilledOnceAndMayCostSomething) {
  // Equal MinItems and MaxItems fix the number of draws at 2, and a single candidate fixes their
  // result. The crate must then ask for 5 nails twice, whatever the random numbers are.
  Crates.Data = {{.Name = "Dear",
                  .Type = EDropContainerType::Locked,
                  .MinItems = 2,
                  .MaxItems = 2,
                  .UnlockCoinPrice = 40,
                  .Items = {{.ItemType = ObjectType::Nail, .Count = 5, .Weight = 1}}}};
  Begin();
  GameEntity& crate = Scene.Get<IObjectFactory>().Create(ObjectType::DropContainer);
  RunFrame();
  EXPECT_EQ(crate.capacity().Value, 10);
  EXPECT_TRUE(crate.isLocked());
  EXPECT_EQ(crate.coins().Value, 40);
  const auto requests = AddRequests();
  ASSERT_EQ(requests.size(), 2u);
  EXPECT_EQ(requests[0].ObjectType, ObjectType::Nail);
  EXPECT_EQ(requests[0].Count, 5);
  EXPECT_EQ(requests[0].ContainerUid, crate.uid().Value);

  // Taking the flag away and setting it again makes the entity look like a new drop container. A
  // second filling would raise the number of requests from 2 to 4, so an unchanged 2 shows that
  // the crate remembers having been filled.
  crate.isDropContainer(false);
  crate.isDropContainer(true);
  RunFrame();
  EXPECT_EQ(AddRequests().size(), 2u);
}

TEST_F(DropsTest, ADeadEnemyLeavesWhatItsKindHas) {
  // The table has an entry for Beetle alone, which is why the Seeker below yields nothing. Three
  // draws of 40 stay three separate requests and are not merged into one of 120.
  Remains.Data = {{EEnemyType::Beetle,
                   {.Type = EDropContainerType::Locked,
                    .MinItems = 3,
                    .MaxItems = 3,
                    .UnlockCoinPrice = 7,
                    .Items = {{ObjectType::Fiber, 40, 1}}}}};
  Begin();
  // The position differs from the origin so that the check below can tell a copied position from a
  // default one.
  GameEntity& beetle = game::CreateAi(Game, Uids, EEnemyType::Beetle, {3, 0, 4});
  GameEntity& seeker = game::CreateAi(Game, Uids, EEnemyType::Seeker, {});
  Action.CreateEntity().AddSetEnemyAsDropContainer(beetle.uid().Value, EEnemyType::Beetle);
  Action.CreateEntity().AddSetEnemyAsDropContainer(seeker.uid().Value,
                                                   EEnemyType::Seeker);               // leaves no crate
  Action.CreateEntity().AddSetEnemyAsDropContainer(Uids.Next(), EEnemyType::Beetle);  // no such enemy
  RunFrame();

  const auto crates = Game.GetGroup(GameMatcher::DropContainer());
  ASSERT_EQ(crates.Count(), 1);
  const GameEntity& crate = *crates.begin();
  EXPECT_EQ(crate.owner().Uid, beetle.uid().Value);
  EXPECT_EQ(crate.position().Value, Vector3(3, 0, 4));
  EXPECT_TRUE(crate.isInvisible());
  EXPECT_TRUE(crate.isOnGround());  // else it would stay when the body drifts away
  EXPECT_TRUE(crate.isLocked());
  EXPECT_EQ(crate.coins().Value, 7);

  const auto requests = AddRequests();
  EXPECT_EQ(requests.size(), 3u);
  for (const auto& request : requests) {
    EXPECT_EQ(request.ObjectType, ObjectType::Fiber);
    EXPECT_EQ(request.Count, 40);
    EXPECT_EQ(request.ContainerUid, crate.uid().Value);
    // The three draws are of the same type, so the slot limit sent along must allow 3 * 40 = 120
    // pieces to lie together.
    EXPECT_GE(request.MaxItemCountInSlot, 3 * 40);
  }
  // The two requests that led to no crate must be gone as well, or they would be tried again in
  // each later frame.
  EXPECT_EQ(Action.GetGroup(ecs::ActionMatcher::SetEnemyAsDropContainer()).Count(), 0);
}

TEST_F(DropsTest, APaidCrateOpens) {
  Begin();
  // Both ways of paying open the crate and remove its price, but the signal reports what was spent
  // in coins: 25 for Coins and 0 for Ads, although the crate cost 25 both times.
  for (const auto source : {CompleteActionSourceType::Coins, CompleteActionSourceType::Ads}) {
    GameEntity& crate = Crate();
    crate.isLocked(true);
    crate.AddCoins(25);
    Action.CreateEntity().AddUnlockDropContainer(crate.uid().Value, source);
    RunFrame();
    EXPECT_FALSE(crate.isLocked());
    EXPECT_FALSE(crate.hasCoins());
    EXPECT_TRUE(crate.isInteracted());
  }
  using enum CompleteActionSourceType;
  EXPECT_THAT(Unlocked, testing::ElementsAre(std::pair(Coins, 25), std::pair(Ads, 0)));

  // A locked entity that is not a drop container, followed by a Uid that belongs to nothing.
  // Neither request may unlock or announce anything, so Unlocked stays at the 2 entries from
  // above.
  GameEntity& door = Game.CreateEntity();
  door.AddUid(Uids.Next());
  door.isLocked(true);
  Action.CreateEntity().AddUnlockDropContainer(door.uid().Value, Coins);
  Action.CreateEntity().AddUnlockDropContainer(Uids.Next(), Coins);
  RunFrame();
  EXPECT_TRUE(door.isLocked());
  EXPECT_EQ(Unlocked.size(), 2u);
}

TEST_F(DropsTest, EmptyCratesAreSweptAway) {
  Begin();
  GameEntity& beetle = game::CreateAi(Game, Uids, EEnemyType::Beetle, {});
  GameEntity& searched = game::CreateAi(Game, Uids, EEnemyType::Beetle, {});
  // Both enemies start as being searched, so the test can see that the flag is cleared for the one
  // whose crate disappears and kept for the other.
  for (GameEntity* enemy : {&beetle, &searched}) enemy->isInteracting(true);
  const Uid full = Crate().uid().Value, empty = Crate().uid().Value;
  const Uid fullBody = Crate(beetle.uid().Value).uid().Value;
  const Uid emptyBody = Crate(searched.uid().Value).uid().Value;
  const Uid ofOasis = Crate().uid().Value;
  // The parent is what sets this crate apart from `empty`: both have no owner and no content, yet
  // this one must survive the wider sweep. Which entity is the parent does not matter here.
  Game.GetEntityWithUid(ofOasis)->AddParent(full);
  Put(ObjectType::Wood, 1, *Game.GetEntityWithUid(full));
  Put(ObjectType::RawMeat, 1, *Game.GetEntityWithUid(fullBody));

  // When a window closes, only the empty crates of enemies are taken away.
  Action.CreateEntity().isDestroyAllEnemyEmptyDropContainer(true);
  RunFrame();
  EXPECT_FALSE(IsThere(emptyBody));
  EXPECT_FALSE(searched.isInteracting());
  EXPECT_TRUE(IsThere(full) && IsThere(empty) && IsThere(fullBody));
  EXPECT_TRUE(beetle.isInteracting());

  // The wider request also takes crates without an owner. Crates with content survive both sweeps.
  Action.CreateEntity().isDestroyAllEmptyDropContainers(true);
  RunFrame();
  EXPECT_FALSE(IsThere(empty));
  EXPECT_TRUE(IsThere(full) && IsThere(fullBody));
  EXPECT_TRUE(IsThere(ofOasis)) << "a quest may still put something into it";
  EXPECT_EQ(Action.Count(), 0);
}

TEST_F(DropsTest, ACratesKindSaysHowOftenSomethingIsDrawn) {
  Begin();
  core::settings::DropContainerVo kind{.MinItems = 3, .MaxItems = 5, .Items = {{ObjectType::Coin, 5, 1}}};
  auto& service = Scene.Get<IDropContainerService>();
  std::set<std::size_t> sizes;
  // Both bounds are inclusive, and each draw counts even when it yields the same item, so the
  // sizes are 3, 4 and 5. If these are equally likely, the odds of missing one in 100 tries are
  // about 3 * (2/3)^100, which is negligible. The set also sorts them for the comparison.
  for (int crate = 0; crate < 100; ++crate)
    sizes.insert(service.GenerateItemsForDropContainer(Uid(), kind, 1, 1).Items.size());
  EXPECT_THAT(sizes, testing::ElementsAre(3, 4, 5));
  // A draw that lands on no type or on a count of zero is dropped from the result without an
  // error.
  for (const core::settings::ItemCountAndChanceInDropContainer nothing :
       {core::settings::ItemCountAndChanceInDropContainer{ObjectType::None, 5, 1},
        {ObjectType::Coin, 0, 1}}) {
    kind.Items = {nothing};
    EXPECT_TRUE(service.GenerateItemsForDropContainer(Uid(), kind, 1, 1).Items.empty());
  }
  // A list whose weights add up to zero is different: there is nothing to choose by, and the
  // service throws instead of returning an empty result.
  kind.Items = {{ObjectType::Coin, 5, 0}};
  EXPECT_THROW(service.GenerateItemsForDropContainer(Uid(), kind, 1, 1), engine::Error);
}

TEST_F(DropsTest, ACrateHoldsAllBelongingsOfTheDeadPlayer) {
  Begin();
  const GameEntity& bag = game::CreateInventory(Game, Uids, Uid::Empty, {.StartCapacity = 10});
  const GameEntity& worn =
      game::CreateEquipment(Game, Uids, Uid::Empty, Scene.Get<core::settings::IEquipmentSlots>());
  // The limit is read from the settings, so the expected split follows them. With a limit of 20,
  // for example, the stack of 41 would become 20, 20 and 1.
  const int most =
      Scene.Get<core::settings::IObjectsSettingBase>().GetObject(ObjectType::Fiber).MaxItemCountInSlot;
  Put(ObjectType::Fiber, most * 2 + 1, bag);  // as it came out of a beetle
  Put(ObjectType::Axe, 1, bag);
  Put(ObjectType::Hat, 1, worn);
  // Lies in an ordinary crate and not on the player, so it must not turn up in the content.
  Put(ObjectType::Stone, 9, Crate());

  // Two steps: the revive service gathers the belongings, and the spawn service makes the crate
  // and requests the items for it.
  const GameEntity& crate = Scene.Get<IDropContainerSpawnService>().Spawn(
      Scene.Get<IReviveDropContainerService>().GetDropContainerContent());
  std::vector<std::pair<ObjectType, int>> content;
  for (const auto& request : AddRequests()) {
    content.emplace_back(request.ObjectType, request.Count);
    EXPECT_EQ(request.ContainerUid, crate.uid().Value);
  }
  using enum ObjectType;
  // The bag comes before the worn things, and the oversized stack is cut up in its own place in
  // that order.
  EXPECT_THAT(content, testing::ElementsAre(std::pair(Fiber, most), std::pair(Fiber, most),
                                            std::pair(Fiber, 1), std::pair(Axe, 1), std::pair(Hat, 1)));
  // One slot for each of the five stacks, independent of the bag's capacity of 10.
  EXPECT_EQ(crate.capacity().Value, 5);
  EXPECT_FALSE(crate.isLocked());
}

TEST_F(DropsTest, BelongingsLieOnFreeSandWithinReach) {
  Sand();
  Box({50, 1, 0}, {100, 4, 200});  // nothing can lie in the east
  Begin();
  // The deck stands 3 above the sand. A height near 0 below means that the place is taken from the
  // ground and not from the deck.
  GameEntity& deck = Game.CreateEntity();
  deck.isFurnitureContainer(true);
  deck.AddPosition(Vector3(0, 3, 0));
  // The place is chosen anew on each call, and one good result could be luck. A choice that
  // ignored the box would fall in the west about half the time, so fifty in a row rule that out in
  // practice.
  for (int i = 0; i < 50; ++i) {
    const Vector3 place = Scene.Get<IReviveDropContainerPositionCalculator>().CalculatePosition();
    EXPECT_NEAR(std::hypot(place.X, place.Z), 18, 0.01f);
    EXPECT_LT(place.X, 0);
    EXPECT_NEAR(place.Y, 0, 0.05f);
  }
}

}  // namespace
}  // namespace game::items
