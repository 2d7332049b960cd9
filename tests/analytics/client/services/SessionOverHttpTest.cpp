#include <signal.h>

#include <chrono>
#include <regex>

#include "analytics/client/services/ClientTest.h"
#include "engine/web/CurlWeb.h"
#include "engine/web/LoopbackServer.h"

namespace analytics::client {
namespace {

using engine::web::LoopbackServer;
using testing::ElementsAre;
using testing::IsEmpty;

std::string Welcome(const std::string& request) {
  const bool begins = request.starts_with("POST /zx/sessions/begin");
  return LoopbackServer::Page("200 OK", begins ? R"({"user_uid": 7, "location_uid": 3})" : "");
}

// Times and the machine's facts differ from run to run.
std::vector<std::string> Summary(const std::vector<std::string>& requests) {
  std::vector<std::string> lines;
  for (const std::string& request : requests) {
    std::string body = request.substr(request.find("\r\n\r\n") + 4);
    body =
        std::regex_replace(body, std::regex(R"re(,?"(ts|tz|appv|metrics)":(\{.*?\}|"[^"]*"|-?\d+))re"), "");
    lines.push_back(request.substr(0, request.find(" HTTP")) + ' ' + body);
  }
  return lines;
}

struct SessionOverHttpTest : engine::files::FilesTest {
  SessionOverHttpTest() { ::setenv("no_proxy", "*", 1); }

  static ZxAuthModel At(int port) { return {"http://127.0.0.1:" + std::to_string(port) + "/zx"}; }

  // A request only counts once its answer has been heard: then its row is gone.
  int CountRows() {
    engine::files::Database stored(Folder, "database4", RequestZxHelper::Tables());
    return static_cast<int>(stored.All("Requests").size() + stored.All("ViewEvents").size() +
                            stored.All("NonViewEvents").size());
  }
  // Until so many requests have come and been answered, and the client knows it.
  bool Await(LoopbackServer& server, std::size_t requests, ZxAnalytics* triesAgain = nullptr) {
    const auto isThere = [&] { return server.Requests().size() == requests && CountRows() == 0; };
    for (int i = 0; i < 500 && !isThere(); ++i) {
      if (triesAgain) triesAgain->ReportAll();
      std::this_thread::sleep_for(std::chrono::milliseconds(10));
    }
    return isThere();
  }
  bool AwaitRows(int rows) {
    for (int i = 0; i < 500 && CountRows() != rows; ++i)
      std::this_thread::sleep_for(std::chrono::milliseconds(10));
    return CountRows() == rows;
  }

  engine::threads::MainThread Main;
  engine::web::CurlWeb Web{Main};
};

TEST_F(SessionOverHttpTest, ThePlayedSessionArrivesInItsOrder) {
  LoopbackServer server(Welcome);
  Ground ground(Place);
  auto client = ground.Start(Web, At(server.Port()));
  ASSERT_TRUE(Await(server, 1));  // from now on the user has a number
  client->Events().RecordEventAsync("jump", SegmentModel{{"height", 2}}, true);
  ASSERT_TRUE(Await(server, 2));
  client->Balance().RecordChangeVirtualCurrencyBalance("Coins", -30, "Craft", "Axe");
  client->UserDetails().Set("Coins", "120");
  client->Dispose();
  EXPECT_THAT(
      Summary(server.Requests()),
      ElementsAre(
          R"(POST /zx/sessions/begin/-/a%2Fb/-/- {"aid":"a/b"})",
          R"(POST /zx/events/a%2Fb/7/3 [{"key":"jump","count":1,"sum":0,"seg":{"height":2,"numberInSameSession":1}}])",
          R"(POST /zx/balances/a%2Fb/7/3 {"vc":"Coins","d":-30,"s":"Craft","arg":"Axe"})",
          R"(PUT /zx/userprops/a%2Fb/7/3 [{"key":"Coins","upd":{"op":0,"v":"120"}}])",
          "POST /zx/sessions/end/a%2Fb/7/3 {}"));
  EXPECT_EQ(CountRows(), 0);
  EXPECT_EQ(ground.Preferences.Get<std::string>("ZxAnalytics.UserUid"), "7");
}

TEST_F(SessionOverHttpTest, WhatTheServerMissedArrivesOnceWhenItIsBack) {
  auto server = std::make_unique<LoopbackServer>(Welcome);
  const int port = server->Port();
  Ground ground(Place);
  auto client = ground.Start(Web, At(port));
  ASSERT_TRUE(Await(*server, 1));
  server.reset();
  for (const char* key : {"one", "two"}) client->Events().RecordEventAsync(key);
  client->Balance().RecordChangeVirtualCurrencyBalance("Coins", 5, "Quest", "");
  client->Events().RecordEventAsync("three");
  EXPECT_TRUE(AwaitRows(4));

  server = std::make_unique<LoopbackServer>(Welcome, port);
  EXPECT_TRUE(Await(*server, 3, client.get()));
  client->Dispose();
  EXPECT_THAT(Summary(server->Requests()),
              ElementsAre(R"(POST /zx/events/a%2Fb/7/3 [{"key":"one","count":1},{"key":"two","count":1}])",
                          R"(POST /zx/balances/a%2Fb/7/3 {"vc":"Coins","d":5,"s":"Quest","arg":""})",
                          R"(POST /zx/events/a%2Fb/7/3 [{"key":"three","count":1}])",
                          "POST /zx/sessions/end/a%2Fb/7/3 {}"));
}

// The child process finds its folder in the environment, since it runs this test from its beginning.
TEST_F(SessionOverHttpTest, AKilledGameLosesNothing) {
  GTEST_FLAG_SET(death_test_style, "threadsafe");
  const std::string place = ::getenv("KILLED_GAME") ? ::getenv("KILLED_GAME") : Place.string();
  ::setenv("KILLED_GAME", place.c_str(), 1);
  EXPECT_EXIT(
      {
        Ground ground(place);
        const auto client = ground.Start(Web, At(1));  // no server listens
        client->Events().RecordEventAsync("one");
        client->UserDetails().Set("Coins", "120");
        client->UserDetails().SaveAsync();
        while (engine::files::Database(ground.Folder, "database4", RequestZxHelper::Tables())
                   .All("Requests")
                   .size() < 2)
          std::this_thread::yield();
        ::raise(SIGKILL);
      },
      testing::KilledBySignal(SIGKILL), "");
  ::unsetenv("KILLED_GAME");
  EXPECT_EQ(CountRows(), 3);

  LoopbackServer server(Welcome);
  Ground ground(Place);
  ground.Start(Web, At(server.Port()))->Dispose();
  EXPECT_THAT(Summary(server.Requests()),
              ElementsAre(R"(POST /zx/sessions/begin/-/a%2Fb/-/- {"aid":"a/b"})",
                          R"(POST /zx/events/a%2Fb/7/3 [{"key":"one","count":1}])",
                          R"(PUT /zx/userprops/a%2Fb/7/3 [{"key":"Coins","upd":{"op":0,"v":"120"}}])",
                          R"(POST /zx/sessions/begin/-/a%2Fb/7/3 {"aid":"a/b"})",
                          "POST /zx/sessions/end/a%2Fb/7/3 {}"));
  EXPECT_EQ(CountRows(), 0);
}

TEST_F(SessionOverHttpTest, ASilentServerDelaysTheEndOfTheGameOnlyBriefly) {
  LoopbackServer server([](const std::string&) { return ""; });
  Ground ground(Place);
  const auto client = ground.Start(Web, At(server.Port()));
  const auto start = std::chrono::steady_clock::now();
  client->Dispose();
  EXPECT_LT(std::chrono::steady_clock::now() - start, std::chrono::seconds(5));
  EXPECT_EQ(CountRows(), 2);  // begin and end
  EXPECT_THROW(client->Events().RecordEventAsync("late"), engine::Error);
}

}  // namespace
}  // namespace analytics::client
