#include "analytics/events/AEventHandler.h"

#include <gtest/gtest.h>

#include "analytics/events/AbstractAnalytic.h"
#include "analytics/events/RecordingHandler.h"
#include "game/items/ContainerSignals.h"
#include "game/world/GameSignals.h"

namespace analytics::events {
namespace {

using namespace signals;
using Lines = std::vector<std::string>;

class AEventHandlerTest : public testing::Test {
 protected:
  AEventHandlerTest() {
    Bus.Declare<SignalProxyBefore>();
    Bus.Declare<SignalProxyAfter>();
    for (const auto* signal : GameEvents().SignalsOf(ReportedIn::Game)) Bus.Declare(*signal, {});
  }

  Lines Hear(Services service, const auto& signal) {
    Lines lines;
    AbstractAnalytic dispatcher({}, Bus, ReportedIn::Game);
    dispatcher.AddHandler(std::make_unique<RecordingHandler>(service, Tutorial, lines)).Init();
    Bus.Fire(signal);
    return lines;
  }

  engine::compose::SignalBus Bus;
  game::TutorialState Tutorial;
};

TEST_F(AEventHandlerTest, ReportsTheMembersOfASignalInTheirOrder) {
  Tutorial.IsTutorial = true;
  const SignalContainerExpand expand{.AddedSlots = 2,
                                     .TotalSlots = 12,
                                     .IsInventory = true,
                                     .SourceType = ecs::CompleteActionSourceType::Coins,
                                     .Price = 30};
  EXPECT_EQ(
      Hear(Services::Zx, expand),
      Lines{
          "container_expand added_slots: 2, total_slots: 12, inventory: True, source_type: Coins, price: 30, "
          "tutorial: True sum 30"});
}

}  // namespace
}  // namespace analytics::events
