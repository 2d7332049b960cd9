/*
 * Feeds a logger that has a fixed clock and reads back what its publisher lets through. Whether a
 * message passes depends on the switches, its level and the classes added; what passes reaches the
 * handlers as a formatted line. The calling class is given as a template argument or found from
 * the call itself, and modules are told of the steps around a message.
 */
#include "core/logging/Logger.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace core::logging {
namespace {

using testing::ElementsAre;
using testing::MatchesRegex;

struct Winter : IDateTimeService {
  // The two times differ by an hour, so the 14:05 expected in a log line proves that local time is
  // used.
  engine::DateTime UtcNow() const override { return *engine::DateTime::Parse("12/18/2026 13:05:00"); }
  engine::LocalTime Now() const override { return {*engine::DateTime::Parse("12/18/2026 14:05:00"), {}}; }
};

struct Paper : ILoggerHandler {
  // The colour goes to the end of the line, so it shows up as a suffix, as in "slowred".
  void Publish(const LogMessage& message) override { Lines.push_back(ShortFormat(message) + message.Color); }
  std::vector<std::string> Lines;
};

struct Foo {
  static void Reload(Logger& logger) { logger.Log(Level::Warning, "slow"); }
};
struct Bar {};

struct LoggerTest : testing::Test {
  LoggerTest() { Log.Publisher.AddHandler(Written); }
  Winter Date;
  Logger Log{Date};
  std::shared_ptr<Paper> Written = std::make_shared<Paper>();
};

TEST_F(LoggerTest, NamesTheClassAndMethodThatCalls) {
  std::vector<std::string> lines;
  const auto listening = engine::OnLog([&](const engine::LogLine& line) { lines.push_back(line.Text); });
  LoggerConfigurator configurator(Log);
  configurator.ConfigureLogger();
  // Configuring again must not add a second output, or "slow" would be logged twice.
  configurator.ConfigureLogger();
  Foo::Reload(Log);
  EXPECT_THAT(
      lines,
      ElementsAre(MatchesRegex(R"(18\.12\.2026 14:05: Warning \[line: [0-9]+ Foo -> Reload\(\)\]: slow)")));
}

TEST_F(LoggerTest, ListensToAddedClassesAndToErrors) {
  Log.Log<Bar>(Level::Info, "before");
  Log.Publisher.AddClass<Foo>("red");
  // Adding a class again does not change its colour: the last expected line ends in red, not blue.
  Log.Publisher.AddClass<Foo>("blue");
  Log.Publisher.AllowedColor = true;
  Log.Log<Bar>(Level::Info, "dropped");
  // Once a class is added, the others are dropped even at Severe, while Error and the forcing flag
  // still get through.
  Log.Log<Bar>(Level::Severe, "dropped too");
  Log.Log<Bar>(Level::Info, "in any case", true);
  Log.Log<Bar>(Level::Error, "help");
  Foo::Reload(Log);
  EXPECT_THAT(Written->Lines, ElementsAre("Info, [Bar]: before", "Info, [Bar]: in any case",
                                          "Error, [Bar]: help", "Warning, [Foo]: slowred"));
}

TEST_F(LoggerTest, CanBeLimitedToClassesByName) {
  LoggerConfigurator(Log).LoadClasses({"core::logging::Bar", ""});
  Foo::Reload(Log);
  Log.Log<Bar>(Level::Info, "only I");
  Log.Log<Bar>(engine::Error("broken"));
  EXPECT_THAT(Written->Lines,
              ElementsAre("Info, [Bar]: only I",
                          testing::StartsWith("Error, [Bar]: Log exception -> Message: broken")));
}

TEST_F(LoggerTest, CanBeSwitchedOff) {
  DebugLogger debug(Log);
  debug.Log<Bar>("once");
  debug.Log<Bar>(engine::Error("broken"));
  // Taking the lines out leaves the list empty, so the final count of one is Foo's warning from
  // before IsOn went false.
  EXPECT_THAT(std::exchange(Written->Lines, {}),
              ElementsAre("Debug, [Bar]: once", testing::StartsWith("Debug, [Bar]: Log exception")));
  Log.IsDebugOn = false;
  debug.Log();
  debug.Log(engine::Error("broken"));
  Log.Log("debugging");
  Foo::Reload(Log);
  Log.IsOn = false;
  Foo::Reload(Log);
  EXPECT_EQ(Written->Lines.size(), 1u);
}

struct Counter : LoggerModule {
  std::string Name() const override { return "Counter"; }
  void Initialize() override { Calls += "I"; }
  void BeforeLog() override { Calls += "b"; }
  void AfterLog(const LogMessage&) override { Calls += "a"; }
  void ExceptionLog(const std::exception&) override { Calls += "e"; }
  std::string Calls;
};

TEST_F(LoggerTest, TellsOneModuleOfEachName) {
  const auto first = std::make_shared<Counter>(), second = std::make_shared<Counter>();
  Log.Install(first);
  Log.Install(second);
  Log.Log(engine::Error("broken"));
  EXPECT_EQ(first->Calls, "I");
  // A module takes the place of an earlier one with the same name, which keeps its single I. For
  // an exception the order is before, after, then exception.
  EXPECT_EQ(second->Calls, "Ibae");
  EXPECT_THAT(Written->Lines, ElementsAre(testing::EndsWith(": broken")));
}

}  // namespace
}  // namespace core::logging
