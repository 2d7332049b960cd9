/*
 * Plays the tutorial as scenarios on top of the helpers from TutorHandlers. The first fixture
 * prepares the stored data and the app version, then plays the whole course or loads the game and
 * checks whether the narrative tip is visible. The second switches the tutorial off and plays
 * single lessons, preparing the world by hand where a lesson needs it. Stored keys, versions and
 * flags are set before the first load or lesson.
 */
#include "TutorHandlers.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/action/AddItemToFuelSlot.h"
#include "ecs/model/common/Position.h"
#include "game/items/IObjectFactory.h"
#include "tutorial/course/TutorialService.h"
#include "ui/log/NarrativeTipView.h"
#include "ui/quests/DailyQuestView.h"

namespace scenarios {

// A new player.
struct TutorialPlayableTest : TutorHandlers {
  void StartedIn(std::string version) {
    PlayerPrefs.SetValue(tutorial::TutorialService::TutorStartedInAppVersionKey, std::move(version));
  }
  // Alpha 1 stands for a tip in full view and 0 for an invisible one. The value is compared
  // exactly, so any fade has to be over after the wait.
  void AssertTip(float alpha) {
    Load();
    Wait(2);
    ASSERT_EQ(Find<ui::log::NarrativeTipView>().CanvasGroup->Alpha, alpha);
  }
  void PlayAll() {
    CameraControl();
    for (const auto type : {ETutorialType::CollectPlank, ETutorialType::CollectOre, ETutorialType::CollectAxe,
                            ETutorialType::CollectRifle})
      CollectLoot(type);
    StartFly();
    Diary();
    Fly();
    AfterTutorial();
  }
  // The expected texts come from the quest base, not from literals, so new quest data doesn't
  // break the check. The base must hold at least one quest for front().
  void AfterTutorial() {
    Wait(4);
    AssertUiViewActive<ui::quests::DailyQuestView>();
    const auto& panel = Find<ui::quests::DailyQuestView>();
    const core::settings::DiaryQuestVo& first = _dailyQuestsBase.Data.Quests.front();
    ASSERT_EQ(panel.QuestIndex, first.Index);
    ASSERT_EQ(panel.Title->Text(), first.Title);
    ASSERT_EQ(panel.Desription->Text(), first.Description);
  }
};

TEST_F(TutorialPlayableTest, Tutorial) {
  PlayAll();
}

TEST_F(TutorialPlayableTest, Tutorial_DidNotExecuteLoad) {
  _executeLoad = false;
  PlayAll();
}

TEST_F(TutorialPlayableTest, DoNotStartTutorial_UpdateVersion) {
  // The stored 1.2.0 differs from the running 1.2.1, so the tip has to stay at alpha 0.
  StartedIn("1.2.0");
  _appVersionService.Version = {1, 2, 1};
  AssertTip(0);
}

TEST_F(TutorialPlayableTest, StartTutorial_SameVersion) {
  StartedIn("1.0.0");
  _appVersionService.Version = {1, 0, 0};
  AssertTip(1);
}

TEST_F(TutorialPlayableTest, DoNotStartTutorial_PrevVersionWithoutTutorKey) {
  // No starting version is stored here, only a tutorial record, and that alone must keep the tip
  // hidden.
  _tutorialPersistence.SaveTutorialInfo({"CameraControl", 0, true, {}});
  _appVersionService.Version = {1, 2, 1};
  AssertTip(0);
}

// Lessons for a longer course, which no new player gets yet.
struct LaterLessonsPlayableTest : TutorHandlers {
  // A fixture's constructor runs before the test body, so the flag is set before any load.
  LaterLessonsPlayableTest() { HasTutorial = false; }
  // Needs a loaded game, since it takes the first fuel slot of the world. The slot gets 20 planks
  // before the player goes to the balloon.
  void TakeOff() {
    const ecs::GameEntity& slot = *GameWorld().GetGroup(ecs::GameMatcher::FuelSlot()).First();
    Get<ecs::ActionContext>().CreateEntity().AddAddItemToFuelSlot(ObjectType::Plank, 20, slot.uid().Value,
                                                                  nullptr);
    GoToAndInteract(*game::GetBalloonHandle(GameWorld()), 6);
    Wait(5);
    SaveGame();
  }
  void SaveGame() {
    Get<ecs::ActionContext>().CreateEntity().isSaveGame(true);
    Wait(1);
  }
};

TEST_F(LaterLessonsPlayableTest, CraftAndPlaceWoodenFloor) {
  CraftAndPlace(ETutorialType::CraftAndPlaceWoodenFloor, ObjectType::WoodenFloor, {0, 0, -4});
}

TEST_F(LaterLessonsPlayableTest, CraftCoalInBonfire) {
  CraftAndPlace(ETutorialType::CraftAndPlaceBonfire, ObjectType::Bonfire, {2, 1, -2});
  CraftInStation(ETutorialType::CraftCoalInBonfire, ObjectType::Coal, ecs::StationType::Bonfire);
}

TEST_F(LaterLessonsPlayableTest, CraftRopeInWorkbench_DidNotExecuteLoad) {
  _executeLoad = false;
  CraftAndPlace(ETutorialType::CraftAndPlaceWorkbench, ObjectType::Workbench, {2, 1, -2});
  CraftInStation(ETutorialType::CraftRopeInWorkbench, ObjectType::Rope, ecs::StationType::Workbench);
}

TEST_F(LaterLessonsPlayableTest, HarvestResource) {
  RegularCraft(ETutorialType::CraftAxe, ObjectType::Axe);
  HarvestTree(ETutorialType::HarvestResource);
}

TEST_F(LaterLessonsPlayableTest, Land) {
  Load();
  TakeOff();
  TutorHandlers::Land();
  // isOnGround is read once and not polled, so the descent has to be over when this wait ends.
  Wait(10);
  ASSERT_TRUE(GameWorld().furnitureContainerEntity()->isOnGround());
}

TEST_F(LaterLessonsPlayableTest, DropContainer) {
  Load();
  ecs::GameEntity& crate = Get<game::items::IObjectFactory>().Create(ObjectType::DropContainer);
  crate.AddPosition(engine::Vector3{0, 0, -7});
  crate.AddRotation(engine::Quaternion());
  // Set after position and rotation, and before SaveGame runs the first frames, so the crate is
  // complete when the systems see it.
  crate.isInstantiate(true);
  SaveGame();
  TutorHandlers::DropContainer();
}

TEST_F(LaterLessonsPlayableTest, ShootAtFlyingBox) {
  Load();
  // The rifle is added before TakeOff, so it is already in the equipment when TakeOff saves the
  // game.
  Get<game::items::IContainerService>().AddItem(ObjectType::Rifle, 1, 1,
                                                GameWorld().equipmentEntity()->uid().Value);
  TakeOff();
  TutorHandlers::ShootAtFlyingBox();
}

TEST_F(LaterLessonsPlayableTest, DailyQuestDisplayed) {
  TutorHandlers::DailyQuestDisplayed();
}

}  // namespace scenarios
