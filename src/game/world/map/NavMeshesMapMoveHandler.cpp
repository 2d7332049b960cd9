#include "game/world/map/NavMeshesMapMoveHandler.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/AiDesiredPosition.h"
#include "ecs/model/game/EndPoint.h"
#include "ecs/model/game/Velocity.h"

namespace game::world {

using M = ecs::GameMatcher;

NavMeshesMapMoveHandler::NavMeshesMapMoveHandler(ecs::GameContext& game)
    : _moved(game.GetGroup(M::AllOf(M::OnGround(), M::NavMesh()).NoneOf(M::Destroyed()))) {}

// The event is raised at once, and its value is the ground's movement in this frame, not the enemy's own
// velocity.
void NavMeshesMapMoveHandler::Move(engine::Vector3 velocity) {
  for (ecs::GameEntity& enemy : _moved) {
    if (enemy.hasEndPoint()) enemy.ReplaceEndPoint(enemy.endPoint().Value + velocity);
    ecs::TellVelocity(enemy, velocity);
    // Its tree would give it a new one, but stands still until the player moves.
    if (enemy.hasAiDesiredPosition())
      enemy.ReplaceAiDesiredPosition(enemy.aiDesiredPosition().Value + velocity);
  }
}

}  // namespace game::world
