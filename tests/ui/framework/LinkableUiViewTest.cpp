/*
 * Tests the life of the link between a view and a game entity, seen through whether the entity has
 * a health listener and how often the view was reset. LinkTo starts listening; Unlink, a new link,
 * or the end of the view or the entity stops it. Reset runs on Unlink and when the linked entity
 * ends, but not when the view is relinked or destroyed.
 */
#include "ecs/model/MarkerContext.h"
#include "ecs/model/game/Health.h"
#include "engine/scene/World.h"
#include "ui/UiFixture.h"
#include "ui/framework/GameLinkableUiView.h"

namespace ui {
namespace {

struct HealthView : GameLinkableUiView, ecs::game::IHealthListener {
  Link<engine::scene::Object> Bar;
  void Listen(ecs::GameEntity& entity) override { entity.AddHealthListener(*this); }
  void Unlisten(ecs::GameEntity& entity) override { entity.RemoveHealthListener(*this); }
  void Reset() override { ++Resets; }
  void OnHealth(ecs::GameEntity&, float) override {}
  int Resets = 0;
};

struct LinkableUiViewTest : UiFixture {
  ecs::GameContext Game;
  ecs::GameEntity& Player = Game.CreateEntity();
  HealthView& View = World.Create("HealthView", &Canvas).Add<HealthView>();
};

TEST_F(LinkableUiViewTest, ItListensUntilItIsUnlinked) {
  View.LinkTo(Player);
  EXPECT_TRUE(Player.hasHealthListener());
  View.Unlink();
  EXPECT_FALSE(Player.hasHealthListener());
  EXPECT_EQ(View.Resets, 1);
  // A second Unlink does nothing, and the entity's end no longer reaches the view, so the count
  // stays 1.
  View.Unlink();
  Player.Destroy();
  EXPECT_EQ(View.Resets, 1);
}

TEST_F(LinkableUiViewTest, ItIsResetWhenTheEntityEnds) {
  View.LinkTo(Player);
  Player.Destroy();
  EXPECT_EQ(View.Resets, 1);
  // The entity's end has already cut the link, so this must not reset the view again.
  View.Unlink();
  EXPECT_EQ(View.Resets, 1);
}

TEST_F(LinkableUiViewTest, ADestroyedViewListensNoMore) {
  View.LinkTo(Player);
  View.Destroy();
  EXPECT_EQ(View.Resets, 0);
  EXPECT_FALSE(Player.hasHealthListener());
  EXPECT_FALSE(View.Transform());
  // The frame ends before the entity does, so that the entity's end comes when the view's
  // destruction has been carried through.
  World.EndFrame();
  Player.Destroy();
}

TEST_F(LinkableUiViewTest, TheEndOfAnEarlierEntityLeavesItAlone) {
  ecs::GameEntity& next = Game.CreateEntity();
  View.LinkTo(Player);
  // Linking anew first drops the old entity. The view keeps its state for the new one, hence no
  // reset here.
  View.LinkTo(next);
  EXPECT_FALSE(Player.hasHealthListener());
  Player.Destroy();
  EXPECT_EQ(View.Resets, 0);
  next.Destroy();
  EXPECT_EQ(View.Resets, 1);
}

TEST_F(LinkableUiViewTest, SystemsLinkItWithoutKnowingItsKind) {
  // Callers with just this interface hand over an entity and its context. A game entity is linked;
  // one from the marker context is refused with an exception.
  game::interaction::ILinkable& view = View;
  view.Link(Player, Game);
  EXPECT_TRUE(Player.hasHealthListener());
  ecs::MarkerContext markers;
  EXPECT_THROW(view.Link(markers.CreateEntity(), markers), engine::Error);
  View.Destroy();
}

}  // namespace
}  // namespace ui
