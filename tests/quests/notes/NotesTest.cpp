/*
 * Runs the note systems in a small world and checks when notes are laid into an oasis, when they
 * get markers and when they go. A test creates an oasis together with a request to set up its
 * notes, changes the player's experience, runs frames and then reads the entity groups. Triggers
 * that do not hold yet leave a resolver waiting, and a change of experience wakes it through a
 * listener on the player. Requests and listeners take effect only while frames run, so what a test
 * expects depends on how many it has run.
 */
#include "core/settings/PlayerBase.h"
#include "core/storage/InMemoryPlayerPrefsManager.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/QuestMatcher.h"
#include "ecs/model/action/SetNotesMarkers.h"
#include "ecs/model/action/SetUpNotesInOasis.h"
#include "ecs/model/common/IdLong.h"
#include "ecs/model/game/Experience.h"
#include "ecs/model/game/Marked.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Note.h"
#include "ecs/model/game/NoteModel.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/mission/MissionModel.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "ecs/model/quest/QuestStatus.h"
#include "ecs/model/quest/StopQuest.h"
#include "engine/base/Assets.h"
#include "engine/base/Log.h"
#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/Templates.h"
#include "game/INoteModel.h"
#include "game/TutorialState.h"
#include "game/interaction/views/OasisView.h"
#include "game/items/destruction/DestroyChildsSystem.h"
#include "game/world/GameSignals.h"
#include "game/world/SmallWorld.h"
#include "game/world/start/ParentSystem.h"
#include "quests/AddSystems.h"
#include "quests/Sketches.h"
#include "quests/notes/AddNoteScripts.h"

namespace quests {
namespace {

using ecs::ActionMatcher;
using ecs::GameEntity;
using ecs::GameMatcher;
using engine::Vector3;

// Oases from the templates beside this test, and a player whose experience can grow.
struct NotesTest : game::world::SmallWorld {
  NotesTest() {
    engine::UseAssets("tests/quests/notes/assets");
    Scene.Instance<core::IPlayerPrefsManager>(Prefs);
    Scene.Instance(Lessons);
    Signals.Declare<signals::SignalLocationDespawned>();
    AddNoteSystems(Systems);
    Systems.Add<game::world::ParentSystem>();
    Systems.Add<game::items::DestroyChildsSystem>();
    AddNoteScripts(_scripts);
    _scripts.Add<game::interaction::OasisView>("OasisView");
    // Each name serves both as the name to show and as the template to build, so the placeholder
    // object is destroyed and the OasisView of the new one is handed back.
    for (const char* name : {"Oasis_near", "Oasis_far"})
      Show(name, [this, name](engine::scene::Object& place) -> game::interaction::LinkableView& {
        place.Destroy();
        return *_templates.Create(name).Get<game::interaction::OasisView>();
      });
    Begin();
    Player.isPlayer(true);
    // Every test starts from zero experience, until ReachLevel replaces it.
    Player.AddExperience(0);
  }
  // The path is set through a free function and not kept by the fixture, so it is set again here
  // and does not stay on this directory for later tests.
  ~NotesTest() override { engine::UseAssets(""); }

  // As when the oasis has just been set up.
  GameEntity& Oasis(const std::string& prefab) {
    // The request carries nothing but the uid, so the oasis must have one before the request is
    // made. Nothing is laid yet when this returns; that takes a frame.
    GameEntity& oasis = Game.CreateEntity();
    oasis.AddUid(Uids.Next());
    oasis.AddPrefab(prefab);
    oasis.AddName(prefab);
    // Far from the origin on purpose: a note expected at {2, 0, 3} can then only be placed
    // relative to its oasis, as the offset of 20 and -50 would show in world coordinates.
    oasis.AddPosition(Vector3{20, 0, -50});
    oasis.isInstantiate(true);
    Action.CreateEntity().AddSetUpNotesInOasis(oasis.uid().Value);
    return oasis;
  }
  void ReachLevel(int level) {
    // Sets the total instead of adding to it. The threshold is read from the settings, so the
    // tests speak of levels and need no change when the points do.
    Player.ReplaceExperience(Settings().Get<core::settings::PlayerBase>().GetExperienceByLevel(level));
  }
  // Notes already flagged as destroyed are still in this group until their entities are gone.
  std::vector<GameEntity*> Notes() { return Game.GetGroup(GameMatcher::Note()).ToVector(); }
  int Waiting() { return Game.GetGroup(GameMatcher::CreationTriggerResolver()).Count(); }
  // The first test still counts 1 after a further run, so the requests pile up here and the number
  // is the total of saves asked for.
  int Saves() { return Action.GetGroup(ActionMatcher::SaveGame()).Count(); }

  // Prefs and Lessons are registered in the constructor but changed later by the tests, and the
  // systems are expected to see those changes.
  core::InMemoryPlayerPrefsManager Prefs;
  game::TutorialState Lessons;
  GameEntity& Player = Game.CreateEntity();

 private:
  engine::scene::ScriptCatalog _scripts;
  // Must stay below _scripts, which it is built from. The scripts themselves are added later, in
  // the constructor, before a template is created.
  engine::scene::Templates _templates{World, _scripts, Scene};
};

// The trigger of Oasis_near fails at level 1 and holds at level 2. The change of experience
// reaches the listener at the end of one frame, and the note is laid in the next, hence the two
// single frames.
TEST_F(NotesTest, ANoteAppearsInItsPlaceWhenThePlayerHasComeFarEnough) {
  const GameEntity& oasis = Oasis("Oasis_near");
  ReachLevel(1);
  Run(0.2f);
  EXPECT_TRUE(Notes().empty());
  EXPECT_EQ(Waiting(), 1);
  ReachLevel(2);
  RunFrame();  // listeners are called at the end of the frame
  RunFrame();
  ASSERT_EQ(Notes().size(), 1u);
  EXPECT_EQ(Saves(), 1);

  // More time must bring neither a second note nor a second save.
  Run(0.2f);
  ASSERT_EQ(Notes().size(), 1u);
  const GameEntity& note = *Notes()[0];
  EXPECT_EQ(note.objectType().Value, ecs::ObjectType::Note);
  EXPECT_EQ(note.note().OasisName, "Oasis_near");
  EXPECT_EQ(note.noteModel().Value->MissionId(), 7);
  EXPECT_EQ(note.parent().Uid, oasis.uid().Value);
  EXPECT_TRUE(note.isCanBeInteracted());
  EXPECT_FALSE(note.isOnGround());
  EXPECT_TRUE(note.hasMarked());
  EXPECT_EQ(note.position().Value, (Vector3{2, 0, 3}));  // as seen from the oasis
  EXPECT_EQ(note.rotation().Value, engine::Quaternion::Euler(0, 90, 0));
  EXPECT_EQ(Waiting(), 0);
  EXPECT_EQ(Saves(), 1);
  // With nobody left waiting, the listener has to go too, or each change of experience would still
  // be handled for nothing.
  EXPECT_FALSE(Player.hasExperienceListener());
}

// When the level is there from the start, no listener is needed and a single frame is enough. The
// marker is looked for one frame later, so that one added late would be noticed.
TEST_F(NotesTest, ANoteAppearsAtOnceForAPlayerOfThatLevel) {
  ReachLevel(5);
  Lessons.IsTutorial = true;
  Oasis("Oasis_near");
  RunFrame();
  ASSERT_EQ(Notes().size(), 1u);
  EXPECT_EQ(Saves(), 1);
  RunFrame();
  EXPECT_FALSE(Notes()[0]->hasMarked()) << "the lessons show other things";
}

TEST_F(NotesTest, ItNeverComesBackOnceItsMissionHasBegun) {
  // The note belongs to mission 7. Mission 6 comes first to show that the search does not stop at
  // a mission that doesn't match.
  MissionSketch other(6), mission(7);
  for (MissionSketch* model : {&other, &mission}) {
    ecs::MissionEntity& begun = Contexts.mission().CreateEntity();
    begun.isMission(true);
    begun.AddMissionModel(model);
  }
  ReachLevel(5);
  Oasis("Oasis_near");
  Run(0.2f);
  EXPECT_TRUE(Notes().empty());
  EXPECT_EQ(Waiting(), 0);
}

// Oasis_far needs level 3, so level 2 is not enough. ElementsAre also fixes how often the triggers
// are asked: one answer for each level, and a repeated check would fail the test.
TEST_F(NotesTest, AllItsTriggersMustHold) {
  std::vector<std::string> told;
  const auto log = engine::OnLog([&](const engine::LogLine& line) { told.push_back(line.Text); });
  Oasis("Oasis_far");
  ReachLevel(2);
  Run(0.2f);
  EXPECT_TRUE(Notes().empty());
  ReachLevel(3);
  Run(0.2f);
  EXPECT_EQ(Notes().size(), 1u);
  EXPECT_THAT(told, testing::ElementsAre("[NoteCreationTriggerResolver] op: False",
                                         "[NoteCreationTriggerResolver] op: True"));
}

TEST_F(NotesTest, OneNoteOfAMissionIsEnough) {
  Oasis("Oasis_far");
  Oasis("Oasis_near");
  // Level 2 suits only Oasis_near. Its note must also end the waiting of Oasis_far, which would
  // otherwise lay a second one at level 5.
  ReachLevel(2);
  Run(0.2f);
  EXPECT_EQ(Waiting(), 0);
  ReachLevel(5);
  Run(0.2f);
  ASSERT_EQ(Notes().size(), 1u);
  EXPECT_EQ(Notes()[0]->note().OasisName, "Oasis_near");
}

// So it is after a restart, when he has not read it yet.
TEST_F(NotesTest, OneNoteOfAMissionIsEnoughWhenTwoPlacesAreReadyAtOnce) {
  ReachLevel(5);
  Oasis("Oasis_far");
  // At level 5 both places are ready in the same run, and the note expected to remain is that of
  // the place set up second.
  GameEntity& later = Oasis("Oasis_near");
  Run(0.2f);
  ASSERT_EQ(Notes().size(), 1u);
  EXPECT_EQ(Notes()[0]->note().OasisName, "Oasis_near");
  later.isDestroyed(true);
  Run(0.2f);
  Oasis("Oasis_near");
  Run(0.2f);
  EXPECT_EQ(Notes().size(), 1u) << "it has left with its oasis, and comes back with it";
}

// Places that have been destroyed must not be asked again.
TEST_F(NotesTest, NoNoteAppearsInAnOasisThatHasLeft) {
  GameEntity& oasis = Oasis("Oasis_near");
  RunFrame();
  EXPECT_TRUE(Player.hasExperienceListener());
  oasis.isDestroyed(true);
  // Level 1 would not bring the note anyway. It changes the experience while the oasis is leaving,
  // so the listener is called with a resolver whose place is gone.
  ReachLevel(1);
  RunFrame();
  EXPECT_EQ(Waiting(), 0);
  EXPECT_FALSE(Player.hasExperienceListener());
  ReachLevel(5);
  Run(0.2f);
  EXPECT_TRUE(Notes().empty());
}

TEST_F(NotesTest, NoNoteIsLaidIntoAnOasisThatIsLeaving) {
  GameEntity& oasis = Oasis("Oasis_near");
  RunFrame();
  // The trigger holds at the end of this frame and the note would be laid in the next. The oasis
  // is flagged in between, so the laying itself has to check for that.
  ReachLevel(2);
  RunFrame();
  oasis.isDestroyed(true);
  Run(0.2f);
  EXPECT_TRUE(Notes().empty());
  EXPECT_EQ(Saves(), 0);
}

TEST_F(NotesTest, ARequestForAnOasisWithoutNotesIsOver) {
  // The first request points to an entity that exists but has no notes, the second to a made-up
  // uid. Both must be consumed, or they would be looked at again in each frame.
  Player.AddUid(Uids.Next());
  Action.CreateEntity().AddSetUpNotesInOasis(Player.uid().Value);
  Action.CreateEntity().AddSetUpNotesInOasis(ecs::Uid(99));
  RunFrame();
  EXPECT_TRUE(Action.GetGroup(ActionMatcher::SetUpNotesInOasis()).IsEmpty());
}

// The counter starts at 4. The tutorial oasis leaves without a signal, so the first real one makes
// it 5, both in the signal and in the preferences.
TEST_F(NotesTest, NotesAndQuestsOfAnOasisEndWithIt) {
  Prefs.SetValue("OasisDespawnCounterKey", 4);
  std::vector<std::string> told;
  const auto listening =
      Signals.On<signals::SignalLocationDespawned>([&](const signals::SignalLocationDespawned& gone) {
        told.push_back(gone.LocationName + " " + std::to_string(gone.Counter));
      });
  const auto oasis = [&](std::string name) -> GameEntity& {
    GameEntity& entity = Game.CreateEntity();
    entity.AddName(std::move(name));
    entity.isOasis(true);
    return entity;
  };
  GameEntity& tutorial = oasis("OasisTutorial");
  GameEntity& first = oasis("Oasis_first");

  // The quest entities hold pointers to these sketches, so both must live while frames run. They
  // get the ids 70 and 71, and only 70 belongs to the oasis that leaves.
  QuestSketch here("Oasis_first"), elsewhere("Oasis_second");
  std::int64_t id = 70;
  for (QuestSketch* quest : {&here, &elsewhere}) {
    ecs::QuestEntity& entity = Contexts.quest().CreateEntity();
    entity.isQuest(true);
    entity.AddQuestBuilder(quest);
    entity.AddIdLong(id++);
  }
  Game.CreateEntity().AddNote("Oasis_first");
  Game.CreateEntity().AddNote("Oasis_second");

  tutorial.isDestroyed(true);
  RunFrame();
  EXPECT_TRUE(told.empty());
  first.isDestroyed(true);
  RunFrame();
  EXPECT_EQ(told, std::vector<std::string>{"Oasis_first 5"});
  EXPECT_EQ(Prefs.GetValue<int>("OasisDespawnCounterKey"), 5);

  const auto stops = Contexts.quest().GetGroup(ecs::QuestMatcher::StopQuest());
  ASSERT_EQ(stops.Count(), 1);
  EXPECT_EQ(stops.First()->stopQuest().QuestId, 70);
  RunFrame();
  // Notes that are flagged but not yet removed are left out, so only the one of the other oasis
  // counts.
  const auto notes = Game.GetGroup(GameMatcher::AllOf(GameMatcher::Note()).NoneOf(GameMatcher::Destroyed()));
  ASSERT_EQ(notes.Count(), 1);
  EXPECT_EQ(notes.First()->note().OasisName, "Oasis_second");
}

// Two notes of one oasis, of which one already has a marker. Its type, Exclamation, differs from
// the Distance that the system adds, so an overwritten marker would be noticed.
struct MarkersOfNotesTest : NotesTest {
  MarkersOfNotesTest() {
    Marked.AddNote("Oasis_near");
    Marked.AddMarked(ecs::MarkerInfo{.Type = ecs::EMarkerType::Exclamation});
    Unmarked.AddNote("Oasis_near");
  }
  // All wishes are put into the same frame, so contrary ones meet there. Each call also checks
  // that the requests were consumed.
  void Ask(std::initializer_list<bool> wishes) {
    for (const bool marked : wishes) Action.CreateEntity().AddSetNotesMarkers(marked);
    RunFrame();
    EXPECT_TRUE(Action.GetGroup(ActionMatcher::SetNotesMarkers()).IsEmpty());
  }
  GameEntity& Marked = Game.CreateEntity();
  GameEntity& Unmarked = Game.CreateEntity();
};

TEST_F(MarkersOfNotesTest, AreShownAndHidden) {
  Ask({true});
  EXPECT_EQ(Marked.marked().Info.Type, ecs::EMarkerType::Exclamation);  // left as it is
  ASSERT_TRUE(Unmarked.hasMarked());
  EXPECT_EQ(Unmarked.marked().Info.Type, ecs::EMarkerType::Distance);
  // Hiding has to work during the lessons too, and two contrary wishes in one frame must end with
  // no markers.
  Lessons.IsTutorial = true;
  Ask({true, false});
  EXPECT_FALSE(Marked.hasMarked());
  EXPECT_FALSE(Unmarked.hasMarked());
}

// A quest that was left behind in another oasis must not hide a letter.
TEST_F(MarkersOfNotesTest, AreNotAddedWhereAQuestRuns) {
  QuestSketch there("Oasis_near");
  ecs::QuestEntity& quest = Contexts.quest().CreateEntity();
  quest.isQuest(true);
  quest.AddQuestBuilder(&there);
  quest.AddQuestStatus(ecs::EQuestStatus::Running);
  GameEntity& far = Game.CreateEntity();
  far.AddNote("Oasis_far");
  GameEntity& goal = Game.CreateEntity();
  goal.AddNote("Oasis_near");
  // The QuestId ties this marker to a quest, which sets it apart from the plain marker of a note.
  goal.AddMarked(ecs::MarkerInfo{.QuestId = 7});
  Ask({true});
  EXPECT_TRUE(far.hasMarked());
  EXPECT_TRUE(Marked.hasMarked());
  EXPECT_FALSE(Unmarked.hasMarked());
  // While the quest runs in Oasis_near, hiding reaches the plain markers there, but neither the
  // note in Oasis_far nor the marker that belongs to a quest.
  Ask({false});
  EXPECT_FALSE(Marked.hasMarked());
  EXPECT_FALSE(Unmarked.hasMarked());
  EXPECT_TRUE(far.hasMarked());
  EXPECT_TRUE(goal.hasMarked()) << "a quest leads to it";
}

}  // namespace
}  // namespace quests
