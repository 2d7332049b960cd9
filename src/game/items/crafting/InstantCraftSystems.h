#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/CompleteFrictionlessCraft.h"
#include "ecs/model/action/CraftImmediately.h"
#include "ecs/model/action/FrictionlessCraft.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "game/items/IContainerService.h"
#include "game/items/ICraftService.h"

namespace ecs {
class GameContext;
}

// Crafts that do not need all their ingredients.
namespace game::items {

// Makes things for nothing, without any ingredients, as in the tutorial.
class CraftImmediatelySystem : public ecs::RequestSystem<&ecs::ActionEntity::craftImmediately> {
 public:
  CraftImmediatelySystem(ecs::ActionContext& action, ecs::GameContext& game, ICraftService& craftService,
                         IContainerService& containerService, engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::CraftImmediately()),
        _action(action),
        _game(game),
        _craftService(craftService),
        _containerService(containerService),
        _signals(signals) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ICraftService& _craftService;
  IContainerService& _containerService;
  engine::compose::SignalBus& _signals;
};

// Lets the player pay for the missing ingredients, if he has the coins.
class FrictionlessCraftSystem : public ecs::RequestSystem<&ecs::ActionEntity::frictionlessCraft> {
 public:
  FrictionlessCraftSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : RequestSystem(action, ecs::ActionMatcher::FrictionlessCraft()), _action(action), _game(game) {}

 private:
  void CarryOut(const Request& request) override;

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
};

// Takes the coins and the ingredients that the player has, and begins the craft. Nothing is taken for one
// that can't begin.
class CompleteFrictionlessCraftSystem
    : public ecs::RequestSystem<&ecs::ActionEntity::completeFrictionlessCraft> {
 public:
  CompleteFrictionlessCraftSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                  ICraftService& craftService, IContainerService& containerService,
                                  engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::CompleteFrictionlessCraft()),
        _action(action),
        _game(game),
        _craftService(craftService),
        _containerService(containerService),
        _signals(signals) {}

 private:
  void CarryOut(const Request& request) override;
  void Pay(const Request& request);

  ecs::ActionContext& _action;
  ecs::GameContext& _game;
  ICraftService& _craftService;
  IContainerService& _containerService;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
