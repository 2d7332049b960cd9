/*
 * Takes objects and scripts through their life in a world and checks order, references, poses,
 * searches and scenes. Diary writes each call it gets, with its owner's name, into a list that
 * belongs to the fixture, so an order of calls becomes a list of lines. Told hands out that list
 * and empties it, so each expectation covers what happened since the last one. Time passes only
 * where a test calls Update or EndFrame.
 */
#include "engine/scene/World.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "engine/base/Errors.h"

namespace engine::scene {
namespace {

using testing::ElementsAre;

struct Diary : Script {
  explicit Diary(std::vector<std::string>& lines) : Lines(lines) {}
  void Write(std::string what) { Lines.push_back(Owner().Name() + " " + what); }
  void OnCreated() override { Write("created"); }
  void OnEnabled() override { Write("enabled"); }
  void OnStart() override { Write("started"); }
  void OnUpdate() override { Write("updated"); }
  void OnDisabled() override { Write("disabled"); }
  void OnDestroyed() override { Write("destroyed"); }
  std::vector<std::string>& Lines;
};

struct WorldTest : testing::Test {
  std::vector<std::string> Lines;  // outlives the world, whose scripts write to the very end
  scene::World World;
  // Empties the vector but leaves it in place, so the references held by the diaries stay valid.
  std::vector<std::string> Told() { return std::exchange(Lines, {}); }
};

TEST_F(WorldTest, ScriptsHearOfTheirLifeInOrder) {
  Object& tent = World.Create("tent");
  tent.Add<Diary>(Lines);
  // Both calls come from within Add. The start waits for the first Update.
  EXPECT_THAT(Told(), ElementsAre("tent created", "tent enabled"));
  World.Update();
  World.Update();
  // The start comes once, right before the first update; the second Update brings only an update.
  EXPECT_THAT(Told(), ElementsAre("tent started", "tent updated", "tent updated"));
  tent.SetActive(false);
  World.Update();
  tent.SetActive(true);
  tent.Destroy();
  World.Update();
  // The Update during the pause wrote nothing, and becoming active again doesn't repeat the start.
  // An active object is disabled before it is destroyed.
  EXPECT_THAT(Told(), ElementsAre("tent disabled", "tent enabled", "tent disabled", "tent destroyed"));
}

TEST_F(WorldTest, ScriptsOfAnAssemblyAreCreatedTogetherAndStartOnlyWhenActive) {
  Object& tent = World.Create("tent");
  {
    // While the assembly lives, added scripts aren't told of their creation. The end of the block
    // tells them all, when the whole tree stands.
    scene::World::Assembly assembly(World);
    tent.Add<Diary>(Lines);
    World.Create("pole", &tent).Add<Diary>(Lines);
    EXPECT_TRUE(Lines.empty());
    // Switched off before the assembly ends, so both scripts are created but not enabled; the pole
    // is inactive through its parent.
    tent.SetActive(false);
  }
  World.Update();
  EXPECT_THAT(Told(), ElementsAre("tent created", "pole created"));
  tent.SetActive(true);
  World.Update();
  // Each stage passes through all scripts before the next begins: both have started before either
  // is updated.
  EXPECT_THAT(Told(), ElementsAre("tent enabled", "pole enabled", "tent started", "pole started",
                                  "tent updated", "pole updated"));
}

TEST_F(WorldTest, ADestroyedObjectReadsAsMissingWithAllBelowIt) {
  Object& tent = World.Create("tent");
  Object& pole = World.Create("pole", &tent);
  // Taken now, since the pole must not be touched once it is destroyed.
  const int id = pole.Id();
  Ref<Object> remembered = pole;
  Ref<Diary> diary = pole.Add<Diary>(Lines);
  tent.Destroy();
  // References read as empty at once, before the frame ends, and must still do so after it.
  EXPECT_FALSE(remembered || diary);
  EXPECT_EQ(World.FindById(id), nullptr);
  World.EndFrame();
  EXPECT_FALSE(remembered || diary);
  // A new object gets a higher id, so an old id can't lead to a newer object by mistake.
  EXPECT_GT(World.Create("new").Id(), id);
}

TEST_F(WorldTest, AnErrorInOneScriptLeavesTheOthersRunning) {
  struct Broken : Script {
    void OnUpdate() override { throw Error("broken"); }
  };
  // Created first, so that its error comes before the diary's turn.
  World.Create("a").Add<Broken>();
  World.Create("b").Add<Diary>(Lines);
  // Throws away the lines about creation, which aren't the matter here.
  Told();
  World.Update();
  EXPECT_THAT(Told(), ElementsAre("b started", "b updated"));
}

TEST_F(WorldTest, PosesFollowTheParentAndSurviveAChangeOfParent) {
  Object& balloon = World.Create("balloon");
  balloon.SetPosition({0, 10, 0});
  balloon.SetRotation(Quaternion::Euler(0, 90, 0));
  Object& crate = World.Create("crate", &balloon);
  crate.SetLocalPosition({0, 0, 2});
  // The balloon's quarter turn about Y takes the crate's (0, 0, 2) to (2, 0, 0); adding (0, 10, 0)
  // gives (2, 10, 0).
  EXPECT_LT(Distance(crate.Position(), {2, 10, 0}), 0.0001f);
  const Quaternion tilted = Quaternion::Euler(90, 0, 0);  // about the balloon's own axis
  crate.SetLocalRotation(tilted);
  // The tilt applies first and points forward down, and the balloon's turn about Y leaves that
  // alone. In the other order forward would end at (1, 0, 0).
  EXPECT_LT(Distance(crate.Forward(), {0, -1, 0}), 0.0001f);
  crate.SetRotation(tilted);
  // SetRotation means the world's axes, so the parent's turn has to be taken out of the local
  // rotation.
  EXPECT_LT(Angle(crate.Rotation(), tilted), 0.1f);

  // Without a second argument the pose in the world is kept.
  crate.SetParent(nullptr);
  EXPECT_LT(Distance(crate.Position(), {2, 10, 0}), 0.0001f);
  crate.SetParent(&balloon, Keep::LocalPose);
  // Here the local numbers are kept instead: (2, 10, 0) now counts from the turned balloon, and
  // the crate jumps to (0, 20, -2) in the world.
  EXPECT_LT(Distance(crate.LocalPosition(), {2, 10, 0}), 0.0001f);
  // The crate hangs below the balloon, so this would close a circle.
  EXPECT_THROW(balloon.SetParent(&crate), ArgumentError);
}

TEST_F(WorldTest, WatchersLearnOfEachMoveOnce) {
  Object& balloon = World.Create("balloon");
  Object& crate = World.Create("crate", &balloon);
  std::vector<Object*> moved;
  World.WatchPose(crate);
  World.TakeMoved(moved);
  // A newly watched object is reported once without having moved, so a watcher gets its first pose
  // the same way as later ones.
  EXPECT_THAT(moved, ElementsAre(&crate));
  World.TakeMoved(moved);
  EXPECT_TRUE(moved.empty());
  balloon.SetPosition({1, 0, 0});
  // Reading the pose between two moves must not use up the report, and two moves before TakeMoved
  // still give one entry. A move of the parent counts as a move of the crate.
  EXPECT_EQ(crate.Position().X, 1);
  balloon.SetPosition({2, 0, 0});
  World.TakeMoved(moved);
  EXPECT_THAT(moved, ElementsAre(&crate));
  EXPECT_EQ(crate.Position().X, 2);
}

TEST_F(WorldTest, FindsByNamePathAndInterface) {
  // Not a Script itself, so the search has to look at what a script also derives from.
  struct IWarm {
    virtual ~IWarm() = default;
  };
  struct Fire : Script, IWarm {};
  Object& camp = World.Create("camp");
  Object& tent = World.Create("tent", &camp);
  Object& lamp = World.Create("lamp", &tent);
  Fire& fire = lamp.Add<Fire>();
  EXPECT_EQ(camp.Find("lamp"), &lamp);
  EXPECT_EQ(World.Find("camp/tent/lamp"), &lamp);
  // A path names every step, while Find on an object looks at any depth below it.
  EXPECT_EQ(World.Find("camp/lamp"), nullptr);
  EXPECT_EQ(World.FindFirst<IWarm>(), &fire);
  tent.SetActive(false);
  // The world's search passes over the lamp, inactive through its tent. The object's own Find
  // still sees it, as does GetBelow unless asked for active ones.
  EXPECT_EQ(World.Find("lamp"), nullptr);
  EXPECT_EQ(camp.Find("lamp"), &lamp);
  EXPECT_TRUE(camp.GetBelow<IWarm>(Search::Active).empty());
  EXPECT_THAT(camp.GetBelow<IWarm>(), ElementsAre(&fire));
}

TEST_F(WorldTest, AClosedSceneTakesItsObjectsAndLeavesWhatIsKept) {
  Scene& map = World.OpenScene("Map_1");
  World.SetActiveScene(map);
  // New objects go to the active scene, so both of these belong to the map until Keep takes the
  // music out.
  Object& dune = World.Create("dune");
  Object& music = World.Create("music");
  World.Keep(music);
  Ref<Object> lostDune = dune, keptMusic = music;
  World.CloseScene(map);
  EXPECT_FALSE(lostDune);
  EXPECT_TRUE(keptMusic);
  EXPECT_EQ(World.FindScene("Map_1"), nullptr);
  // The closed scene was the active one; creating must still find a scene to put things in.
  World.Create("new");
}

}  // namespace
}  // namespace engine::scene
