/*
 * Builds the Camp template into a world whose scripts come from AddPhysicsScripts and find the
 * physics among the services, then judges the result by what can be hit and stood on: rays must
 * strike a collider under each of four places, and the player must be stopped from below.
 */
#include "engine/compose/Container.h"
#include "engine/physics/Scripts.h"

#include <gmock/gmock.h>

#include "engine/base/Assets.h"
#include "engine/physics/CharacterController.h"
#include "engine/physics/Physics.h"
#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/Templates.h"
#include "engine/scene/World.h"

namespace engine::physics {
namespace {

TEST(PhysicsScripts, TemplatesNameAllOfThem) {
  UseAssets("tests/engine/physics/assets");
  scene::World world(scene::Layers({"Default", "Interactable"}));
  physics::Physics physics(world);
  compose::Container services("test");
  services.Instance(physics).As<IPhysics>();
  scene::ScriptCatalog scripts;
  AddPhysicsScripts(scripts);
  scene::Object& camp = scene::Templates(world, scripts, services).Create("Camp");
  UseAssets("");

  EXPECT_EQ(camp.GetBelow<Collider>().size(), 7u);
  for (const float x : {4.0f, 8.0f, 12.0f, 16.0f}) {
    // From height 9 a ray of 20 reaches down to -11. The assertion has to end the test on a miss,
    // since the line after it reads the hit.
    const auto hit = physics.RayCast({{x, 9, 0}, {0, -1, 0}, 20});
    ASSERT_TRUE(hit) << x;
    EXPECT_EQ(hit->Struck->Owner().Position().X, x);
  }
  auto& player = *camp.Find("Player")->Get<CharacterController>();
  EXPECT_EQ(player.Move({0, -1, 0}), CollisionFlags::Below);
}

}  // namespace
}  // namespace engine::physics
