/*
 * Passes on entities that have just become Interacted, if the game is in Game mode, they are not
 * destroyed and the derived system's Concerns accepts them.
 */
#include "game/interaction/interacted/InteractedSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/GameMode.h"

namespace game::interaction {

InteractedSystem::InteractedSystem(ecs::GameContext& game)
    : ReactiveSystem(game, {ecs::GameMatcher::Interacted().Added()}), _game(game) {}

bool InteractedSystem::Filter(ecs::GameEntity& thing) {
  const bool isPlaying = _game.hasGameMode() && _game.gameMode().Value == ecs::GameMode::Game;
  // Without a game mode nothing passes.
  return isPlaying && !thing.isDestroyed() && Concerns(thing);
}

}  // namespace game::interaction
