#pragma once

#include "core/settings/IItemsInHandSettings.h"
#include "ecs/model/Uid.h"
#include "game/interaction/IItemInHandHandler.h"
#include "game/interaction/hands/IItemHandler.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::interaction {

// The player's right hand. A gun fires when he pulls the trigger; a blade and a tool do their work when the
// swing gets there.
class ItemInHandHandler : public IItemInHandHandler {
 public:
  ItemInHandHandler(ecs::GameContext& game, ecs::ActionContext& action,
                    const core::settings::IItemsInHandSettings& settings, IItemHandler& itemHandler)
      : _game(game), _action(action), _settings(settings), _itemHandler(itemHandler) {}

  void HandleEquip(ecs::ObjectType itemInHandType) override { Take(itemInHandType); }
  void HandleInteract(ecs::GameEntity& itemInHand) override;
  void HandleDisarm() override { _itemHandler.HandleDetachItem(EItemPlace::RightHand); }

 private:
  ItemInHand& Take(ecs::ObjectType type);
  void OnInteracted(ecs::Uid itemInHand);
  bool AimsAtTarget() const;

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  const core::settings::IItemsInHandSettings& _settings;
  IItemHandler& _itemHandler;
};

}  // namespace game::interaction
