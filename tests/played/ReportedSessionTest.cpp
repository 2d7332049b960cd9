/*
 * Checks what the game reports to outside services. ReportedSessionTest lets a ReportingGame talk
 * over HTTP to a LoopbackServer, and Told turns the recorded requests into short lines that are
 * compared in order. The game has to end before Told is called, because its end sends the last
 * request. ReportedClicksTest needs no server: it plays through windows and reads the recorders
 * that stand in for the services.
 */
#include <gmock/gmock.h>
#include <signal.h>

#include <fstream>
#include <thread>

#include "analytics/adapters/ICountly.h"
#include "analytics/client/requests/RequestZxHelper.h"
#include "app/composition/Application.h"
#include "core/profile/IPlayerService.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "engine/canvas/Button.h"
#include "engine/compose/SignalBus.h"
#include "engine/describe/Json.h"
#include "engine/device/EventReporter.h"
#include "engine/frame/FrameDriver.h"
#include "engine/web/LoopbackServer.h"
#include "game/items/containers/GiveCoins.h"
#include "game/world/GameSignals.h"
#include "played/EmptyFolder.h"
#include "played/PlayedWindows.h"
#include "ui/rewards/SpinnerController.h"

namespace app {
namespace {

using analytics::client::RequestZxHelper;
using engine::describe::Value;
using engine::web::LoopbackServer;
using testing::Contains;
using testing::ElementsAre;

// Answers each request with an empty success, so the client can take it as delivered.
std::string Welcome(const std::string&) {
  return LoopbackServer::Page("200 OK", "");
}

// What the server was told: "sessions/begin", "game_started", "location_despawned 3", "balances 5"
std::vector<std::string> Told(LoopbackServer& server) {
  std::vector<std::string> told;
  for (const std::string& request : server.Requests()) {
    // Starts after the first slash of the request line, which is where the path begins.
    std::string endpoint = request.substr(request.find('/') + 1);
    // Cuts at the next slash. For sessions the search starts at 9, the length of "sessions/", so
    // "sessions/begin/" keeps both parts while "events/" becomes "events".
    endpoint.resize(endpoint.find('/', endpoint.starts_with("sessions/") ? 9 : 0));
    // The body follows the blank line, whose four characters are skipped.
    const Value body = engine::describe::ParseJson(request.substr(request.find("\r\n\r\n") + 4));
    // A map as the body makes one line, with the value of "d" after it if there is one, as in
    // "balances 5".
    if (const auto* balance = body.As<Value::Map>()) {
      const Value* delta = balance->Find("d");
      told.push_back(endpoint + (delta ? ' ' + delta->ToText() : ""));
      continue;
    }
    // A list makes one line per entry, so several events sent in one request are still told apart.
    // The endpoint is left out for events but kept for others, as in "userprops Coins".
    for (const Value& each : *body.As<Value::List>()) {
      const auto& entry = *each.As<Value::Map>();
      const Value* segment = entry.Find("seg");
      const Value* counter = segment ? segment->As<Value::Map>()->Find("counter") : nullptr;
      told.push_back((endpoint == "events" ? "" : endpoint + ' ') + entry.Find("key")->ToText() +
                     (counter ? ' ' + counter->ToText() : ""));
    }
  }
  return told;
}

// A game that reports to a server, from the first moment in its own scene.
class ReportingGame {
 public:
  ReportingGame(const std::string& folder, int port) : _folder(folder) {
    std::filesystem::create_directories(folder);
    // Written before the Application is created on this folder. The stream is a temporary, so the
    // file is closed at the end of the statement.
    std::ofstream(folder + "/services.json")
        << R"({"Analytics": {"ServerUrl": "http://127.0.0.1:)" << port << R"("}})";
    // Frames run until Splash is gone, so that Get finds the services of the scene that follows
    // it.
    _game = std::make_unique<Application>(Options{.IsHeadless = true, .DataDir = folder});
    while (_game->World().FindScene("Splash")) _game->RunFrame();
    Wait(1);
  }

  void Wait(float seconds) {
    for (float t = 0; t < seconds; t += engine::Clock::FixedStep) _game->RunFrame();
  }
  // Events that differ.
  void Lose(std::initializer_list<int> oases) {
    // The counter comes back in the lines of Told, so a lost, doubled or misplaced event can be
    // seen.
    for (const int counter : oases)
      Get<engine::compose::SignalBus>().Fire(signals::SignalLocationDespawned{"Oasis", counter});
  }
  template <class Service>
  Service& Get() {
    return _game->World().FindFirst<SceneContext>()->Services().Get<Service>();
  }
  // Until so many events wait on the disk.
  void AwaitStored(std::size_t events) const {
    // Opens the folder a second time, apart from the game, to see what has reached the disk and
    // not what the game holds in memory. No frame runs during this wait, and it has no time limit,
    // so the number must be one that is really reached.
    engine::files::DataFolder files(_folder);
    engine::files::Database stored(files, "database4", RequestZxHelper::Tables());
    while (stored.All("NonViewEvents").size() < events) std::this_thread::yield();
  }

 private:
  const std::string _folder;
  std::unique_ptr<Application> _game;
};

struct ReportedSessionTest : testing::Test {
  // Keeps HTTP clients that honour this variable from sending requests for the local server
  // through a proxy.
  ReportedSessionTest() { ::setenv("no_proxy", "*", 1); }
  ~ReportedSessionTest() override { std::filesystem::remove_all(Folder); }

  const std::string Folder = EmptyFolder("wickerwind-reports");
};

TEST_F(ReportedSessionTest, TheServerHearsOfAWholeSession) {
  // Declared outside the block, so it is still there to hear "sessions/end" when the game is
  // destroyed.
  LoopbackServer server(Welcome);
  {
    ReportingGame game(Folder, server.Port());
    game::items::GiveCoins(game.Get<ecs::GameContext>(), game.Get<ecs::ActionContext>(), 5, "Quest", {});
    // The expected lines are in order, so the coins get some frames to be reported before the name
    // changes.
    game.Wait(0.1f);
    game.Get<core::profile::IPlayerService>().SetPlayerName("Nomad");
    game.Lose({1});
  }
  EXPECT_THAT(Told(server),
              ElementsAre("sessions/begin", "game_started", "location_enter", "diary_quest_updated",
                          "balances 5", "userprops Coins", "userprops Username", "change_username",
                          "location_despawned 1", "userprops Coins", "userprops Username", "sessions/end"));
}

// The child process finds its folder and the port in the environment, since it runs this test from its
// beginning.
TEST_F(ReportedSessionTest, NothingIsLostOrDoubledWhenTheServerIsAwayAndTheGameIsKilled) {
  // In this style the child starts the program anew and runs this test up to EXPECT_EXIT, instead
  // of going on from a fork of a process that may have threads.
  GTEST_FLAG_SET(death_test_style, "threadsafe");
  // Only the parent gets in here, as the child inherits the variables. The server that yields the
  // port is a temporary and is gone after the statement, so nobody listens there when the child
  // plays.
  if (!::getenv("KILLED_GAME")) {
    ::setenv("KILLED_GAME", Folder.c_str(), 1);
    ::setenv("KILLED_GAME_PORT", std::to_string(LoopbackServer(Welcome).Port()).c_str(), 1);
  }
  const int port = std::atoi(::getenv("KILLED_GAME_PORT"));
  // The block runs in the child only. SIGKILL runs no destructors, so the next game finds just
  // what was stored before it.
  EXPECT_EXIT(
      {
        ReportingGame game(::getenv("KILLED_GAME"), port);
        game.Lose({1, 2});
        game.AwaitStored(5);
        ::raise(SIGKILL);
      },
      testing::KilledBySignal(SIGKILL), "");
  ::unsetenv("KILLED_GAME");

  // Empty at first, so the second game also starts without a server. Being declared before the
  // block, it outlives the game.
  std::optional<LoopbackServer> server;
  {
    ReportingGame game(Folder, port);
    game.Lose({3, 4});
    server.emplace(Welcome, port);
    // A player who looks elsewhere makes the client try again.
    game.Get<engine::frame::FrameDriver>().HasFocus.Set(false);
    // Fired after the server is back, so this event comes behind those that had to wait.
    game.Lose({5});
  }
  auto told = Told(*server);
  // How much of the diary was saved before the end differs from run to run.
  std::erase_if(told, [](const std::string& line) { return line.starts_with("diary"); });
  // The killed session comes first and has no "sessions/end". Its events and those of the second
  // session each appear once, in the order in which they happened.
  EXPECT_THAT(told, ElementsAre("sessions/begin", "game_started", "location_enter", "location_despawned 1",
                                "location_despawned 2", "sessions/begin", "game_started", "location_enter",
                                "location_despawned 3", "location_despawned 4", "location_despawned 5",
                                "sessions/end"));
}

// Each test starts the game itself, so it can choose the scene first. UseSteadySettings is not
// called, so the game's own numbers count.
struct ReportedClicksTest : PlayedWindows {
  ReportedClicksTest() : PlayedWindows(Starts::Later) {}
};

TEST_F(ReportedClicksTest, AClickIsToldWithTheWindowsThatAreOpen) {
  Start(false);
  Wait(1);
  // Without a library of its own, the service's stand-in remembers what it is told.
  auto& service = dynamic_cast<engine::device::RecordingReporter&>(
      Game->Project().Get<engine::device::IEventReporter>("AppMetrica"));
  // Drops what the start has told, so the list begins with the click.
  service.Events.clear();
  // Calls the button directly, so no mouse position is needed.
  Game->World().Find("[InteractView] Button - Inventory")->Get<engine::canvas::Button>()->Click();
  Wait(0.1f);
  Tap(Key::Escape);
  Tap(Key::C);  // opens a station: the player's hands
  std::vector<std::string> told;
  for (const auto& event : service.Events) told.push_back(event.Name + ' ' + Value(event.With).ToText());
  // The click names Gameplay, the window open at that moment, and the view it opens is told after
  // it.
  EXPECT_THAT(told, ElementsAre("ui button: open_inventory, windows: :Gameplay", "openview view: Equipment",
                                "closeview view: Equipment", "openview view: Gameplay",
                                "openview view: FurnitureBuild"));
}

TEST_F(ReportedClicksTest, TheMenuTellsCountlyOfTheWheel) {
  // Has to be set before Start, because Begin copies it into the options.
  FirstScene = "Menu";
  Start(false);
  Tap(Key::R);
  Get<ui::rewards::ISpinnerController>().RunSpinAnimation(ui::rewards::SpinType::Free);
  // Gives the wheel time to stop, since the event is about a completed spin.
  Wait(6);
  // Casting to a reference throws if another implementation is in place, which ends the test here.
  auto& countly = dynamic_cast<analytics::adapters::RecordingCountly&>(
      Game->Project().Get<analytics::adapters::ICountly>());
  // Other calls may be recorded too. Both conditions must hold for the same call: it is the
  // completed spin, and it has a duration.
  EXPECT_THAT(countly.Calls, Contains(testing::AllOf(testing::StartsWith("Event spin_completed rewardType="),
                                                     testing::Not(testing::HasSubstr("duration: none")))));
}

}  // namespace
}  // namespace app
