/*
 * Brings up the oases of the queue one by one at a fixed spot and checks the places in them. Bring
 * clears the old oasis and spawns the next with its camps; the tests then probe it with balls,
 * rays or a walking body. They cover things stuck in solid objects, loot over water, ways through
 * ruins and the padlock of a crate.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "app/composition/Application.h"
#include "core/services/LayerMasks.h"
#include "core/settings/IOasisBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/match/OasisSpawnIndex.h"
#include "engine/physics/CharacterController.h"
#include "engine/physics/Collider.h"
#include "engine/physics/IPhysics.h"
#include "engine/scene/Templates.h"
#include "game/interaction/views/OasisMarkers.h"
#include "game/world/IOasisSpawnService.h"
#include "game/world/IRayCastProvider.h"
#include "played/EmptyFolder.h"

namespace app {
namespace {

using ecs::GameEntity;
using ecs::GameMatcher;
using engine::Vector3;
using engine::scene::Object;

// Oases as the files of assets/ make them, one after the other, with all that lies in them.
struct OasisPlacesTest : testing::Test {
  OasisPlacesTest() { Run(30); }

  // Takes frames, not seconds: the 30 of the constructor are about a second of play.
  void Run(int frames) {
    for (int i = 0; i < frames; ++i) Game.RunFrame();
  }
  template <class Service>
  Service& Get() {
    return Game.World().FindFirst<SceneContext>()->Services().Get<Service>();
  }
  // The one at this place of the queue, with a camp at both sides.
  GameEntity& Bring(int index) {
    // The old oases are marked and a frame is run to remove them, so that the spot is free and
    // First below finds the new one.
    for (GameEntity& old : Get<ecs::GameContext>().GetGroup(GameMatcher::Oasis())) old.isDestroyed(true);
    Run(1);
    Get<ecs::MatchContext>().ReplaceOasisSpawnIndex(index);
    auto& oases = Get<game::world::IOasisSpawnService>();
    oases.SpawnOasisByQueue(Middle);
    Run(2);
    // Taken before the camps are added, because they belong to the same group and First could then
    // give one of them.
    GameEntity& oasis = *Get<ecs::GameContext>().GetGroup(GameMatcher::Oasis()).First();
    for (const int side : {0, 1}) oases.TryAddOasisModule(oasis.uid().Value, side, "Oasis_module_1");
    Run(2);
    return oasis;
  }
  // Something solid that reaches into a ball on the ground there.
  std::string FindSolid(Vector3 at, float radius, const Object* except) {
    const engine::physics::Filter solid{.Layers = Game.World().Layers().MaskOf({core::layers::Default}),
                                        .Triggers = engine::physics::Triggers::Ignore,
                                        .Except = except};
    // The centre is raised by the radius and 0.05 more, so the ball ends just above the ground and
    // does not find it. A radius of 0.3 puts the centre at 0.35 and covers heights 0.05 to 0.65.
    const auto found = Get<engine::physics::IPhysics>().DeepestOverlap(
        engine::physics::Sphere{radius}, at + Vector3{0, radius + 0.05f, 0}, solid);
    return found ? found->With->Owner().Parent()->Name() + "/" + found->With->Owner().Name() : "";
  }

  // Offsets in the tests count from here: {0, 0, -6} means the point (20, 0, -126).
  static constexpr Vector3 Middle{20, 0, -120};
  // Goes after the game, which may be saving until its end.
  struct PlayersFolder {
    ~PlayersFolder() { std::filesystem::remove_all(Path); }
    const std::string Path = EmptyFolder("wickerwind-places");
  } Files;
  // Members are destroyed in reverse order, so this one has to stay below Files.
  Application Game{Options{.IsHeadless = true, .DataDir = Files.Path}};
};

TEST_F(OasisPlacesTest, NothingLiesInsideSomethingElse) {
  const int count = static_cast<int>(Get<core::settings::IOasisBase>().OasisSpawnQueue().size());
  for (int i = 0; i < count; ++i) {
    const GameEntity& oasis = Bring(i);
    SCOPED_TRACE(oasis.prefab().Value);
    int things = 0;
    // The group holds the oasis and its camps, and things hang on the uid of either, so both are
    // searched.
    for (const GameEntity& part : Get<ecs::GameContext>().GetGroup(GameMatcher::Oasis()))
      for (const GameEntity& thing : Get<ecs::GameContext>().GetEntitiesWithParent(part.uid().Value)) {
        // A camp may itself be a child of the oasis and is no thing to test. Without a transform
        // there is no place to probe.
        if (thing.isOasis() || !thing.hasTransform()) continue;
        ++things;
        const Object& object = *thing.transform().Value;
        EXPECT_EQ(FindSolid(object.Position(), 0.3f, &object), "")
            << object.Name() << " lies in it; see OasisBaseScriptable.json";
      }
    // Keeps the test from passing on an oasis that came up empty.
    EXPECT_GT(things, 15);

    const Object& ground = *oasis.transform().Value;
    // These points get a wider ball, from 0.05 to 1.25 above the ground, and nothing to except, as
    // they are bare places and not solid things.
    for (const auto* point : ground.GetBelow<game::interaction::EnemySpawnPointView>())
      EXPECT_EQ(FindSolid(point->Owner().Position(), 0.6f, nullptr), "") << point->Owner().Name();
    for (const auto* point : ground.GetBelow<game::interaction::WayPointView>())
      EXPECT_EQ(FindSolid(point->Owner().Position(), 0.6f, nullptr), "") << point->Owner().Name();
  }
}

TEST_F(OasisPlacesTest, NoLootFallsIntoAPond) {
  Bring(2);
  auto& rayCasts = Get<game::world::IRayCastProvider>();
  // Water 2 units past the middle must not count as ground, while the sand at (18, -128) must.
  EXPECT_FALSE(rayCasts.GetMapPositionByLayerAndTag(Middle.X, Middle.Z + 2).IsGroundLayer);
  EXPECT_TRUE(rayCasts.GetMapPositionByLayerAndTag(Middle.X - 2, Middle.Z - 8).IsGroundLayer);
}

TEST_F(OasisPlacesTest, OpeningsInRuinsAndWaterCanBeWalkedThrough) {
  // Oasis is an index in the queue. From and To are offsets from Middle.
  const struct {
    int Oasis;
    const char* Way;
    Vector3 From, To;
  } ways[] = {{0, "through the trickle", {-2, 0, -3}, {-3, 0, 4}},
              {1, "into the kiln", {0, 0, -6}, {0, 0, -0.3f}},
              {2, "through the pond", {0, 0, -5}, {0, 0, 9}},
              {3, "through the ribs", {3.5f, 0, -4}, {6, 0, 1}},
              {4, "over the envelope", {-6.5f, 0, 9.8f}, {6, 0, 9.8f}},
              {4, "to the pilot's note", {-1.5f, 0, -3}, {-0.8f, 0, 4}},
              {5, "between the stones", {0, 0, -9}, {0, 0, 1.8f}}};
  auto& templates = Get<engine::scene::Templates>();
  for (const auto& [oasis, name, from, to] : ways) {
    for (GameEntity& thing : Get<ecs::GameContext>().GetEntitiesWithParent(Bring(oasis).uid().Value))
      thing.isDestroyed(!thing.isOasis());  // what lies about may be in the way
    Run(1);
    Object& person = templates.CreateAt("Player", Middle + from + Vector3{0, 0.1f, 0});
    auto* body = person.Get<engine::physics::CharacterController>();
    // The way covered in one fixed step at 4 units per second; a step of 0.02 s would give 0.08.
    const Vector3 step = (to - from).Normalized() * (4 * engine::Clock::FixedStep);
    const auto missed = [&] { return (person.Position() - Middle - to).Flat().Length(); };
    const float longest = 1.2f * Distance(from, to);  // it may lead up and down
    // The length counts steps tried, not ground gained, so a body stuck at a wall still ends the
    // loop. From {0, 0, -6} to {0, 0, -0.3} is 5.7 units, which allows 6.84.
    for (float way = 0; way < longest && missed() > 0.3f; way += step.Length()) {
      body->Move(step);
      // Presses the body down after the step, so that it follows the ground where it falls away.
      body->Move({0, -0.15f, 0});
    }
    EXPECT_LT(missed(), 0.5f) << name;
    // The next way starts without this body standing in it.
    person.Destroy();
  }
}

TEST_F(OasisPlacesTest, ACrateShowsItsPadlockUntilItIsOpened) {
  Bring(0);
  GameEntity& crate = *Get<ecs::GameContext>().GetGroup(GameMatcher::DropContainer()).First();
  // The same crate is locked first and then opened, and one frame must be enough for the padlock
  // to follow.
  for (const bool isLocked : {true, false}) {
    crate.isLocked(isLocked);
    Run(1);
    EXPECT_EQ(crate.transform().Value->Find("Lock")->IsActive(), isLocked);
  }
}

}  // namespace
}  // namespace app
