#pragma once

#include <memory>
#include <vector>

#include "ecs/model/ObjectType.h"
#include "ecs/model/StationType.h"
#include "ecs/model/Uid.h"
#include "engine/compose/SignalBus.h"
#include "tutorial/flow/IStepExecutor.h"

namespace core::settings {
class IObjectsSettingBase;
}
namespace ecs {
class ActionContext;
class GameContext;
class GameEntity;
class InputContext;
}  // namespace ecs
namespace game::items {
class IContainerService;
class IReceiptService;
}  // namespace game::items
namespace ui::containers {
class AContainerView;
}
namespace ui::crafting {
class ICraftStartViewController;
}

namespace tutorial {

// Makes the executors that see to it that the player can do what a step asks: they give him what he lacks,
// and do for him what comes before. Most have nothing to undo.
class ItemSteps {
 public:
  using Executor = std::unique_ptr<IStepExecutor>;

  ItemSteps(ecs::GameContext& game, ecs::ActionContext& action, ecs::InputContext& input,
            engine::compose::SignalBus& signals, game::items::IReceiptService& receipts,
            game::items::IContainerService& containers, const core::settings::IObjectsSettingBase& objects,
            std::vector<ui::crafting::ICraftStartViewController*> craftStarts)
      : _game(game),
        _action(action),
        _input(input),
        _signals(signals),
        _receipts(receipts),
        _containers(containers),
        _objects(objects),
        _craftStarts(std::move(craftStarts)) {}

  // Gifts: what is missing, no more.
  Executor AddRequiredItemsToCraft(ecs::ObjectType craftingObject, ecs::StationType station);
  Executor AddRequiredCoins(int coinsThreshold);  // for scenarios, and lessons about offers
  Executor AddRequiredCoinsToSpeedUpCrafting(ecs::ObjectType craftingObject, ecs::StationType station);
  Executor AddRequiredItemsToAddFuel(float maxFuelMultiplierThreshold);  // into the bag; for scenarios

  // Crafting.
  Executor SetCraftImmediately();  // crafts need no ingredients and no time until the step ends
  Executor SetObjectProcessTime(ecs::ObjectType object, int seconds, ecs::StationType station);  // the same
  Executor MakeSpeedUpSlots(ecs::Uid station);  // finishes what it is making
  Executor OpenStation(ecs::Uid station, ecs::StationType type);
  Executor OpenFuelBurner(ecs::Uid burner);  // for scenarios

  // These select a thing, and throw when it is not there.
  Executor SelectInventoryItem(ecs::ObjectType type);
  Executor ActivatePlacementMode(ecs::ObjectType objectToPlace);
  Executor SelectItemInRegularContainer(ui::containers::AContainerView& view, ecs::ObjectType type);

 private:
  void GiveIngredients(ecs::ObjectType craftingObject, ecs::StationType station);
  void GiveCoins(int wanted);
  void GiveFuel(float threshold);
  void Give(ecs::ObjectType type, int count);
  ecs::GameEntity& FindInBag(ecs::ObjectType type, const std::string& error);

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  ecs::InputContext& _input;
  engine::compose::SignalBus& _signals;
  game::items::IReceiptService& _receipts;
  game::items::IContainerService& _containers;
  const core::settings::IObjectsSettingBase& _objects;
  const std::vector<ui::crafting::ICraftStartViewController*> _craftStarts;
};

}  // namespace tutorial
