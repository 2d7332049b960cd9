#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/CompleteSpeedUp.h"
#include "ecs/model/action/SpeedUpCraftingItem.h"
#include "ecs/model/action/TakeCraftedItem.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "game/items/IContainerService.h"
#include "game/items/ICraftService.h"
#include "game/items/IExecuteActionService.h"

namespace ecs {
class GameContext;
}

// Carries out what the player asks of a station's slots.
namespace game::items {

// Offers to finish the craft in this slot at once.
class SpeedUpCraftingItemSystem : public ecs::RequestSystem<&ecs::ActionEntity::speedUpCraftingItem> {
 public:
  SpeedUpCraftingItemSystem(ecs::ActionContext& action, ecs::GameContext& game, IExecuteActionService& offers)
      : RequestSystem(action, ecs::ActionMatcher::SpeedUpCraftingItem()),
        _action(action),
        _game(game),
        _offers(offers) {}

 private:
  void CarryOut(const Request& request) override;
  void SpeedUp(ecs::Uid uid, ecs::CompleteActionSourceType how, int price);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  IExecuteActionService& _offers;
};

// Finishes a craft that is still under way.
class CompleteSpeedUpSystem : public ecs::RequestSystem<&ecs::ActionEntity::completeSpeedUp> {
 public:
  CompleteSpeedUpSystem(ecs::ActionContext& action, ecs::GameContext& game, ICraftService& craftService,
                        engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::CompleteSpeedUp()),
        _game(game),
        _craftService(craftService),
        _signals(signals) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::GameContext& _game;
  ICraftService& _craftService;
  engine::compose::SignalBus& _signals;
};

// Gives the player the product of a slot, or offers him more room for it.
class TakeCraftedItemSystem : public ecs::RequestSystem<&ecs::ActionEntity::takeCraftedItem> {
 public:
  TakeCraftedItemSystem(ecs::ActionContext& action, ecs::GameContext& game, ICraftService& craftService,
                        IContainerService& containerService)
      : RequestSystem(action, ecs::ActionMatcher::TakeCraftedItem()),
        _action(action),
        _game(game),
        _craftService(craftService),
        _containerService(containerService) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ICraftService& _craftService;
  IContainerService& _containerService;
};

// Takes the pieces out of a slot in the same frame in which they were added to the bag or put on.
class CraftItemOverSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  CraftItemOverSystem(ecs::ActionContext& action, ecs::GameContext& game, engine::compose::SignalBus& signals)
      : ReactiveSystem(action, {ecs::ActionMatcher::Success().Added()}), _game(game), _signals(signals) {}

 private:
  bool Filter(ecs::ActionEntity& request) override {
    return request.isSuccess() && request.hasAddItemToContainer() && request.hasCraftItemOver();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;
  void TakeOut(ecs::GameEntity& slot, int count);

  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
