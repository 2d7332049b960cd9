/*
 * Answers a revive request with a revival, a crate where one is due, and a closing signal. The
 * base class hands over the requests, and this class puts the services to work in the right order.
 * It keeps nothing between two requests.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Revive.h"
#include "ecs/runtime/RequestSystem.h"
#include "game/items/IDropContainerSpawnService.h"
#include "game/items/IReviveDropContainerPositionCalculator.h"
#include "game/items/IReviveDropContainerService.h"
#include "game/world/IGameReviveService.h"

namespace game::world {

// Revives the player. A full revival leaves him his belongings; otherwise they go into a crate.
class ReviveSystem : public ecs::RequestSystem<&ecs::ActionEntity::revive> {
 public:
  ReviveSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::SignalContext& signal,
               IGameReviveService& revival, items::IReviveDropContainerService& belongings,
               items::IReviveDropContainerPositionCalculator& places,
               items::IDropContainerSpawnService& dropContainers);

 private:
  void CarryOut(const Request& request) override;
  // Works without a player too: the crate is made and the containers are emptied, and only the
  // step for his hands is left out.
  void LeaveBelongings();
  // Null is allowed and does nothing.
  void Empty(const ecs::GameEntity* container);

  // The contexts and services are held by reference, so they must outlive the system.
  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  IGameReviveService& _revival;
  items::IReviveDropContainerService& _belongings;
  items::IReviveDropContainerPositionCalculator& _places;
  items::IDropContainerSpawnService& _dropContainers;
};

}  // namespace game::world
