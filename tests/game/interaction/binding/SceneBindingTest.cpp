/*
 * Checks how entities get their objects in the scene and lose them again. Thing() only describes
 * an entity; the next frame makes or borrows a view for its prefab, links the two and enters the
 * entity in the repository under the view's hash. Taking away Instantiate or marking the entity as
 * destroyed undoes this in the next frame. Stones come from a pool, so one view and its hash can
 * serve several entities in turn, and nothing of the earlier one may remain.
 */
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/game/ViewInstanceId.h"
#include "game/interaction/ObjectView.h"
#include "game/interaction/binding/LinkedEntityRepository.h"
#include "game/interaction/binding/RemoveLinkSystem.h"
#include "game/world/SmallWorld.h"
#include "game/world/TransformMemoryPool.h"

namespace game::interaction {
namespace {

using ecs::GameEntity;
using engine::Vector3;

// A view that lives on after its entity: DestroyObject() hands it back instead of destroying its
// object. GoHome must be set before that, as an empty std::function throws when called.
struct StoneView : ObjectView {
  std::function<void(StoneView&)> GoHome;
  void OnParentTransform(GameEntity&, engine::scene::Object* value) override {
    // Keeping the local pose makes the position relative: a stone at 1 under an oasis at 10 stands
    // at 11.
    Owner().SetParent(value, engine::scene::Keep::LocalPose);
  }
  void DestroyObject() override { GoHome(*this); }
};

// Stones come from a pool, all else is made when needed.
struct SceneBindingTest : world::SmallWorld {
  world::TransformMemoryPool<StoneView> Stones{[this]() -> StoneView& {
    auto& view = World.Create("Stone").Add<StoneView>();
    view.GoHome = [this](StoneView& stone) { Stones.Despawn(stone); };
    return view;
  }};

  SceneBindingTest() {
    Show("Stone", [this](engine::scene::Object& unused) -> LinkableView& {
      // The pool brings an object of its own, so the one prepared for the prefab would be left
      // over.
      unused.Destroy();
      return Stones.Spawn();
    });
    Show("Ghost", [](engine::scene::Object&) -> LinkableView& { throw engine::Error("it has no shape"); });
    Systems.Add<RemoveLinkSystem>();
    Begin();
  }

  GameEntity& Thing(const char* prefab, Vector3 at = {}) {
    GameEntity& thing = Game.CreateEntity();
    thing.AddUid(Uids.Next());
    thing.AddPrefab(prefab);
    thing.AddPosition(at);
    thing.isInstantiate(true);
    return thing;
  }
  ILinkedEntityRepository& Entities() { return Scene.Get<ILinkedEntityRepository>(); }
  // Only for an entity that has a Transform, so call it after a frame has shown the entity.
  static LinkableView& ViewOf(const GameEntity& entity) {
    return *entity.transform().Value->Get<LinkableView>();
  }
};

TEST_F(SceneBindingTest, AnEntityGetsAnObjectAndCanBeFoundByIt) {
  GameEntity& lamp = Thing("Lamp", {1, 2, 3});
  RunFrame();
  LinkableView& view = ViewOf(lamp);
  EXPECT_EQ(view.Owner().Position(), (Vector3{1, 2, 3}));
  EXPECT_EQ(lamp.link().View, &view);
  EXPECT_EQ(&Entities().Get(view.Hash()), &lamp);
  EXPECT_EQ(Game.GetEntitiesWithViewInstanceId(view.Owner().Id()).Single(), &lamp);

  const int hash = view.Hash();
  lamp.isDestroyed(true);
  RunFrame();
  EXPECT_FALSE(World.Find("Lamp"));
  EXPECT_FALSE(Entities().HasItem(hash));
}

TEST_F(SceneBindingTest, AnEntityThatCantBeShownDoesNotStopTheOthers) {
  GameEntity& ghost = Thing("Ghost");
  GameEntity& lamp = Thing("Lamp");
  RunFrame();
  EXPECT_FALSE(ghost.hasLink());
  EXPECT_TRUE(lamp.hasLink());
}

TEST_F(SceneBindingTest, AViewFromAPoolShowsOneAfterTheOther) {
  GameEntity& first = Thing("Stone", {1, 0, 0});
  RunFrame();
  LinkableView& view = ViewOf(first);
  first.isDestroyed(true);
  RunFrame();
  EXPECT_EQ(Stones.InactiveCount(), 1);
  EXPECT_FALSE(view.LinkedEntity());

  GameEntity& second = Thing("Stone", {2, 0, 0});
  RunFrame();
  EXPECT_EQ(&ViewOf(second), &view);
  // The view keeps its hash, so the same key must now lead to the second entity.
  EXPECT_EQ(&Entities().Get(view.Hash()), &second);
}

TEST_F(SceneBindingTest, AnEntityCanLeaveTheSceneAndComeBack) {
  GameEntity& stone = Thing("Stone", {1, 0, 0});
  RunFrame();
  LinkableView& view = ViewOf(stone);
  stone.isInstantiate(false);
  RunFrame();
  EXPECT_TRUE(stone.IsEnabled());
  EXPECT_FALSE(stone.hasLink() || stone.hasTransform());
  EXPECT_FALSE(Entities().HasItem(view.Hash()));

  // the view shows another stone now and no longer listens to the first
  GameEntity& other = Thing("Stone", {2, 0, 0});
  RunFrame();
  ASSERT_EQ(&ViewOf(other), &view);
  stone.ReplacePosition(Vector3{9, 9, 9});
  RunFrame();
  EXPECT_EQ(view.Owner().Position(), (Vector3{2, 0, 0}));

  stone.isInstantiate(true);
  RunFrame();
  // Its old view is in use by the other stone, so the pool has to make another.
  EXPECT_NE(&ViewOf(stone), &view);
  EXPECT_EQ(view.LinkedEntity(), &other);
}

TEST_F(SceneBindingTest, AnObjectCanGoBeforeItsEntity) {
  GameEntity& lamp = Thing("Lamp");
  RunFrame();
  const int hash = ViewOf(lamp).Hash();
  ViewOf(lamp).Owner().Destroy();
  // No frame has run yet: both components leave the entity as soon as the object goes. The
  // repository entry is checked after a frame.
  EXPECT_FALSE(lamp.hasLink() || lamp.hasTransform());
  RunFrame();
  EXPECT_FALSE(Entities().HasItem(hash));
  // Neither a move nor the end of the entity may fail for want of an object.
  lamp.ReplacePosition(Vector3{1, 1, 1});
  RunFrame();
  lamp.isDestroyed(true);
  RunFrame();
}

// An oasis that leaves takes its stones along, but not out of their pool.
TEST_F(SceneBindingTest, ViewsBelowReturnToTheirPoolsFirst) {
  GameEntity& oasis = Thing("Oasis", {10, 0, 0});
  GameEntity& stone = Thing("Stone", {1, 0, 0});
  RunFrame();
  stone.AddParentTransform(oasis.transform().Value);
  RunFrame();
  ASSERT_EQ(ViewOf(stone).Owner().Position(), (Vector3{11, 0, 0}));
  // Both go in one frame. Destroying the oasis's object takes its children along, so the stone
  // must have left it by then.
  oasis.isDestroyed(true);
  stone.isDestroyed(true);
  RunFrame();
  EXPECT_FALSE(World.Find("Oasis"));
  EXPECT_EQ(Stones.InactiveCount(), 1);
  // The view comes from the pool again and must stand at 3, not 13, so it may not hang on to its
  // old parent.
  GameEntity& next = Thing("Stone", {3, 0, 0});
  RunFrame();
  EXPECT_EQ(ViewOf(next).Owner().Position(), (Vector3{3, 0, 0}));
}

TEST_F(SceneBindingTest, AnEntryOfTheRepositoryEndsOnlyWithItsOwnEntity) {
  GameEntity& first = Game.CreateEntity();
  GameEntity& second = Game.CreateEntity();
  Entities().Add(-7, first);
  EXPECT_THROW(Entities().Add(-7, second), engine::ArgumentError);
  // The entry belongs to second from here on, so the end of first must leave it alone.
  Entities().Update(-7, second);
  first.Destroy();
  EXPECT_EQ(&Entities().Get(-7), &second);
  EXPECT_THAT(Entities().GetAllItems(), testing::ElementsAre(&second));
  second.Destroy();
  EXPECT_FALSE(Entities().HasItem(-7));
  EXPECT_THROW(Entities().Get(-7), engine::Error);
}

}  // namespace
}  // namespace game::interaction
