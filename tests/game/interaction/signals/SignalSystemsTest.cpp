#include "ecs/model/ActionMatcher.h"
#include "ecs/model/TutorialContext.h"
#include "ecs/model/TutorialMatcher.h"
#include "ecs/model/signal/SignalEnterLocation.h"
#include "ecs/model/signal/SignalGameStart.h"
#include "ecs/model/signal/SignalRevive.h"
#include "game/interaction/signals/AddSignalSystems.h"
#include "game/world/GameSignals.h"
#include "game/world/SmallWorld.h"
#include "ui/framework/IUiInitializable.h"
#include "ui/framework/WindowSignals.h"
#include "ui/windows/GameWindows.h"

namespace game::interaction {
namespace {

using testing::ElementsAre;

struct SignalSystemsTest : world::SmallWorld {
  struct Panel : ui::IUiInitializable {
    explicit Panel(std::vector<std::string>& heard) : Heard(heard) {}
    void Initialize() override { Heard.push_back("panel"); }
    std::vector<std::string>& Heard;
  };

  SignalSystemsTest() {
    using namespace signals;
    Listen<SignalGameStart>([](const SignalGameStart&) { return "started"; });
    Listen<SignalRevive>([](const SignalRevive& revive) { return revive.Full ? "whole" : "robbed"; });
    Listen<SignalEnterLocation>([](const SignalEnterLocation& entered) {
      return entered.LocationName + ", " + entered.LocationDescription;
    });
    Listen<SignalOpenWindow>([](const SignalOpenWindow& window) {
      return window.Type == &engine::compose::TypeInfoOf<ui::windows::GameHudWindow> ? "screen" : "?";
    });
    Scene.Instance<ui::IUiInitializable>(_panel);
    AddSignalSystems(Systems);
    Begin();
  }

  std::vector<std::string> Heard;

 private:
  template <class Signal, class Describe>
  void Listen(Describe describe) {
    Signals.Declare<Signal>();
    _listening.Add(
        Signals.On<Signal>([this, describe](const Signal& signal) { Heard.push_back(describe(signal)); }));
  }

  Panel _panel{Heard};
  engine::streams::Subscriptions _listening;
};

TEST_F(SignalSystemsTest, TheStartReachesPanelsTutorialAndTheFirstOasis) {
  Signal.CreateEntity().AddSignalGameStart(false);
  RunFrame();
  EXPECT_THAT(Heard, ElementsAre("panel", "started"));
  const auto& firstOasis = Action.GetGroup(ecs::ActionMatcher::SpawnFirstOasisModuleWithNote());
  EXPECT_EQ(firstOasis.Count(), 0);

  Signal.CreateEntity().AddSignalGameStart(true);
  RunFrame();
  EXPECT_EQ(firstOasis.Count(), 1);
  EXPECT_EQ(Contexts.tutorial().GetGroup(ecs::TutorialMatcher::InitTutorial()).Count(), 2);
  EXPECT_EQ(Signal.Count(), 0);
}

TEST_F(SignalSystemsTest, RevivalAndArrivalAreToldInFull) {
  Signal.CreateEntity().AddSignalRevive(true);
  Signal.CreateEntity().AddSignalRevive(false);
  Signal.CreateEntity().AddSignalEnterLocation(ecs::Uid(7), "Palm Hollow", "Shade at last");
  RunFrame();
  EXPECT_THAT(Heard, ElementsAre("screen", "whole", "screen", "robbed", "Palm Hollow, Shade at last"));
  EXPECT_EQ(Signal.Count(), 0);
}

}  // namespace
}  // namespace game::interaction
