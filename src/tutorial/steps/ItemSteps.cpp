/*
 * Wraps deeds that prepare a step in executors, which do nothing until the step executes them;
 * amounts, prices and stacks are looked up at that moment. The gifts create actions when something
 * is lacking, while the others change settings, finish crafts, fire a signal or select a thing.
 * Deeds that use the members keep a pointer to this object, so it must outlive their executors.
 */
#include "tutorial/steps/ItemSteps.h"

#include <algorithm>
#include <cmath>

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/action/ChangeCoins.h"
#include "ecs/model/action/CompleteSpeedUp.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/input/PlacementMode.h"
#include "engine/base/Errors.h"
#include "engine/canvas/PointerTarget.h"
#include "game/items/ActionExtensions.h"
#include "game/items/CraftSignals.h"
#include "game/items/IContainerService.h"
#include "game/items/IReceiptService.h"
#include "tutorial/steps/DeedExecutor.h"
#include "ui/containers/AContainerView.h"
#include "ui/crafting/ICraftStartViewController.h"

namespace tutorial {

using Executor = ItemSteps::Executor;

Executor ItemSteps::AddRequiredItemsToCraft(ecs::ObjectType craftingObject, ecs::StationType station) {
  return std::make_unique<DeedExecutor>(
      [this, craftingObject, station] { GiveIngredients(craftingObject, station); });
}

void ItemSteps::GiveIngredients(ecs::ObjectType craftingObject, ecs::StationType station) {
  const ecs::Uid bag = _game.inventoryEntity()->uid().Value;
  // For 5 needed and 3 in the bag, Give gets 2; with 7 in the bag it gets -2 and does nothing.
  for (const ecs::ItemVo& needed : _receipts.GetIncomeObjects(station, craftingObject))
    Give(needed.Type, needed.Count - _containers.GetCurrentItemCountInContainerByType(needed.Type, bag));
}

void ItemSteps::Give(ecs::ObjectType type, int count) {
  // GiveIngredients passes a plain difference, so zero or less means that nothing is lacking.
  if (count <= 0) return;
  game::items::CreateAddItemInContainer(
      _action, {.ObjectType = type, .Count = count, .ContainerUid = _game.inventoryEntity()->uid().Value});
}

Executor ItemSteps::AddRequiredCoins(int coinsThreshold) {
  return std::make_unique<DeedExecutor>([this, coinsThreshold] { GiveCoins(coinsThreshold); });
}

Executor ItemSteps::AddRequiredCoinsToSpeedUpCrafting(ecs::ObjectType craftingObject,
                                                      ecs::StationType station) {
  return std::make_unique<DeedExecutor>(
      [this, craftingObject, station] { GiveCoins(_receipts.GetPrice(station, craftingObject)); });
}

void ItemSteps::GiveCoins(int wanted) {
  const ecs::GameEntity& player = *_game.playerEntity();
  // With 30 coins and 100 wanted the player gets 70; coins above the mark are never taken away.
  const int missing = wanted - player.coins().Value;
  if (missing > 0)
    _action.CreateEntity().AddChangeCoins(ecs::VirtualBalanceSource{}, player.uid().Value, missing);
}

Executor ItemSteps::AddRequiredItemsToAddFuel(float maxFuelMultiplierThreshold) {
  return std::make_unique<DeedExecutor>(
      [this, maxFuelMultiplierThreshold] { GiveFuel(maxFuelMultiplierThreshold); });
}

void ItemSteps::GiveFuel(float threshold) {
  const ecs::GameEntity& balloon = *_game.balloonEntity();
  // The threshold is a share of the maximum: 0.5 of 200 wants 100.
  const float wanted = balloon.maxFuel().Value * threshold;
  const auto fuels = _objects.GetObjectsByPredicate([](const auto& object) { return object.FuelPerOne > 0; });
  // hasFuel is asked first, since a balloon without that component counts as empty and has no
  // value to read.
  if ((balloon.hasFuel() && balloon.fuel().Value >= wanted) || fuels.empty()) return;
  const auto& richest = **std::ranges::max_element(fuels, {}, &core::settings::ObjectSettingVo::FuelPerOne);
  // Rounded up, as items are whole: for 100 at 30 apiece 4 are given, since 3 make only 90.
  Give(richest.Type, static_cast<int>(std::ceil(wanted / richest.FuelPerOne)));
}

Executor ItemSteps::SetCraftImmediately() {
  const auto set = [this](bool isImmediate) {
    for (ui::crafting::ICraftStartViewController* start : _craftStarts)
      start->SetInstantCraftOnly(isImmediate);
  };
  return std::make_unique<DeedExecutor>([set] { set(true); }, [set] { set(false); });
}

Executor ItemSteps::SetObjectProcessTime(ecs::ObjectType object, int seconds, ecs::StationType station) {
  // Both deeds share this one value: the first writes the old time, the second puts it back. With
  // plain copies the second would not see what the first wrote.
  const auto initial = std::make_shared<std::optional<int>>();
  return std::make_unique<DeedExecutor>(
      [this, object, seconds, station, initial] {
        *initial = _receipts.GetProcessTimeS(object, station);
        _receipts.SetProcessTimeS(object, seconds, station);
      },
      [this, object, station, initial] {
        // Empty when the step is reset without having been executed; then no time is touched.
        if (*initial) _receipts.SetProcessTimeS(object, **initial, station);
        // Emptied so that a second Reset does not overwrite a time set in the meantime.
        initial->reset();
      });
}

Executor ItemSteps::MakeSpeedUpSlots(ecs::Uid station) {
  return std::make_unique<DeedExecutor>([this, station] {
    for (const ecs::GameEntity& slot : _game.GetEntitiesWithInContainer(station))
      if (slot.isInProcessing())
        _action.CreateEntity().AddCompleteSpeedUp(slot.uid().Value, ecs::CompleteActionSourceType::Coins);
  });
}

Executor ItemSteps::OpenStation(ecs::Uid station, ecs::StationType type) {
  return std::make_unique<DeedExecutor>([this, station, type] {
    _signals.Fire(signals::SignalShowStation{station, type});
  });
}

Executor ItemSteps::OpenFuelBurner(ecs::Uid burner) {
  return OpenStation(burner, ecs::StationType::FuelBurner);
}

Executor ItemSteps::SelectInventoryItem(ecs::ObjectType type) {
  return std::make_unique<DeedExecutor>([this, type] {
    const std::string name(engine::NameOf(type));
    const ecs::GameEntity& stack =
        FindInBag(type, "SelectInventoryItem: Item view with type " + name + " does not exist");
    game::items::CreateSelectSlot(_action, stack.uid().Value);
  });
}

Executor ItemSteps::ActivatePlacementMode(ecs::ObjectType objectToPlace) {
  return std::make_unique<DeedExecutor>([this, objectToPlace] {
    // A placement mode that is on stays as it is, even for another object, and the bag is not
    // searched.
    if (_input.hasPlacementMode()) return;
    const std::string name(engine::NameOf(objectToPlace));
    // Called for its check alone: without the item it throws before the mode is set.
    FindInBag(objectToPlace, "ActivatePlacement: inventory does not have item with type " + name);
    _input.ReplacePlacementMode(objectToPlace, std::nullopt);
  });
}

// Returns a reference, so a missing item has to end in an error, worded by the caller.
ecs::GameEntity& ItemSteps::FindInBag(ecs::ObjectType type, const std::string& error) {
  const ecs::Uid bag = _game.inventoryEntity()->uid().Value;
  if (ecs::GameEntity* stack = _containers.GetFirstItemByTypeFromContainer(type, bag)) return *stack;
  throw engine::ArgumentError(error);
}

Executor ItemSteps::SelectItemInRegularContainer(ui::containers::AContainerView& view, ecs::ObjectType type) {
  // The view is held by reference and must live as long as the executor is used.
  return std::make_unique<DeedExecutor>([&view, type] {
    // The first match is tapped and ends the deed, so the error below is reached only when no cell
    // has the type.
    for (const ui::containers::ContainerItemView* cell : view.Items.GetItems())
      if (cell->ObjectType == type) return engine::canvas::PointerTarget::Tap(cell->Owner());
    throw engine::ArgumentError("SelectItem: Item view with type " + std::string(engine::NameOf(type)) +
                                " does not exist");
  });
}

}  // namespace tutorial
