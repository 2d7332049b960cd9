#pragma once

#include <functional>
#include <optional>
#include <vector>

#include "ecs/model/ObjectType.h"
#include "ecs/model/StationType.h"
#include "engine/base/Vector.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

// Look-ups for conditions and steps.
namespace tutorial {

using EntityTest = std::function<bool(const ecs::GameEntity&)>;

inline constexpr float InReach = 80;  // metres from the player: nothing farther is looked at

ecs::GameEntity* GetStation(ecs::StationType type, ecs::GameContext& game);  // the first one, or null

bool HasPlace(const ecs::GameEntity& entity);  // a position, or an object in the scene
EntityTest IsResource(ecs::ObjectType type);   // a tree, a boulder and the like, with something left of it

// The test must make sure that the thing has a place.
ecs::GameEntity* GetNearestObject(ecs::GameContext& game,
                                  const EntityTest& condition);  // null: none in reach
std::vector<ecs::GameEntity*> GetAllObjects(ecs::GameContext& game, const EntityTest& condition);

// Where to look or to go. It is asked again each time, since things move; empty while there is no such place.
using Place = std::function<std::optional<engine::Vector3>()>;

Place AtPoint(engine::Vector3 point);
Place AtEntity(const ecs::GameEntity& entity, ecs::GameContext& game);  // empty once it is gone
Place AtNearestObject(EntityTest condition, ecs::GameContext& game);
Place AtStation(ecs::StationType type, ecs::GameContext& game);
Place OnDeck(engine::Vector3 offset, ecs::GameContext& game);  // from the middle of the balloon's deck
Place WithOffset(Place place, engine::Vector3 offset);

}  // namespace tutorial
