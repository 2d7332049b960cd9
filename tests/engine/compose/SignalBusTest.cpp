/*
 * Fires small records through a bus and checks who hears them, in what order, and what happens
 * when nobody does. A record type must be declared before it is fired or listened to, so the
 * fixture declares SignalStored first, with listeners optional. Listeners write into the fixture
 * or into locals, which are checked right after Fire returns.
 */
#include "engine/compose/SignalBus.h"

#include <gmock/gmock.h>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace engine::compose {
namespace {

using testing::ElementsAre;

struct SignalStored {
  int Slot = 0;
};
struct SignalPaused {};

class SignalBusTest : public testing::Test {
 protected:
  SignalBusTest() { bus.Declare<SignalStored>(Listeners::Optional); }
  SignalBus bus;
  std::vector<std::string> heard;
  Subscription Listen(std::string name) {
    return bus.On<SignalStored>(
        [this, name](const SignalStored& stored) { heard.push_back(name + std::to_string(stored.Slot)); });
  }
};

TEST_F(SignalBusTest, DeliversAtOnceInOrderOfJoining) {
  const Subscription a = Listen("a");
  Subscription gone = Listen("x");
  const Subscription b = Listen("b");
  // Ending the middle listener must not disturb the order of the two around it.
  gone.End();
  bus.Fire(SignalStored{3});
  EXPECT_THAT(heard, ElementsAre("a3", "b3"));
}

TEST_F(SignalBusTest, ListensToATypeKnownOnlyAtRunTime) {
  const TypeInfo* type = &TypeInfoOf<SignalStored>;
  int slot = 0;
  // The listener gets an untyped pointer; the cast holds only because type describes SignalStored.
  const Subscription any =
      bus.On(*type, [&](const void* record) { slot = static_cast<const SignalStored*>(record)->Slot; });
  bus.Fire(SignalStored{5});
  EXPECT_EQ(slot, 5);
}

TEST_F(SignalBusTest, RefusesUndeclaredRecords) {
  EXPECT_THROW(bus.Fire(SignalPaused{}), Error);
  EXPECT_THROW(static_cast<void>(bus.On<SignalPaused>([](const SignalPaused&) {})), Error);
  EXPECT_NO_THROW(bus.FireIfDeclared(SignalPaused{}));
}

TEST_F(SignalBusTest, WarnsOnceWhenAListenerIsMissing) {
  std::vector<std::string> lines;
  const Subscription log = OnLog([&](const LogLine& line) {
    EXPECT_EQ(line.Type, LogType::Warning);
    lines.push_back(line.Text);
  });
  // Declared without Listeners::Optional, so an unheard firing warns, but only the first time.
  // SignalStored stays silent.
  bus.Declare<SignalPaused>();
  bus.Fire(SignalStored{});
  bus.Fire(SignalPaused{});
  bus.Fire(SignalPaused{});
  ASSERT_EQ(lines.size(), 1u);
  EXPECT_THAT(lines[0], testing::HasSubstr("SignalPaused was fired, but has no listener"));
}

}  // namespace
}  // namespace engine::compose
