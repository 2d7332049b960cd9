/*
 * Checks when the button that enlarges a container is shown and what a click on it does. The
 * handlers read the bag's capacity and settings, and a click creates action entities. A completed
 * expansion comes back as a signal entity, which the system passes on to the handlers when it is
 * executed.
 */
#include "core/settings/SteadySettings.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/ContainerSignals.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/ContainerSettings.h"
#include "game/items/signals/ContainerSignalSystems.h"
#include "ui/UiFixture.h"
#include "ui/containers/ObsoleteInventoryView.h"

namespace ui::containers {
namespace {

struct ExpandButtonTest : UiFixture {
  ObsoleteInventoryView& MakePanel() {
    core::settings::SteadySettings().BindTo(Scene);
    Scene.Single<ItemIcons>();
    Scripts.Add<ItemNameInfoView>("ItemNameInfoView");
    Scripts.Add<InventoryView>("InventoryView");
    Scene.Start();
    return Scene.Get<UiPanels>().Create<ObsoleteInventoryView>(Canvas);
  }
  // Built by a call that also starts the scene, and declared before the button that is taken from
  // it.
  ObsoleteInventoryView& Panel = MakePanel();
  engine::canvas::Button& Button = Panel.GetExpandButton();
};

TEST_F(ExpandButtonTest, IsThereForAsLongAsTheContainerCanGrow) {
  ecs::GameContext game;
  ecs::ActionContext action;
  ecs::SignalContext signal;
  Signals.Declare<signals::SignalContainerExpand>(engine::compose::Listeners::Optional);
  ecs::GameEntity& bag = game.CreateEntity();
  bag.AddUid(ecs::Uid(1));
  ecs::ContainerSettings settings;
  // Two slots at the start and one more for an ad make three at most: the button shows at capacity
  // 2 and is gone at 3.
  settings.StartCapacity = 2;
  settings.MaxSlotsForAd = 1;
  bag.AddContainerSettings(settings);
  bag.AddCapacity(2);

  ExpandContainerHandler handler(Panel, game, action), other(Panel, game, action);
  // No entity has this id; the handler is there because it listens to the same button, so one
  // click creates two actions.
  other.Configure(ecs::Uid(2));
  handler.Configure(ecs::Uid(1));
  game::items::SignalCompleteContainerExpandSystem system(signal, Signals, {&handler, &other});
  EXPECT_TRUE(Button.Owner().IsActiveItself());
  Panel.Inventory->Resize(2);
  EXPECT_EQ(Panel.GetInventorySlots(), 2);
  Button.Click();
  EXPECT_EQ(action.GetGroup(ecs::ActionMatcher::ExpandContainer()).Count(), 2) << "both share the button";

  // The capacity must have grown before the system runs, so that the handler finds the bag
  // full-grown.
  bag.ReplaceCapacity(3);
  signal.CreateEntity().AddSignalCompleteContainerExpand(
      signals::SignalContainerExpand{.ContainerUid = ecs::Uid(1)});
  system.Execute();
  EXPECT_FALSE(Button.Owner().IsActiveItself());
}

}  // namespace
}  // namespace ui::containers
