/*
 * Casts rays through a real physics world of a few boxes and checks what RayCastProvider reports:
 * the height of the ground, whether a place is open, whether the player is over a floor, and what
 * lies before his eyes. A test places boxes with Box and then asks Casts. The answers depend on
 * the layers of the boxes, on the player entity in Contexts and on the camera in Holder, and the
 * tests also ask while player or camera is still missing.
 */
#include "engine/render/Renderer.h"
#include "game/world/map/RayCastProvider.h"

#include <gtest/gtest.h>

#include "ecs/model/Contexts.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/game/Position.h"
#include "engine/physics/Collider.h"
#include "engine/physics/Physics.h"
#include "engine/render/CameraView.h"
#include "game/world/player/PlayerCameraHolder.h"

namespace game::world {
namespace {

using engine::Vector3;
using engine::scene::Object;

struct RayCastProviderTest : testing::Test {
  // The position is the centre of the box, so its top lies at middle.Y plus half of size.Y.
  Object& Box(Vector3 middle, Vector3 size, const char* layer, Object* parent = nullptr) {
    Object& box = World.Create("Box", parent);
    box.SetPosition(middle);
    box.SetLayer(World.Layers().Find(layer));
    box.Add<engine::physics::BoxCollider>(Physics, engine::physics::BoxColliderSettings{.Size = size});
    return box;
  }

  // The order of the members matters, since later ones are built from earlier ones: Renderer from
  // Window, Clock and Looks, Casts from Contexts, Physics, World and Holder.
  engine::Clock Clock;
  engine::render::Window Window{{.Shows = engine::render::Showing::Nothing}};
  engine::render::Looks Looks;
  engine::render::Renderer Renderer{Window, Clock, Looks};
  engine::scene::World World{core::GameLayers()};
  engine::physics::Physics Physics{World};
  ecs::Contexts Contexts;
  PlayerCameraHolder Holder;
  RayCastProvider Casts{Contexts.game(), Physics, World, Holder};
  const core::LayerMasks Masks{World.Layers()};
};

TEST_F(RayCastProviderTest, FindsTheGroundAndWhetherItIsOpen) {
  Box({0, 1, 0}, {10, 1, 10}, core::layers::Ground).SetTag("Sand");
  Box({3, 2, 0}, {1, 1, 1}, core::layers::Interactable);
  // The top of the ground is at 1 + 0.5 = 1.5; the box standing on it reaches 2.5 and must not
  // count.
  EXPECT_NEAR(Casts.GetMapPositionByRayCast(3, 0).Y, 1.5f, 0.01f);
  EXPECT_EQ(Casts.GetMapPositionByRayCast(50, 0), (Vector3{50, 0, 0}));

  const MapPlace open = Casts.GetMapPositionByLayerAndTag(-3, 1);
  EXPECT_TRUE(open.IsGroundLayer);
  EXPECT_NEAR(open.Position.Y, 1.5f, 0.01f);
  // At 2.6 the box, which spans 2.5 to 3.5, covers the ground, and at 50 there is no ground. Both
  // give back the asked place at height 0.
  for (const float x : {2.6f, 50.0f}) {
    EXPECT_FALSE(Casts.GetMapPositionByLayerAndTag(x, 0).IsGroundLayer);
    EXPECT_EQ(Casts.GetMapPositionByLayerAndTag(x, 0).Position, (Vector3{x, 0, 0}));
  }
}

TEST_F(RayCastProviderTest, KnowsWhetherThePlayerIsOverAFloor) {
  Box({0, 0, 0}, {4, 0.2f, 4}, core::layers::Floor);
  EXPECT_FALSE(Casts.IsPlayerStayOnFloorLayer());
  ecs::GameEntity& player = Contexts.game().CreateEntity();
  player.isPlayer(true);
  player.AddPosition(Vector3{0, 5, 0});
  EXPECT_TRUE(Casts.IsPlayerStayOnFloorLayer());
  player.ReplacePosition(Vector3{4, 0.1f, 0});
  EXPECT_FALSE(Casts.IsPlayerStayOnFloorLayer());
  Box({0, -0.5f, 0}, {10, 1, 10}, core::layers::Ground);
  // The floor ends at X = 2. Being 0.25 past the edge is beside it, while 0.2 past, as below,
  // still counts as on it.
  player.ReplacePosition(Vector3{2.25f, 0, 0});
  EXPECT_FALSE(Casts.IsPlayerStayOnFloorLayer()) << "he stands on the sand, right beside it";
  player.ReplacePosition(Vector3{2.2f, 0.02f, 0});
  EXPECT_TRUE(Casts.IsPlayerStayOnFloorLayer()) << "he stands on its edge";
}

TEST_F(RayCastProviderTest, LooksAndShootsFromThePlayersEyes) {
  EXPECT_EQ(Casts.GetHitPoint(Masks.All).CollidedObjViewId, 0);
  EXPECT_FALSE(Casts.GetHitObject(Vector3::Forward(), Masks.All, 100));

  Object& oasis = World.Create("Oasis");
  Object& tree = Box({10, 1.6f, 0}, {1, 1, 1}, core::layers::Interactable, &oasis);
  Object& eyes = World.Create("Eyes");
  // Turned by 90 degrees he looks along X, at the near face of the tree at 10 - 0.5 = 9.5.
  eyes.SetPose({0, 1.6f, 0}, engine::Quaternion::Euler(0, 90, 0));
  Holder.SetCamera(&eyes.Add<engine::render::CameraView>(Renderer, engine::render::CameraSettings{}));

  const ecs::InteractedInfo look = Casts.GetHitPoint(Masks.Interactable);
  EXPECT_NEAR(look.HitPoint.X, 9.5f, 0.01f);
  EXPECT_NEAR(look.Distance, 9.5f, 0.01f);
  EXPECT_LT(Distance(look.HitNormal, -Vector3::Right()), 0.01f);
  // GetHitPoint names the parent of the box that was hit, while GetHitObject below names the box
  // itself.
  EXPECT_EQ(look.CollidedObjViewId, oasis.Id());

  EXPECT_EQ(Casts.GetHitObject(Vector3::Forward(), Masks.All, 100)->CollidedObjViewId, tree.Id());
  // A reach of 9 ends half a metre short of the tree.
  EXPECT_FALSE(Casts.GetHitObject(Vector3::Forward(), Masks.All, 9));
  EXPECT_FALSE(Casts.GetHitObject(Vector3::Right(), Masks.All, 100)) << "to the right of where he looks";
  EXPECT_FALSE(Casts.GetHitObject(Vector3::Forward(), Masks.Ai, 100));

  // With the eyes gone the provider has to answer as it did before there was a camera.
  eyes.Destroy();
  EXPECT_FALSE(Casts.GetHitObject(Vector3::Forward(), Masks.All, 100));
}

}  // namespace
}  // namespace game::world
