/*
 * Builds a six-step flow around one station: open it, start a craft, open the speed-up offer, pay,
 * take the product, and close the window. The craft is given a huge duration, so that it can't
 * finish before the player pays. The steps for starting and speeding up watch the same first slot.
 * As all steps after the first happen in the station's window, Create calls ReopenStation to bring
 * it back when the flow resumes midway. The start condition is set and the flow configured after
 * that.
 */
#include "tutorial/course/CraftItemInStationTutorialFactory.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "engine/base/Format.h"
#include "game/items/IReceiptService.h"
#include "tutorial/conditions/AddItemToInventoryCondition.h"
#include "tutorial/conditions/CraftConditions.h"
#include "tutorial/conditions/WindowConditions.h"
#include "tutorial/flow/ComplexExecutor.h"
#include "tutorial/steps/ItemSteps.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"
#include "ui/containers/InventoryView.h"
#include "ui/crafting/CraftContainerView.h"
#include "ui/crafting/CraftStartView.h"
#include "ui/hud/CloseView.h"
#include "ui/hud/interact/InteractView.h"
#include "ui/offers/ActionViews.h"
#include "ui/windows/GameWindows.h"

namespace tutorial {

using engine::Format;
using ui::windows::CraftWindow;

// These values follow the order of the steps in Create, and ReopenStation turns a saved index plus
// one into one of them. A change of order would break saved progress.
ENUM(CraftItemInStationSteps, OpenStation, StartCraftItem, OpenSpeedUp, MakeSpeedUp, TakeItem,
     HighlightCraftedItem)

namespace {

// Used for both the start and the speed-up condition, which must look at the same slot to follow
// one craft.
constexpr int FirstSlot = 1;
// A little less than 359 days.
constexpr int AYear = 31000000;  // in seconds: the craft must still run when the player pays for it
constexpr int FramesUntilSlotShows = 5;

}  // namespace

Flow CraftItemInStationTutorialFactory::Create(ecs::StationType stationType,
                                               ecs::ObjectType expectedCraftedObject,
                                               ETutorialType tutorialType,
                                               std::unique_ptr<ICondition> startCondition) {
  const std::optional<TutorialInfo> soFar = _flows.LoadProgress(tutorialType);
  if (!soFar || !_receipts.CanStationCraftItem(stationType, expectedCraftedObject)) return nullptr;

  TutorialFlow::Steps steps;
  steps.push_back(OpenStation(stationType, expectedCraftedObject));
  steps.push_back(StartCraftItem(stationType, expectedCraftedObject));
  steps.push_back(OpenSpeedUp(expectedCraftedObject));
  steps.push_back(MakeSpeedUp(stationType, expectedCraftedObject));
  steps.push_back(TakeItem(expectedCraftedObject));
  steps.push_back(HighlightCraftedItem(expectedCraftedObject));
  Flow flow = _flows.Create(*soFar, std::move(steps));
  // A saved index of 2 gives step 3, MakeSpeedUp, for which both the window and the offer are
  // brought back. An index of -1 gives 0, and nothing is opened, since the player does that
  // himself in the first step.
  ReopenStation(stationType, soFar->CompletedStepIndex + 1);
  flow->SetStartCondition(std::move(startCondition));
  flow->Configure();
  return flow;
}

// All steps but the first need the station's window. The offer to pay is gone after a restart, so that is
// done for the player.
void CraftItemInStationTutorialFactory::ReopenStation(ecs::StationType type, int nextStep) {
  // Without such a station there is no window to open, so the flow goes on without it.
  const ecs::GameEntity* station = GetStation(type, _game);
  if (!station || nextStep == 0) return;
  _items.OpenStation(station->uid().Value, type)->Execute();
  if (CraftItemInStationSteps{nextStep} == CraftItemInStationSteps::MakeSpeedUp)
    _items.MakeSpeedUpSlots(station->uid().Value)->Execute();
}

Step CraftItemInStationTutorialFactory::OpenStation(ecs::StationType station, ecs::ObjectType product) {
  // One place serves both the camera focus and the reach check, so the player is led to the very
  // spot where the button is pointed out.
  const Place atStation = AtStation(station, _game);
  // Stopping the player and highlighting the button are kept apart from the rest, because they
  // make sense only near the station. InReach gets them together with the place.
  auto press =
      Together(_world.StopPlayer(), _screen.HighlightUiElement(_interact, "[InteractView] Button - Interact",
                                                               {.AddToFilter = {"Interact left"}}));
  // Materials for the craft and coins for the speed-up are both handed out before the save. A
  // player who resumes later then has what the coming steps ask of him. The step ends when the
  // craft window becomes active.
  return MakeStep(
      CraftItemInStationSteps::OpenStation,
      Together(_screen.SetTouchpadDeactivated(), _items.AddRequiredItemsToCraft(product, station),
               _items.AddRequiredCoinsToSpeedUpCrafting(product, station), _world.SaveGame(),
               _world.FocusPlayer(atStation), _screen.ShowNarrativeTip(Format("Open {0}.", station)),
               _world.InReach(atStation, std::move(press))),
      std::make_unique<WindowActiveCondition<CraftWindow>>(_signals));
}

Step CraftItemInStationTutorialFactory::StartCraftItem(ecs::StationType station, ecs::ObjectType product) {
  // Selected first, so that the panel shows the usual time.
  return MakeStep(CraftItemInStationSteps::StartCraftItem,
                  Together(_items.SelectItemInRegularContainer(_recipes, product),
                           _items.SetObjectProcessTime(product, AYear, station), _world.SaveGame(),
                           _screen.ShowNarrativeTip(Format("Craft item {0}.", product), false),
                           _screen.HighlightUiElement(_start, "[CraftStartView] - ButtonStart")),
                  std::make_unique<StartCraftItemCondition>(_game, product, CraftSlot{station, FirstSlot}));
}

// Ends when the offer window opens, not when the player pays. That split is why a restart right
// after this step needs the offer to be brought back.
Step CraftItemInStationTutorialFactory::OpenSpeedUp(ecs::ObjectType product) {
  return MakeStep(
      CraftItemInStationSteps::OpenSpeedUp,
      Together(_world.SaveGame(),
               _screen.ShowNarrativeTip(
                   "Lets speed up crafting.\n <color=#BADBAF>Tap on speed up button.</color>", false),
               _screen.HighlightCraftSlot(_slots, product, ButtonType::SpeedUp)),
      std::make_unique<WindowActiveCondition<ui::windows::VideoAdOrCoinsWindow>>(_signals));
}

// Waits for the speed-up of this product in the first slot, so closing the offer without paying
// doesn't meet the condition.
Step CraftItemInStationTutorialFactory::MakeSpeedUp(ecs::StationType station, ecs::ObjectType product) {
  return MakeStep(
      CraftItemInStationSteps::MakeSpeedUp,
      Together(_world.SaveGame(), _screen.ShowNarrativeTip("Spend coins to speed up crafting.", false),
               _screen.HighlightUiElement(_offer, "[ActionForCoins] Button - Take for coins")),
      std::make_unique<SpeedUpCraftItemCondition>(_game, product, CraftSlot{station, FirstSlot}));
}

Step CraftItemInStationTutorialFactory::TakeItem(ecs::ObjectType product) {
  auto taken = std::make_unique<AddItemToInventoryCondition>(
      _signals, AddItemToInventoryCondition::Expected{.ObjectType = product});
  // Set while the pointer still has its concrete type, before it moves into the step. The delay is
  // counted in frames, which is why the scheduler is needed.
  taken->SetDelayFrames(FramesUntilSlotShows, _scheduler);
  return MakeStep(
      CraftItemInStationSteps::TakeItem,
      Together(_world.SaveGame(), _screen.ShowNarrativeTip(Format("You can take {0} now.", product), false),
               _screen.HighlightCraftSlot(_slots, product, ButtonType::Take)),
      std::move(taken));
}

// The product is already in the bag here, so this step only shows where it is. It ends when the
// same kind of window closes whose opening ended the first step.
Step CraftItemInStationTutorialFactory::HighlightCraftedItem(ecs::ObjectType product) {
  return MakeStep(
      CraftItemInStationSteps::HighlightCraftedItem,
      Together(
          _world.SaveGame(),
          _screen.ShowNarrativeTip(
              Format("You can see {0} here.\n <color=#BADBAF>Close craft window.</color>", product), false),
          _screen.HighlightLinkableItemInContainer(_bag, product),
          _screen.HighlightUiElement(_close, "[CloseView] Button - Close")),
      std::make_unique<WindowCloseCondition<CraftWindow>>(_signals));
}

}  // namespace tutorial
