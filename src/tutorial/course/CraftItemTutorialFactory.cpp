/*
 * Builds a three-step flow for crafting one item by hand: open the craft window, craft, and close
 * the window. The object's equipment type decides whether the crafting step waits for the item to
 * be equipped or to arrive in the inventory, and the texts change with it. Each condition reports
 * its step through TellStep when it succeeds. If the first step was done earlier, the window is
 * opened again before the flow is created.
 */
#include "tutorial/course/CraftItemTutorialFactory.h"

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "engine/base/Format.h"
#include "tutorial/conditions/AddItemToInventoryCondition.h"
#include "tutorial/conditions/ItemConditions.h"
#include "tutorial/conditions/WindowConditions.h"
#include "tutorial/flow/ComplexExecutor.h"
#include "tutorial/steps/ItemSteps.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"
#include "ui/crafting/CraftContainerView.h"
#include "ui/crafting/CraftStartView.h"
#include "ui/hud/CloseView.h"
#include "ui/hud/interact/InteractView.h"
#include "ui/windows/GameWindows.h"

namespace tutorial {

using engine::Format;
using ui::windows::FurnitureBuildWindow;

Flow CraftItemTutorialFactory::Create(ecs::ObjectType expectedCraftedObject, ETutorialType tutorialType) {
  constexpr ecs::StationType ByHand = ecs::StationType::Regular;
  const ecs::ObjectType product = expectedCraftedObject;
  const std::optional<TutorialInfo> soFar = _flows.LoadProgress(tutorialType);
  if (!soFar) return nullptr;
  // Decides both the texts and the condition of the second step.
  const bool isWorn = _objects.GetObject(product).EquipmentType != ecs::EEquipmentType::None;

  // The materials are added before the save, so they are there if the player resumes at the
  // crafting step.
  auto open =
      Together(_items.AddRequiredItemsToCraft(product, ByHand), _world.SaveGame(),
               _screen.ShowNarrativeTip(
                   Format("Lets craft {0}.\n <color=#BADBAF>Open craft window.</color>", product), false),
               _screen.HighlightUiElement(_interact, "Image - Craft", {.IgnoreFilter = true}));
  open->SetDelayFramesAfterReset(4);
  auto opened = std::make_unique<WindowActiveCondition<FurnitureBuildWindow>>(_signals);
  // TellStep returns a callable, so nothing is reported now: it runs when the condition succeeds.
  opened->SetSuccessAction(_flows.TellStep(*soFar, "OpenCraft"));

  auto craft = Together(
      _world.SaveGame(), _items.SelectItemInRegularContainer(_recipes, product), _items.SetCraftImmediately(),
      _screen.ShowNarrativeTip(Format(isWorn ? "Craft and equip {0}." : "Craft item {0}.", product), false),
      _screen.HighlightUiElement(_start, "[CraftStartView] - ButtonStart"));
  std::unique_ptr<Condition> crafted;
  // A worn item must be equipped to end the step. Waiting for the inventory alone would let the
  // flow go on before the last text, that it is in his hand, is true.
  if (isWorn)
    crafted = std::make_unique<EquipItemCondition>(product, _signals);
  else
    crafted = std::make_unique<AddItemToInventoryCondition>(
        _signals, AddItemToInventoryCondition::Expected{.ObjectType = product});
  crafted->SetSuccessAction(_flows.TellStep(*soFar, Format("Craft_{0}", product)));

  // The closing line is the same in both cases, so it is passed in as {1} after the product.
  auto close = Together(
      _world.SaveGame(),
      _screen.ShowNarrativeTip(Format(isWorn ? "{0} is in your hand now.{1}" : "You can see {0} here.{1}",
                                      product, "\n <color=#BADBAF>Close craft window.</color>"),
                               false),
      _screen.HighlightUiElement(_close, "[CloseView] Button - Close"));
  auto closed = std::make_unique<WindowCloseCondition<FurnitureBuildWindow>>(_signals);
  closed->SetSuccessAction(_flows.TellStep(*soFar, "CloseCraftWindow"));

  // The numbers 0, 1 and 2 must follow the order of the steps, because the saved index is compared
  // with them. An index of 0 or more means that the window was opened before.
  TutorialFlow::Steps steps;
  steps.push_back({"OpenCraft", 0, std::move(open), std::move(opened)});
  steps.push_back({"StartCraftItem", 1, std::move(craft), std::move(crafted)});
  steps.push_back({"CloseCraftWindow", 2, std::move(close), std::move(closed)});
  // The later steps need the window that the first one asks for.
  if (soFar->CompletedStepIndex >= 0)
    _items.OpenStation(GetStation(ByHand, _game)->uid().Value, ByHand)->Execute();
  return _flows.Create(*soFar, std::move(steps));
}

}  // namespace tutorial
