/*
 * Checks that worlds saved by older versions are brought up to date, and that patches run in order
 * and leave a current world alone. The fixture registers the real patches with their versions. A
 * test builds a world, sets the version last patched in the settings, and lets PersistencePatcher
 * run whatever is newer. Counted patches show what happens when one of them fails.
 */
#include "persistence/state/patches/Patches.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Experience.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/Weapon.h"
#include "game/building/constructors/BalloonConstructor.h"
#include "persistence/state/StateFixture.h"
#include "persistence/state/patches/PersistencePatcher.h"

namespace persistence {
namespace {

using ecs::GameMatcher;

struct PatchesTest : StateFixture {
  PatchesTest() {
    Services.Instance<core::IPlayerPrefsManager>(Prefs);
    Services.Single<game::building::BalloonConstructor>();
    Services.Single<MakeBalloonAsFuelBurner>(std::string_view("1.15.0")).As<IPersistencePatch>();
    Services.Single<ReplaceHealthWithDurabilityForResources>(std::string_view("1.17.0"))
        .As<IPersistencePatch>();
    Services.Single<CreateEquipment>(std::string_view("1.17.0")).As<IPersistencePatch>();
    Services.Single<CreateWeapons>(std::string_view("1.17.0")).As<IPersistencePatch>();
    Services.Single<AddPlayerExperience>(std::string_view("1.20.0")).As<IPersistencePatch>();
    Services.Single<PersistencePatcher>();
  }
  void Patch(std::string_view last) {
    // With an empty version the key is not touched, so the first call of a test finds none, as in
    // a world that was never patched.
    if (!last.empty()) Prefs.SetValue(PersistencePatcher::AppVersionPatchKey, std::string(last));
    Services.Get<PersistencePatcher>().ApplyAllPatches();
    // The highest version among the patches is noted even when they found nothing to change.
    EXPECT_EQ(Prefs.GetValue<std::string>(PersistencePatcher::AppVersionPatchKey), "1.20.0");
  }
  // As the first version knew it.
  void MakeOldWorld() {
    Read(R"({"Player":{"Uid":{"_value":1},"Health":50},"Camera":{"Uid":{"_value":2}},
             "FurnitureContainer":{"Uid":{"_value":3}},"Inventory":{"Uid":{"_value":4},"Capacity":10},
             "Stations":[{"Uid":{"_value":10},"ObjectType":14,"Station":8}]})");
    ecs::GameEntity& tree = Game.CreateEntity();
    tree.AddUid(ecs::Uid(11));
    tree.isResource(true);
    tree.AddHealth(30.0f);
    ecs::GameEntity& rifle = Game.CreateEntity();
    rifle.AddUid(ecs::Uid(12));
    rifle.AddObjectType(ecs::ObjectType::Rifle);
  }
};

TEST_F(PatchesTest, AnOldWorldGetsWhatItLacks) {
  MakeOldWorld();
  Patch("");
  const ecs::GameEntity& balloon = Entity(10);
  EXPECT_EQ(balloon.station().Type, ecs::StationType::FuelBurner);
  EXPECT_TRUE(balloon.isBalloon());
  EXPECT_GT(balloon.fuel().Value, 0);
  // The new burner starts full.
  EXPECT_EQ(balloon.fuel().Value, balloon.maxFuel().Value);
  EXPECT_EQ(Game.GetGroup(GameMatcher::FuelSlot()).Count(), 4);
  // The tree's 30 health points have moved over as they were.
  EXPECT_EQ(Entity(11).durability().Value, 30);
  EXPECT_FALSE(Entity(11).hasHealth());
  EXPECT_EQ(Game.equipmentEntity()->capacity().Value, 4);
  EXPECT_EQ(Game.equipmentEntity()->owner().Uid, ecs::Uid(1));
  EXPECT_TRUE(Entity(12).hasWeapon());
  EXPECT_EQ(Entity(1).experience().Value, 0);
}

TEST_F(PatchesTest, OnlyNewerPatchesAreApplied) {
  MakeOldWorld();
  // Patches of the noted version itself count as done. Of 1.15.0, 1.17.0 and 1.20.0 just the last
  // one runs, which adds the experience.
  Patch("1.17.0");
  EXPECT_TRUE(Entity(1).hasExperience());
  EXPECT_FALSE(Game.isEquipment() || Entity(10).isBalloon() || Entity(11).hasDurability());
}

TEST_F(PatchesTest, ANewGameNeedsNone) {
  // The patches must cope with a world that has no player and no stations, and must not create
  // anything in it.
  Patch("");
  EXPECT_EQ(Game.Count(), 0);
}

struct CountedPatch : IPersistencePatch {
  explicit CountedPatch(engine::Version version) : _version(version) {}
  engine::Version Version() const override { return _version; }
  void ApplyPatch() override {
    // Counted before it may throw, so a failed run is included.
    ++Runs;
    if (Fails) throw engine::Error("it fails");
  }
  int Runs = 0;
  bool Fails = false;

 private:
  const engine::Version _version;
};

TEST_F(PatchesTest, AVersionCountsOnceAllItsPatchesHaveRun) {
  CountedPatch old({1, 16}), first({1, 17}), second({1, 17}), last({1, 18});
  second.Fails = true;
  // The patches are handed over out of order, and the patcher has to sort them by version.
  const auto start = [&] { PersistencePatcher(Prefs, {&last, &first, &second, &old}).ApplyAllPatches(); };
  EXPECT_THROW(start(), engine::Error);
  // One of the two patches for 1.17 ran and the other failed, so that version does not count and
  // 1.16 stays the last one done.
  EXPECT_EQ(Prefs.GetValue<std::string>(PersistencePatcher::AppVersionPatchKey), "1.16.0");

  second.Fails = false;
  start();
  start();
  EXPECT_EQ(Prefs.GetValue<std::string>(PersistencePatcher::AppVersionPatchKey), "1.18.0");
  // The failed start ran old, first and second. The next one repeated both patches of 1.17 and
  // went on to last, and the third start had nothing to do.
  EXPECT_THAT((std::vector{old.Runs, first.Runs, second.Runs, last.Runs}), testing::ElementsAre(1, 2, 2, 1));
}

// The settings of the device were lost, and the saved game was not.
TEST_F(PatchesTest, AnUpToDateWorldStaysAsItIs) {
  MakeOldWorld();
  Patch("");
  // Neither value is one that a patch would set, so a patch that wrote over existing data would
  // show in the comparison.
  Entity(1).ReplaceExperience(12);
  Entity(10).ReplaceFuel(3.0f);
  const std::string before = Written();
  // From "0.0.0" all the patches are newer and run again, so each must notice that its work is
  // done.
  for (const char* last : {"0.0.0", "nonsense"}) {
    Patch(last);
    EXPECT_EQ(Written(), before);
  }
  EXPECT_EQ(Entity(10).fuel().Value, 3);
}

}  // namespace
}  // namespace persistence
