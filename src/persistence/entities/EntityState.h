#pragma once

#include "engine/describe/Value.h"

namespace ecs {
class GameEntity;
class MatchEntity;
}  // namespace ecs

// Any entity as a list of its components. The saved game has a record for each kind of entity instead: see
// persistence/state.
namespace persistence {

// {"HasHealth": true, "Health": {"Value": 80}, "HasPlayer": true, "Player": {}}
using EntityState = engine::describe::Value::Map;

// Empty when it has none of the components that are kept.
EntityState ConvertToState(const ecs::GameEntity& entity);
EntityState ConvertToState(const ecs::MatchEntity& entity);

// Adds the components. Throws an Error for a value that cannot be meant.
void ConvertToEntity(ecs::GameEntity& entity, const EntityState& state);
void ConvertToEntity(ecs::MatchEntity& entity, const EntityState& state);

}  // namespace persistence
