/*
 * Runs a whole game without a window for each test and measures the templates in it: whether they
 * load without errors, block each other, can be climbed, and look as large as they feel. The
 * fixture starts the game in an empty folder and lets it run until there is a scene, and the tests
 * then take their services from that scene. Two of the tests turn the visible models into a mesh
 * collider on a layer of its own, so that physics casts can compare what is seen with what is
 * solid. Most loops create one template, check it and destroy it before the next.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "app/composition/Application.h"
#include "core/settings/IObjectBase.h"
#include "core/settings/IObjectsSettingBase.h"
#include "core/settings/ObjectSettingVo.h"
#include "engine/base/Assets.h"
#include "engine/base/Log.h"
#include "engine/physics/CharacterController.h"
#include "engine/render/Model.h"
#include "engine/render/ModelView.h"
#include "engine/render/Scenery.h"
#include "engine/scene/Templates.h"
#include "game/interaction/views/BuildingTriggerView.h"
#include "played/EmptyFolder.h"
#include "ui/framework/FingerTutorialView.h"

namespace app {
namespace {

using core::settings::ObjectGroupType;

// What the files of assets/ make, in the scene that uses them.
struct ArtTest : testing::Test {
  // The frames give the game time to reach its scene. Scene() dereferences what it finds without
  // asking, so no test may call it earlier.
  ArtTest() {
    for (int i = 0; i < 30; ++i) Game.RunFrame();
  }

  engine::compose::Container& Scene() { return Game.World().FindFirst<SceneContext>()->Services(); }

  // Goes after the game, which may be saving until its end.
  struct PlayersFolder {
    ~PlayersFolder() { std::filesystem::remove_all(Path); }
    const std::string Path = EmptyFolder("wickerwind-art");
  } Files;
  // Must stay below Files. Members are constructed in the order of their declaration, and the path
  // is read here. They are destroyed in reverse, so the folder outlives the game.
  Application Game{Options{.IsHeadless = true, .DataDir = Files.Path}};
};

// Trouble shows in two ways, as an exception or as a logged error, so both are checked for each
// template. SCOPED_TRACE adds the template's name to either failure.
TEST_F(ArtTest, EveryTemplateComesToLife) {
  for (const auto& file : std::filesystem::directory_iterator(engine::AssetPath("Templates"))) {
    const std::string name = file.path().stem();
    SCOPED_TRACE(name);
    // Counted anew for each template, so that one with errors does not make all that follow it
    // fail.
    const int errorsBefore = engine::LoggedErrorCount();
    EXPECT_NO_THROW({
      engine::scene::Object& object = Scene().Get<engine::scene::Templates>().Create(name);
      Game.RunFrame();  // here animations look for the parts that they move
      object.Destroy();
    });
    EXPECT_EQ(engine::LoggedErrorCount(), errorsBefore);
  }
}

TEST_F(ArtTest, AHandOnTheScreenShowsWhereToWipe) {
  auto& templates = Scene().Get<engine::scene::Templates>();
  engine::scene::Object& hand = templates.CreateFrom("Panels", "FingerTutorialView", nullptr);
  hand.Get<ui::FingerTutorialView>()->SetTrigger(engine::animation::Animator::Id("MoveUp"));
  for (int i = 0; i < 30; ++i) Game.RunFrame();
  // The finger is moved by the animation alone, so its height shows that the trigger was
  // understood and that the animation found its part.
  EXPECT_GT(hand.Find("Finger")->LocalPosition().Y, 100);
}

// A small room with walls of all kinds, and something in the middle.
TEST_F(ArtTest, NeighboursInTheirCellsNeverBlockEachOther) {
  struct Piece {
    const char* Name;
    engine::Vector3 At;
    float Yaw = 0;
  };
  // Cells are 2 wide: floors lie at x = 0 and x = 2, and the stone wall between them stands on
  // their common edge at x = 1. The next storey begins at y = 4. The table at x = 2 is needed
  // again at the end of the test.
  constexpr Piece Room[] = {{"WoodenFloor", {0, 0, 0}},     {"StoneFloor", {2, 0, 0}},
                            {"WoodenWall", {-1, 0, 0}, 90}, {"StoneWall", {1, 0, 0}, 90},
                            {"WoodenDoorway", {0, 0, 1}},   {"WoodenWindow", {0, 0, -1}},
                            {"WoodenRail", {2, 0, 1}},      {"WoodenWall", {1, 4, 0}, 90},
                            {"WoodenFloor", {2, 4, 0}},     {"Table", {2, 0, 0}, 90}};
  using game::interaction::BuildingTriggerView;
  auto& templates = Scene().Get<engine::scene::Templates>();
  std::vector<engine::scene::Object*> built;
  const auto build = [&](const Piece& piece) {
    // The whole room is shifted by 100 along x, to be away from what the scene itself contains
    // near its origin.
    built.push_back(&templates.CreateAt(piece.Name, piece.At + engine::Vector3{100, 0, 0},
                                        engine::Quaternion::Euler(0, piece.Yaw, 0)));
    // The triggers are initialized by hand, since these pieces come straight from the templates
    // and not from the game's own building.
    for (auto* trigger : built.back()->GetBelow<BuildingTriggerView>()) trigger->Initialize();
  };
  for (const Piece& piece : Room) build(piece);
  for (const char* middle : {"Bonfire", "Workbench", "Furnace", "ImprovedFurnace", "Smithy", "Smelter",
                             "Chest", "Bed", "Table", "Stool", "Lantern", "PottedPalm", "WoodenStairs"}) {
    // Stands at {0, 0, 0}, in the middle of the wooden floor, with walls, a doorway and a window
    // around it.
    build({middle, {}});
    for (int i = 0; i < 3; ++i) Game.RunFrame();
    // All pieces are asked again for each new middle, since a collision may be noticed by the
    // neighbour as well as by the newcomer.
    for (const auto* object : built)
      for (const auto* trigger : object->GetBelow<BuildingTriggerView>())
        EXPECT_FALSE(trigger->HasCollisions()) << object->Name() << " with a " << middle;
    // Only the middle goes, and its pointer with it, so that the next round does not ask a
    // destroyed object.
    built.back()->Destroy();
    built.pop_back();
  }
  // The counterpart of the loop above: two things in one place must collide. Without it, triggers
  // that never report anything would pass the test.
  build({"Chest", {2, 0, 0}});  // where the table stands
  for (int i = 0; i < 3; ++i) Game.RunFrame();
  EXPECT_TRUE(built.back()->GetBelow<BuildingTriggerView>().front()->HasCollisions());
}

TEST_F(ArtTest, ThePlayerClimbsTheStairsToTheUpperFloor) {
  auto& templates = Scene().Get<engine::scene::Templates>();
  const engine::Vector3 far{100, 0, 0};
  templates.CreateAt("WoodenFloor", far);
  templates.CreateAt("WoodenStairs", far);
  // The upper floor is one cell further along -x and one storey higher, where the stairs end.
  templates.CreateAt("WoodenFloor", far + engine::Vector3{-2, 4, 0});
  engine::scene::Object& person = templates.CreateAt("Player", far + engine::Vector3{1.6f, 0.2f, 0.3f});
  auto* body = person.Get<engine::physics::CharacterController>();
  // No frames run in this loop; the controller is moved directly. Each step goes forward at 4
  // units per second and then down a little, which keeps the feet on the stairs in place of
  // gravity.
  for (int i = 0; i < 45; ++i) {
    body->Move({-4 * engine::Clock::FixedStep, 0, 0});
    body->Move({0, -0.1f, 0});
  }
  const engine::Vector3 at = person.Position() - far;
  // From 1.6 to below -1.2 he has to come at least 2.8 forward, so he can't have been stopped by a
  // step. The height of 4.1 is that of the upper floor, 4, and 0.1 for its surface.
  EXPECT_LT(at.X, -1.2f);
  EXPECT_NEAR(at.Y, 4.1f, 0.05f);
}

// Makes all that is seen of a thing solid, so that rays find it.
void AddSeenShape(engine::scene::Object& thing, engine::scene::Object& shape,
                  engine::physics::IPhysics& physics) {
  engine::render::Scenery seen;
  for (const auto* view : thing.GetBelow<engine::render::ModelView>()) view->Show(seen);
  engine::physics::MeshColliderSettings mesh;
  for (const engine::render::Instance& part : seen.All()) {
    // Each part counts its corners from 0, but all parts share one list of points. If the first
    // part has 8 vertices, corner 0 of the second becomes 8.
    const int first = static_cast<int>(mesh.Points.size());
    for (const auto& vertex : part.Shape->Vertices) mesh.Points.push_back(part.Place * vertex.Position);
    for (const int corner : part.Shape->Indices) mesh.Triangles.push_back(first + corner);
  }
  // A thing without visible triangles gets no collider, and ShareBesideShape() recognises it by
  // that.
  if (!mesh.Triangles.empty()) shape.Add<engine::physics::MeshCollider>(physics, mesh);
}

// The share of rays through the box for aiming that pass the visible shape by more than 20 cm.
float ShareBesideShape(engine::scene::Object& thing, engine::scene::Object& shape,
                       engine::physics::IPhysics& physics) {
  using engine::Vector3;
  using namespace engine::physics;
  AddSeenShape(thing, shape, physics);
  if (!shape.Get<MeshCollider>()) return 0;

  // True only if the first thing struck on the object's layer is the object itself. With a radius
  // of 0 the sphere is a mere ray; with 0.2 it also strikes what the ray passes within 20 cm.
  const auto strikes = [&](const engine::scene::Object& object, float radius, const Ray& ray) {
    const auto hit = physics.Cast(Sphere{radius}, ray, {.Layers = 1u << object.Layer()});
    return hit && &hit->Struck->Owner() == &object;
  };
  int inBox = 0;
  int beside = 0;
  // Looks from eight sides, through a grid of 0.1 by 0.2. Each ray starts 5 before the middle of
  // the thing and is 10 long, so it ends as far behind it.
  for (int yaw = 0; yaw < 360; yaw += 45)
    for (float aside = -1.5f; aside < 1.5f; aside += 0.1f)
      for (float height = 0.1f; height < 3.5f; height += 0.2f) {
        const engine::Quaternion turn = engine::Quaternion::Euler(0, static_cast<float>(yaw), 0);
        const Ray ray{thing.Position() + turn * Vector3{aside, height, -5}, turn * Vector3::Forward(), 10};
        // Only rays that strike the box count, so the share does not depend on how much of the
        // grid the thing fills.
        if (!strikes(thing, 0, ray)) continue;
        ++inBox;
        beside += !strikes(shape, 0.2f, ray);
      }
  return inBox ? static_cast<float>(beside) / static_cast<float>(inBox) : 0;
}

// What lies close beside a thing could not be aimed at otherwise.
TEST_F(ArtTest, BoxesForAimingAreNotLargerThanTheirThings) {
  const auto& layers = Game.World().Layers();
  int large = 0;
  for (const auto& file : std::filesystem::directory_iterator(engine::AssetPath("Templates"))) {
    const std::string name = file.path().stem();
    engine::scene::Object& thing =
        Scene().Get<engine::scene::Templates>().CreateAt(name, {200, 0, 0}, engine::Quaternion());
    const auto* collider = thing.Get<engine::physics::Collider>();
    // A thing without a collider gets a sphere here, so that the search for a box below yields
    // null and the thing is passed over.
    const engine::physics::Shape form = collider ? collider->Shape() : engine::physics::Sphere{0};
    const auto* box = std::get_if<engine::physics::Box>(&form);
    if (thing.Layer() == layers.Find("Interactable") && box && box->Size.X > 0.45f) {
      ++large;
      engine::scene::Object& shape = Game.World().Create("Shape");
      // Must differ from the layer of the thing itself, as the casts tell the box and the visible
      // shape apart by their layers.
      shape.SetLayer(layers.Find("Ai"));
      EXPECT_LT(ShareBesideShape(thing, shape, Scene().Get<engine::physics::IPhysics>()), 0.15f) << name;
      shape.Destroy();
    }
    thing.Destroy();
    Game.RunFrame();
  }
  // Guards the test itself: if no template passed the conditions above, for example after a layer
  // was renamed, nothing would have been compared.
  EXPECT_GT(large, 10);
}

// The player must not run into what he can't see.
TEST_F(ArtTest, WhatStopsThePlayerInAnOasisIsSeenThere) {
  using namespace engine::physics;
  auto& physics = Scene().Get<IPhysics>();
  const int solid = Game.World().Layers().Find("Default"), shown = Game.World().Layers().Find("Ai");
  int found = 0;
  for (const auto& file : std::filesystem::directory_iterator(engine::AssetPath("Templates"))) {
    const std::string name = file.path().stem();
    if (!name.starts_with("Oasis") && !name.starts_with("Poi_")) continue;
    engine::scene::Object& oasis =
        Scene().Get<engine::scene::Templates>().CreateAt(name, {200, 0, 0}, engine::Quaternion());
    engine::scene::Object& shape = Game.World().Create("Shape");
    shape.SetLayer(shown);
    AddSeenShape(oasis, shape, physics);
    for (const Collider* collider : oasis.GetBelow<Collider>()) {
      // Triggers stop nobody, and other layers are not what this test asks about.
      if (collider->IsTrigger() || collider->Owner().Layer() != solid) continue;
      ++found;
      const Shape form = collider->Shape();
      const engine::Vector3 at = collider->Place().Position;
      const auto* box = std::get_if<Box>(&form);
      // The sphere is as wide as the narrower side of the box: one of 2 by 0.6 gives a radius of
      // 0.3. Other shapes are probed with 0.2.
      const float radius = box ? std::min(box->Size.X, box->Size.Z) / 2 : 0.2f;
      // The length is chosen so that the sphere's lowest point ends at 0.2 whatever its radius.
      // With 0.3 its centre goes from 12 down by 11.5 to 0.5, and its underside is at 0.2.
      const Ray down{{at.X, 12, at.Z}, {0, -1, 0}, 11.8f - radius};  // not as far as the soil
      EXPECT_TRUE(physics.Cast(Sphere{radius}, down, {.Layers = 1u << shown}))
          << name << ": " << collider->Owner().Name() << " at " << at.X - 200 << ", " << at.Z;
    }
    shape.Destroy();
    oasis.Destroy();
    Game.RunFrame();
  }
  // As above, a search that finds no colliders must not pass for a success.
  EXPECT_GT(found, 20);
}

// Without a graphics card, each triangle takes its time.
TEST_F(ArtTest, WhatIsSeenOftenIsMadeOfFewFaces) {
  const auto limit = [](ObjectGroupType group) {
    switch (group) {
      case ObjectGroupType::Station:
      case ObjectGroupType::Structure:
        return 700;
      case ObjectGroupType::Resource:
      case ObjectGroupType::Container:
      case ObjectGroupType::FlyingBox:
        return 400;
      default:
        return 150;
    }
  };
  auto& settings = Scene().Get<core::settings::IObjectsSettingBase>();
  for (const auto& type : Scene().Get<core::settings::IObjectBase>().Objects()) {
    engine::scene::Object& object = Scene().Get<engine::scene::Templates>().Create(type.Prefabs.front());
    int triangles = 0;
    for (const auto* shape : object.GetBelow<engine::render::ModelView>())
      if (shape->Owner().Name() != "Hand") triangles += shape->Model().Triangles;  // there is only one
    // The balloon has no limit, but it is created and destroyed like the others.
    if (type.Type != ecs::ObjectType::Balloon) {
      EXPECT_LE(triangles, limit(settings.GetObject(type.Type).ObjectGroup)) << type.Prefabs.front();
    }
    object.Destroy();
  }
}

}  // namespace
}  // namespace app
