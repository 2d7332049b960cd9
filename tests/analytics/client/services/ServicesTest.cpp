#include <mutex>
#include <thread>

#include "analytics/client/services/ClientTest.h"
#include "analytics/client/services/ViewZxService.h"
#include "engine/describe/Json.h"

namespace analytics::client {
namespace {

using engine::LogType;
using engine::web::Answer;
using engine::web::Request;
using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;
using testing::SizeIs;

// The client with a server that answers as the test says.
struct ServicesTest : engine::files::FilesTest {
  void Start(const ZxConfigModel& config = {.EnableManualSessionHandling = true}) {
    Client = On->Start(Web, Auth, config);
  }
  void Restart(const ZxConfigModel& config = {.EnableManualSessionHandling = true}) {
    Client.reset();
    On.reset();
    On.emplace(Place);
    Start(config);
  }
  // All that has been sent, once everything has had its chance.
  std::vector<std::string> End() {
    Client->Dispose();
    return Sent;
  }

  ZxAuthModel Auth{"https://server.test", "https://crash.test/in/", "https://ip.test"};
  std::mutex Lock;
  std::vector<std::string> Sent;
  std::function<Answer(const Request&)> Reply = [](const Request&) { return Answer{200}; };
  engine::threads::MainThread Main;
  engine::web::QuietWeb Web{Main, [this](const Request& request) {
                              const std::lock_guard lock(Lock);
                              Sent.push_back(request.Address + ' ' + request.Body);
                              return Reply(request);
                            }};
  std::optional<Ground> On{Place};
  std::unique_ptr<ZxAnalytics> Client;
};

TEST_F(ServicesTest, AnyAnswerSettlesARequestAndNoAnswerKeepsIt) {
  for (const long status : {200, 404, 500, 0}) {
    Sent.clear();
    Reply = [&](const Request&) { return Answer{status, status == 200 ? "" : "it failed"}; };
    Start();
    Client->Balance().RecordChangeVirtualCurrencyBalance("Coins", 1, "Find", "");
    End();
    EXPECT_THAT(Sent, Not(IsEmpty())) << status;
    Sent.clear();
    Restart();
    End();
    EXPECT_THAT(Sent, SizeIs(status == 0 ? 1 : 0)) << status;
  }
  EXPECT_THAT(Logged, Not(Contains(HasSubstr("it failed"))));
}

TEST_F(ServicesTest, TheOldestGiveWayWhenTooManyWait) {
  Reply = [](const Request&) { return Answer{0, "no network"}; };
  Start({.EnableManualSessionHandling = true, .StoredRequestLimit = 2});
  for (const char* key : {"one", "two", "three"}) Client->Events().RecordEventAsync(key);
  End();
  Sent.clear();
  Reply = [](const Request&) { return Answer{200}; };
  Restart();
  End();
  ASSERT_THAT(Sent, SizeIs(1));
  EXPECT_THAT(Sent[0], testing::AllOf(Not(HasSubstr("one")), HasSubstr("two"), HasSubstr("three")));
}

TEST_F(ServicesTest, ADamagedRowIsDeletedAndTheOthersArrive) {
  {
    engine::files::Database database(On->Folder, "database4", RequestZxHelper::Tables());
    database.Insert("NonViewEvents", {1, {1, "events", "{\"key\":", "", 0}});
    database.Insert("NonViewEvents", {2, {1, "events", "{\"key\":\"whole\"}", "", 0}});
  }
  Start();
  EXPECT_THAT(End(), ElementsAre("https://server.test/events/a%2Fb/-/- [{\"key\":\"whole\"}]"));
}

TEST_F(ServicesTest, ASessionEndsWithoutInputAndBeginsAgainWithIt) {
  Start({.SessionDuration = 3600});
  auto& session = Client->Session();
  session.SessionTimerOnElapsed();  // no key was pressed yet
  EXPECT_FALSE(session.IsSessionInitiated());
  Client->Tick();
  EXPECT_FALSE(session.IsSessionInitiated());
  On->Input.Press(engine::input::Key::W);
  Client->Tick();
  EXPECT_TRUE(session.IsSessionInitiated());
  session.SessionTimerOnElapsed();
  EXPECT_TRUE(session.IsSessionInitiated());
  EXPECT_THAT(End(), Contains(testing::StartsWith("https://server.test/sessions/extend/a%2Fb/-/- {\"ts\":")));
}

TEST_F(ServicesTest, ASessionLastsAsManySecondsAsItsSettingsSay) {
  Start({.SessionDuration = 1});
  On->Input.Press(engine::input::Key::W);
  Client->Tick();
  EXPECT_TRUE(Client->Session().IsSessionInitiated());
  std::this_thread::sleep_for(std::chrono::milliseconds(1050));
  Client->Session().SessionTimerOnElapsed();
  EXPECT_FALSE(Client->Session().IsSessionInitiated());
}

TEST_F(ServicesTest, ASessionByHandBeginsWithTheFirstInputAndStays) {
  Auth.IpServiceUrl.clear();
  Start({.EnableFirstAppLaunchSegment = true, .EnableManualSessionHandling = true});
  Client->Tick();
  EXPECT_FALSE(Client->Session().IsSessionInitiated());
  On->Input.Press(engine::input::Key::W);
  Client->Tick();
  Client->Events().RecordEventAsync("jump");
  EXPECT_THAT(End(), ElementsAre(HasSubstr("/sessions/begin/"), HasSubstr("\"firstAppLaunch\":true")));
}

TEST_F(ServicesTest, ARefusedSessionIsToldAgainAndHoldsUpNothing) {
  const auto count = [this](const char* what) {
    return std::ranges::count_if(Sent, [what](const auto& sent) { return sent.find(what) != sent.npos; });
  };
  Reply = [](const Request& request) {
    return request.Address.find("/sessions/") == std::string::npos ? Answer{200} : Answer{503, "not now"};
  };
  Start({.SessionDuration = 3600});
  Client->Events().RecordEventAsync("jump");
  const auto hasJumped = [&] {
    const std::lock_guard lock(Lock);
    return count("jump") == 1;
  };
  for (int i = 0; i < 1000 && !hasJumped(); ++i) std::this_thread::sleep_for(std::chrono::milliseconds(10));
  End();
  EXPECT_EQ(count("jump"), 1);
  EXPECT_GT(count("/sessions/begin/"), 1) << "it is tried again before the end";

  Sent.clear();
  Reply = [](const Request&) { return Answer{200}; };
  Restart({.SessionDuration = 3600});
  End();
  EXPECT_EQ(count("/sessions/begin/"), 2) << "one is of the first run";
  EXPECT_EQ(count("/sessions/end/"), 2);
  EXPECT_EQ(count("jump"), 0);

  Sent.clear();
  Reply = [](const Request&) { return Answer{404, "never"}; };
  Restart({.SessionDuration = 3600});
  End();
  for (int run = 0; run < 20; ++run) {
    Restart();  // begins no session of its own
    End();
  }
  EXPECT_EQ(count("/sessions/begin/"), 10) << "it is refused for good";
}

TEST_F(ServicesTest, ANewDeviceLeavesTheOldOneItsReports) {
  Auth.IpServiceUrl.clear();
  Reply = [](const Request&) { return Answer{0, "no network"}; };
  Start({.SessionDuration = 3600});
  Client->Events().RecordEventAsync("jump");
  Client->Device().ChangeDeviceIdAndEndCurrentSessionAsync("new");
  Client->Events().RecordEventAsync("dig");
  End();
  Sent.clear();
  Reply = [](const Request&) { return Answer{200}; };
  Restart();
  EXPECT_THAT(End(), ElementsAre(HasSubstr("/sessions/begin/-/a%2Fb/"), HasSubstr("/events/a%2Fb/"),
                                 HasSubstr("/sessions/end/a%2Fb/"), HasSubstr("/sessions/begin/-/new/"),
                                 HasSubstr("/events/new/"), HasSubstr("/sessions/end/new/")));
}

TEST_F(ServicesTest, OnlyAnIpAddressStandsInTheAddressOfTheBegin) {
  const struct {
    const char *Answered, *Segment;
  } cases[] = {{"203.0.113.9\n", "203.0.113.9"},
               {"2001:db8::1", "2001%3Adb8%3A%3A1"},
               {"<html>Please log in</html>", "-"},
               {"../events", "-"},
               {"", "-"}};
  for (const auto& [answered, segment] : cases) {
    Sent.clear();
    Reply = [&](const Request& request) {
      if (request.Address != "https://ip.test") return Answer{200};
      EXPECT_LT(request.TimeLimit, 5) << "the server waits for it";
      return Answer{200, "", answered};
    };
    Restart({});
    End();
    EXPECT_THAT(Sent, Contains(testing::StartsWith(std::string("https://server.test/sessions/begin/") +
                                                   segment + "/a%2Fb/-/- ")));
  }
}

TEST_F(ServicesTest, TheUserKeepsTheFirstIdThatTheServerGave) {
  On->Preferences.Set("ZxAnalytics.UserUid", std::string("no number"));
  for (const char* uid : {"5", "6"}) {
    Reply = [&](const Request&) { return Answer{200, "", std::string("{\"user_uid\":") + uid + "}"}; };
    Restart({});
    End();
    EXPECT_EQ(On->Preferences.Get<std::string>("ZxAnalytics.UserUid"), "5");
  }
}

TEST_F(ServicesTest, NumbersCountTheEventsOfAKeyWithinASession) {
  Start({.EnableFirstAppLaunchSegment = true});
  const auto record = [&](const char* key) { Client->Events().RecordEventAsync(key, true); };
  record("jump"), record("jump"), record("dig");
  Client->Device().ChangeDeviceIdAndEndCurrentSessionAsync("new");
  record("jump");
  EXPECT_THROW(Client->Events().RecordEventAsync("jump", SegmentModel{{"numberInSameSession", 1}}, true),
               engine::ArgumentError);
  std::string numbers;
  for (const std::string& sent : End())
    for (std::size_t at = 0; (at = sent.find("\"seg\":", at)) != sent.npos; ++at)
      numbers += sent.substr(at + 6, sent.find('}', at) - at - 5) + '\n';
  EXPECT_EQ(numbers,
            "{\"firstAppLaunch\":true,\"numberInSameSession\":1}\n"
            "{\"firstAppLaunch\":true,\"numberInSameSession\":2}\n"
            "{\"firstAppLaunch\":true,\"numberInSameSession\":1}\n"
            "{\"firstAppLaunch\":false,\"numberInSameSession\":1}\n");
}

TEST_F(ServicesTest, AClosedViewSaysHowLongItWasOpen) {
  Start();
  Client->Views().RecordOpenViewAsync("Bag");
  On->Clock.Advance(12.5);
  Client->Views().RecordOpenViewAsync("Bag");
  Client->Views().RecordCloseViewAsync("Bag");
  Client->Views().RecordCloseViewAsync("Bag");
  Client->Views().RecordCloseViewAsync("");
  std::string all;
  for (const std::string& sent : End()) all += sent;
  EXPECT_EQ(all.find("\"dur\":12.5"), all.rfind("\"dur\""));
  EXPECT_THAT(all,
              HasSubstr("\"seg\":{\"name\":\"Bag\",\"segment\":\"linux\",\"exit\":1,\"visit\":0,\"start\":0,"
                        "\"bounce\":0}"));
}

TEST_F(ServicesTest, ATouchIsReportedWithItsPlaceAndTimeZone) {
  setenv("TZ", "CET-1", 1);
  Start();
  dynamic_cast<ViewZxService&>(Client->Views()).ReportActionAsync("touch", 10, 20, 1280, 720);
  std::string all;
  for (const std::string& sent : End()) all += sent;
  unsetenv("TZ");
  EXPECT_THAT(all, HasSubstr("\"key\":\"[CLY]_action\""));
  EXPECT_THAT(all, HasSubstr("\"seg\":{\"type\":\"touch\",\"x\":10,\"y\":20,\"width\":1280,\"height\":720}"));
  EXPECT_THAT(all, HasSubstr("\"tz\":3600000,"));
}

TEST(ZxUtilsTest, KnowsPicturesByTheirEnds) {
  for (const char* address : {"", "?a", "a/b.png", "a.jpeg?size=2"})
    EXPECT_TRUE(IsPictureValid(address)) << address;
  for (const char* address : {"a.PNG", "a", "a?b.png"}) EXPECT_FALSE(IsPictureValid(address)) << address;
  EXPECT_EQ(GetStringFromBytes(std::string_view("\x00\x0a\xff", 3)), "000aff");
}

TEST_F(ServicesTest, SavedPropertiesAreRepeatedUnlessTheyWouldCountTwice) {
  Start();
  auto& details = Client->UserDetails();
  details.Set("Coins", "120");
  details.IncrementBy("Wins", 2);
  details.Set("Coins", "150");
  details.SaveAsync();
  details.SaveAsync();
  const std::string coins = R"({"key":"Coins","upd":{"op":0,"v":"150"}})";
  EXPECT_THAT(End(), ElementsAre("https://server.test/userprops/a%2Fb/-/- [" + coins +
                                     R"(,{"key":"Wins","upd":{"op":2,"v":2}}])",
                                 "https://server.test/userprops/a%2Fb/-/- [" + coins + "]"));
}

TEST_F(ServicesTest, ErrorsOfTheLogBecomeCrashReportsAtTheirOwnAddress) {
  Start({.EnableManualSessionHandling = true, .TotalBreadcrumbsAllowed = 2});
  for (const char* crumb : {"a", "b", "c"}) Client->CrushReports().AddBreadcrumbs(crumb);
  engine::LogWarning("only a warning");
  engine::LogError("the sand is gone");
  On->Frames.HasFocus.Set(false);
  engine::LogError("out of focus");
  ASSERT_THAT(End(), SizeIs(1));
  EXPECT_THAT(Sent[0], testing::StartsWith("https://crash.test/in/a%2Fb/-/- {\"crash\":\"{"));
  const auto body = engine::describe::ParseJson(Sent[0].substr(Sent[0].find(' ')));
  const auto report =
      engine::describe::FromJson<SegmentModel>(*body.As<SegmentModel>()->Find("crash")->As<std::string>());
  EXPECT_EQ(report.Find("_name")->ToText(), "the sand is gone");
  EXPECT_EQ(report.Find("_logs")->ToText(), "b\nc");
  EXPECT_EQ(report.Find("_nonfatal")->ToText(), "False");
}

TEST_F(ServicesTest, AnErrorOfEachFrameDoesNotFillTheLineWithReports) {
  Start();
  for (int i = 0; i < 100; ++i) engine::LogError("again");
  EXPECT_THAT(Sent, SizeIs(20));
  Main.Poll();  // now the answers are heard
  engine::LogError("later");
  EXPECT_THAT(End(), SizeIs(21));
}

TEST_F(ServicesTest, ABrokenRemoteConfigurationReplacesNothing) {
  for (const auto& [answer, expected] : {std::pair<Answer, const char*>{{0, "no network"}, ""},
                                         {{200, "", "{\"sand\":\"red\"}"}, "sand=red"},
                                         {{200, "", "<html>"}, "sand=red"},
                                         {{0, "no network"}, "sand=red"}}) {
    Reply = [&](const Request&) { return answer; };
    Restart();
    Client->RemoteConfigs().InitConfig();
    Main.Poll();
    EXPECT_EQ(ToText(Client->RemoteConfigs().Configs().value_or(SegmentModel())), expected);
    End();
  }
  EXPECT_EQ(Sent[0], "https://server.test/o/sdk?&device_id=a%2Fb&method=fetch_remote_config ");
}

TEST(RequireAddress, LetsNoPasswordGoUnencrypted) {
  for (const char* address :
       {"https://me:secret@host/zx", "HTTPS://me:secret@host", "http://host/a@b", "http://host"})
    EXPECT_NO_THROW(RequireAddress(address)) << address;
  for (const char* address : {"", "http://me:secret@host/zx", "me:secret@host"})
    EXPECT_THROW(RequireAddress(address), engine::ArgumentError) << address;
}

}  // namespace
}  // namespace analytics::client
