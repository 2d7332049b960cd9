/*
 * Fires the signal that follows a proxied call and watches what the event bus passes on. A mark on
 * the called method names the event and picks an argument or the result; the bus writes that value
 * into the listeners' fields and then calls their methods. Log lines are gathered apart from what
 * is heard, so a silent skip can be told from a reported misfit.
 */
#include "core/eventbus/EventBus.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "engine/base/Log.h"

namespace core::eventbus {
namespace {

using engine::describe::Operation;
using testing::ElementsAre;

struct Purse : IEventListener {
  Purse(std::string name, std::vector<std::string>& heard) : Name(std::move(name)), Heard(heard) {}
  void Listen(ListenerTable& table) override {
    // The table ties the method and the field to one key; the method is entered first, yet the
    // field is filled first.
    table.Method("updateCoins", "OnCoinsChange", *this, &Purse::OnCoinsChange).Field("updateCoins", Coins);
  }
  void OnCoinsChange(float coins) {
    Heard.push_back(Name + " sees " + std::to_string(Coins) + ", hears " +
                    std::to_string(static_cast<int>(coins)));
  }
  std::string Name;
  std::vector<std::string>& Heard;
  std::int64_t Coins = 0;
};

struct EventBusTest : testing::Test {
  EventBusTest() {
    Signals.Declare<signals::SignalProxyAfter>();
    Bus.Initialize();
  }
  void Call(std::vector<engine::describe::Mark> marks, std::vector<Value> arguments, Value result = {}) {
    const Operation pay{"Pay", {}, std::move(marks)};
    Signals.Fire(signals::SignalProxyAfter{{{pay, std::move(arguments)}, std::move(result)}});
  }

  // Members are constructed in this order: Heard before the purses that refer to it, Signals
  // before the bus built on it.
  std::vector<std::string> Heard;
  std::vector<std::string> Logged;
  engine::Subscription Listening =
      engine::OnLog([this](const engine::LogLine& line) { Logged.push_back(line.Text); });
  Purse First{"Ann", Heard}, Second{"Ben", Heard};
  engine::compose::SignalBus Signals;
  EventBus Bus{{&First, &Second}, Signals};
};

TEST_F(EventBusTest, GivesEachListenerItsFieldsFirst) {
  // Number counts from zero, so 1 picks the 7 and passes over the text.
  Call({{.For = "Publisher", .Key = "updateCoins", .Number = 1}}, {"a letter", 7});
  EXPECT_THAT(Heard, ElementsAre("Ann sees 7, hears 7", "Ben sees 7, hears 7"));
  Call({{.Of = "return", .For = "Publisher", .Key = "updateCoins"}}, {}, 9);
  EXPECT_EQ(Second.Coins, 9);
}

TEST_F(EventBusTest, RaisesNoEventForAbsentResultsAndUnknownKeys) {
  // The mark asks for the result, which is absent, so the argument 1 is not taken in its place.
  Call({{.Of = "return", .For = "Publisher", .Key = "updateCoins"}}, {1});
  Call({{.For = "Publisher", .Key = "UpdateCoins"}}, {1});
  Call({{.For = "SoundFx", .Key = "updateCoins"}}, {1});
  EXPECT_THAT(Heard, ElementsAre());
  EXPECT_THAT(Logged, ElementsAre());
}

TEST(ParametersMatch, ByNumberAndKind) {
  EXPECT_TRUE((ParametersMatch<float, std::string>({3, "coins"})));
  EXPECT_FALSE((ParametersMatch<int, std::string>({3.5f, "coins"})));
  EXPECT_FALSE((ParametersMatch<float>({3, "coins"})));
  EXPECT_TRUE(ParametersMatch<>({}));
}

TEST_F(EventBusTest, SaysWhatDoesNotFit) {
  // Index 2 would be the third of two arguments. This is logged once for the call, whereas the
  // text below is refused once for each purse.
  Call({{.For = "Publisher", .Key = "updateCoins", .Number = 2}}, {1, 2});
  Call({{.For = "Publisher", .Key = "updateCoins"}}, {"gold"});
  EXPECT_THAT(Heard, ElementsAre());
  EXPECT_THAT(Logged,
              ElementsAre("Publish attribute has param index =  2 but method Pay args count = 2. Method "
                          "should have at least 3 args",
                          "OnCoinsChange has parameter not castable from String",
                          "OnCoinsChange has parameter not castable from String"));
}

}  // namespace
}  // namespace core::eventbus
