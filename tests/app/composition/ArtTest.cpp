/*
 * Checks the templates and models in the running game, headless and with a data folder of its own.
 * The fixture starts the game and lets it reach its scene; the tests then create templates through
 * the scene's services, run frames and look at errors, collisions, positions or triangle counts.
 * Frames pass only when a test runs them, so whatever needs animation or physics has to be
 * followed by RunFrame.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "app/composition/Application.h"
#include "app/composition/EmptyFolder.h"
#include "core/settings/IObjectBase.h"
#include "core/settings/IObjectsSettingBase.h"
#include "core/settings/ObjectSettingVo.h"
#include "engine/base/Assets.h"
#include "engine/base/Log.h"
#include "engine/physics/CharacterController.h"
#include "engine/render/ModelView.h"
#include "engine/scene/Templates.h"
#include "game/interaction/views/BuildingTriggerView.h"
#include "ui/framework/FingerTutorialView.h"

namespace app {
namespace {

using core::settings::ObjectGroupType;

// What the files of assets/ make, in the scene that uses them.
struct ArtTest : testing::Test {
  ArtTest() {
    // The scene needs some frames to appear, and Scene() uses the context it finds without a check
    // for null.
    for (int i = 0; i < 30; ++i) Game.RunFrame();
  }

  engine::compose::Container& Scene() { return Game.World().FindFirst<SceneContext>()->Services(); }

  // Goes after the game, which may be saving until its end.
  struct PlayersFolder {
    ~PlayersFolder() { std::filesystem::remove_all(Path); }
    const std::string Path = EmptyFolder("wickerwind-art");
  } Files;
  Application Game{Options{.IsHeadless = true, .DataDir = Files.Path}};
};

TEST_F(ArtTest, EveryTemplateComesToLife) {
  // The names are read from the folder, so a new template is tested without a change here.
  for (const auto& file : std::filesystem::directory_iterator(engine::AssetPath("Templates"))) {
    const std::string name = file.path().stem();
    SCOPED_TRACE(name);
    const int errorsBefore = engine::LoggedErrorCount();
    EXPECT_NO_THROW({
      engine::scene::Object& object = Scene().Get<engine::scene::Templates>().Create(name);
      Game.RunFrame();  // here animations look for the parts that they move
      object.Destroy();
    });
    // Some faults are logged and not thrown, so the count of errors is compared as well.
    EXPECT_EQ(engine::LoggedErrorCount(), errorsBefore);
  }
}

TEST_F(ArtTest, AHandOnTheScreenShowsWhereToWipe) {
  auto& templates = Scene().Get<engine::scene::Templates>();
  engine::scene::Object& hand = templates.CreateFrom("Panels", "FingerTutorialView", nullptr);
  hand.Get<ui::FingerTutorialView>()->SetTrigger(engine::animation::Animator::Id("MoveUp"));
  for (int i = 0; i < 30; ++i) Game.RunFrame();
  // The finger is moved by the animation alone, so a height above 100 after 30 frames shows that
  // the trigger started it.
  EXPECT_GT(hand.Find("Finger")->LocalPosition().Y, 100);
}

// A small room with walls of all kinds, and something in the middle.
TEST_F(ArtTest, NeighboursInTheirCellsNeverBlockEachOther) {
  // A template with its place in the room and its turn about the vertical axis in degrees.
  struct Piece {
    const char* Name;
    engine::Vector3 At;
    float Yaw = 0;
  };
  constexpr Piece Room[] = {{"WoodenFloor", {0, 0, 0}},     {"StoneFloor", {2, 0, 0}},
                            {"WoodenWall", {-1, 0, 0}, 90}, {"StoneWall", {1, 0, 0}, 90},
                            {"WoodenDoorway", {0, 0, 1}},   {"WoodenWindow", {0, 0, -1}},
                            {"WoodenRail", {2, 0, 1}},      {"WoodenWall", {1, 4, 0}, 90},
                            {"WoodenFloor", {2, 4, 0}},     {"Table", {2, 0, 0}, 90}};
  using game::interaction::BuildingTriggerView;
  auto& templates = Scene().Get<engine::scene::Templates>();
  std::vector<engine::scene::Object*> built;
  const auto build = [&](const Piece& piece) {
    // The room is built 100 units aside, so that what already stands in the scene does not touch
    // it. The Table at {2, 0, 0} lands at {102, 0, 0}.
    built.push_back(&templates.CreateAt(piece.Name, piece.At + engine::Vector3{100, 0, 0},
                                        engine::Quaternion::Euler(0, piece.Yaw, 0)));
    for (auto* trigger : built.back()->GetBelow<BuildingTriggerView>()) trigger->Initialize();
  };
  for (const Piece& piece : Room) build(piece);
  for (const char* middle : {"Bonfire", "Workbench", "Furnace", "ImprovedFurnace", "Smithy", "Smelter",
                             "Chest", "Bed", "Table", "Stool", "Lantern", "PottedPalm", "WoodenStairs"}) {
    build({middle, {}});
    // Collisions are found as frames run, so the triggers get three before they are asked.
    for (int i = 0; i < 3; ++i) Game.RunFrame();
    for (const auto* object : built)
      for (const auto* trigger : object->GetBelow<BuildingTriggerView>())
        EXPECT_FALSE(trigger->HasCollisions()) << object->Name() << " with a " << middle;
    // The middle piece is removed before the next one comes, so each is tried against the room
    // alone.
    built.back()->Destroy();
    built.pop_back();
  }
  // The opposite case: a chest inside the table must collide. Without it, triggers that never
  // notice anything would pass the checks above.
  build({"Chest", {2, 0, 0}});  // where the table stands
  for (int i = 0; i < 3; ++i) Game.RunFrame();
  EXPECT_TRUE(built.back()->GetBelow<BuildingTriggerView>().front()->HasCollisions());
}

TEST_F(ArtTest, SomebodyClimbsTheStairsToTheUpperFloor) {
  auto& templates = Scene().Get<engine::scene::Templates>();
  const engine::Vector3 far{100, 0, 0};
  templates.CreateAt("WoodenFloor", far);
  templates.CreateAt("WoodenStairs", far);
  templates.CreateAt("WoodenFloor", far + engine::Vector3{-2, 4, 0});
  // Starts at the foot of the stairs, slightly above the lower floor, and has to go at least 2.8
  // units towards negative X, from 1.6 to below -1.2.
  engine::scene::Object& person = templates.CreateAt("Player", far + engine::Vector3{1.6f, 0.2f, 0.3f});
  auto* body = person.Get<engine::physics::CharacterController>();
  for (int i = 0; i < 30; ++i) {
    body->Move({-4 * engine::Clock::FixedStep, 0, 0});
    // The push down after each step keeps the body on the stairs. It also means that a body
    // without the upper floor under it would sink below the height expected.
    body->Move({0, -0.1f, 0});
  }
  const engine::Vector3 at = person.Position() - far;
  EXPECT_LT(at.X, -1.2f);
  // The upper floor is placed at 4, and the body should come to rest about 0.1 above that.
  EXPECT_NEAR(at.Y, 4.1f, 0.05f);
}

// Without a graphics card, each triangle takes its time.
TEST_F(ArtTest, WhatIsSeenOftenIsMadeOfFewFaces) {
  // The most triangles that an object of a group may have. A shape of 650 passes as a Station, but
  // fails as a Resource, whose limit is 400.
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
    // Only the first prefab of a type is measured, so its other variants are not held to the
    // limit.
    engine::scene::Object& object = Scene().Get<engine::scene::Templates>().Create(type.Prefabs.front());
    int triangles = 0;
    for (const auto* shape : object.GetBelow<engine::render::ModelView>())
      if (shape->Owner().Name() != "Hand") triangles += shape->Model().Triangles;  // there is only one
    // The balloon is left out of the limit, but it is still created and destroyed like the others.
    if (type.Type != ecs::ObjectType::Balloon) {
      EXPECT_LE(triangles, limit(settings.GetObject(type.Type).ObjectGroup)) << type.Prefabs.front();
    }
    object.Destroy();
  }
}

}  // namespace
}  // namespace app
