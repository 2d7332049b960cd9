/*
 * Creates an object from a template whose scripts come from the physics and navigation catalogs
 * and get their services from a container, then checks that the agent in it finds a way on the
 * surface in it.
 */
#include "engine/compose/Container.h"
#include "engine/navigation/Scripts.h"

#include <gmock/gmock.h>

#include "engine/base/Assets.h"
#include "engine/navigation/Desert.h"
#include "engine/physics/Scripts.h"
#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/Templates.h"
#include "engine/scene/World.h"

namespace engine::navigation {
namespace {

TEST(NavigationScripts, TemplatesNameAllOfThem) {
  UseAssets("tests/engine/navigation/assets");
  Desert desert;
  compose::Container services("test");
  services.Instance(desert.Clock);
  services.Instance(desert.Physics).As<physics::IPhysics>();
  services.Instance(desert.Navigation);
  scene::ScriptCatalog scripts;
  physics::AddPhysicsScripts(scripts);
  AddNavigationScripts(scripts);
  scene::Object& lair = scene::Templates(desert.World, scripts, services).Create("Lair");
  UseAssets("");

  // No frame runs in this test, so the surface has to be baked by hand before the agent can take a
  // destination.
  Desert::Bake(*lair.Find("NavMeshBaker")->Get<NavigationSurface>());
  auto& beetle = *lair.Find("Beetle")->Get<NavigationAgent>();
  ASSERT_TRUE(beetle.SetDestination({0, 0, 4}));
  EXPECT_GT(beetle.RemainingDistance(), 8.2f);
}

}  // namespace
}  // namespace engine::navigation
