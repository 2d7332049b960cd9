/*
 * Checks which events reach two analytics services and in what order. The fixture starts a game
 * and attaches a recording handler per service to the game's signal bus, and each handler writes
 * lines into a list of its own. The tests play through windows and compare these lists. Another
 * test checks that each control a view wants reported exists.
 */
#include <gmock/gmock.h>

#include "analytics/events/AbstractAnalytic.h"
#include "analytics/events/RecordingHandler.h"
#include "played/PlayedWindows.h"
#include "ui/containers/InventoryView.h"

namespace app {
namespace {

using namespace analytics::events;
using testing::Contains;
using testing::ElementsAre;
using testing::StartsWith;

// Two of the services hear of all that happens.
struct ReportsTest : PlayedWindows {
  ReportsTest() : PlayedWindows(Starts::Later) {
    UseSteadySettings();
    // Begin and not Start, because Start would run a second of frames before the handlers listen,
    // and "game_started" would be missed.
    Begin({.IsHeadless = true, .DataDir = Folder, .IsDebug = true, .StartsFlight = true});
    const auto listen = [this](std::optional<AbstractAnalytic>& dispatcher, Services service, Lines& told) {
      dispatcher.emplace(std::vector<IAnalyticable*>(), Game->Project().Get<engine::compose::SignalBus>(),
                         ReportedIn::Game);
      dispatcher->AddHandler(std::make_unique<RecordingHandler>(service, Tutorial, told)).Init();
    };
    listen(_client, Services::Zx, Client);
    listen(_module, Services::Engine, Module);
    Wait(1);
  }

  using Lines = std::vector<std::string>;
  game::TutorialState Tutorial;
  Lines Client;  // the game's own
  Lines Module;  // the engine's

 private:
  // Built only after Begin, which creates the signal bus they need. As the last members they are
  // destroyed first, while the lists and the game still exist.
  std::optional<AbstractAnalytic> _client, _module;
};

TEST_F(ReportsTest, TellWhatThePlayerDoesInTheOrderInWhichHeDoesIt) {
  Give(ObjectType::Wood, 2);
  Tap(Key::C);
  Click("[CraftStartView] - ButtonStart");
  Tap(Key::C);
  const char* plank =
      "craft_item slot_index: 1, station_type: Regular, item_type: Plank, item_count: 2, price: 0, "
      "tutorial: False sum 0 numbered";
  EXPECT_THAT(Client,
              ElementsAre("game_started tutorial: False numbered", StartsWith("location_enter name: "),
                          StartsWith("diary_quest_updated quest_index: "), plank,
                          StartsWith("diary_quest_updated quest_index: ")));
  // The other service hears of more than this, so only the presence of the line is checked, while
  // the list above is complete.
  EXPECT_THAT(Module, Contains(plank));

  Client.clear();
  Give(ObjectType::WoodenFloor, 1);
  Tap(Key::Tab);
  // The floor just given lies in the fifth slot, behind what the bag already holds.
  Click(Get<ui::containers::InventoryView>().GetItems()[4]->Owner());
  Click("[InventoryView] Button - Placement");
  // At 10 per degree this turns him by 180 degrees and 36 down, so he looks at the ground along
  // -Z, where the floor is then placed at -4.
  MoveMouse({1800, -360});
  // Cleared only now, to leave out what the windows have told. Client was cleared before they
  // opened, so its empty list covers the whole passage.
  Module.clear();
  Tap(Key::E);
  EXPECT_THAT(Module, ElementsAre("place_object object_type: WoodenFloor, placeX: 0, placeY: 0, placeZ: -4, "
                                  "tutorial: False"));
  EXPECT_THAT(Client, ElementsAre());
}

TEST_F(ReportsTest, EachReportedControlIsThere) {
  int count = 0;
  for (const char* scene : {"Splash", "Menu"}) {
    // Start ends the game before it and reads FirstScene anew, so each round looks at the views of
    // another scene.
    FirstScene = scene;
    Start(false);
    for (const IAnalyticable* view :
         Game->World().FindFirst<SceneContext>()->Services().List<IAnalyticable>())
      for (const AnalyticControl& control : view->AnalyticControls()) {
        EXPECT_TRUE(control.Control) << view->ViewName() << ' ' << control.Field;
        ++count;
      }
  }
  // The sum over both scenes. Without it, a scene that lists no views at all would pass.
  EXPECT_EQ(count, 3 + 9);
}

}  // namespace
}  // namespace app
