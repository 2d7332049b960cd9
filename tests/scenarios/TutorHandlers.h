/*
 * Holds the steps that play the tutorial lessons, for test fixtures to derive from and string
 * together. A lesson method gives Execute() its type, its steps and, if the game does not start
 * it, a function that creates its flow. Execute() loads the game, begins the flow and runs the
 * steps, which call ValidateTutorial() to compare the stored progress and Restart() to load again
 * and resume. The progress store is a field of the fixture, so it outlives each Load() and links
 * one lesson to the next.
 */
#pragma once

#include "core/settings/DailyQuestsBase.h"
#include "ecs/model/GameMatcher.h"
#include "framework/GameplayUtils.h"
#include "framework/MockServices.h"
#include "game/GameExtensions.h"
#include "game/items/IContainerService.h"
#include "tutorial/conditions/ItemConditions.h"
#include "tutorial/conditions/TutorialUtils.h"
#include "tutorial/course/DailyQuestDisplayedTutorialFactory.h"
#include "tutorial/course/Tutorials.h"
#include "tutorial/flow/TutorialPersistenceManager.h"
#include "ui/containers/DropContainerView.h"
#include "ui/crafting/CraftSlotsView.h"
#include "ui/diary/DiaryOpenView.h"
#include "ui/log/NarrativeTipView.h"
#include "ui/offers/ActionViews.h"
#include "ui/quests/DailyQuestView.h"

namespace scenarios {

using tutorial::ETutorialType;

// How a player gets through each lesson. After each step the stored progress must tell of it, and the game is
// started again: the lesson must go on where it was. A lesson that the player has completed is skipped.
class TutorHandlers : public GameplayUtils {
 protected:
  void SubstituteResources() override {
    SubstituteStores();
    Substitutes.AddSubstitute<core::settings::IDailyQuestsBase>(_dailyQuestsBase);
    Substitutes.AddSubstitute<tutorial::ITutorialPersistenceManager>(_tutorialPersistence);
    Substitutes.AddSubstitute<core::IAppVersionService>(_appVersionService);
  }
  void TearDown() override {
    // The flow was made by services of the running game, so it is released before the base class
    // tears down.
    _flow.reset();
    GameplayUtils::TearDown();
  }

  void CameraControl() {
    Execute(ETutorialType::CameraControl, [this] {
      FakeTouchLeft(1000);
      Wait(1);
      ValidateTutorial(0, true);
    });
  }
  void CollectLoot(ETutorialType type) {
    Execute(type, [this] {
      Wait(2);
      const ecs::GameEntity* loot = GameWorld().GetGroup(ecs::GameMatcher::Marked()).First();
      ASSERT_TRUE(loot);
      // Copied before the thing is picked up, as its entity may be gone afterwards. The item can
      // end up in the bag or be worn, hence the sum of both counts below.
      const ObjectType wanted = loot->objectType().Value;
      GoToAndInteract(*loot, 3);
      Wait(2);
      ValidateTutorial(0, true);
      ASSERT_GT(GetInventoryItemCount(wanted) + GetEquippedItemCount(wanted), 0);
    });
  }
  void StartFly() {
    Execute(ETutorialType::StartFly, [this] {
      GoToAndInteract(*game::GetBalloonHandle(GameWorld()), 6);
      Wait(2);
      ValidateTutorial(0, true);
    });
  }
  // A player who has opened the diary before a restart knows it.
  void Diary() {
    Execute(ETutorialType::Diary, [this] {
      Wait(2);
      Find<ui::diary::DiaryOpenView>().ButtonOpen->Click();
      Wait(1);
      ValidateTutorial(0, false);
      // Two ways to the end: with restarts the lesson is complete at step 0 once the diary has
      // been opened; without them the player goes on through steps 1 to 3, collects the reward and
      // closes the diary.
      if (_executeLoad) {
        Restart();
        return ValidateTutorial(0, true);
      }
      Press("[DiaryLevelAndRewardsView] ButtonCollect");
      Wait(1);
      ValidateTutorial(1, false);
      Press("[DiaryCollectRewardsView] ButtonCollect");
      Wait(4);
      ValidateTutorial(2, false);
      Press("[DiaryNavigationBar] ButtonClose");
      Wait(1);
      ValidateTutorial(3, true);
    });
  }
  // Until the burner is empty.
  void Fly() {
    Execute(ETutorialType::Fly, [this] {
      // The player does nothing here; the stored progress is polled until it says completed, for
      // at most 80.
      WaitFor([this] { return Stored().Completed ? "" : "Fly"; }, 80);
      ValidateTutorial(0, true);
    });
  }

  // The game itself starts none of the following.

  void CraftAndPlace(ETutorialType type, ObjectType object, ecs::ConstructionPlace place) {
    // _create keeps this function after the method has returned, so it holds its arguments by
    // value.
    const auto create = [=, this] { return Lessons().CraftAndPlace.Create(object, type, place, AtOnce()); };
    Execute(type, create, [=, this] {
      // Taken before the craft and compared across restarts, so the bag must be saved too: with 0
      // at first, it is 1 after the craft and 0 again once the object is placed.
      const int initialCount = GetInventoryItemCount(object);
      OpenCraft();
      Wait(2);
      ValidateTutorial(0, false);
      Restart();
      Press("[CraftStartView] - ButtonStart");
      Wait(3);
      ValidateTutorial(1, false);
      ASSERT_EQ(GetInventoryItemCount(object), initialCount + 1);
      Restart();
      Press("[InventoryView] Button - Placement");
      Wait(2);
      ValidateTutorial(2, false);
      Restart();
      Press("[PlacementView] Button - Interact");
      Wait(5);
      ValidateTutorial(3, true);
      ASSERT_EQ(GetInventoryItemCount(object), initialCount);
    });
  }
  // Nothing here opens the station again after a Restart(), so the game must come back with its
  // window open at the step that was reached. Steps 0 to 4 leave the lesson unfinished; closing
  // the window is step 5 and completes it.
  void CraftInStation(ETutorialType type, ObjectType object, ecs::StationType station) {
    const auto create = [=, this] {
      return Lessons().CraftItemInStation.Create(station, object, type, AtOnce());
    };
    Execute(type, create, [=, this] {
      Wait(2);
      Interact();
      Wait(1);
      ValidateTutorial(0, false);
      Restart();
      const int initialCount = GetInventoryItemCount(object);
      StartCraft();
      Wait(1);
      ValidateTutorial(1, false);
      Restart();
      AssertCraftSlot(object, false);
      GetCraftSlot().ButtonSpeedUp->Click();
      Wait(1);
      AssertUiViewActive<ui::offers::AActionView>();
      ValidateTutorial(2, false);
      Restart();
      // The offer is gone after a restart, and the craft is finished for the player.
      if (!_executeLoad) Find<ui::offers::ActionForCoinsView>().CoinsButton->Click();
      Wait(1);
      AssertUiViewInactive<ui::offers::AActionView>();
      ValidateTutorial(3, false);
      Restart();
      AssertCraftSlot(object, true);
      GetCraftSlot().ButtonTake->Click();
      Wait(2);
      // Only more than before is asked for, since one craft may give several items.
      ASSERT_GT(GetInventoryItemCount(object), initialCount);
      ValidateTutorial(4, false);
      Restart();
      Close();
      AssertUiViewInactive<ui::crafting::CraftSlotsView>();
      Wait(1);
      ValidateTutorial(5, true);
    });
  }
  void RegularCraft(ETutorialType type, ObjectType object) {
    Execute(
        type, [=, this] { return Lessons().CraftItem.Create(object, type); },
        [=, this] {
          const int initialCount = GetInventoryItemCount(object);
          OpenCraft();
          Wait(3);
          ValidateTutorial(0, false);
          Restart();
          Press("[CraftStartView] - ButtonStart");
          Wait(3);
          ValidateTutorial(1, false);
          // What is crafted may be put on at once, so the equipment counts as well: from 0 in the
          // bag, either place may hold the new one.
          ASSERT_EQ(GetInventoryItemCount(object) + GetEquippedItemCount(object), initialCount + 1);
          Restart();
          Close();
          Wait(2);
          ValidateTutorial(2, true);
        });
  }
  void Land() {
    Execute(
        ETutorialType::Land, [this] { return Lessons().Land.Create(AtOnce()); },
        [this] {
          Wait(2);
          Interact();
          Wait(1);
          ValidateTutorial(0, true);
        });
  }
  // He needs an axe.
  void HarvestTree(ETutorialType type) {
    Execute(
        type, [=, this] { return Lessons().Harvest.Create(type, ObjectType::Tree); },
        [this] {
          GoToNearest(ObjectType::Tree);
          // The step index is 0 here and at the end; reaching the tree and felling it differ only
          // in the completed flag.
          ValidateTutorial(0, false);
          Restart();
          // The restart puts the player back, so he walks again. The aim is 1.2 above the position
          // of the tree, not at its foot.
          LookAt(GoToNearest(ObjectType::Tree) + engine::Vector3{0, 1.2f, 0});
          // The stored progress ends the loop early. The limit of 30 keeps a tree that never falls
          // from hanging the test, and the check after the loop then fails.
          for (int blows = 0; blows < 30 && !Stored().Completed; ++blows) {
            Interact();
            Wait(1);
          }
          ValidateTutorial(0, true);
        });
  }
  void DropContainer() {
    const auto create = [this] { return Lessons().DropContainer.Create(ETutorialType::DropContainer); };
    Execute(ETutorialType::DropContainer, create, [this] {
      GoToNearest(ObjectType::DropContainer);
      ValidateTutorial(0, false);
      Restart();
      LookAt(GoToNearest(ObjectType::DropContainer) + engine::Vector3{0, 0.2f, 0});
      Interact();
      Wait(1);
      // Opening the crate is step 1, and closing it completes the lesson without raising the
      // index. The window must be open again after the restart, as nobody interacts a second time.
      ValidateTutorial(1, false);
      Restart();
      AssertUiViewActive<ui::containers::DropContainerView>();
      Close();
      Wait(2);
      ValidateTutorial(1, true);
    });
  }
  // He has a rifle, and flies.
  void ShootAtFlyingBox() {
    constexpr auto type = ETutorialType::ShootAtFlyingBox;
    Execute(
        type, [=, this] { return Lessons().ShootAtFlyingBox.Create(type); },
        [this] {
          Wait(2.5f);
          const auto& tip = Find<ui::log::NarrativeTipView>();
          // The tip must have faded in fully by now; the same reference is read again at the end,
          // which works because this lesson has no Restart().
          ASSERT_EQ(tip.CanvasGroup->Alpha, 1);
          ASSERT_EQ(tip.TutorialText->Text(), "Shoot at flying box to collect items from it!");
          const auto isNear = [this](const ecs::GameEntity& thing) {
            // The box flag is tested first, so the position is read from flying boxes only. Boxes
            // at 60 or more from the camera are left alone.
            return thing.isFlyingBox() && Distance(thing.position().Value, At("Camera")) < 60;
          };
          for (int shots = 0; shots < 60 && !Stored().Completed; ++shots) {
            Wait(1.5f);
            const ecs::GameEntity* box = tutorial::GetNearestObject(GameWorld(), isNear);
            // A round without a box in reach still counts towards the 60, so the loop ends even if
            // none comes by.
            if (!box) continue;
            // The position is read anew for each of the six turns, so the aim follows a box that
            // moves.
            for (int i = 0; i < 6; ++i) TurnTo(box->position().Value + engine::Vector3{0, 0.3f, 0});
            Interact();
            Wait(0.2f);
          }
          ValidateTutorial(0, true);
          Wait(2.5f);
          ASSERT_EQ(tip.CanvasGroup->Alpha, 0);
        });
  }
  void DailyQuestDisplayed() {
    const auto create = [this] {
      // This lesson comes from a factory of its own and not from Lessons().
      return Get<tutorial::DailyQuestDisplayedTutorialFactory>().Create(AtOnce());
    };
    Execute(ETutorialType::DailyQuestDisplayed, create, [this] {
      Wait(3);
      Press(Find<ui::quests::DailyQuestView>().ShowHideButton->Owner());
      Wait(1);
      ValidateTutorial(0, true);
    });
  }

  // Works on the lesson in _type, so it belongs inside the steps given to Execute(). If nothing is
  // stored, the first assertion returns before the value is read.
  void ValidateTutorial(int expectedStep, bool expectedCompleted) {
    const std::optional<tutorial::TutorialInfo> stored = _tutorialPersistence.LoadTutorialInfoByType(_type);
    ASSERT_TRUE(stored) << _type;
    ASSERT_EQ(stored->CompletedStepIndex, expectedStep) << _type;
    ASSERT_EQ(stored->Completed, expectedCompleted) << _type;
  }

  // When false, Restart() runs a single frame and the lessons follow one another in the same game.
  bool _executeLoad = true;  // starts the game again after each step
  Mock::DailyQuestsBase _dailyQuestsBase = Read<Mock::DailyQuestsBase>("DailyQuests/DailyQuestsBaseTest");
  // Lives as long as the fixture: progress is kept over restarts within a test, and the next test
  // begins with none.
  tutorial::InMemoryTutorialPersistenceManager _tutorialPersistence;
  Mock::AppVersionService _appVersionService;

  using Steps = std::function<void()>;
  using Create = std::function<tutorial::Flow()>;

  void Execute(ETutorialType type, const Steps& steps) { Execute(type, {}, steps); }
  void Execute(ETutorialType type, const Create& create, const Steps& steps) {
    // Must be set first, because Stored() looks up the progress by this name.
    _type = engine::NameOf(type);
    _create = create;
    if (Stored().Completed) return;
    // Without restarts only the first lesson loads; the later ones go on in the game that is
    // already there.
    if (_executeLoad || !Game) Load();
    Begin();
    steps();
    // The flow must not run on into the next lesson.
    _flow.reset();
  }
  void Restart() {
    if (!_executeLoad) return Game->RunFrame();
    // Released before Load(), since it belongs to the game that is about to be replaced. Begin()
    // then creates a new one, which has to pick up the stored progress.
    _flow.reset();
    Load();
    Begin();
  }
  void Begin() {
    if (!_create) return;
    _flow = _create();
    // Creating a flow may give none, one that runs already or one that is completed; only a flow
    // that is still waiting is activated, and none twice.
    if (_flow && !_flow->Running() && !_flow->Info().Completed) _flow->ActivateTutorialFlow();
  }
  tutorial::TutorialInfo Stored() {
    // A lesson with nothing stored yet gets a default record, which must read as not completed, or
    // Execute() would skip it.
    return _tutorialPersistence.LoadTutorialInfoByType(_type).value_or(tutorial::TutorialInfo());
  }
  tutorial::Tutorials& Lessons() { return Get<tutorial::Tutorials>(); }
  // Built on a null entity, so that the lesson need not wait for anything. A new one is made for
  // each flow, because the unique_ptr hands over ownership.
  static std::unique_ptr<tutorial::ICondition> AtOnce() {
    return std::make_unique<tutorial::NullEntityCondition>(nullptr);
  }

  void GoToAndInteract(const ecs::GameEntity& thing, float near) {
    // Read once, before the walk, so this suits things that stay where they are.
    const engine::Vector3 at = game::GetPosition(thing);
    GoTo(at, near);
    LookAt(at + engine::Vector3{0, 0.1f, 0});
    Interact();
  }
  // The deck has a way out behind the player.
  engine::Vector3 GoToNearest(ObjectType type) {
    // Nearer than 4 to the furniture means that the player is still on the deck, so he leaves it
    // first; at 4 or more he goes straight to the thing.
    if (Distance(At("Player"), At("FurnitureContainer")) < 4) GoTo({0, 0, -4.5f}, 0.5f);
    const ecs::GameEntity* thing =
        tutorial::GetNearestObject(GameWorld(), [type](const ecs::GameEntity& one) {
          return one.hasObjectType() && one.objectType().Value == type && tutorial::HasPlace(one);
        });
    // Throws because the fatal assertions of the test library cannot be used in a function that
    // returns a value.
    if (!thing) throw engine::Error("There is no " + std::string(engine::NameOf(type)));
    GoTo(game::GetPosition(*thing), 3);
    Wait(1);
    // Read again after the walk and the pause, so that the caller aims at where the thing is now.
    return game::GetPosition(*thing);
  }
  int GetInventoryItemCount(ObjectType type) { return CountIn(*GameWorld().inventoryEntity(), type); }
  int GetEquippedItemCount(ObjectType type) { return CountIn(*GameWorld().equipmentEntity(), type); }
  int CountIn(const ecs::GameEntity& container, ObjectType type) {
    return Get<game::items::IContainerService>().GetCurrentItemCountInContainerByType(type,
                                                                                      container.uid().Value);
  }
  // Looks the slot up at each call, so it is right after a restart has built the views anew. Do
  // not keep the reference over a Restart().
  ui::crafting::LinkableCraftSlotItemView& GetCraftSlot() {
    return *Find<ui::crafting::CraftSlotsView>().CollectionCraftSlotItems.GetItems().at(0);
  }
  void AssertCraftSlot(ObjectType type, bool isDone) {
    AssertUiViewActive<ui::crafting::CraftSlotsView>();
    const auto& slot = GetCraftSlot();
    ASSERT_EQ(slot.ObjectType(), type);
    // Exactly one of the two buttons may be there: speed-up while the craft runs, take when it is
    // done.
    ASSERT_EQ(slot.ButtonSpeedUp->Owner().IsActive(), !isDone);
    ASSERT_EQ(slot.ButtonTake->Owner().IsActive(), isDone);
  }

  std::string _type;  // of the lesson that is played
  Create _create;     // none: the game starts it by itself
  tutorial::Flow _flow;
};

}  // namespace scenarios
