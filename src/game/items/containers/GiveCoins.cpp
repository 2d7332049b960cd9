/*
 * Turns a gift of coins into a ChangeCoins request for the player, with the reason and the
 * optional item source attached; the player entity must exist.
 */
#include "game/items/containers/GiveCoins.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/ChangeCoins.h"
#include "ecs/model/common/Uid.h"

namespace game::items {

void GiveCoins(ecs::GameContext& game, ecs::ActionContext& action, int count, const std::string& how,
               std::optional<ecs::ItemToContainerSource> source) {
  const std::string why = source ? std::string(engine::NameOf(*source)) : "";
  action.CreateEntity().AddChangeCoins(ecs::VirtualBalanceSource{.Name = how, .Argument = why},
                                       game.playerEntity()->uid().Value, count);
}

}  // namespace game::items
