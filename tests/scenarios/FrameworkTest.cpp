/*
 * Checks the helpers that the other scenarios are built on: waits, checks on scene objects,
 * dependency injection and the player's gestures. The first fixture loads one scene and runs a
 * step through Try, which turns an error into text and counts frames, so that a test can compare
 * both. Conditions return an empty string once they hold and otherwise the reason they don't, and
 * that reason ends up in the time-out message. The last fixture needs a whole loaded game, since
 * it drags items and moves the player.
 */
#include <gmock/gmock.h>

#include "core/settings/DefaultItemsBase.h"
#include "engine/animation/Animator.h"
#include "engine/canvas/TextView.h"
#include "framework/DependencyInjector.h"
#include "framework/GameplayUtils.h"

// What scenarios rely on.
namespace scenarios {

// The first scene is enough to see it.
struct FrameworkTest : UiTest {
  void SetUp() override {
    UiTest::SetUp();
    LoadScene("Splash");
  }
  // What a step complains of, and how many frames it took.
  std::pair<std::string, int> Try(const std::function<void()>& step) {
    // Counts the Input phases that pass while the step runs, so 0 means that the step ended
    // without letting a frame go by.
    int frames = 0;
    const auto count = Game->Project().Get<engine::frame::FrameDriver>().On(
        engine::frame::Phase::Input, "frames", [&frames] { ++frames; });
    try {
      step();
      return {"", frames};
    } catch (const engine::Error& error) {
      // Only engine errors become text. Any other exception leaves Try and fails the test.
      return {error.what(), frames};
    }
  }
};

TEST_F(FrameworkTest, AWaitChecksFirstAndSaysInTheEndWhatWasMissing) {
  const auto never = [] { return std::string("the reason"); };
  // The condition is checked before any waiting, so one that already holds passes even with a
  // time-out of 0 and costs no frame. One that fails still gets a single frame before the error.
  EXPECT_EQ(Try([&] { WaitFor([] { return ""; }, 0); }), std::pair(std::string(), 0));
  EXPECT_EQ(Try([&] { WaitFor(never, 0); }), std::pair(std::string("Operation timed out: the reason"), 1));
}

TEST_F(FrameworkTest, FasterTimeShortensWaitsButNoTimeOuts) {
  Game->Project().Get<engine::Clock>().SetTimeScale(10);
  // The numbers fit frames of a thirtieth of a second. Wait(1) at tenfold speed lasts 0.1 real
  // seconds, or 3 frames, while the time-out of 0.95 stays in real seconds: 28.5 frames, rounded
  // up to 29.
  EXPECT_EQ(Try([&] { Wait(1); }).second, 3);
  EXPECT_EQ(Try([&] { WaitFor([] { return "x"; }, 0.95f); }).second, 29);
}

TEST_F(FrameworkTest, TellsWhatAnElementLacks) {
  engine::scene::Object& label = World().Create("A label");
  World().Keep(label);
  // The last pair of brackets evaluates the condition at once, without WaitFor, so each check sees
  // the label as it is now.
  const auto problem = [&] { return LabelTextAppeared(World(), "A label", "DAY 2")(); };
  EXPECT_EQ(problem(), "Label object A label has no Text attached");
  label.Add<engine::canvas::TextView>().SetText("Day 2");
  // Letter case counts: Day 2 does not pass for DAY 2.
  EXPECT_EQ(problem(), "Label A label\n text expected: DAY 2,\n actual: Day 2");
  EXPECT_THAT(Try([&] { Press("A label"); }).first,
              testing::EndsWith("does not have a Button component attached"));
  label.SetActive(false);
  // An inactive object is reported as one that does not exist, although it is still in the scene.
  EXPECT_EQ(problem(), "Label object A label does not exist");
}

TEST_F(FrameworkTest, OfSeveralObjectsTheFirstOneThatIsWrongEndsTheStep) {
  for (const char* name : {"A door", "A window"}) World().Keep(World().Create(name));
  using Names = std::vector<std::string>;
  const auto active = [&](const Names& names) { return Try([&] { AssertObjectArrayActive(names); }); };
  const auto inactive = [&](const Names& names) { return Try([&] { AssertObjectArrayInactive(names); }); };
  EXPECT_EQ(active({"A door", "A window"}), std::pair(std::string(), 1));
  // Names that were never created count as inactive.
  EXPECT_EQ(inactive({"A roof", "A cellar"}), std::pair(std::string(), 1));
  EXPECT_EQ(active({"A door", "A roof", "A cellar"}).first, "Operation timed out: ObjectAppeared(A roof)");
  // The roof is missing and so passes; the window is the first active one, and the door after it
  // goes unmentioned.
  EXPECT_EQ(inactive({"A roof", "A window", "A door"}).first,
            "Operation timed out: ObjectDisappeared(A window)");
}

TEST_F(FrameworkTest, SeesHowAnObjectIsTurned) {
  engine::scene::Object& hand = World().Create("A hand");
  World().Keep(hand);
  const auto problemAt = [&](float angle) {
    hand.SetRotation(engine::Quaternion::Euler(0, 0, angle));
    const Interval allowed{30, 70};
    return Try([&] { AssertObjectEulerRotationZ("A hand", allowed); }).first;
  };
  // Both ends of the interval, 30 and 70, are allowed.
  for (const float angle : {30, 45, 70}) EXPECT_EQ(problemAt(angle), "") << angle;
  // A turn of -90 is read back as 270, so intervals have to be written with such angles in mind.
  EXPECT_EQ(problemAt(-90),
            "Operation timed out: Object A hand\n z expected inside: Origin: 30, End: 70,\n actual: 270");
}

TEST_F(FrameworkTest, SeesHowAnObjectMoves) {
  static const engine::animation::Motion motion{{{"Idle", {}}, {"Turn", {.While = "Wind"}}}};
  engine::scene::Object& mill = World().Create("A mill");
  World().Keep(mill);
  auto& animator = mill.Add<engine::animation::Animator>(Game->Project().Get<engine::Clock>(), motion);
  const Condition turns = ObjectAnimationPlaying(World(), "A mill", "Turn");
  // Turn plays only while the Wind flag is set, so without it the wait runs out.
  EXPECT_EQ(Try([&] { WaitFor(turns); }).first, "Operation timed out: ObjectAnimationPlaying 'Turn'");
  animator.SetFlag(engine::animation::Animator::Id("Wind"), true);
  EXPECT_EQ(Try([&] { WaitFor(turns); }).first, "");
}

struct DependencyInjectorTest : testing::Test {
  struct Purse {
    int Coins = 5;
  };
  struct Hen {
    // Egg is declared further down, which is allowed because bodies inside a nested class are
    // compiled once the outer class is complete. Each constructor asks for the other class, so
    // neither object could ever be finished.
    Hen() { DependencyInjector::Resolve<Egg>(); }
  };
  struct Egg {
    Egg() { DependencyInjector::Resolve<Hen>(); }
  };
};

TEST_F(DependencyInjectorTest, AllFieldsLeadToOneObjectUntilItIsReplaced) {
  const Inject<Purse> buyer;
  const Inject<Purse> seller;
  buyer->Coins = 7;
  EXPECT_EQ(seller->Coins, 7);
  Purse other{100};
  DependencyInjector::ReplaceComponent(other);
  // Both fields were made before the replacement and still follow it: 100 + 100.
  EXPECT_EQ(buyer->Coins + seller->Coins, 200);
  DependencyInjector::ClearCache();
  // Clearing drops the replacement too, so the next use makes a new purse with 5 coins, not 7 or
  // 100.
  EXPECT_EQ(buyer->Coins, 5);
}

TEST_F(DependencyInjectorTest, RefusesClassesThatNeedEachOther) {
  EXPECT_THAT([] { DependencyInjector::Resolve<Hen>(); },
              testing::ThrowsMessage<engine::Error>(testing::ContainsRegex("Hen needs .*Egg needs .*Hen")));
}

// The player has a hat and two apples.
struct PlayerStepsTest : GameplayUtils {
  void SubstituteResources() override {
    SubstituteStores();
    SubstituteWorld({});
    MakeTutorialCompleted();
    _items.Data = {{ObjectType::Hat, 1}, {ObjectType::Apple, 2}};
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(_items);
  }
  Mock::DefaultItemBase _items;
};

TEST_F(PlayerStepsTest, DragsStacksAndPushesTheStick) {
  Load();
  const engine::Vector3 start = At("Player");
  FakeTap();
  const engine::Vector3 end = At("Player");
  EXPECT_GT(end.Z, start.Z + 0.01f);
  Wait(1);
  // A stick still held down would carry the player on during the second of waiting.
  EXPECT_NEAR(At("Player").Z, end.Z, 0.1f) << "the finger has left the stick";

  OpenInventory();
  DragAndDropInTheInventory(1, 4);
  InventoryCellIsEmpty(1);
  InventoryHasItem(4, ObjectType::Apple, 2);
  DragAndDropFromInventoryToEquipment(0, 1);
  InventoryCellIsEmpty(0);
  EquipmentHasItem(1, ObjectType::Hat);
}

}  // namespace scenarios
