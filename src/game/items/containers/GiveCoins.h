#pragma once

#include <optional>
#include <string>

#include "ecs/model/ItemSources.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::items {

// Coins never lie in the player's bag. They go into his purse, which has room for all of them.
void GiveCoins(ecs::GameContext& game, ecs::ActionContext& action, int count, const std::string& how,
               std::optional<ecs::ItemToContainerSource> source);

}  // namespace game::items
