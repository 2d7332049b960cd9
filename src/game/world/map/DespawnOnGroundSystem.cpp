/*
 * Marks things on the ground as destroyed once they reach the exit line, as long as the ground
 * moves.
 */
#include "game/world/map/DespawnOnGroundSystem.h"

#include "ecs/model/GameMatcher.h"
#include "game/world/map/ExitLine.h"
#include "game/world/map/GroundMotion.h"

namespace game::world {

using M = ecs::GameMatcher;

DespawnOnGroundSystem::DespawnOnGroundSystem(ecs::GameContext& game, ecs::MatchContext& match,
                                             const core::settings::IObjectSpawnSettingsBase& settings)
    : _match(match),
      _settings(settings),
      _onGround(game.GetGroup(M::AllOf(M::OnGround(), M::Position())
                                  .NoneOf(M::NavMeshBaker(), M::Player(), M::FurnitureContainer()))) {}

// While the ground rests this system destroys nothing, not even a thing that is already past the
// line.
void DespawnOnGroundSystem::Execute() {
  if (IsGroundMoving(_match)) DestroyBeyondExitLine(_onGround, _settings);
}

}  // namespace game::world
