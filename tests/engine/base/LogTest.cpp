/*
 * Checks who hears a log line and when. Receivers subscribe with OnLog for as long as they hold
 * the subscription, and lines from other threads are queued until they are delivered.
 */
#include "engine/base/Log.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <stdexcept>
#include <thread>

namespace engine {
namespace {

using testing::AllOf;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::Not;

TEST(LogTest, ReceiversGetAllLinesButTheirOwnAndNoneStopsTheOthers) {
  std::vector<std::string> heard;
  // Subscribed first, so its exception could keep the line from the second receiver.
  const Subscription broken = OnLog([](const LogLine&) { throw std::runtime_error("broken"); });
  const Subscription echo = OnLog([&](const LogLine& line) {
    heard.push_back(line.Text);
    // Logged from within a receiver: if the echo came back to it, it would answer itself without
    // end.
    LogInfo("echo of " + line.Text);
  });
  LogWarning("sand ahead");
  EXPECT_THAT(heard, ElementsAre("sand ahead"));
}

TEST(LogTest, TheTerminalLeavesDetailsOut) {
  std::vector<std::string> heard;
  const Subscription listening = OnLog([&](const LogLine& line) { heard.push_back(line.Text); });
  testing::internal::CaptureStderr();
  LogDetail("a grain");
  LogInfo("a dune");
  // The detail is missing in the terminal only; receivers still get it.
  EXPECT_THAT(testing::internal::GetCapturedStderr(), AllOf(HasSubstr("a dune"), Not(HasSubstr("a grain"))));
  EXPECT_THAT(heard, ElementsAre("a grain", "a dune"));
}

TEST(LogTest, LinesOfOtherThreadsWaitForTheMainThread) {
  std::vector<std::string> heard;
  const Subscription listening = OnLog([&](const LogLine& line) { heard.push_back(line.Text); });
  // After the join the line has surely been logged, so the empty list shows that it is waiting.
  std::thread([] { LogInfo("from afar"); }).join();
  EXPECT_TRUE(heard.empty());
  DeliverQueuedLogLines();
  EXPECT_THAT(heard, ElementsAre("from afar"));
}

}  // namespace
}  // namespace engine
