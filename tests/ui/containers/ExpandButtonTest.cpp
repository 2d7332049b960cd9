#include "ecs/model/ActionMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Capacity.h"
#include "game/items/ContainerSignals.h"
#include "game/items/signals/ContainerSignalSystems.h"
#include "ui/UiFixture.h"
#include "ui/containers/ExpandContainerHandler.h"

namespace ui::containers {
namespace {

struct ExpandButtonTest : UiFixture, IExpandView {
  engine::canvas::Button& GetExpandButton() override { return Button; }
  engine::canvas::Button& Button = World.Create("Button", &Canvas).Add<engine::canvas::Button>();
};

TEST_F(ExpandButtonTest, IsThereForAsLongAsTheContainerCanGrow) {
  ecs::GameContext game;
  ecs::ActionContext action;
  ecs::SignalContext signal;
  Signals.Declare<signals::SignalContainerExpand>(engine::compose::Listeners::Optional);
  ecs::GameEntity& bag = game.CreateEntity();
  bag.AddUid(ecs::Uid(1));
  core::settings::ContainerSettings settings;
  settings.StartCapacity = 2;
  settings.MaxSlotsForAd = 1;
  bag.AddContainerSettings(settings);
  bag.AddCapacity(2);

  ExpandContainerHandler handler(*this, game, action), other(*this, game, action);
  other.Configure(ecs::Uid(2));
  handler.Configure(ecs::Uid(1));
  game::items::SignalCompleteContainerExpandSystem system(signal, Signals, {&handler, &other});
  EXPECT_TRUE(Button.Owner().IsActiveItself());
  Button.Click();
  EXPECT_EQ(action.GetGroup(ecs::ActionMatcher::ExpandContainer()).Count(), 2) << "both share the button";

  bag.ReplaceCapacity(3);
  signal.CreateEntity().AddSignalCompleteContainerExpand(
      signals::SignalContainerExpand{.ContainerUid = ecs::Uid(1)});
  system.Execute();
  EXPECT_FALSE(Button.Owner().IsActiveItself());
}

}  // namespace
}  // namespace ui::containers
