/*
 * Builds a four-step flow: open the craft window, craft the product by hand, press the placement
 * button, and put the product on a given place. Each private method makes one step from an
 * executor, which shows and prepares things, and a condition, which ends the step. Create puts the
 * steps in order, reopens the craft window when saved progress resumes inside it, and then
 * configures the flow. Product and place are fixed at creation and handed to the steps that need
 * them.
 */
#include "tutorial/course/CraftAndPlaceTutorialFactory.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/input/PlacementMode.h"
#include "engine/base/Format.h"
#include "game/building/PlacePositions.h"
#include "tutorial/conditions/AddItemToInventoryCondition.h"
#include "tutorial/conditions/ItemConditions.h"
#include "tutorial/conditions/WindowConditions.h"
#include "tutorial/flow/ComplexExecutor.h"
#include "tutorial/steps/ItemSteps.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"
#include "ui/containers/InventoryView.h"
#include "ui/crafting/CraftContainerView.h"
#include "ui/crafting/CraftStartView.h"
#include "ui/hud/interact/InteractView.h"
#include "ui/placement/PlacementView.h"
#include "ui/windows/GameWindows.h"

namespace tutorial {

using engine::Format;

// The order must match the order of the steps in Create, because the saved step index plus one is
// turned back into one of these values. Moving an entry would make saved progress resume at the
// wrong step.
ENUM(CraftAndPlaceSteps, OpenCraft, CraftItem, PressPlaceButton, PlaceItemInPlacement)

namespace {

constexpr ecs::StationType ByHand = ecs::StationType::Regular;
// Given to the first two steps as the delay after a reset, so that the window is there before they
// act on it.
constexpr int FramesUntilWindowStands = 4;

}  // namespace

Flow CraftAndPlaceTutorialFactory::Create(ecs::ObjectType expectedCraftedObject, ETutorialType tutorialType,
                                          ecs::ConstructionPlace constructionPlace,
                                          std::unique_ptr<ICondition> startCondition) {
  const std::optional<TutorialInfo> soFar = _flows.LoadProgress(tutorialType);
  if (!soFar) return nullptr;

  TutorialFlow::Steps steps;
  steps.push_back(OpenCraft(expectedCraftedObject));
  steps.push_back(CraftItem(expectedCraftedObject));
  steps.push_back(PressPlaceButton(expectedCraftedObject));
  steps.push_back(PlaceItemInPlacement(expectedCraftedObject, constructionPlace));
  Flow flow = _flows.Create(*soFar, std::move(steps));

  // Two steps need the window that the first one asks for.
  const CraftAndPlaceSteps next{soFar->CompletedStepIndex + 1};
  // A saved index of 0 leads to CraftItem and 1 to PressPlaceButton, so the window is opened for
  // them. An index of 2 leads to PlaceItemInPlacement, which doesn't use it.
  if (next == CraftAndPlaceSteps::CraftItem || next == CraftAndPlaceSteps::PressPlaceButton)
    _items.OpenStation(GetStation(ByHand, _game)->uid().Value, ByHand)->Execute();
  flow->SetStartCondition(std::move(startCondition));
  flow->Configure();
  return flow;
}

Step CraftAndPlaceTutorialFactory::OpenCraft(ecs::ObjectType product) {
  // Looks at a point 100 units from the player along negative x. The position is read when the
  // step is built, so the point doesn't follow him later.
  const engine::Vector3 aside = engine::Vector3{-100, 0, 0};
  // The materials are handed out before the game is saved, so that a player who resumes at the
  // next step still has them.
  auto shown = Together(_world.FocusPlayer(AtPoint(_game.playerEntity()->position().Value + aside)),
                        _items.AddRequiredItemsToCraft(product, ByHand), _world.SaveGame(),
                        _screen.ShowNarrativeTip("Open craft window.", false),
                        _screen.HighlightUiElement(_interact, "Image - Craft"));
  shown->SetDelayFramesAfterReset(FramesUntilWindowStands);
  return MakeStep(CraftAndPlaceSteps::OpenCraft, std::move(shown),
                  std::make_unique<WindowActiveCondition<ui::windows::FurnitureBuildWindow>>(_signals));
}

// The step ends when the product reaches the inventory. Only the type is set in Expected, while
// the loot tutorial also names the source and the amount.
Step CraftAndPlaceTutorialFactory::CraftItem(ecs::ObjectType product) {
  auto shown = Together(_world.SaveGame(), _items.SelectItemInRegularContainer(_recipes, product),
                        _screen.ShowNarrativeTip(Format("Craft item {0}.", product), false),
                        _screen.HighlightUiElement(_start, "[CraftStartView] - ButtonStart"));
  shown->SetDelayFramesAfterReset(FramesUntilWindowStands);
  return MakeStep(CraftAndPlaceSteps::CraftItem, std::move(shown),
                  std::make_unique<AddItemToInventoryCondition>(
                      _signals, AddItemToInventoryCondition::Expected{.ObjectType = product}));
}

// Selects the product in the bag before it highlights the item and the placement button. The step
// ends when the placement window becomes active, not when the object is placed.
Step CraftAndPlaceTutorialFactory::PressPlaceButton(ecs::ObjectType product) {
  auto shown =
      Together(_world.SaveGame(), _items.SelectInventoryItem(product),
               _screen.ShowNarrativeTip(
                   Format("Lets place {0}.\n <color=#BADBAF>Tap Placement button.</color>", product), false),
               _screen.HighlightLinkableItemInContainer(_bag, product),
               _screen.HighlightUiElement(_bag, "[InventoryView] Button - Placement"));
  return MakeStep(CraftAndPlaceSteps::PressPlaceButton, std::move(shown),
                  std::make_unique<WindowActiveCondition<ui::windows::PlacementWindow>>(_signals));
}

// The place is turned into a vector and then into a point on the deck, which the camera looks at.
// The object type alone goes to the condition, so the place guides the player but isn't passed on
// as a demand.
Step CraftAndPlaceTutorialFactory::PlaceItemInPlacement(ecs::ObjectType product,
                                                        ecs::ConstructionPlace place) {
  auto shown = Together(_world.FocusPlayer(OnDeck(game::building::ToVector3(place), _game)),
                        _items.ActivatePlacementMode(product),
                        _screen.ShowNarrativeTip(Format("You can place {0} now.", product)),
                        _screen.HighlightUiElement(_placement, "[PlacementView] Button - Interact"));
  auto placed = std::make_unique<ObjectPlacedCondition>(product, _signals);
  // Captures the two contexts and not the factory, so the callback doesn't depend on the factory's
  // life. The contexts themselves must outlive the flow.
  placed->SetCompletedAction([&action = _action, &input = _input] {
    // This step doesn't save when it is shown, as the others do. The save is asked for here, once
    // the object has been placed.
    action.CreateEntity().isSaveGame(true);
    // The mode may be gone already by now, so it is removed only if it is still there.
    if (input.hasPlacementMode()) input.RemovePlacementMode();
  });
  return MakeStep(CraftAndPlaceSteps::PlaceItemInPlacement, std::move(shown), std::move(placed));
}

}  // namespace tutorial
