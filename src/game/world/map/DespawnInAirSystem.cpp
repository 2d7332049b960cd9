/*
 * Marks airborne things as destroyed once their Z reaches the exit line.
 */
#include "game/world/map/DespawnInAirSystem.h"

#include "ecs/model/GameMatcher.h"
#include "game/world/map/ExitLine.h"

namespace game::world {

using M = ecs::GameMatcher;

// The player is left out, since a flight past the exit line would otherwise end the player entity
// too.
DespawnInAirSystem::DespawnInAirSystem(ecs::GameContext& game,
                                       const core::settings::IObjectSpawnSettingsBase& settings)
    : _settings(settings), _inAir(game.GetGroup(M::AllOf(M::InAir(), M::Position()).NoneOf(M::Player()))) {}

void DespawnInAirSystem::Execute() {
  DestroyBeyondExitLine(_inAir, _settings);
}

}  // namespace game::world
