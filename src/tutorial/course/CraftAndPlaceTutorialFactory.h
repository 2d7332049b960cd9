#pragma once

#include "ecs/model/ConstructionPlace.h"
#include "tutorial/course/TutorialFlows.h"
#include "tutorial/steps/ItemSteps.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"
#include "ui/containers/InventoryView.h"
#include "ui/crafting/CraftContainerView.h"
#include "ui/crafting/CraftStartView.h"
#include "ui/hud/interact/InteractView.h"
#include "ui/placement/PlacementView.h"

namespace tutorial {

// The player makes a piece of furniture or of the building, and puts it on a certain place of his deck.
class CraftAndPlaceTutorialFactory {
 public:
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

  Flow Create(ecs::ObjectType expectedCraftedObject, ETutorialType tutorialType,
              ecs::ConstructionPlace constructionPlace, std::unique_ptr<ICondition> startCondition);

 private:
  Step OpenCraft(ecs::ObjectType product);
  Step CraftItem(ecs::ObjectType product);
  Step PressPlaceButton(ecs::ObjectType product);
  Step PlaceItemInPlacement(ecs::ObjectType product, ecs::ConstructionPlace place);

  TutorialFlows& _flows;
  ScreenSteps& _screen;
  WorldSteps& _world;
  ItemSteps& _items;
  ecs::GameContext& _game;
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
