/*
 * Checks how changes of components reach listeners. Changes are collected while entities are
 * edited, and Systems.Execute then tells the listeners the state it finds, in a fixed order of
 * events. Listeners are registered on entities; some events reach the holders on all entities,
 * others only those on the changed one. The views write into one shared log, so its text shows who
 * was called, with what and in which order. The Tell functions skip the collecting and call at
 * once.
 */
#include <gmock/gmock.h>

#include <functional>

#include "ecs/model/GameContext.h"
#include "ecs/model/GameEventSystems.h"
#include "ecs/model/MarkerContext.h"
#include "ecs/model/MarkerEventSystems.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/PlayerDead.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/SelectedItem.h"
#include "ecs/model/marker/Position.h"
#include "engine/entities/EntityError.h"

namespace ecs {
namespace {

// Cuts off the fraction, as std::to_string would write a float with six decimals.
std::string Number(float value) {
  return std::to_string(static_cast<int>(value));
}

// Writes down what it hears.
struct View : game::IHealthListener,
              game::ICountListener,
              game::ICountRemovedListener,
              game::IInContainerListener,
              game::IInContainerRemovedListener,
              game::IPlayerDeadListener,
              game::ISelectedItemListener,
              game::IGamePositionListener,
              marker::IMarkerPositionListener {
  explicit View(std::string& log, std::string name = "") : Log(log), Name(std::move(name)) {}

  void OnHealth(GameEntity&, float value) override {
    Log += Name + "health " + Number(value) + ", ";
    // The action is taken out before it runs, so it happens once, and later health events find an
    // empty one.
    std::exchange(Then, [] {})();
  }
  void OnCount(GameEntity&, int value) override { Log += Name + "count " + Number(value) + ", "; }
  void OnCountRemoved(GameEntity&) override { Log += Name + "no count, "; }
  void OnInContainer(GameEntity&, Uid uid) override { Log += Name + "in " + uid.ToString() + ", "; }
  // The same event comes for a removed component and for a destroyed entity; IsEnabled tells them
  // apart.
  void OnInContainerRemoved(GameEntity& entity) override {
    Log += Name + (entity.IsEnabled() ? "out, " : "gone, ");
  }
  void OnPlayerDead(GameEntity&) override { Log += Name + "dead, "; }
  void OnSelectedItem(GameEntity&) override { Log += Name + "selected, "; }
  void OnPosition(GameEntity&, engine::Vector3 value) override {
    Log += Name + "at " + Number(value.X) + ", ";
  }
  void OnPosition(MarkerEntity&, engine::Vector3 value) override {
    Log += Name + "marked at " + Number(value.X) + ", ";
  }

  std::string& Log;
  std::string Name;
  std::function<void()> Then = [] {};
};

struct ChangeEvents : testing::Test {
  // Gives back only what this run wrote, since the log is emptied first.
  std::string Run() {
    Log.clear();
    Systems.Execute();
    return Log;
  }
  GameContext Game;
  // Created before Entity below, so it is there to notice that entity's changes from the start.
  GameEventSystems Systems{Game};
  std::string Log;
  View First{Log};
  GameEntity& Entity = Game.CreateEntity();
};

TEST_F(ChangeEvents, AreToldOnceWithTheLatestValue) {
  Entity.AddHealth(1);
  // Who listens is decided in the run, not at the moment of the change.
  Entity.AddHealthListener(First);  // after the change, before the run
  Entity.ReplaceHealth(2);
  Entity.ReplaceHealth(3);
  EXPECT_EQ(Run(), "health 3, ");
  EXPECT_EQ(Run(), "");
}

TEST_F(ChangeEvents, TellTheStateAtTheEndOfTheFrame) {
  Entity.AddCountListener(First);
  Entity.AddCountRemovedListener(First);
  Entity.AddCount(1);
  // Added and removed within one frame, the count is gone at the end. Only the removal is told,
  // though nobody heard of the value 1.
  Entity.RemoveCount();
  EXPECT_EQ(Run(), "no count, ");
  Entity.AddCount(2);
  Run();
  // The other way round, the count is there at the end, so its new value is told and the removal
  // is not.
  Entity.RemoveCount();
  Entity.AddCount(3);
  EXPECT_EQ(Run(), "count 3, ");
  Entity.ReplaceCount(4);
  EXPECT_EQ(Run(), "count 4, ");
  Entity.Destroy();  // and its lists with it
  EXPECT_EQ(Run(), "");
}

TEST_F(ChangeEvents, OfAnyEntityReachEveryHolder) {
  View second(Log, "2nd ");
  GameEntity& window = Game.CreateEntity();
  // Neither holder is the entity that changes. Both hear of the apple's container, but the
  // selection of window is told to its own listener only.
  for (GameEntity* holder : {&Entity, &window}) {
    View& view = holder == &window ? second : First;
    holder->AddInContainerListener(view);
    holder->AddInContainerRemovedListener(view);
    holder->AddSelectedItemListener(view);
  }
  GameEntity& apple = Game.CreateEntity();
  apple.AddInContainer(Uid(5));
  window.isSelectedItem(true);
  EXPECT_EQ(Run(), "in Uid #5, 2nd in Uid #5, 2nd selected, ");
  // Destroying an entity also counts as removing its components, so the removal is still told in
  // the next run.
  apple.Destroy();
  EXPECT_EQ(Run(), "gone, 2nd gone, ");
}

TEST_F(ChangeEvents, CallListenersInTheOrderAndNumberOfTheirRegistrations) {
  View second(Log, "2nd ");
  Entity.AddHealthListener(First);
  Entity.AddHealthListener(second);
  // A listener registered twice is called twice.
  Entity.AddHealthListener(First);
  Entity.ReplaceHealth(1);
  EXPECT_EQ(Run(), "health 1, 2nd health 1, health 1, ");
  // Takes out the first of the two entries, which leaves second before First.
  Entity.RemoveHealthListener(First);
  Entity.ReplaceHealth(2);
  EXPECT_EQ(Run(), "2nd health 2, health 2, ");
  Entity.RemoveHealthListener(First);
  // With false the component stays even when its list becomes empty. The next call finds nothing
  // to take out but drops the empty component, and one more call throws because there is none.
  Entity.RemoveHealthListener(second, false);
  EXPECT_TRUE(Entity.hasHealthListener());
  Entity.RemoveHealthListener(second);
  EXPECT_FALSE(Entity.hasHealthListener());
  EXPECT_THROW(Entity.RemoveHealthListener(second), engine::entities::EntityError);
}

TEST_F(ChangeEvents, AreNotDisturbedByListenersThatComeGoOrDie) {
  View stays(Log, "stays "), late(Log, "late ");
  auto dies = std::make_unique<View>(Log, "dies ");
  for (View* view : {&First, dies.get(), &stays}) Entity.AddHealthListener(*view);
  // Changes all that the running round could trip over. The round keeps the listeners and the
  // value it began with: stays is still called with 1 though it was removed, late has to wait, and
  // dies is skipped because it no longer exists. The 9 is a new change and is told in the next
  // run.
  First.Then = [&] {
    Entity.RemoveHealthListener(First);
    Entity.RemoveHealthListener(stays);
    Entity.AddHealthListener(late);
    dies.reset();
    Entity.ReplaceHealth(9);
  };
  Entity.AddHealth(1);
  EXPECT_EQ(Run(), "health 1, stays health 1, ");
  EXPECT_EQ(Run(), "late health 9, ");
}

TEST_F(ChangeEvents, GoOnWhenAListenerDestroysTheEntity) {
  View second(Log, "2nd ");
  Entity.AddHealthListener(First);
  Entity.AddHealthListener(second);
  GameEntity& other = Game.CreateEntity();
  other.AddHealthListener(second);
  Entity.AddHealth(1);
  other.AddHealth(2);
  // The second listener of the destroyed entity still hears the value 1. The other entity has lost
  // its health by the time its turn comes, so nothing is told of it.
  First.Then = [&] {
    Entity.Destroy();
    other.RemoveHealth();  // its turn comes later in this run
  };
  EXPECT_EQ(Run(), "health 1, 2nd health 1, ");
}

TEST_F(ChangeEvents, EndWithTheTokenOfTheRegistration) {
  engine::Subscription registration = Entity.SubscribeHealthListener(First);
  registration.End();
  EXPECT_FALSE(Entity.hasHealthListener());
  registration = Entity.SubscribeHealthListener(First);
  // The destroyed object is used again for the next entity. The old token has the same address and
  // the same listener, yet it must not end the registration made in the object's new life.
  Entity.Destroy();
  GameEntity& next = Game.CreateEntity();
  ASSERT_EQ(&next, &Entity);  // the same object
  next.AddHealthListener(First);
  registration.End();
  EXPECT_TRUE(next.hasHealthListener());
}

TEST_F(ChangeEvents, CanBeRaisedWithoutAChange) {
  TellGamePosition(Entity, {1, 0, 0});  // without listeners
  Entity.AddGamePositionListener(First);
  // The value comes from the call; the entity has no position of its own.
  TellGamePosition(Entity, {7, 0, 0});
  MarkerContext markers;
  MarkerEntity& marker = markers.CreateEntity();
  marker.AddMarkerPositionListener(First);
  TellMarkerPosition(marker, {8, 0, 0});
  EXPECT_EQ(Log, "at 7, marked at 8, ");

  View second(Log);
  Entity.AddHealthListener(First);
  Entity.AddHealthListener(second);
  First.Then = [&] {
    Entity.Destroy();
    EXPECT_NE(&Game.CreateEntity(), &Entity);  // the second one is still to be told of it
  };
  TellHealth(Entity, 5);
}

TEST_F(ChangeEvents, AreToldByPriorityThenNameThenAddedFirst) {
  const std::span<const engine::entities::Event> events = GameEventSystems::Events();
  const auto turnOf = [&](std::string_view name) {
    const auto found = std::ranges::find(events, name, &engine::entities::Event::Name);
    EXPECT_NE(found, events.end()) << name;
    // The place in the list of events is the turn in which the event is told.
    return found - events.begin();
  };
  // In the first pair a comparison by character codes would put the capital T of BTree before the
  // small o of Bounds. Without regard to case, o comes before t.
  for (const auto& [first, second] : std::initializer_list<std::pair<const char*, const char*>>{
           {"Bounds", "BTree"},  // as a reader sorts them, whatever their case
           {"GameEditingPlacement", "GameEditingPlacementRemoved"},
           {"GameEditingPlacementRemoved", "Equippable"},
           {"ItemInHandsRemoved", "GameLinkRemoved"},
           {"Velocity", "ItemInHands"},  // a later priority
           {"BakeNavMesh", "Place"},
           {"InContainerRemoved", "InContainer"},
           {"SelectedItemRemoved", "SelectedItem"},
           {"SelectedItem", "ParentTransform"}})
    EXPECT_LT(turnOf(first), turnOf(second)) << first << " before " << second;
}

}  // namespace
}  // namespace ecs
