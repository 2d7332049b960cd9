/*
 * Checks that flags and components set on entities show up in the scene objects linked to them.
 * One headless Application is started for the whole suite, and every test changes entities through
 * its GameContext, runs frames so that the game reacts, then reads the object behind the entity's
 * link. The world is shared and carries over from test to test, so a test marks what it has laid
 * as destroyed, or puts changed furniture back, and runs one more frame before it ends. Nothing is
 * visible right after a flag is set; a frame has to pass first.
 */
#include <gmock/gmock.h>

#include <filesystem>

#include "app/composition/Application.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/PlayerLook.h"
#include "ecs/model/common/Link.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/InteractedInfo.h"
#include "ecs/model/game/ModulePoints.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Place.h"
#include "ecs/model/game/Radius.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/SpawnPoints.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/game/ViewInstanceId.h"
#include "ecs/model/game/WayPoints.h"
#include "ecs/runtime/IBootstrap.h"
#include "engine/base/Log.h"
#include "engine/physics/Collider.h"
#include "engine/render/Material.h"
#include "engine/render/ModelView.h"
#include "engine/render/ParticleView.h"
#include "engine/render/Scenery.h"
#include "game/GameExtensions.h"
#include "game/building/PlacePositions.h"
#include "game/interaction/FxView.h"
#include "game/interaction/ILinkable.h"
#include "game/interaction/ILinkedEntityRepository.h"
#include "game/items/IObjectFactory.h"
#include "game/items/preview/LootPreviewObject.h"
#include "played/EmptyFolder.h"

namespace app {
namespace {

using ecs::GameEntity;
using ecs::ObjectType;
using engine::Vector3;
using engine::render::ModelView;

// What a new game shows of its entities. All tests look at the same one, far from where others are busy.
struct ViewsTest : testing::Test {
  static void SetUpTestSuite() {
    DataDir = EmptyFolder("wickerwind-views");
    Running = std::make_unique<Application>(Options{.IsHeadless = true, .DataDir = DataDir});
    // These frames come before the first fixture is built, because Game is fetched in a member
    // initializer and needs a SceneContext that is already in the world.
    for (int i = 0; i < 30; ++i) Running->RunFrame();
  }
  static void TearDownTestSuite() {
    // The application goes first, so that nothing of it still uses the folder when that is
    // removed.
    Running.reset();
    std::filesystem::remove_all(DataDir);
  }
  static inline std::string DataDir;
  static inline std::unique_ptr<Application> Running;

  template <class Service>
  Service& Get() {
    return Running->World().FindFirst<SceneContext>()->Services().Get<Service>();
  }
  // Fetched anew for each test, but held across the Reset in the deck test, which therefore relies
  // on the context outliving a new game.
  ecs::GameContext& Game = Get<ecs::GameContext>();

  void Run(int frames = 1) {
    for (int i = 0; i < frames; ++i) Running->RunFrame();
  }
  // Position, rotation and the instantiate flag are all set before the one frame that runs here,
  // so the caller gets an entity whose link and view can be read at once. The caller has to mark
  // it destroyed and run a frame when done.
  GameEntity& Lay(ObjectType type, Vector3 at) {
    GameEntity& thing = Get<game::items::IObjectFactory>().Create(type);
    thing.AddPosition(at);
    thing.AddRotation(engine::Quaternion());
    thing.isInstantiate(true);
    Run();
    return thing;
  }
  // The frame lets the components that come from the template appear on the entity before the
  // caller reads them.
  GameEntity& Show(const std::string& prefab, Vector3 at) {
    GameEntity& place = game::CreateEnvironment(Game, Get<ecs::UidGenerator>(), prefab, at, {});
    Run();
    return place;
  }
  // Follows each link both ways: from the entity to its view, and from the view's hash back to the
  // very same entity. An ASSERT that fails leaves only this method, not the test that called it.
  void ExpectDeck() {
    const auto& entities = Get<game::interaction::ILinkedEntityRepository>();
    const engine::scene::Object& deck = *Game.furnitureContainerEntity()->transform().Value;
    std::map<ObjectType, int> counts;
    for (const GameEntity& object : Game.GetGroup(ecs::GameMatcher::Furniture())) {
      const ObjectType type = object.objectType().Value;
      ++counts[type];
      // Asserted, not just expected, since the next lines go through the link.
      ASSERT_TRUE(object.hasLink()) << engine::NameOf(type);
      EXPECT_EQ(&entities.Get(object.link().View->Hash()), &object);
      EXPECT_EQ(ObjectOf(object).Parent(), &deck);
      EXPECT_EQ(ObjectOf(object).LocalPosition(), game::building::ToVector3(object.place().Value));
    }
    // A std::map is walked in key order, so the expected pairs have to stand in the order of the
    // ObjectType values. Types that do not belong on the deck fail here too.
    EXPECT_THAT(counts,
                testing::ElementsAre(std::pair(ObjectType::WoodenFloor, 9), std::pair(ObjectType::Balloon, 1),
                                     std::pair(ObjectType::WoodenRail, 10)));

    const GameEntity* handle = game::GetBalloonHandle(Game);
    ASSERT_TRUE(handle);
    EXPECT_EQ(&entities.Get(handle->link().View->Hash()), handle);
    EXPECT_TRUE(ObjectOf(*handle).IsBelow(ObjectOf(*Game.balloonEntity())));
  }
  static engine::scene::Object& ObjectOf(const GameEntity& entity) {
    return *entity.link().View->Transform();
  }
  static const engine::render::Material& MaterialOf(const GameEntity& entity) {
    // Takes the first ModelView at or below the object; front() needs at least one to be there.
    return *ObjectOf(entity).GetBelow<ModelView>().front()->GetMaterial();
  }
  // The alpha says whether there is a rim at all.
  static engine::Color RimOf(const GameEntity& entity) {
    // Without a rim the result is {0, 0, 0, 0}, so that two colours can be compared without asking
    // first whether there is a rim.
    const auto& rim = MaterialOf(entity).Rim;
    return rim ? rim->Color : engine::Color{0, 0, 0, 0};
  }
};

TEST_F(ViewsTest, TheDeckStandsInEachNewGameAndItsPartsKnowTheirEntities) {
  // Only the difference counts, so what was logged while the application started does not matter.
  const int errorsBefore = engine::LoggedErrorCount();
  for (const char* game : {"first", "second"}) {
    SCOPED_TRACE(game);
    ExpectDeck();
    // The first round checks the game the suite began with, the second the one made by this Reset.
    // The second Reset leaves a fresh game to the tests that follow, and errors from its start
    // still count.
    Get<ecs::IBootstrap>().Reset();
    Run(2);
  }
  EXPECT_EQ(engine::LoggedErrorCount(), errorsBefore);
}

TEST_F(ViewsTest, ThingsShineWhileThePlayerAimsAtThemOrIsNear) {
  GameEntity& stone = Lay(ObjectType::Stone, {100, 0, 0});
  // Read before any flag is set, as the measure for "no shine" in the rest of the test.
  const engine::Color none = RimOf(stone);
  stone.isInteracting(true);
  Run();
  const engine::Color white = RimOf(stone);
  EXPECT_NE(white, none);
  EXPECT_EQ(MaterialOf(stone).MainTexture, engine::render::Paint::Model) << "it keeps its own colours";
  // Both flags are set now and the colour stays as it was, so aiming outranks being near.
  stone.isNearbyPlayer(true);
  Run();
  EXPECT_EQ(RimOf(stone), white);
  // Only nearness is left, which has to give a third look: neither the colour for aiming nor none.
  stone.isInteracting(false);
  Run();
  EXPECT_NE(RimOf(stone), white);
  EXPECT_NE(RimOf(stone), none);
  stone.isNearbyPlayer(false);
  Run();
  EXPECT_EQ(RimOf(stone), none);
  stone.isDestroyed(true);
  Run();
}

TEST_F(ViewsTest, TheBurnerItsHandleAndEnemiesShineOnlyWhileThePlayerAimsAtThem) {
  GameEntity& beetle =
      game::CreateAi(Game, Get<ecs::UidGenerator>(), ecs::EEnemyType::Beetle, Vector3{100, 0, 0});
  // Up: a smaller player would have the burner in his crosshair.
  Get<ecs::ActionContext>().CreateEntity().AddPlayerLook(engine::Quaternion::Euler(-60, 0, 0));
  Run(2);
  // These are checked for having a rim at all, not for its colour. Each one is switched on and off
  // again before the next, so a rim cannot come from its neighbour.
  for (GameEntity* thing : {Game.balloonEntity(), game::GetBalloonHandle(Game), &beetle}) {
    SCOPED_TRACE(ObjectOf(*thing).Name());
    thing->isInteracting(true);
    Run();
    EXPECT_TRUE(MaterialOf(*thing).Rim);
    thing->isInteracting(false);
    Run();
    EXPECT_FALSE(MaterialOf(*thing).Rim);
  }
  beetle.isDestroyed(true);
  Run();
}

TEST_F(ViewsTest, AViewIsUsedAgainWithoutTracesOfItsLastEntity) {
  GameEntity& boulder = Lay(ObjectType::StoneBoulder, {100, 0, 0});
  // Kept as a number, because the entity and its link are gone by the time the second boulder is
  // compared with it.
  const int view = boulder.viewInstanceId().ViewInstanceID;
  // Leaves two traces on the view, a rim and a switched-off model, which the next entity must not
  // inherit.
  boulder.isInteracting(true);
  boulder.isInvisible(true);
  Run();
  EXPECT_FALSE(ObjectOf(boulder).Get<ModelView>()->IsEnabled());
  boulder.isDestroyed(true);
  Run();

  // Another position than before, so that a view left where the first boulder lay would be
  // noticed.
  GameEntity& next = Lay(ObjectType::StoneBoulder, {110, 0, 0});
  // The same id proves that the view was taken up again; without this the checks below would also
  // pass on a brand-new view.
  EXPECT_EQ(next.viewInstanceId().ViewInstanceID, view);
  EXPECT_EQ(ObjectOf(next).Position(), (Vector3{110, 0, 0}));
  EXPECT_TRUE(ObjectOf(next).Get<ModelView>()->IsEnabled());
  EXPECT_FALSE(MaterialOf(next).Rim);
  next.isDestroyed(true);
  Run();
}

TEST_F(ViewsTest, SplintersFlyWhereATreeIsStruckLast) {
  // Collects the places of all active objects with that name. One that merely exists switched off
  // does not count as flying splinters.
  const auto splinters = [this] {
    std::vector<Vector3> places;
    Running->World().ForEach([&](engine::scene::Object& object) {
      if (object.Name() == "WoodHit" && object.IsActive()) places.push_back(object.Position());
    });
    return places;
  };
  GameEntity& tree = Lay(ObjectType::Tree, {100, 0, 0});
  // Two strikes and an empty entry. The splinters are expected at {100, 2, 0}, so neither the
  // first strike nor the empty entry at the end decides the place.
  tree.AddInteractedInfo(std::vector<ecs::InteractedInfo>{
      {{100, 1, 0}, Vector3::Up(), 1, 0}, {{100, 2, 0}, Vector3::Up(), 1, 0}, {}});
  tree.isInteracted(true);
  Run();
  EXPECT_THAT(splinters(), testing::ElementsAre(Vector3{100, 2, 0}));
  // Long enough for the effect to have ended by itself, while the tree is still there.
  Run(45);
  EXPECT_THAT(splinters(), testing::IsEmpty());
  tree.isDestroyed(true);
  Run();
}

TEST_F(ViewsTest, WhatIsPickedUpLeavesAGhostThatFades) {
  // An empty optional means that there is no ghost, which keeps "gone" apart from a ghost with
  // alpha 0.
  const auto alphaOfGhost = [this]() -> std::optional<float> {
    const auto* ghost = Running->World().FindFirst<game::items::LootPreviewObject>();
    return ghost ? std::optional(ghost->Owner().GetBelow<ModelView>().front()->GetMaterial()->Alpha)
                 : std::nullopt;
  };
  GameEntity& apple = Lay(ObjectType::Apple, {100, 0, 0});
  // Both flags are set before the same frame, so the entity goes as something picked up.
  apple.isTemp(true);
  apple.isDestroyed(true);
  Run();
  ASSERT_TRUE(alphaOfGhost());
  const float atFirst = *alphaOfGhost();
  // Few enough frames to catch the ghost halfway: paler than at first, but not yet at 0.
  Run(5);
  ASSERT_TRUE(alphaOfGhost());
  EXPECT_LT(*alphaOfGhost(), atFirst);
  EXPECT_GT(*alphaOfGhost(), 0);
  Run(60);
  EXPECT_FALSE(alphaOfGhost());

  GameEntity& spear = Lay(ObjectType::StoneSpear, {100, 0, 0});
  spear.isTemp(true);
  spear.isDestroyed(true);
  Run();
  // FindFirst can only meet the spear's ghost, as the apple's was just seen to be gone.
  const engine::scene::Object& ghost = Running->World().FindFirst<game::items::LootPreviewObject>()->Owner();
  EXPECT_EQ(ghost.Name(), "Loot_StoneSpear") << "it lies, as the spear did";
}

TEST_F(ViewsTest, FurnitureFollowsItsCellAndHidesWhileItIsMoved) {
  GameEntity& rail = [this]() -> GameEntity& {
    for (GameEntity& object : Game.GetGroup(ecs::GameMatcher::Furniture()))
      if (object.objectType().Value == ObjectType::WoodenRail) return object;
    // The lambda returns a reference, so without a rail there is nothing it could give back.
    throw engine::Error("no rail");
  }();
  const ecs::ConstructionPlace before = rail.place().Value;
  rail.isHidden(true);
  // Place {3, 2, 0} should become the local position (3, 4, 0): the middle 2 turns into 4, the
  // other two numbers stay.
  rail.ReplacePlace(ecs::ConstructionPlace{3, 2, 0});
  rail.isEditingPlacement(true);
  Run();
  // Used again after the rail is put back, so the test relies on the rail keeping the same view
  // throughout.
  const engine::scene::Object& object = ObjectOf(rail);
  EXPECT_EQ(object.LocalPosition(), (Vector3{3, 4, 0}));
  EXPECT_FALSE(object.Get<ModelView>()->IsEnabled());
  EXPECT_FALSE(object.Get<engine::physics::Collider>()->IsEnabled());
  const float alphaWhileChosen = MaterialOf(rail).Alpha;
  EXPECT_LT(alphaWhileChosen, 1);

  // All three changes are undone, which checks the way back and also leaves the shared deck as it
  // was for later tests.
  rail.isHidden(false);
  rail.isEditingPlacement(false);
  rail.ReplacePlace(before);
  Run();
  EXPECT_TRUE(object.Get<ModelView>()->IsEnabled());
  EXPECT_TRUE(object.Get<engine::physics::Collider>()->IsEnabled());
  EXPECT_EQ(MaterialOf(rail).Alpha, 1);
}

TEST_F(ViewsTest, TheFlameStandsAndLightsTheClothWhileTheBurnerBurns) {
  GameEntity& balloon = *Game.balloonEntity();
  const engine::scene::Object& flame = *ObjectOf(balloon).Find("Flame");
  const engine::scene::Object& glow = *ObjectOf(balloon).Find("Glow");
  EXPECT_FALSE(flame.IsActive() || glow.IsActive());
  balloon.isInProcessing(true);
  Run(30);
  EXPECT_TRUE(flame.IsActive() && glow.IsActive());
  // Shows the view into an empty Scenery, so back() is what this view has just added, and carries
  // the point (0, 13, 0) through its matrix. A point away from the origin also reveals a
  // difference in tilt; the origin would only reveal a shift.
  const auto top = [](const engine::scene::Object& object) {
    engine::render::Scenery seen;
    object.Get<ModelView>()->Show(seen);
    return seen.All().back().Place * Vector3{0, 13, 0};
  };
  EXPECT_EQ(top(glow), top(*ObjectOf(balloon).Find("Cloth"))) << "the light sways with the cloth";
  balloon.isInProcessing(false);
  // One frame is enough to put both out, whereas lighting them was given 30.
  Run();
  EXPECT_FALSE(flame.IsActive() || glow.IsActive());
}

TEST_F(ViewsTest, OasesAndRuinsTellWhatTheirTemplatesMark) {
  GameEntity& oasis = Show("Oasis_fifth", {100, 0, 50});
  EXPECT_EQ(oasis.radius().Radius, 22);
  EXPECT_THAT(oasis.wayPoints().Value, testing::SizeIs(4));
  // The entity stands at (100, 0, 50), yet bounds and module points lie around zero: they are kept
  // relative to the template, not in world coordinates.
  EXPECT_EQ(oasis.bounds().Value, engine::Bounds::FromMinMax({-12, 0, -12}, {12, 10, 10}));
  EXPECT_THAT(oasis.modulePoints().Value, testing::ElementsAre(Vector3{11, 0, -3}, Vector3{-11, 0, -3}));

  GameEntity& cairn = Show("Poi_RockArch", {100, 0, -50});
  std::vector<ObjectType> types;
  // at(0) throws if a point has no loot, so an empty one ends the test instead of reading past the
  // end.
  for (const auto& point : cairn.spawnPoints().Value) types.push_back(point.LootChances.at(0).Type);
  EXPECT_THAT(types, testing::ElementsAre(ObjectType::OreVein, ObjectType::Ore, ObjectType::Ore));
  EXPECT_EQ(cairn.spawnPoints().Value[0].Position, (Vector3{-3, 0, 0}));
  oasis.isDestroyed(true);
  cairn.isDestroyed(true);
  Run();
}

}  // namespace
}  // namespace app
