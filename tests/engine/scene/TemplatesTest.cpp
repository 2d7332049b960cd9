/*
 * Reads templates and scenes from the test's own asset folder and checks the objects and scripts
 * that come of them. The fixture registers a service and three scripts, and the templates share
 * its world, catalog and services with every test. A successful create is complete when it
 * returns, links and OnCreated included, so tests look at the objects straight away. The loader's
 * tests end a frame of the scheduler before they look.
 */
#include "engine/compose/Container.h"
#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/Template.h"
#include "engine/scene/Templates.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "engine/base/Assets.h"
#include "engine/base/Log.h"
#include "engine/scene/Link.h"
#include "engine/scene/SceneLoader.h"
#include "engine/scene/World.h"

namespace engine::scene {
namespace {

struct Electricity {
  int Volts = 12;
};
struct Glow : Script {};

// Gets its values in two ways: the service through the constructor, Light and Seconds from the
// file.
struct Switch : Script {
  explicit Switch(Electricity& electricity) : Power(electricity) {}
  // Follows Light without a check, so links must be resolved before OnCreated is called.
  void OnCreated() override { FoundLight = Light->Owner().Name(); }
  Electricity& Power;
  Link<Glow> Light;
  float Seconds = 0;
  std::string FoundLight;
};
// Only what is named here can be set from a file. Power comes from the container, and FoundLight
// is worked out at creation.
DESCRIBE_FIELDS(Switch, Light, Seconds)

struct Touchy : Script {
  // Throws as soon as it is created, which gives away a script that was put to work.
  void OnCreated() override { throw Error("touched"); }
};

struct TemplatesTest : testing::Test {
  TemplatesTest() {
    UseAssets("tests/engine/scene/assets");
    Services.Single<Electricity>();
    Scripts.Add<Switch>("Switch");
    Scripts.Add<Glow>("Glow");
    Scripts.Add<Touchy>("Touchy");
  }
  ~TemplatesTest() override { UseAssets(""); }

  // Declared in order of need: Templates takes the world, catalog and services, and Loader takes
  // Templates and Scheduler. Destruction runs the other way, so users go before what they use.
  scene::World World{Layers({"Default", "Props"})};
  compose::Container Services{"test"};
  ScriptCatalog Scripts;
  scene::Templates Templates{World, Scripts, Services};
  engine::Clock Clock;
  streams::Scheduler Scheduler{Clock};
  SceneLoader Loader{World, Templates, Scheduler};
};

TEST_F(TemplatesTest, AFileBecomesObjectsWithScriptsThatKnowTheirServicesAndEachOther) {
  Object& lamp = Templates.CreateAt("Lamp", {5, 0, 0});
  const Switch& lever = *lamp.Get<Switch>();
  EXPECT_EQ(lever.Power.Volts, 12);
  EXPECT_EQ(lever.Seconds, 2);
  EXPECT_EQ(lever.FoundLight, "Bulb");
  const Object& bulb = *lamp.Find("Bulb");
  // The bulb stands 1 above the lamp, and CreateAt moved the lamp to X = 5.
  EXPECT_EQ(bulb.Position(), (Vector3{5, 1, 0}));
  EXPECT_FALSE(bulb.IsActive());
  EXPECT_EQ(World.Layers().NameOf(bulb.Layer()), "Props");
}

TEST_F(TemplatesTest, TemplatesUseOthersAndLinksStayWithinEach) {
  Object& street = Templates.Create("Street");
  const auto levers = street.GetBelow<Switch>();
  ASSERT_EQ(levers.size(), 2u);
  // The second switch must hold the bulb below Right. A link looked up across the whole street
  // could end at another lamp's bulb.
  EXPECT_EQ(&levers[1]->Light->Owner(), street.Find("Right")->Find("Bulb"));
  EXPECT_EQ(street.Find("Right")->Position().X, 3);
}

TEST_F(TemplatesTest, AFolderMayWriteItsTemplatesInItsOwnForm) {
  Templates.TranslateWith("Scenes", [](describe::ContentFile& file) {
    Template whole = file.Read<Template>();
    // Reads the usual form and changes just the tag, so the tag proves that the translation was
    // used.
    whole.Tag = "translated";
    return whole;
  });
  EXPECT_EQ(Templates.CreateFrom("Scenes", "Town", nullptr).Tag(), "translated");
}

TEST_F(TemplatesTest, EveryFaultIsToldWithItsPlaceAndNothingIsLeftBehind) {
  const auto create = [&] { Templates.Create("Broken"); };
  const auto check = [&] { Templates.Check("Broken"); };
  // Create and Check must report the same faults. All four parts are sought in one message, so
  // reading has to go on after the first fault.
  for (const std::function<void()>& use : {std::function<void()>(create), std::function<void()>(check)}) {
    EXPECT_THAT(use, testing::ThrowsMessage<Error>(testing::AllOf(
                         testing::HasSubstr("Templates/Broken.json:2: Layer: there is no layer called Prop"),
                         testing::HasSubstr("Broken.json:4: Scripts.Switch.Light"),
                         testing::HasSubstr("Scripts.Switch.Seconds"),
                         testing::HasSubstr("Broken.json:5: Scripts.Swich: there is no such script"))));
    // Create must also take back what it had built before it failed.
    EXPECT_TRUE(World.ActiveScene().Roots().empty());
  }
}

TEST_F(TemplatesTest, ATemplateIsCheckedWithoutTheServicesOfItsScripts) {
  compose::Container nothing{"nothing"};
  scene::Templates templates{World, Scripts, nothing};
  // The container has no Electricity, so a Switch can't be constructed. Check passes on the same
  // template because it needs no services.
  EXPECT_THROW(templates.Create("Street"), Error);
  templates.Check("Street");
  EXPECT_TRUE(World.ActiveScene().Roots().empty());
}

TEST_F(TemplatesTest, AFaultyScenePutsNothingToWork) {
  // The count runs on across tests, so only the difference tells something.
  const int errorsBefore = LoggedErrorCount();
  try {
    Templates.OpenScene("BrokenTown");
    // Reached only if nothing was thrown; FAIL then leaves the test.
    FAIL();
  } catch (const Error& error) {
    EXPECT_THAT(error.what(), testing::HasSubstr("there is no such script"));
  }
  EXPECT_EQ(World.FindScene("BrokenTown"), nullptr);
  EXPECT_EQ(LoggedErrorCount(), errorsBefore);
}

TEST_F(TemplatesTest, ASceneOpensBesideTheOthers) {
  Loader.Load("Town", LoadMode::Additive, [] {});
  Scheduler.EndFrame();
  const Scene* town = World.FindScene("Town");
  ASSERT_TRUE(town);
  EXPECT_EQ(town->Roots().size(), 2u);
  // Additive loading leaves the active scene as it was, yet the path below finds objects in the
  // new one.
  EXPECT_NE(&World.ActiveScene(), town);
  EXPECT_TRUE(World.Find("Street/Left"));
}

// A scene that can't be opened ends the loading with an error.
TEST_F(TemplatesTest, ALoaderTellsThatASceneCouldNotBeOpened) {
  std::string problem;
  int completions = 0;
  const Subscription failure = Loader.Failed().On([&](const std::string& why) { problem = why; });
  // The failure arrives through Failed() instead of an exception from Load, and the completion
  // isn't called.
  Loader.Load("Nowhere", LoadMode::Additive, [&] { ++completions; });
  Scheduler.EndFrame();
  EXPECT_THAT(problem, testing::HasSubstr("Nowhere"));
  EXPECT_EQ(completions, 0);
}

}  // namespace
}  // namespace engine::scene
