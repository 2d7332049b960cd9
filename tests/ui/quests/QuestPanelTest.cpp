/*
 * Checks the panel that shows the current quest, ticks it off and moves on to the next, and the
 * congratulations for points of the diary. Tests add quest entities, hand them to the panel with
 * Show, Complete and Hide, and let time run to see where its animations stand. A tick takes time,
 * so whatever is asked of the panel meanwhile has to wait without getting lost. Most of the state
 * sits in QuestPanelTest, while the diary test binds its own scene on the plain UiFixture.
 */
#include "ecs/model/common/IdLong.h"
#include "ecs/model/quest/Progress.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "ecs/model/quest/QuestStatus.h"
#include "quests/DiarySignals.h"
#include "quests/MissionSignals.h"
#include "quests/Sketches.h"
#include "ui/UiFixture.h"
#include "ui/framework/QueueHelper.h"
#include "ui/framework/WindowBase.h"
#include "ui/quests/QuestViewController.h"
#include "ui/quests/QuestsCongratulationsViewController.h"

namespace ui::quests {
namespace {

// Shared by the fixture and the diary test; both call it before Scene.Start.
void BindPanel(UiFixture& test) {
  test.Signals.Declare<signals::SignalShowQuest>();
  test.Signals.Declare<signals::SignalTickOffQuest>();
  BindUiView<QuestViewController, QuestView>(test.Scene, test.Canvas)
      .As<QuestViewController, engine::compose::IInitializable>();
}

struct QuestPanelTest : UiFixture {
  struct Quest : ::quests::QuestSketch {
    using QuestSketch::QuestSketch;
    // Returns the text given to the constructor, so the panel shows just what the test wrote.
    std::string Description() const override { return Location; }
  };

  QuestPanelTest() { View.Show(); }
  // The entity keeps the address of the quest, so pass one that outlives its use, such as the
  // fixture's own members. Ids count up from 1, which keeps two entities of the same quest apart.
  ecs::QuestEntity& Add(Quest& quest, ecs::QuestProgress progress = {}) {
    ecs::QuestEntity& entity = Quests.CreateEntity();
    entity.isQuest(true);
    entity.AddIdLong(++_lastId);
    entity.AddQuestStatus(ecs::EQuestStatus::Running);
    entity.AddQuestBuilder(&quest);
    entity.AddProgress(progress);
    return entity;
  }
  // The text on the panel; empty when it is folded away.
  std::string Shown() { return View.Root->IsActive() ? View.DescriptionText->Text() : ""; }

  void End(ecs::QuestEntity& quest) {
    quest.ReplaceQuestStatus(ecs::EQuestStatus::Completed);
    // The panel is told by hand; changing the status alone starts no tick.
    Panel.Complete(quest);
  }

  ecs::QuestContext Quests;
  Quest Trunk{"Open the trunk"}, Flint{"Find a flint"}, Kiln{"Fly to the kiln"};
  // Members are initialised in the order of their declaration: MakePanel binds and starts the
  // scene here, and View can be fetched from it only after that. _lastId comes later still, so
  // MakePanel must not add quests.
  QuestViewController& Panel = MakePanel();
  QuestView& View = Scene.Get<QuestView>();

 private:
  QuestViewController& MakePanel() {
    BindPanel(*this);
    Scene.Start();
    return Scene.Get<QuestViewController>();
  }

  std::int64_t _lastId = 0;
};

TEST_F(QuestPanelTest, ShowsWhatIsToBeDoneAndHowFarItIs) {
  EXPECT_EQ(Shown(), "");
  ecs::QuestEntity& flint = Add(Flint);
  Panel.Show(flint);
  Run(0.4f);
  Panel.Show(flint);
  EXPECT_EQ(Shown(), "Find a flint");
  EXPECT_FLOAT_EQ(View.CanvasGroup->Alpha, 1) << "it does not unfold again";
  EXPECT_FALSE(View.Slider->IsActive());

  // Panel.Complete is not called here, so no tick delays the next quest and its 3 of 10 show at
  // once as 0.3 of the bar.
  flint.ReplaceQuestStatus(ecs::EQuestStatus::Completed);
  ecs::QuestEntity& kiln = Add(Kiln, {3, 10});
  Panel.Show(kiln);
  EXPECT_TRUE(View.Slider->IsActive());
  EXPECT_FLOAT_EQ(View.ImageProgress->Amount, 0.3f);
  EXPECT_EQ(View.TextProgress->Text(), "3/10");
  // The panel follows the progress of the shown quest without another Show.
  ecs::TellProgress(kiln, {10, 10});
  EXPECT_EQ(View.TextProgress->Text(), "10/10");

  kiln.isDestroyed(true);
  Panel.Hide();
  Run(0.4f);
  EXPECT_EQ(Shown(), "");
}

TEST_F(QuestPanelTest, TicksOneQuestOffBeforeItShowsTheNext) {
  ecs::QuestEntity& flint = Add(Flint, {0, 1});
  Panel.Show(flint);
  Run(0.4f);
  End(flint);
  EXPECT_FALSE(View.Slider->IsActive());  // a tick beside 0/1 would make no sense
  ecs::QuestEntity& kiln = Add(Kiln, {0, 10});
  Panel.Show(kiln);
  // The next quest was asked for at once, yet 1.4 seconds after the end the old one still stands
  // there with its tick. By 2.2 seconds the panel has changed over.
  Run(1.4f);
  EXPECT_EQ(Shown(), "Find a flint");
  EXPECT_TRUE(View.CheckBox->Owner().IsActive());
  EXPECT_FALSE(View.Slider->IsActive());
  Run(0.8f);
  EXPECT_EQ(Shown(), "Fly to the kiln");
  EXPECT_FALSE(View.CheckBox->Owner().IsActive());
  EXPECT_TRUE(View.Slider->IsActive());

  kiln.isDestroyed(true);
  Panel.Hide();  // and it stays hidden
  Run(2);
  EXPECT_EQ(Shown(), "");
}

// The player opens a trunk and takes all that is in it. Each time the panel is at another point of its tick.
TEST_F(QuestPanelTest, TheNextQuestIsShownHoweverSoonTheOneBeforeWasDone) {
  // Going by the times in the test above, 0.5 ends the second quest while the first is still being
  // ticked off, and 1.6 and 2.0 fall between the last sure sight of the tick and the new quest.
  // The rounds share one panel, so the later ones begin with the kiln still on it.
  for (const float pause : {0.5f, 1.6f, 2.0f}) {
    SCOPED_TRACE(pause);
    ecs::QuestEntity& trunk = Add(Trunk);
    Panel.Show(trunk);
    Run(0.4f);
    End(trunk);
    ecs::QuestEntity& flint = Add(Flint);
    Panel.Show(flint);
    Run(pause);
    End(flint);
    Panel.Show(Add(Kiln));
    Run(2.5f);
    EXPECT_EQ(Shown(), "Fly to the kiln");
  }
}

TEST_F(QuestPanelTest, TheLastTickCanBeSeenThoughTheQuestIsGone) {
  ecs::QuestEntity& flint = Add(Flint);
  Panel.Show(flint);
  Run(0.4f);
  End(flint);
  // Hide comes during the tick and has to wait for it: the text is still there after 1.4 seconds
  // and gone after 2.4.
  Panel.Hide();
  // From here on the panel has to manage without the quest, as the rest of the tick plays after it
  // is gone.
  flint.isDestroyed(true);
  Run(1.4f);
  EXPECT_EQ(Shown(), "Find a flint");
  Run(1);
  EXPECT_EQ(Shown(), "");
}

// Two missions are under way.
TEST_F(QuestPanelTest, WhatHappensToAnotherQuestLeavesTheShownOneAlone) {
  ecs::QuestEntity& flint = Add(Flint);
  ecs::QuestEntity& kiln = Add(Kiln);
  Panel.Show(flint);
  // Replaces the flint though that quest is still running: the last one shown holds the panel.
  Panel.Show(kiln);
  Run(0.4f);
  // Completes a quest that is not on the panel, which must neither tick the kiln nor fold it away.
  End(flint);
  Run(0.2f);
  EXPECT_EQ(Shown(), "Fly to the kiln");
  EXPECT_FALSE(View.CheckBox->Owner().IsActive());
  EXPECT_FLOAT_EQ(View.CanvasGroup->Alpha, 1);
}

struct Station : Window<"Station"> {
  void AddControllers() override { AddController<QuestViewController>(); }
};

// Uses the plain fixture because QuestPanelTest starts its scene while it is being built, too
// early for the further bindings made here.
TEST_F(UiFixture, PointsOfTheDiaryAreToldOneAfterTheOther) {
  Signals.Declare<signals::SignalDiaryQuestCompleted>();
  Scene.Fresh<ui::QueueHelper>().As<ui::IQueueHelper>();
  BindUiView<QuestsCongratulationsViewController, QuestsCongratulationsView>(Scene, Canvas)
      .As<QuestsCongratulationsViewController, engine::compose::IInitializable,
          engine::compose::IDisposable>();
  BindPanel(*this);
  Scene.Single<Station>().As<Station, IWindow>();
  Scene.Start();
  const auto& view = Scene.Get<QuestsCongratulationsView>();
  EXPECT_FLOAT_EQ(view.CanvasGroup->Alpha, 0);
  Signals.Fire(signals::SignalDiaryQuestCompleted{.RewardPoints = 15});
  // Fired straight after the first, so it has to queue: +15 is up at 1 second and gone at 3.6, and
  // +20 is up at 4.6.
  Signals.Fire(signals::SignalDiaryQuestCompleted{.RewardPoints = 20});
  Run(1);
  EXPECT_EQ(view.TextCongratulation->Text(), "YOU HAVE RECEIVED 15 POINTS\n FOR COMPLETING FOR QUEST !!!");
  EXPECT_EQ(view.TextQuantity->Text(), "+15");
  EXPECT_FLOAT_EQ(view.CanvasGroup->Alpha, 1);
  Run(2.6f);
  EXPECT_FLOAT_EQ(view.CanvasGroup->Alpha, 0);
  Run(1);
  EXPECT_EQ(view.TextQuantity->Text(), "+20");
  EXPECT_FLOAT_EQ(view.CanvasGroup->Alpha, 1);

  // A task is often done in a window, such as that of a station.
  Open(signals::SignalOpenWindow::Build<Station>());
  // Station shows the quest panel on the same canvas, and the congratulations must remain the last
  // child even so.
  EXPECT_EQ(Canvas.Children().back(), &view.Owner()) << "it lies on top";
  Frame();
  EXPECT_GT(view.Owner().Position().Y, 540 - 10) << "above the sheets";
}

}  // namespace
}  // namespace ui::quests
