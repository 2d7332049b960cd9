#pragma once

#include <optional>
#include <string>

#include "ecs/model/ItemSources.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::items {

// Adds coins to the player's purse, which has room for any number. They never lie in his bag.
void GiveCoins(ecs::GameContext& game, ecs::ActionContext& action, int count, const std::string& how,
               std::optional<ecs::ItemToContainerSource> source);

}  // namespace game::items
