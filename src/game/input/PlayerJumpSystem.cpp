/*
 * Turns a press of the jump button into a jump time of zero on the player, if he is linked to a
 * view, grounded and not dead.
 */
#include "game/input/PlayerJumpSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/InputMatcher.h"
#include "ecs/model/game/JumpTime.h"

namespace game::input {

PlayerJumpSystem::PlayerJumpSystem(ecs::InputContext& input, ecs::GameContext& game)
    : ReactiveSystem(input, {ecs::InputMatcher::Jump().Added()}), _input(input), _game(game) {}

void PlayerJumpSystem::React(engine::entities::EntitySpan<ecs::InputEntity>) {
  // Cleared even if he can't jump, so a press in mid-air is dropped and not kept for the landing.
  _input.isJump(false);
  ecs::GameEntity* player = _game.playerEntity();
  if (player && player->hasLink() && player->isCharacterGrounded() && !_game.isPlayerDead())
    player->ReplaceJumpTime(0.0f);
}

}  // namespace game::input
