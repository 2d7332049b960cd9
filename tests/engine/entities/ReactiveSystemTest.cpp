/*
 * Checks how reactive systems collect changed entities between runs and how groups of systems pass
 * their calls on. Diary is the system under test: a change puts a beast in its collection, Execute
 * filters what was collected and hands it to React, and Run returns what React wrote down. Then
 * lets a test act in the middle of a run. A collected beast is held until the run is over, so its
 * memory is not given to a new one before that.
 */
#include <gtest/gtest.h>

#include <functional>

#include "Farm.h"
#include "engine/entities/ReactiveSystem.h"
#include "engine/entities/SystemGroup.h"

namespace engine::entities::farm {
namespace {

// Writes down the entities it is given: "0 1x " for a living one and a destroyed one.
class Diary : public ReactiveSystem<Beast> {
 public:
  Diary(Farm& farm, std::initializer_list<Trigger> triggers) : ReactiveSystem(farm, triggers) {}

  // The text is emptied first, so a result tells of one run alone.
  std::string Run() {
    Text.clear();
    Execute();
    return Text;
  }
  std::string Text;
  std::function<void(Beast&)> Then = [](Beast&) {};

 protected:
  // Asked when the system runs and not when the change happens, so a beast fed in between is
  // passed over.
  bool Filter(Beast& beast) override { return !beast.isFed(); }
  void React(EntitySpan<Beast> beasts) override {
    for (Beast& beast : beasts) {
      Text += std::to_string(beast.CreationIndex()) + (beast.IsEnabled() ? " " : "x ");
      Then(beast);
    }
  }
};

TEST(ReactiveSystem, GetsEachChangedEntityOnceInOrderOfItsFirstChange) {
  Farm farm;
  Beast& first = farm.Born(1);
  Diary added(farm, {AllOf(Health).Added()});
  Diary removed(farm, {AllOf(Health).Removed()});
  EXPECT_EQ(added.Run(), "");  // it was there before
  // Beast 1 changes twice, by its birth and by the replacement, but is listed once. It stands
  // before beast 0 because its first change came earlier.
  farm.Born(1).ReplaceHealth(2);
  first.ReplaceHealth(3);
  EXPECT_EQ(added.Run(), "1 0 ");
  EXPECT_EQ(removed.Run(), "1 0 ");  // a replacement counts as both
  EXPECT_EQ(added.Run() + removed.Run(), "");

  first.ReplaceHealth(4);
  first.isFed(true);
  EXPECT_EQ(added.Run(), "");  // filtered as it is by now
}

TEST(ReactiveSystem, CountsWhatChangesDuringARunForTheNext) {
  Farm farm;
  Diary diary(farm, {AllOf(Health).Added()});
  farm.Born(1);
  farm.Born(2);
  diary.Then = [&](Beast& beast) {
    // The change happens while beast 0 is being handled, so it goes to the next collection: the
    // first run gives 0 1 and the second only 0.
    if (beast.CreationIndex() == 0) beast.ReplaceHealth(5);
  };
  EXPECT_EQ(diary.Run(), "0 1 ");
  EXPECT_EQ(diary.Run(), "0 ");
}

TEST(ReactiveSystem, KeepsADestroyedEntityUntilItHasRun) {
  Farm farm;
  Diary diary(farm, {AllOf(Health).Removed()});
  Beast& beast = farm.Born(1);
  beast.Destroy();
  // The diary still holds the destroyed beast, so a new one must get other memory. The same is
  // true within the run; after it the memory is free and used at once.
  EXPECT_NE(&farm.CreateEntity(), &beast);
  diary.Then = [&](Beast&) { EXPECT_NE(&farm.CreateEntity(), &beast); };
  EXPECT_EQ(diary.Run(), "0x ");
  EXPECT_EQ(&farm.CreateEntity(), &beast);
}

TEST(ReactiveSystem, ReleasesItsEntitiesWhenItsRunFails) {
  Farm farm;
  Diary diary(farm, {AllOf(Health).Added()});
  Beast& beast = farm.Born(1);
  diary.Then = [](Beast&) { throw Error("no"); };
  EXPECT_THROW(diary.Execute(), Error);
  // The one holder left is not the diary, which has let go although React threw. What the failed
  // run had collected is not handed over a second time.
  EXPECT_EQ(beast.HolderCount(), 1);
  diary.Then = [](Beast&) {};
  EXPECT_EQ(diary.Run(), "");
  beast.ReplaceHealth(2);
  EXPECT_EQ(diary.Run(), "0 ");
}

// An entity that is being destroyed passes through no group that refuses one of its kinds.
TEST(ReactiveSystem, HearsOfNoEntryByDestruction) {
  Farm farm;
  const Matcher living = AllOf(Health).NoneOf(Dead);
  Diary diary(farm, {living.Added(), living.Removed()});
  Beast& beast = farm.CreateEntity();
  // Dead is set before Health is added, so the beast never matches. If destruction took Dead away
  // first and told the groups, it would match for a moment and be collected.
  beast.isDead(true);
  beast.AddHealth(1);
  beast.Destroy();
  EXPECT_EQ(diary.Run(), "");
}

TEST(ReactiveSystem, MayOutliveItsContext) {
  auto farm = std::make_unique<Farm>();
  Diary diary(*farm, {AllOf(Health).Added()});
  farm->Born(1);
  farm.reset();
  EXPECT_EQ(diary.Run(), "");
}

// The steps share one log by reference, so the order of calls shows across systems and groups.
struct Step : IInitializeSystem, IExecuteSystem, ICleanupSystem {
  Step(std::string& log, std::string name) : Log(log), Name(std::move(name)) {}
  void Initialize() override { Log += "init " + Name + ", "; }
  void Execute() override { Log += "run " + Name + ", "; }
  void Cleanup() override { Log += "clean " + Name + ", "; }
  std::string& Log;
  std::string Name;
};

TEST(SystemGroup, RunsItsMembersInOrderAndAGroupAsOneOfThem) {
  std::string log;
  Step a(log, "a"), b(log, "b"), c(log, "c");
  SystemGroup inner("inner"), outer("outer");
  outer.Add(a);
  inner.Add(b);
  outer.Add(inner);
  outer.Add(c);
  outer.Initialize();
  outer.Execute();
  outer.Cleanup();
  EXPECT_EQ(log, "init a, init b, init c, run a, run b, run c, clean a, clean b, clean c, ");
}

TEST(SystemGroup, StopsEmptiesAndRestartsCollectionInGroupsWithin) {
  Farm farm;
  Diary diary(farm, {AllOf(Health).Added()});
  SystemGroup inner("inner"), outer("outer");
  inner.Add(diary);
  outer.Add(inner);
  farm.Born(1);
  // The call reaches the diary through the inner group. Beast 0 was collected before and is still
  // handed over; beast 1 is born while collection rests and is missed.
  outer.Deactivate();
  farm.Born(2);
  EXPECT_EQ(diary.Run(), "0 ");
  outer.Activate();
  Beast& cleared = farm.Born(3);
  // Clear drops what was collected, here beast 2, but collection goes on. Beast 2 is therefore
  // listed again after its next change, behind beast 3, which was born before that.
  outer.Clear();
  EXPECT_EQ(diary.Run(), "");
  farm.Born(4);
  cleared.ReplaceHealth(5);
  EXPECT_EQ(diary.Run(), "3 2 ");
}

}  // namespace
}  // namespace engine::entities::farm
