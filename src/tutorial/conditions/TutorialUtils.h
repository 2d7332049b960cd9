#pragma once

#include <functional>
#include <vector>

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

// What is near the player. The test has to see to it that a thing has a position.
namespace tutorial {

using EntityTest = std::function<bool(const ecs::GameEntity&)>;

inline constexpr float InReach = 80;  // metres: as far as the tutorial sends anybody

ecs::GameEntity* GetNearestObject(ecs::GameContext& game,
                                  const EntityTest& condition);  // null: none in reach
std::vector<ecs::GameEntity*> GetAllObjects(ecs::GameContext& game, const EntityTest& condition);

}  // namespace tutorial
