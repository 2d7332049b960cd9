/*
 * Declares the factory that turns an object type and a place on the deck into a craft-and-place
 * flow. Create is the one entry point, and the private methods each build a single step for it.
 * The factory keeps no progress of its own: it works through references to shared services,
 * contexts and views, and the progress comes from TutorialFlows.
 */
#pragma once

#include "ecs/model/ConstructionPlace.h"
#include "ecs/model/ObjectType.h"
#include "tutorial/course/TutorialFlows.h"

namespace ecs {
class ActionContext;
class GameContext;
class InputContext;
}  // namespace ecs
namespace ui::containers {
class InventoryView;
}
namespace ui::crafting {
class FurnitureCraftContainerView;
class FurnitureCraftStartView;
}  // namespace ui::crafting
namespace ui::hud {
class InteractView;
}
namespace ui::placement {
class PlacementView;
}

namespace tutorial {

class ItemSteps;
class ScreenSteps;
class WorldSteps;

// The player makes a piece of furniture or of the building, and puts it on a certain place of his deck.
class CraftAndPlaceTutorialFactory {
 public:
  // Stores references only, so everything passed in must outlive the factory.
  CraftAndPlaceTutorialFactory(TutorialFlows& flows, ScreenSteps& screen, WorldSteps& world, ItemSteps& items,
                               ecs::GameContext& game, ecs::ActionContext& action, ecs::InputContext& input,
                               engine::compose::SignalBus& signals, ui::hud::InteractView& interact,
                               ui::crafting::FurnitureCraftContainerView& recipes,
                               ui::crafting::FurnitureCraftStartView& start,
                               ui::containers::InventoryView& bag, ui::placement::PlacementView& placement)
      : _flows(flows),
        _screen(screen),
        _world(world),
        _items(items),
        _game(game),
        _action(action),
        _input(input),
        _signals(signals),
        _interact(interact),
        _recipes(recipes),
        _start(start),
        _bag(bag),
        _placement(placement) {}

  // Returns null when there is no progress to load for the tutorial type, so the caller must check
  // before using the flow. Ownership of startCondition passes to the call, and it is dropped along
  // with that null.
  Flow Create(ecs::ObjectType expectedCraftedObject, ETutorialType tutorialType,
              ecs::ConstructionPlace constructionPlace, std::unique_ptr<ICondition> startCondition);

 private:
  // Listed in the order in which the player goes through them. Create must add them in this same
  // order.
  Step OpenCraft(ecs::ObjectType product);
  Step CraftItem(ecs::ObjectType product);
  Step PressPlaceButton(ecs::ObjectType product);
  Step PlaceItemInPlacement(ecs::ObjectType product, ecs::ConstructionPlace place);

  TutorialFlows& _flows;
  ScreenSteps& _screen;
  WorldSteps& _world;
  ItemSteps& _items;
  ecs::GameContext& _game;
  // The last step uses these two contexts when the object has been placed: one to ask for a save,
  // the other to leave placement mode.
  ecs::ActionContext& _action;
  ecs::InputContext& _input;
  engine::compose::SignalBus& _signals;
  ui::hud::InteractView& _interact;
  ui::crafting::FurnitureCraftContainerView& _recipes;
  ui::crafting::FurnitureCraftStartView& _start;
  ui::containers::InventoryView& _bag;
  ui::placement::PlacementView& _placement;
};

}  // namespace tutorial
