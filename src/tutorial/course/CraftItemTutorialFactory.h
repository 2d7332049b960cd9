/*
 * Declares the factory for the tutorial about crafting a single item by hand. Create does all the
 * work in one method, from loading the progress to returning the flow, and the fields are the
 * services and views that it draws on.
 */
#pragma once

#include "ecs/model/ObjectType.h"
#include "tutorial/course/TutorialFlows.h"

namespace core::settings {
class IObjectsSettingBase;
}
namespace ecs {
class GameContext;
}
namespace ui::crafting {
class FurnitureCraftContainerView;
class FurnitureCraftStartView;
}  // namespace ui::crafting
namespace ui::hud {
class CloseView;
class InteractView;
}  // namespace ui::hud

namespace tutorial {

class ItemSteps;
class ScreenSteps;
class WorldSteps;

// The player makes a tool or a weapon with his bare hands. He has a weapon in his hand at once, and a tool in
// his bag.
class CraftItemTutorialFactory {
 public:
  // Only references are stored, so the arguments must outlive the factory.
  CraftItemTutorialFactory(TutorialFlows& flows, ScreenSteps& screen, WorldSteps& world, ItemSteps& items,
                           ecs::GameContext& game, engine::compose::SignalBus& signals,
                           const core::settings::IObjectsSettingBase& objects,
                           ui::hud::InteractView& interact, ui::hud::CloseView& close,
                           ui::crafting::FurnitureCraftContainerView& recipes,
                           ui::crafting::FurnitureCraftStartView& start)
      : _flows(flows),
        _screen(screen),
        _world(world),
        _items(items),
        _game(game),
        _signals(signals),
        _objects(objects),
        _interact(interact),
        _close(close),
        _recipes(recipes),
        _start(start) {}

  // Returns null when no progress can be loaded for the tutorial type. Unlike the factories for
  // placing and for stations, it takes no start condition.
  Flow Create(ecs::ObjectType expectedCraftedObject, ETutorialType tutorialType);

 private:
  TutorialFlows& _flows;
  ScreenSteps& _screen;
  WorldSteps& _world;
  ItemSteps& _items;
  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
  // Read for the product's equipment type, which tells whether the item is to be worn.
  const core::settings::IObjectsSettingBase& _objects;
  ui::hud::InteractView& _interact;
  ui::hud::CloseView& _close;
  ui::crafting::FurnitureCraftContainerView& _recipes;
  ui::crafting::FurnitureCraftStartView& _start;
};

}  // namespace tutorial
