/*
 * Puts a proxy in front of a small service and records what is told of the calls through it. The
 * proxy hands a call to its base, which has a signal fired before it, calls the service and then
 * has another fired with the result. A container binds proxy, notifier and service together, so
 * tests ask for the interface and compare the recorded lines with the state of the service behind
 * it.
 */
#include "core/proxies/CallProxy.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/proxies/BindToProxy.h"
#include "core/proxies/ProxySignalNotifier.h"
#include "engine/base/Errors.h"

namespace core::proxies {
namespace {

using engine::describe::Operation;
using testing::ElementsAre;

ENUM(Tone, Low, High)

struct IBell {
  virtual ~IBell() = default;
  virtual int Strokes() const = 0;
  virtual int Ring(int times, Tone tone) = 0;
  virtual std::optional<int> Crack(const std::string& with) = 0;
  virtual void Stop() = 0;
};

struct Bell : IBell {
  int Strokes() const override { return Rung; }
  int Ring(int times, Tone) override { return Rung += times; }
  std::optional<int> Crack(const std::string& with) override {
    // The two outcomes give the tests a call that returns without a value and one that does not
    // return at all.
    if (with == "feather") return {};
    throw engine::Error("broken by a " + with);
  }
  void Stop() override {}
  int Rung = 0;
};

const Operation RingMethod{"Ring", {"times", "tone"}};
const Operation CrackMethod{"Crack", {"with"}};
const Operation StopMethod{"Stop"};

struct BellProxy : IBell, private CallProxy<IBell> {
  using CallProxy::CallProxy;
  // Goes straight to the service, past Call, so reading sends no signals.
  int Strokes() const override { return _service.Strokes(); }
  int Ring(int times, Tone tone) override { return Call(RingMethod, &IBell::Ring, times, tone); }
  std::optional<int> Crack(const std::string& with) override {
    return Call(CrackMethod, &IBell::Crack, with);
  }
  void Stop() override { Call(StopMethod, &IBell::Stop); }
};

struct CallProxyTest : testing::Test {
  CallProxyTest() {
    Bus.Declare<signals::SignalProxyBefore>(engine::compose::Listeners::Optional);
    Bus.Declare<signals::SignalProxyAfter>(engine::compose::Listeners::Optional);
    Services.Instance(Bus);
    Services.Single<ProxySignalNotifier>().As<INotifier>();
    BindToProxyAsSingle<IBell, Bell, BellProxy>(Services);
    Before = Bus.On<signals::SignalProxyBefore>(
        [this](const signals::SignalProxyBefore& signal) { Tell("before", signal.MethodMessage); });
    After = Bus.On<signals::SignalProxyAfter>([this](const signals::SignalProxyAfter& signal) {
      Tell("after", signal.ReturnMessage);
      // Tell has just added the line for this call, so the result is appended to it. A void return
      // and an empty optional both read as nothing.
      Told.back() += signal.ReturnMessage.ReturnValue.IsAbsent()
                         ? " gives nothing"
                         : " gives " + signal.ReturnMessage.ReturnValue.ToText();
    });
  }

  void Tell(const std::string& when, const MethodMessage& message) {
    Told.push_back(when + " " + std::string(message.MethodInfo.Name) + "(" +
                   engine::describe::Value(message.Args).ToText() + ")");
  }

  // The bus stands first and is therefore destroyed last, after the container and the
  // subscriptions.
  engine::compose::SignalBus Bus;
  engine::compose::Container Services{"test"};
  std::vector<std::string> Told;
  engine::Subscription Before;
  engine::Subscription After;
};

TEST_F(CallProxyTest, TellsOfCallsButNotOfReading) {
  IBell& bell = Services.Get<IBell>();
  EXPECT_EQ(bell.Ring(2, Tone::High), 2);
  EXPECT_EQ(bell.Strokes(), 2);
  // The proxy and a direct request reach the same Bell, so strokes rung through one show in the
  // other.
  EXPECT_EQ(Services.Get<Bell>().Rung, 2);
  bell.Stop();
  EXPECT_THAT(Told, ElementsAre("before Ring(2, High)", "after Ring(2, High) gives 2", "before Stop()",
                                "after Stop() gives nothing"));
}

TEST_F(CallProxyTest, EachOwnerCanHaveItsOwnProxy) {
  engine::compose::Container own("another test");
  own.Instance(Bus);
  own.Single<ProxySignalNotifier>().As<INotifier>();
  BindToProxyAsTransient<IBell, Bell, BellProxy>(own);
  struct Ringer {
    explicit Ringer(std::unique_ptr<IBell> bell) : Its(std::move(bell)) {}
    std::unique_ptr<IBell> Its;
  };
  const auto first = own.Build<Ringer>(), second = own.Build<Ringer>();
  EXPECT_NE(first->Its, second->Its);
  first->Its->Ring(2, Tone::Low);
  // The proxies differ but share one Bell: the first rings twice and the second reads 2.
  EXPECT_EQ(second->Its->Strokes(), 2);
  // One Ring gives two lines, before and after; reading Strokes adds none.
  EXPECT_EQ(Told.size(), 2u);
}

TEST_F(CallProxyTest, TellsNothingAfterAnError) {
  IBell& bell = Services.Get<IBell>();
  EXPECT_THAT([&] { bell.Crack("hammer"); }, testing::ThrowsMessage<engine::Error>("broken by a hammer"));
  bell.Crack("feather");
  // The error leaves the call before the second signal, so the hammer has no "after" line.
  EXPECT_THAT(Told, ElementsAre("before Crack(hammer)", "before Crack(feather)",
                                "after Crack(feather) gives nothing"));
}

TEST_F(CallProxyTest, DoesNotCallTheServiceWhenAListenerFailsBefore) {
  const auto failing = Bus.On<signals::SignalProxyBefore>([](const auto&) { throw engine::Error("no"); });
  // The listener's error comes out of Ring itself and stops the call before the service counts a
  // stroke.
  EXPECT_THROW(Services.Get<IBell>().Ring(1, Tone::Low), engine::Error);
  EXPECT_EQ(Services.Get<Bell>().Rung, 0);
}

}  // namespace
}  // namespace core::proxies
