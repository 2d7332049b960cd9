/*
 * Flies the balloon with the game's own systems. The fixture lays out sand, deck, balloon, handle
 * and player, then runs a second so that each test starts from a deck at rest. Tests pull the
 * handle through the same handler that the game binds, run frames and read heights, flags and
 * signals.
 */
#include "core/settings/InitialPlayerParametersBase.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Owner.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/game/UsableOwner.h"
#include "ecs/model/game/UseHandle.h"
#include "game/AddSystems.h"
#include "game/items/IUsableOwner.h"
#include "game/world/PlayerWorld.h"
#include "game/world/balloon/BalloonUseHandler.h"
#include "game/world/map/RayCastProvider.h"
#include "game/world/player/PlayerCameraHolder.h"

namespace game::world {
namespace {

using engine::Vector3;

// The deck with the player on it, and a balloon with a handle.
struct FlightTest : PlayerWorld {
  // Once linked, the view registers itself as the owner of usable things. Through that interface
  // the handle is made in two steps: first its entity, then the view and the use handler that
  // belong to it.
  struct BalloonView : interaction::ObjectView, items::IUsableOwner {
    explicit BalloonView(FlightTest& test) : Test(test) {}
    std::vector<ecs::GameEntity*> CreateUsableEntities(ecs::GameEntity& owner,
                                                       ecs::GameContext& game) override {
      ecs::GameEntity& handle = game.CreateEntity();
      handle.AddUid(Test.Uids.Next());
      handle.AddOwner(owner.uid().Value);
      handle.AddName("BalloonHandle");
      handle.isUsable(true);
      return {&handle};
    }
    void LinkUsables(const std::vector<ecs::GameEntity*>& entities) override {
      auto& view = Test.World.Create("Handle").Add<HandleView>();
      // Expects the list that CreateUsableEntities returned, with the handle as its first entry.
      // An empty list would make at throw.
      entities.at(0)->AddLink(&view);
      entities.at(0)->AddUseHandle(&Test.Scene.Get<items::IBalloonUseHandler>());
      entities.at(0)->AddTransform(&view.Owner());
    }
    void OnLink(ecs::GameEntity& entity) override {
      ObjectView::OnLink(entity);
      entity.AddUsableOwner(this);
    }
    FlightTest& Test;
  };
  struct HandleView : interaction::LinkableView {};

  FlightTest() {
    Scene.Single<PlayerCameraHolder>().As<IPlayerCameraHolder>();
    Scene.Single<RayCastProvider>().As<IRayCastProvider>();
    Scene.Single<BalloonUseHandler>().As<items::IBalloonUseHandler>();
    Scene.Instance(Tutorial);
    AddBalloonSystems(Systems);
    Show("FurnitureContainer", [this](engine::scene::Object& deck) -> interaction::LinkableView& {
      deck.SetLayer(World.Layers().Find(core::layers::Floor));
      deck.Add<engine::physics::BoxCollider>(Physics,
                                             engine::physics::BoxColliderSettings{.Size = {6, 0.2f, 6}});
      return deck.Add<interaction::ObjectView>();
    });
    Show("Balloon", [this](engine::scene::Object& balloon) -> interaction::LinkableView& {
      return balloon.Add<BalloonView>(*this);
    });
    Ground = &Sand();
    // Calls the Begin of SmallWorld, since that of PlayerWorld would create the player at once,
    // before there is a deck to stand on.
    SmallWorld::Begin();
    game::CreateFurnitureContainer(Game, Uids);
    ecs::GameEntity& balloon = Game.CreateEntity();
    balloon.AddUid(Uids.Next());
    balloon.AddPrefab("Balloon");
    balloon.AddFuel(4.0f);
    balloon.isBalloon(true);
    balloon.isInstantiate(true);
    // The deck box is 0.2 high, so its surface is 0.1 above its middle. The player starts a little
    // over that surface and settles during the second that follows. At -1.8 he is well within the
    // half width of 3.
    game::CreatePlayer(Game, Uids, {0, 0.2f, -1.8f}, 0, 0,
                       Settings().Get<core::settings::InitialPlayerParametersBase>());
    Run(1);
  }

  ecs::GameEntity& Deck() { return *Game.furnitureContainerEntity(); }
  ecs::GameEntity& Balloon() { return *Game.balloonEntity(); }
  ecs::GameEntity& Handle() { return *game::GetBalloonHandle(Game); }
  // Signals stay for the whole test, so this is a running total, not the number from the last
  // frame.
  int TimesOutOfFuel() { return Signal.GetGroup(ecs::SignalMatcher::SignalBalloonOutOfFuel()).Count(); }
  float Height() { return Deck().position().Value.Y; }
  engine::scene::Object* Ground = nullptr;
  TutorialState Tutorial;

  // As a press on the handle does.
  void Pull() {
    items::IUseHandler& handler = *Handle().useHandle().Value;
    handler.PreHandleUseBegin(Handle(), Balloon());
    // A refused pull leaves the used flag as it was, though PreHandleUseBegin has already run.
    if (!handler.CanBeUsed(Handle(), Balloon())) return;
    handler.HandleUseBegin(Handle(), Balloon());
    // Flips only after the handler has run, so the handler still sees the state from before the
    // press. The first pull takes off and the next one lets go.
    Handle().isUsed(!Handle().isUsed());
  }
};

TEST_F(FlightTest, RisesWithThePlayerAndLandsWhenHeLetsGo) {
  EXPECT_TRUE(Deck().isOnGround());
  Pull();
  Run(0.5f);
  // Starting values that the first frame replaces: the player stands about 0.1 above the middle of
  // the deck, which is less than 1 and more than 0.
  float least = 1, most = 0;
  for (int frame = 0; frame < 150; ++frame) {
    RunFrame();
    least = std::min(least, At().Y - Height());
    most = std::max(most, At().Y - Height());
  }
  EXPECT_LT(most - least, 0.001f) << "nothing trembles before his eyes";
  EXPECT_NEAR(Height(), 10, 0.5f);
  Run(14.5f);
  EXPECT_NEAR(Height(), 14, 0.1f);
  EXPECT_NEAR(At().Y, Height() + 0.1f, 0.03f);
  // Height is left out here; he must not have slid across the deck during the climb.
  EXPECT_LT(Distance(At().Flat(), {0, 0, -1.8f}), 0.001f);
  EXPECT_FALSE(Deck().isOnGround());
  EXPECT_TRUE(Balloon().isInProcessing());

  Pull();
  RunFrame();
  EXPECT_FALSE(Match.isPlayerFly());
  EXPECT_FALSE(Balloon().isInProcessing());
  Run(5.5f);
  EXPECT_NEAR(Height(), 0, 0.01f);
  EXPECT_TRUE(Deck().isOnGround());
  EXPECT_NEAR(At().Y, 0.1f, 0.03f);
}

TEST_F(FlightTest, EndsWhenTheBurnerIsEmpty) {
  Pull();
  Run(8);
  // Replaced twice within one frame on purpose: the warning may still come only once.
  Balloon().ReplaceFuel(0.0f);
  Balloon().ReplaceFuel(0.0f);
  RunFrame();
  EXPECT_FALSE(Match.isPlayerFly());
  EXPECT_FALSE(Handle().isUsed());
  EXPECT_EQ(TimesOutOfFuel(), 1);
  Run(7);
  EXPECT_TRUE(Deck().isOnGround());

  Balloon().ReplaceFuel(0.0f);
  RunFrame();
  EXPECT_EQ(TimesOutOfFuel(), 1) << "on the ground there is no warning";
}

TEST_F(FlightTest, ComesDownWithoutAHandleAndFliesOnWithALockedOne) {
  Pull();
  // A locked handle keeps the flight going on an empty burner. The signal is sent all the same,
  // which is why the total at the end is 2.
  Handle().isLocked(true);
  Run(1);
  Balloon().ReplaceFuel(0.0f);
  RunFrame();
  EXPECT_TRUE(Match.isPlayerFly()) << "the tutorial holds on to it";

  Handle().Destroy();
  Balloon().isInProcessing(true);
  Balloon().ReplaceFuel(0.0f);
  RunFrame();
  EXPECT_FALSE(Match.isPlayerFly());
  EXPECT_EQ(TimesOutOfFuel(), 2);
}

TEST_F(FlightTest, TakesOffOnlyWithFuelAndThePlayerOnDeck) {
  // The deck reaches only 3 from its middle, so at 10 he is off it and the pull is refused.
  Put({0, 0.2f, 10});
  Run(0.2f);
  Pull();
  EXPECT_FALSE(Match.isPlayerFly());
  // With the check for the deck switched off, the same pull works. Switching it on again ends the
  // flight within the next frames.
  Scene.Get<items::IBalloonUseHandler>().SetPlayerStayOnFloorLayerEnable(false);
  Pull();
  EXPECT_TRUE(Match.isPlayerFly());
  Scene.Get<items::IBalloonUseHandler>().SetPlayerStayOnFloorLayerEnable(true);
  Run(0.1f);
  EXPECT_FALSE(Match.isPlayerFly()) << "he has left the deck";

  // Back on the deck, so that fuel is the only thing lacking in what follows.
  Put({0, 0.5f, 0});
  Run(0.5f);
  Balloon().ReplaceFuel(0.0f);
  const auto responds = [this] { return Handle().useHandle().Value->Responds(Handle(), Balloon()); };
  // A reference to the group itself, so each Count below is up to date.
  const auto& offers = Signal.GetGroup(ecs::SignalMatcher::SignalDisplayOutOfFuelHint());
  // During a lesson the handle neither responds nor offers the hint. Without one the pull is still
  // refused, but it leaves one hint.
  Tutorial = {true, "Collect wood first"};
  Pull();
  EXPECT_FALSE(responds());
  EXPECT_EQ(offers.Count(), 0) << "a lesson says what is missing";
  Tutorial.IsTutorial = false;
  Pull();
  EXPECT_FALSE(Match.isPlayerFly());
  EXPECT_TRUE(responds());
  EXPECT_EQ(offers.Count(), 1);
}

TEST_F(FlightTest, LandsOnWhateverGroundIsBelow) {
  for (const float ground : {1.5f, -2.0f, 0.0f}) {
    // The rock is 40 high and its middle is 20 below the wanted ground, so its top is exactly
    // there: for 1.5 the middle is at -18.5, and -18.5 + 20 = 1.5.
    engine::scene::Object& rock = Box({0, ground - 20, 0}, {40, 40, 40}, core::layers::Ground);
    // The sand at 0 would stop the deck before it reached a rock at -2.
    if (ground < 0) Ground->SetActive(false);
    // Nobody pulls the handle here. The deck is lifted to 4 by hand and marked as in the air, and
    // the systems have to bring it down.
    Deck().isOnGround(false);
    Deck().ReplacePosition(Vector3{0, 4, 0});
    Run(4);
    EXPECT_NEAR(Height(), ground, 0.01f);
    EXPECT_TRUE(Deck().isOnGround());
    Ground->SetActive(true);
    rock.Destroy();
  }
}

TEST_F(FlightTest, TheHandleGoesWithTheBalloon) {
  // The flag only asks for destruction; the frame after it carries it out, for the handle as well.
  Balloon().isDestroyed(true);
  RunFrame();
  EXPECT_EQ(game::GetBalloonHandle(Game), nullptr);
}

}  // namespace
}  // namespace game::world
