#include "game/world/map/NavMeshesMapMoveHandler.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/EndPoint.h"
#include "ecs/model/game/Velocity.h"

namespace game::world {

using M = ecs::GameMatcher;

NavMeshesMapMoveHandler::NavMeshesMapMoveHandler(ecs::GameContext& game)
    : _moved(game.GetGroup(M::AllOf(M::OnGround(), M::NavMesh()).NoneOf(M::Destroyed()))) {}

// The views are told at once: what they hear of is the ground's way in this frame, not the enemy's own.
void NavMeshesMapMoveHandler::Move(engine::Vector3 velocity) {
  for (ecs::GameEntity& enemy : _moved) {
    if (enemy.hasEndPoint()) enemy.ReplaceEndPoint(enemy.endPoint().Value + velocity);
    ecs::TellVelocity(enemy, velocity);
  }
}

}  // namespace game::world
