/*
 * Answers requests to build the chosen object. React merges the requests of a frame into at most
 * one placement, and Place then uses up an item from a stack, asks for one to be crafted, or ends
 * building. Crafting closes a loop: when the item is made, its callback creates a new DoPlacement
 * request that comes back through React. Items are taken and crafted by way of further requests in
 * the action context, not directly.
 */
#include "game/building/placement/DoPlacementSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/action/Craft.h"
#include "ecs/model/action/DoPlacement.h"
#include "ecs/model/action/RemoveItemFromContainer.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/Station.h"
#include "game/items/containers/Stacks.h"

namespace game::building {

using ecs::GameEntity;
using ecs::ObjectType;
using ecs::StationType;

DoPlacementSystem::DoPlacementSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                     ecs::InputContext& input, IPlacementService& placementService,
                                     const items::IReceiptService& receiptService)
    : ReactiveSystem(action, {ecs::ActionMatcher::DoPlacement().Added()}),
      _action(action),
      _game(game),
      _input(input),
      _placementService(placementService),
      _receiptService(receiptService) {}

bool DoPlacementSystem::Filter(ecs::ActionEntity& entity) {
  // Requests that are already marked as destroyed have been dealt with.
  return entity.hasDoPlacement() && !entity.isDestroyed();
}

// Places one thing a frame, since the preview learns in the next frame that its cell has been taken.
void DoPlacementSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  bool isWanted = false;
  for (ecs::ActionEntity& request : requests) {
    isWanted |= IsWanted(request);
    // Each request is used up, even when nothing can be placed now. Otherwise an old press could
    // build something later.
    request.isDestroyed(true);
  }
  const bool isBuilding = _game.hasGameMode() && _game.gameMode().Value == ecs::GameMode::Placement;
  // The place must be valid before the stacks are looked at, so a press at a refused place neither
  // crafts nor ends building.
  if (isWanted && isBuilding && _placementService.CanPlace()) Place(_placementService.PlacementObject());
}

// A request may name what has just been made for it. By then the player may be building something else.
bool DoPlacementSystem::IsWanted(const ecs::ActionEntity& request) const {
  const ObjectType now = _placementService.PlacementObject();
  const ObjectType made = request.doPlacement().ObjectType.value_or(ObjectType::None);
  // A press without a type counts for whatever is chosen now. A request for a finished chair is
  // dropped if the player has changed to a table, and the chair isn't placed.
  return now != ObjectType::None && (made == ObjectType::None || made == now);
}

void DoPlacementSystem::Place(ObjectType type) {
  if (const GameEntity* stack = FindStack(type)) {
    // A failed placement must cost nothing, so the item is asked for only after success.
    if (!_placementService.DoPlacement().Success) return;
    _action.CreateEntity().AddRemoveItemFromContainer(stack->uid().Value, 1, stack->inContainer().Uid,
                                                      ecs::ItemFromContainerSource::Placement);
  } else if (_receiptService.CanStationCraftItem(StationType::Regular, type)) {
    Craft(type);
  } else {
    EndBuilding();
  }
}

GameEntity* DoPlacementSystem::FindStack(ObjectType type) {
  for (const ecs::Uid container : items::FindOwnContainers(_game))
    for (GameEntity& stack : _game.GetEntitiesWithInContainer(container))
      if (items::IsStackOf(stack, type) && items::CountFree(_action, stack) > 0) return &stack;
  return nullptr;
}

void DoPlacementSystem::Craft(ObjectType type) {
  for (const GameEntity& station : _game.GetGroup(ecs::GameMatcher::Station())) {
    if (station.station().Type != StationType::Regular) continue;
    // Only the first regular station gets the request, and without one nothing happens. The
    // callback may run after this method has returned, so it copies the type and refers to the
    // action context instead of this system.
    _action.CreateEntity().AddCraft(ecs::CraftRequest{station.uid().Value, type, [&action = _action, type] {
                                                        action.CreateEntity().AddDoPlacement(type);
                                                      }});
    return;
  }
}

void DoPlacementSystem::EndBuilding() {
  // Taking the mode away is what starts DisableBuildingSystem, which does the rest of the clearing
  // up.
  if (_input.hasPlacementMode()) _input.RemovePlacementMode();
}

}  // namespace game::building
