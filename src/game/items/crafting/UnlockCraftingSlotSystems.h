/*
 * Declares the two halves of unlocking a slot, with the player's answer to an offer between them.
 * The request that joins them carries the slot's uid, the station type, the price and the way of
 * payment, so the second half needs neither the settings nor the offers.
 */
#pragma once

#include "core/settings/IStationsSettingBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/CompleteUnlockCraftingSlot.h"
#include "ecs/model/action/UnlockCraftingSlot.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "game/items/IExecuteActionService.h"

namespace ecs {
class GameContext;
}

// Offers to unlock one more slot of a station.
namespace game::items {

// Changes nothing on the slot itself. If the offer is not accepted, no second request is made and
// the slot stays locked.
class UnlockCraftingSlotSystem : public ecs::RequestSystem<&ecs::ActionEntity::unlockCraftingSlot> {
 public:
  UnlockCraftingSlotSystem(ecs::ActionContext& action, ecs::GameContext& game, IExecuteActionService& offers,
                           const core::settings::IStationsSettingBase& stations)
      : RequestSystem(action, ecs::ActionMatcher::UnlockCraftingSlot()),
        _action(action),
        _game(game),
        _offers(offers),
        _stations(stations) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  IExecuteActionService& _offers;
  const core::settings::IStationsSettingBase& _stations;
};

// Does not check the price or the payment, so its request may be made only once the offer has been
// accepted.
class CompleteUnlockCraftingSlotSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::completeUnlockCraftingSlot> {
 public:
  CompleteUnlockCraftingSlotSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                   engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::CompleteUnlockCraftingSlot()),
        _game(game),
        _signals(signals) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
