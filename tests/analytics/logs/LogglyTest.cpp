/*
 * Checks which log lines Loggly sends, what a request holds, and how it copes with other threads,
 * failures and a slow collector. Lines are logged through the engine, Loggly picks some of them,
 * and QuietWeb hands each request to the fixture, which notes it in Sent. Sending may lag behind
 * logging, so the tests read the result through End().
 */
#include "analytics/logs/Loggly.h"

#include <gmock/gmock.h>

#include <mutex>
#include <thread>

#include "engine/web/QuietWeb.h"

namespace analytics::logs {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;

// Only the names of these two types matter, so they are never defined.
struct DiaryService;
struct AdService;

struct LogglyTest : testing::Test {
  LogglyTest() {
    Preferences.Set("InstallationId", std::string("0123"));
    Shipper.emplace(Web, Facts, Preferences, LogglyAddress{"https://logs.test/", "a/b"});
    // DiaryService is added twice on purpose: its messages must still go out once.
    Shipper->AddAllowedType<DiaryService>().AddAllowedType<DiaryService>().AddAllowedType<AdService>();
  }
  // All that has been sent, in the order of the log.
  std::vector<std::string> End() {
    // The shipper is destroyed before Sent is read, so that what still waits has been sent by
    // then.
    Shipper.reset();
    return Sent;
  }

  engine::device::Facts Facts{.Name = "Desk",
                              .System = "Debian",
                              .Processor = "x86",
                              .MemoryInMegabytes = 16000,
                              .Battery = 0.5f,
                              .IsOnline = true,
                              .ProgramName = "Sand",
                              .ProgramId = "sand",
                              .ProgramVersion = "1.2",
                              .Resolution = "1 x 2",
                              .GraphicsVersion = "4.5",
                              .GraphicsMemoryInMegabytes = 512};
  engine::files::Preferences Preferences;
  engine::threads::MainThread Main;
  std::vector<std::string> Sent;
  // Runs before a request is noted, so a test can make sending slow or make it throw; after a
  // throw nothing is added to Sent.
  std::function<void()> Sending = [] {};
  engine::web::QuietWeb Web{
      Main, [this](const engine::web::Request& request) {
        Sending();
        Sent.push_back(request.Address + ' ' + request.ContentType + ' ' + request.Body);
        return engine::web::Answer{0, "there is no network"};
      }};
  std::optional<Loggly> Shipper;
};

TEST_F(LogglyTest, SendsErrorsAndTheMessagesOfAllowedClasses) {
  engine::LogInfo("[DiaryService] day 2");
  engine::LogInfo("late: [AdService] shown");
  // None of these names an allowed class between a pair of brackets: the class is another, the
  // brackets are absent, reversed or empty, or the closing one is lacking.
  for (const char* dropped : {"[Bag] open", "DiaryService", "]DiaryService[", "[] nothing", "[DiaryService"})
    engine::LogInfo(dropped);
  // A warning is not sent, even from an allowed class.
  engine::LogWarning("[DiaryService] slow");
  engine::LogError("lost");
  engine::LogException("broken");
  EXPECT_THAT(End(),
              ElementsAre(HasSubstr("day 2"), HasSubstr("shown"), HasSubstr("lost"), HasSubstr("broken")));
}

TEST_F(LogglyTest, DescribesTheMachineInEachMessage) {
  engine::LogError("the \"sand\"");
  EXPECT_THAT(
      End(),
      ElementsAre("https://logs.test/inputs/a%2Fb/tag/http application/x-www-form-urlencoded "
                  R"({"LogType":0,"OS":"linux","OSVersion":"Debian","Device":"Desk","DeviceUid":"0123",)"
                  R"("Resolution":"1 x 2","AppVersion":"1.2","AppId":"sand","AppName":"Sand",)"
                  R"("Cpu":"x86","Opengl":"4.5","MemorySize":"16000","GpuMemorySize":512,)"
                  R"("Battery":"0.5","Orientation":"Landscape","Online":"True",)"
                  R"("Message":"the \"sand\"","StackTrace":""})"));
}

TEST_F(LogglyTest, AllowsTheClassesOfANamespaceButNotOfThoseWithinIt) {
  // Only ui::Bag lies directly in "ui": ui::diary::Page is one level deeper and Globe is outside,
  // so their lines are dropped.
  Shipper->AddNamespace("ui", {"ui::Bag", "ui::diary::Page", "Globe"});
  for (const char* name : {"Bag", "Page", "Globe"}) engine::LogInfo("[" + std::string(name) + "]");
  EXPECT_THAT(End(), ElementsAre(HasSubstr("[Bag]")));
}

TEST_F(LogglyTest, SendsWhatOtherThreadsLogOnceTheMainThreadHearsIt) {
  std::thread([] { engine::LogError("from afar"); }).join();
  // The line of the other thread waits in a queue until it is delivered here, which has to come
  // before End() takes the shipper away.
  engine::DeliverQueuedLogLines();
  EXPECT_THAT(End(), ElementsAre(HasSubstr("from afar")));
}

TEST_F(LogglyTest, AFailureToSendIsNotSentInItsTurn) {
  Sending = [] { throw std::runtime_error("cannot send"); };
  engine::LogError("one");
  Shipper.reset();
  // A new shipper listens before the queued lines are delivered, so it would hear the failure of
  // the first one and must not send it.
  Shipper.emplace(Web, Facts, Preferences, LogglyAddress{"https://logs.test/", "t"});
  Sending = [] {};
  engine::DeliverQueuedLogLines();
  EXPECT_THAT(End(), ElementsAre());
}

TEST_F(LogglyTest, ASlowCollectorDoesNotFillTheMemory) {
  std::mutex slow;
  Sending = [&] { const std::lock_guard wait(slow); };
  {
    // While the lock is held no request can finish, so the lines pile up: of 1000, 200 are kept
    // and sent. It is let go before End(), which needs the sending to go on.
    const std::lock_guard wait(slow);
    for (int i = 0; i < 1000; ++i) engine::LogError("again");
  }
  EXPECT_EQ(End().size(), 200u);
}

}  // namespace
}  // namespace analytics::logs
