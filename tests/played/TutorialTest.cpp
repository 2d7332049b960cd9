/*
 * Plays the lessons of a new player up to the next oasis, then the ways off that path: restarts,
 * power cuts, death, a full bag, alerts and things taken in another order. The tests steer by keys
 * and mouse and read back tips, markers, windows, fuel and height. To get to a later lesson,
 * StartWithOnly stores the others as completed, lets the game save and starts it again. Progress
 * passes from one game to the next only through that save, so a restart has to come after the game
 * had time to write it.
 */
#include <gmock/gmock.h>

#include <filesystem>
#include <set>

#include "core/services/IOpenWindows.h"
#include "core/settings/DefaultItemsBase.h"
#include "core/settings/INoiseSettingsBase.h"
#include "core/settings/IObjectsSettingBase.h"
#include "core/settings/ObjectSettingVo.h"
#include "core/settings/SteadySettings.h"
#include "core/signals/ShowAlert.h"
#include "ecs/model/ContainerSignals.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/ChangeHealth.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "game/GameExtensions.h"
#include "game/TutorialState.h"
#include "game/interaction/IDetectInteractableService.h"
#include "game/items/EcsEquipmentUtils.h"
#include "game/world/GameSignals.h"
#include "played/PlayedLessons.h"
#include "tutorial/course/CollectLootTutorialFactory.h"
#include "ui/containers/InventoryView.h"
#include "ui/hud/indicators/BalloonFuelIndicatorView.h"
#include "ui/hud/indicators/NoiseIndicatorView.h"
#include "ui/hud/indicators/VitalParametersView.h"

namespace app {
namespace {

using engine::Vector3;
using tutorial::ETutorialType;

// A new player. He looks where the marker is, goes there and presses E.
struct TutorialTest : PlayedLessons {
  // By the game's own numbers, but for what he has in his bag.
  TutorialTest() : PlayedLessons(Starts::Later) {
    // The base class is told to start later, so that the substitute is in place before the game is
    // built and reads its items.
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(
        core::settings::SteadySettings().Get<core::settings::DefaultItemsBase>());
    StartAgain();
  }
  void StartAgain() { Start(false, true); }
  // Starts the game again with all other lessons stored as completed.
  void StartWithOnly(std::set<ETutorialType> lessons) {
    // Lessons are stored under the names of their enum values. Those in the set are left
    // untouched, not reopened: one that was completed earlier stays so, and a second call with a
    // smaller set only completes more.
    for (const engine::EnumEntry& lesson : engine::AboutEnum<ETutorialType>())
      if (!lessons.contains(ETutorialType{lesson.Value}))
        Get<tutorial::ITutorialPersistenceManager>().SaveTutorialInfo(
            {std::string(lesson.Name), 0, true, {}});
    Wait(6);  // until the game is saved
    StartAgain();
  }

  std::string Title(ObjectType type) {
    return Get<core::settings::IObjectsSettingBase>().GetObject(type).Title;
  }
  bool IsTutorial() { return Get<game::TutorialState>().IsTutorial; }
  float Fuel() { return World().balloonEntity()->fuel().Value; }

  // The zero vector stands for "nothing is marked", and a test compares with it. A marked thing at
  // the very origin would look the same.
  Vector3 Marked() {
    const ecs::GameEntity* marked = World().GetGroup(ecs::GameMatcher::Marked()).First();
    return marked ? game::GetPosition(*marked) : Vector3{};
  }
  Vector3 Find(ObjectType type) {
    // Things without a position are passed over, so a plank in the bag isn't mistaken for one that
    // lies about. If none is found, the result is the zero vector.
    for (const ecs::GameEntity& item : World().GetGroup(ecs::GameMatcher::Item()))
      if (item.hasObjectType() && item.objectType().Value == type && item.hasPosition())
        return item.position().Value;
    return {};
  }
  bool HasIndicators() {
    // Answers for the health indicator, and checks on the way that the noise indicator is shown or
    // hidden together with it.
    const bool hasHealth = Get<ui::hud::VitalParametersView>().HealthIndicator->Owner().IsActive();
    EXPECT_EQ(Get<ui::hud::NoiseIndicatorView>().Root->IsActive(), hasHealth);
    return hasHealth;
  }
  int CratesAround() {  // all of them open
    int crates = 0;
    // The 25 units are measured from the origin of the world, not from the player, so the answer
    // doesn't depend on where he stands.
    for (const ecs::GameEntity& crate : World().GetGroup(ecs::GameMatcher::DropContainer()))
      if (game::GetPosition(crate).Length() < 25) {
        ++crates;
        EXPECT_FALSE(crate.isLocked());
      }
    return crates;
  }
  Vector3 NearestNote() {
    // Starts from a place far away that any note close to the player beats. Without a note, this
    // place itself is returned.
    Vector3 nearest{1000, 0, 0};
    for (const ecs::GameEntity& note : World().GetGroup(ecs::GameMatcher::Note()))
      if (Distance(game::GetPosition(note), At("Player")) < Distance(nearest, At("Player")))
        nearest = game::GetPosition(note);
    return nearest;
  }
  float AngleTo(Vector3 place) {  // from where the player looks
    // Compares the rotation that would look straight at the place with the one that the camera
    // has. Zero means that the place is in the middle of the view.
    return engine::Angle(engine::Quaternion::LookRotation((place - At("Camera")).Normalized()),
                         World().cameraEntity()->rotation().Value);
  }
  void LeaveDeck() { GoTo({0, 0, -4.5f}, 0.5f); }
  void Take(Vector3 thing) {
    GoTo(thing, 3);
    // Aims a little above the point where the thing lies, since E works on what he looks at.
    LookAt(thing + Vector3{0, 0.1f, 0});
    Tap(Key::E);
    Wait(2.5f);  // until the tip is ticked off, and the next one there
  }
  void FlyUntilFuelIsOut() {
    // Waits for seventy seconds at most. If the fuel lasts longer, the next check fails instead of
    // the test running on without end.
    for (int i = 0; i < 70 && Fuel() > 0; ++i) Wait(1);
    EXPECT_EQ(Fuel(), 0);
    // Without fuel the balloon still has to come down, so the ground is checked only after a
    // while.
    Wait(10);
    EXPECT_NEAR(Height(), 0, 0.01f);
  }
};

// Compared as a whole, colour tag included, so a change to the game's text must be repeated here.
constexpr char Searching[] =
    "Searching for a safety place...\n <color=#BADBAF>Take down flying boxes!</color>";

TEST_F(TutorialTest, TheLessonsLeadToTheNextOasisAndRunOnlyOnce) {
  EXPECT_EQ(Tip(), "Swipe and rotate camera.");
  EXPECT_GE(CratesAround(), 2);
  EXPECT_FALSE(HasIndicators());
  EXPECT_TRUE(IsSeen("FingerMoveTutorialView"));
  EXPECT_FALSE(Get<core::settings::INoiseSettingsBase>().EnableNoiseCreation());
  Tap(Key::Tab);
  EXPECT_FALSE(Get<ui::containers::InventoryView>().IsShow()) << "first things first";
  // Turning the view is what the first lesson asks for. The wait lets its tip go and the next one
  // appear.
  MoveMouse({200, 0});
  Wait(2.5f);
  EXPECT_FALSE(IsSeen("FingerMoveTutorialView"));

  LeaveDeck();
  // The order is that of the lessons. The marker moves on after each of them, so Marked is asked
  // anew in each round.
  for (const ObjectType wanted : {ObjectType::Plank, ObjectType::Ore, ObjectType::Axe, ObjectType::Rifle}) {
    EXPECT_EQ(Tip(), "Collect " + Title(wanted));
    EXPECT_TRUE(IsSeen("TutorialArrow_1"));
    Take(Marked());
  }
  Tap(Key::Tab);
  // Each thing collected takes the next slot after the apples and the water. The rifle isn't in
  // the list, as it went to the weapon slot, which is checked below.
  EXPECT_EQ(Bag(5), "Apple:2 BottleOfWater:2 Plank:1 Ore:1 Axe:1");
  Tap(Key::Tab);
  EXPECT_TRUE(game::items::FindEquippedItem(World(), ecs::EEquipmentType::Weapon));

  EXPECT_EQ(Tip(), "Interact with handle and take off");
  EXPECT_EQ(Fuel(), 8);
  PullHandle();
  Wait(4);
  EXPECT_FALSE(IsSeen("TutorialArrow_1"));
  EXPECT_EQ(Marked(), Vector3{}) << "he has pulled it";
  EXPECT_LT(Distance(At("Player"), At("FurnitureContainer")), 2) << "the balloon takes him along";
  const Vector3 deck = At("FurnitureContainer");
  // The camera rises with the balloon, so one turn would aim at a height that is already out of
  // date. He ends up facing the edge, and W then pushes him against it.
  for (int i = 0; i < 10; ++i) TurnTo({deck.X, At("Camera").Y, deck.Z - 4});  // while it rises
  Hold(Key::W, 3);
  EXPECT_NEAR(At("Player").Y, Height(), 0.5f) << "he can't fall down, not even at the gap of the railing";

  StartAgain();  // in flight
  EXPECT_GT(Height(), 5);
  EXPECT_EQ(Tip(), "Let's take a look at the diary.");
  Wait(1.5f);
  EXPECT_TRUE(IsSeen("FingerTutorialView"));
  // The first Escape opens the settings, the second closes them. The hand must be back after that.
  Tap(Key::Escape);
  EXPECT_FALSE(IsSeen("FingerTutorialView")) << "the settings hide the button that it taps on";
  Tap(Key::Escape);
  const engine::scene::Object* hand = Game->World().Find("FingerTutorialView");
  ASSERT_TRUE(hand);
  // The last child is drawn over its siblings, so the hand has to be at the end of the list to be
  // seen above the button.
  EXPECT_EQ(hand, hand->Parent()->Children().back()) << "it lies under the button";
  std::vector<std::string> steps;
  // Collects the names of the steps in the order of their completion, for the comparison below.
  // The result has to be kept in a variable, as it holds the subscription.
  const auto told = Game->Project().Get<engine::compose::SignalBus>().On<signals::SignalTutorialStepComplete>(
      [&](const auto& step) { steps.push_back(step.StepName); });
  Tap(Key::J);
  Wait(1);
  // Tries to leave the diary before the rewards are taken. The lesson must not let him, so the tip
  // about the rewards is still there.
  Tap(Key::Escape);
  EXPECT_THAT(Tip(), testing::HasSubstr("2 rewards to collect.")) << "first things first";
  EXPECT_TRUE(IsSeen("FingerTutorialView"));
  Tap(Key::E);
  Wait(1);
  EXPECT_EQ(Tip(), "Take these rewards!");
  Tap(Key::E);
  Wait(4);
  EXPECT_THAT(Tip(), testing::HasSubstr("Your rewards are in the inventory."));
  Tap(Key::Escape);
  Wait(1);
  EXPECT_FALSE(IsSeen("FingerTutorialView"));
  EXPECT_THAT(steps, testing::ElementsAre("OpenDiary", "StartCollectRewards", "CompleteCollectRewards",
                                          "CloseDiaryQuests"));

  EXPECT_EQ(Tip(), Searching);
  EXPECT_EQ(Get<ui::hud::BalloonFuelIndicatorView>().Canvas->Alpha, 0);
  Wait(5);  // until it rises no more
  // He pulls the handle in the middle of the flight. It must do nothing, or the balloon would land
  // with fuel left and the check for an empty tank would fail.
  LookAt(game::GetPosition(*game::GetBalloonHandle(World())));
  Tap(Key::E);
  const auto& hands = Get<game::interaction::IDetectInteractableService>();
  // The number is copied during the lessons, while hands refers to the service itself and gives
  // the value of the moment when it is asked again below.
  const float reach = hands.RayCastDistance();
  FlyUntilFuelIsOut();  // the handle is locked until then
  EXPECT_EQ(Tip(), "");
  EXPECT_FALSE(IsTutorial());
  EXPECT_EQ(hands.RayCastDistance(), reach / 2) << "he reaches farther only during the lessons";
  EXPECT_TRUE(Get<core::settings::INoiseSettingsBase>().EnableNoiseCreation());
  EXPECT_FALSE(IsSeen("PlayerMoveLimits"));
  EXPECT_TRUE(HasIndicators());
  EXPECT_LT(AngleTo(NearestNote()), 5) << "he sees what comes next";

  StartAgain();
  EXPECT_EQ(Tip(), "");
  EXPECT_FALSE(IsTutorial());
}

// A window that opens before the first lesson could not be closed in it.
TEST_F(TutorialTest, KeysDoNothingWhileTheFirstGameLoads) {
  // Ten starts: two keys, each pressed after 0 to 4 frames of loading.
  for (const Key key : {Key::Escape, Key::Tab})
    for (int frames = 0; frames < 5; ++frames) {
      Game.reset();
      std::filesystem::remove_all(Folder);
      Begin({.IsHeadless = true, .DataDir = Folder, .Scene = "Splash", .ForcesTutorial = true});
      for (int i = 0; i < frames; ++i) Game->RunFrame();
      // If loading were over by now, the key would be pressed too late for what is tested here.
      ASSERT_TRUE(Game->World().FindScene("Splash"));
      Press(key);
      Wait(0.3f);
      // Gameplay must be the only window. Anything that the key had opened would stand in the list
      // beside it.
      EXPECT_THAT(Get<core::IOpenWindows>().WindowNames(), testing::ElementsAre("Gameplay"))
          << engine::NameOf(key) << " in frame " << frames;
    }
}

TEST_F(TutorialTest, WhoEndsTheGameWhileHeIsDeadWakesInItsLessons) {
  Player().ReplaceHealth(0.0f);
  Wait(0.2f);
  // Saves on request while he is dead, without waiting for the game to do it, as he would be awake
  // by then.
  Get<ecs::ActionContext>().CreateEntity().isSaveGame(true);
  Wait(0.1f);
  StartAgain();
  EXPECT_TRUE(World().isPlayerDead());
  Wait(8);
  EXPECT_FALSE(World().isPlayerDead());
  // The first lesson must still be waiting for him: the mouse completes it, and the tip about the
  // plank follows.
  MoveMouse({200, 0});
  Wait(2.5f);
  EXPECT_EQ(Tip(), "Collect " + Title(ObjectType::Plank));
}

// Then the world rests, and he could neither close it nor turn his view.
TEST_F(TutorialTest, AnAlertInTheFirstLessonCanBeClosed) {
  // Shows that the lesson is holding back the windows, so that the Escape below has to work in
  // spite of it.
  Tap(Key::Tab);
  EXPECT_FALSE(Get<ui::containers::InventoryView>().IsShow());
  core::ShowAlert(Get<engine::compose::SignalBus>(), "The disk is full.");
  Tap(Key::Escape);
  EXPECT_FALSE(IsSeen("AlertView"));
  MoveMouse({200, 0});
  Wait(2.5f);
  EXPECT_EQ(Tip(), "Collect " + Title(ObjectType::Plank));
}

TEST_F(TutorialTest, AnAlertOverTheDiaryLeavesItsLessonsText) {
  // Leaves the lessons of the flight. Pulling the handle completes the first of them and brings on
  // the diary's.
  StartWithOnly({ETutorialType::StartFly, ETutorialType::Diary, ETutorialType::Fly});
  PullHandle();
  Wait(5);
  Tap(Key::J);
  // The two texts belong to steps that follow each other. In each round an alert comes and goes,
  // the text must be there again, and E leads on to the next step.
  for (const char* text : {"2 rewards to collect.", "Take these rewards!"}) {
    Wait(3);
    core::ShowAlert(Get<engine::compose::SignalBus>(), "The disk is full.");
    Tap(Key::Escape);
    Wait(0.5f);
    EXPECT_FALSE(IsSeen("AlertView"));
    EXPECT_THAT(Tip(), testing::HasSubstr(text));
    Tap(Key::E);
  }
}

// The next step begins under the alert about it.
TEST_F(TutorialTest, AFullBagInTheDiarysLessonIsNoTrap) {
  StartWithOnly({ETutorialType::StartFly, ETutorialType::Diary, ETutorialType::Fly});
  PullHandle();
  // Apples and water take two slots, and the eight pickaxes fill the others.
  for (int i = 0; i < 8; ++i) Give(ObjectType::Pickaxe, 1);
  const auto& water = Get<core::settings::IObjectsSettingBase>().GetObject(ObjectType::BottleOfWater);
  // Tops up the water to a full stack. Otherwise another bottle would still fit in, though no slot
  // is free.
  Give(ObjectType::BottleOfWater, water.MaxItemCountInSlot - InBag(ObjectType::BottleOfWater));
  Wait(3);
  Tap(Key::J);
  // The third button exists only once the alert is open, so the click on it also shows that
  // collecting into the full bag led to one.
  for (const char* button : {"[DiaryLevelAndRewardsView] ButtonCollect",
                             "[DiaryCollectRewardsView] ButtonCollect", "[Alert] Button - Close"}) {
    Wait(3);
    Click(button);
  }
  EXPECT_FALSE(IsSeen("AlertView"));
}

TEST_F(TutorialTest, WhoEndsTheGameInTheDiarysLessonStillHasHisDiary) {
  StartWithOnly({ETutorialType::StartFly, ETutorialType::Diary, ETutorialType::Fly});
  PullHandle();
  Wait(5);
  Tap(Key::J);
  // The save falls into the middle of the diary's lesson, which he leaves without having taken his
  // rewards.
  Wait(6);  // until the game is saved
  StartAgain();
  // The next lesson is on, not the diary's again. So the diary must open and close as it does
  // outside of lessons, with its close button.
  EXPECT_EQ(Tip(), Searching);
  Tap(Key::J);
  EXPECT_TRUE(IsSeen("[DiaryNavigationBar] ButtonClose"));
  Wait(0.5f);  // until it has faded out
  EXPECT_EQ(Tip(), "") << "it would lie over the bookmarks";
  Tap(Key::Escape);
  Wait(0.5f);
  EXPECT_EQ(Tip(), Searching);
}

TEST_F(TutorialTest, WhoDoesNotOpenHisDiaryInFlightSeesHisHealthAfterIt) {
  StartWithOnly({ETutorialType::StartFly, ETutorialType::Diary, ETutorialType::Fly});
  PullHandle();
  Wait(5);
  EXPECT_EQ(Tip(), "Let's take a look at the diary.");
  EXPECT_FALSE(HasIndicators());
  // The diary's lesson is still open when the flight ends. Landing has to finish the lessons all
  // the same, or the indicators would stay hidden.
  FlyUntilFuelIsOut();
  EXPECT_EQ(Tip(), "");
  EXPECT_TRUE(HasIndicators());
  EXPECT_FALSE(IsTutorial());
}

// A thing lies about only once, so it must not be asked for again.
TEST_F(TutorialTest, ThingsCollectedInAnotherOrderCountAlsoAfterARestart) {
  MoveMouse({200, 0});
  Wait(2.5f);
  LeaveDeck();
  GoTo({6, 0, -5}, 1);  // round the deck
  // Takes the third thing before the first. The tip must not change, but the axe has to be
  // remembered.
  Take(Find(ObjectType::Axe));
  EXPECT_EQ(Tip(), "Collect " + Title(ObjectType::Plank));
  Take(Marked());
  EXPECT_EQ(Tip(), "Collect " + Title(ObjectType::Ore));
  Wait(6);  // until the game is saved

  StartAgain();
  EXPECT_EQ(Tip(), "Collect " + Title(ObjectType::Ore));
  EXPECT_EQ(World().GetGroup(ecs::GameMatcher::Marked()).Count(), 1) << "a note is marked as well";
  // After the ore the axe would be next. He has had it since before the restart, so that lesson is
  // skipped and the rifle follows.
  Take(Marked());
  EXPECT_EQ(Tip(), "Collect " + Title(ObjectType::Rifle));
}

TEST_F(TutorialTest, TheRifleIsCollectedAlsoWithAFullBag) {
  StartWithOnly({ETutorialType::CollectRifle, ETutorialType::StartFly, ETutorialType::Fly});
  for (int i = 0; i < 8; ++i) Give(ObjectType::Pickaxe, 1);
  LeaveDeck();
  Take(Marked());
  // With no slot free the rifle can still be taken, as it goes to the weapon slot and not into the
  // bag.
  EXPECT_EQ(Tip(), "Interact with handle and take off");
}

TEST_F(TutorialTest, AFullBagDoesNotKeepThePlayerFromWhatHeIsSentFor) {
  StartWithOnly(
      {ETutorialType::CollectPlank, ETutorialType::CollectOre, ETutorialType::StartFly, ETutorialType::Fly});
  for (int i = 0; i < 8; ++i) Give(ObjectType::Pickaxe, 1);
  LeaveDeck();
  Take(Marked());
  // The bag had no free slot, and yet the plank is in it: what a lesson asks for is taken
  // regardless.
  EXPECT_EQ(InBag(ObjectType::Plank), 1);
  EXPECT_EQ(Tip(), "Collect " + Title(ObjectType::Ore));

  const int most = Get<core::settings::IObjectsSettingBase>().GetObject(ObjectType::Plank).MaxItemCountInSlot;
  // One plank is there already, so this makes the stack exactly full. Another one laid beside him
  // must stay where it is, as no lesson asks for it now.
  Give(ObjectType::Plank, most - 1);
  Lay(ObjectType::Plank, At("Player") + Vector3{1, 0, 0});
  Take(Find(ObjectType::Plank));
  EXPECT_EQ(InBag(ObjectType::Plank), most) << "he isn't sent for another";

  World().inventoryEntity()->ReplaceCapacity(20);  // no window shows more
  // Apples, water, eight pickaxes and the planks take eleven slots, and nine more pickaxes make
  // twenty, so the bag is full at its largest size.
  for (int i = 0; i < 9; ++i) Give(ObjectType::Pickaxe, 1);
  Take(Marked());
  // Here the ore finds no place at all. The lesson must end nonetheless, or he could not get on to
  // the handle.
  EXPECT_EQ(InBag(ObjectType::Ore), 0);
  EXPECT_EQ(Tip(), "Interact with handle and take off");
}

TEST_F(TutorialTest, WhoWillNotBeAskedForAThingAgainHasIt) {
  StartWithOnly({ETutorialType::CollectPlank, ETutorialType::StartFly, ETutorialType::Fly});
  const Vector3 plank = Marked();
  GoTo(plank, 3);
  LookAt(plank + Vector3{0, 0.1f, 0});
  Press(Key::E);
  // Tries a power cut in each frame after the press. Whichever frame it hits, the lesson and the
  // bag must agree: either he is asked for the plank and has none, or he has it and isn't asked.
  // "-" is an empty slot.
  CutPowerInEachFrame([this] {
    const bool isAsked = Tip() == "Collect " + Title(ObjectType::Plank);
    Tap(Key::Tab);
    EXPECT_EQ(Bag(3), isAsked ? "Apple:2 BottleOfWater:2 -" : "Apple:2 BottleOfWater:2 Plank:1");
  });
}

// Here the player dies in flight, and the balloon lands. Its handle must not stay locked.
TEST_F(TutorialTest, ThePlayerCanTakeOffAgainAfterAFlightThatEndedEarly) {
  StartWithOnly({ETutorialType::StartFly, ETutorialType::Fly});
  Wait(1);
  EXPECT_EQ(Tip(), "Interact with handle and take off");
  PullHandle();
  Wait(5);
  EXPECT_GT(Height(), 5);
  // Far more than the full health of 100, so he dies whatever he has left. Eight seconds later the
  // balloon must be on the ground.
  Get<ecs::ActionContext>().CreateEntity().AddChangeHealth(Player().uid().Value, -1000);
  Wait(8);
  EXPECT_NEAR(Height(), 0, 0.01f);

  GoTo({-2, 0, 1}, 0.5f);  // round the burner
  PullHandle();
  Wait(5);
  // Only a handle that has been released can bring the balloon up again, so the height proves the
  // second take-off.
  EXPECT_GT(Height(), 5);
  FlyUntilFuelIsOut();
  EXPECT_FALSE(IsTutorial());
}

TEST_F(TutorialTest, TheHandleIsLockedInFlightAlsoAfterAPowerCutAtTakeOff) {
  StartWithOnly({ETutorialType::StartFly, ETutorialType::Fly});
  Wait(6);                              // until the game is saved, with its fuel
  // The lesson of taking off is now stored as completed, while the balloon still stands on the
  // ground with all its fuel, as the two checks below confirm.
  StartWithOnly({ETutorialType::Fly});  // he has taken off since then
  EXPECT_EQ(Tip(), Searching);
  EXPECT_EQ(Fuel(), 8);
  PullHandle();
  Wait(5);
  EXPECT_GT(Height(), 5);
  // The first pull takes off although its lesson is over. This second one must change nothing.
  PullHandle();
  Wait(5);
  EXPECT_GT(Height(), 5) << "he must not land before the next oasis";
  FlyUntilFuelIsOut();
  EXPECT_FALSE(IsTutorial());
}

TEST_F(TutorialTest, ANewGameStartsItsOwnLessons) {
  StartWithOnly({ETutorialType::StartFly, ETutorialType::Fly});
  Wait(1);
  Get<engine::compose::SignalBus>().Fire(signals::SignalNewGame{});
  Wait(4);
  EXPECT_EQ(Tip(), "Interact with handle and take off");
  int arrows = 0;
  // Goes through the whole scene and adds one for each arrow. Two would mean that the lesson of
  // the old game had left its own behind.
  Game->World().ForEach([&](engine::scene::Object& object) { arrows += object.Name() == "TutorialArrow_1"; });
  EXPECT_EQ(arrows, 1);
  PullHandle();
  Wait(5);
  EXPECT_GT(Height(), 5);
  FlyUntilFuelIsOut();
  EXPECT_FALSE(IsTutorial());
}

TEST_F(TutorialTest, LessonsStartAlsoAfterAFirstGameWithoutThem) {
  Game.reset();
  // Without a save, the first game begins afresh and with no lessons. It must not store them as
  // completed, or the next start would skip them.
  std::filesystem::remove_all(Folder);
  Start(false);
  Wait(6);  // until the game is saved
  StartAgain();
  EXPECT_EQ(Tip(), "Swipe and rotate camera.");
}

TEST_F(TutorialTest, TheCountOfCollectedItemsSurvivesARestart) {
  MoveMouse({200, 0});
  Wait(2.5f);
  // Builds the lesson anew each time from what is stored about it. Once the lesson is completed
  // the result is null, which the last check relies on.
  const auto create = [this] {
    return Get<tutorial::CollectLootTutorialFactory>().Create(ETutorialType::HarvestTree, ObjectType::Plank,
                                                              3, false);
  };
  // Pretends that loot has come into the bag. Only the signal is fired; no plank is added.
  const auto find = [this](int planks) {
    Get<engine::compose::SignalBus>().Fire(
        signals::SignalAddItemInContainer{.ObjectType = ObjectType::Plank,
                                          .AddedCount = planks,
                                          .Source = ecs::ItemToContainerSource::Loot,
                                          .IsInventory = true});
  };
  auto flow = create();
  flow->ActivateTutorialFlow();
  Wait(1);
  EXPECT_EQ(Tip(), "Collect all " + Title(ObjectType::Plank) + " items");
  find(2);
  Wait(0.1f);
  EXPECT_EQ(flow->Info().Data, "2");
  // Dropping the lesson stands for the restart. The count of 2 must come from the store when the
  // next one is created.
  flow.reset();

  flow = create();
  // The 2 from before and this 1 make the 3 that the lesson asks for. It isn't activated this
  // time, so things are counted even before its turn comes.
  find(1);
  EXPECT_TRUE(flow->Info().Completed);
  EXPECT_FALSE(create());
}

}  // namespace
}  // namespace app
