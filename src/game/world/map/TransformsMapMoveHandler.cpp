#include "game/world/map/TransformsMapMoveHandler.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/game/LocalPosition.h"
#include "ecs/model/game/Transform.h"
#include "engine/scene/Object.h"

namespace game::world {
namespace {

using M = ecs::GameMatcher;

std::size_t DepthOf(const engine::scene::Object& object) {
  std::size_t depth = 0;
  for (const engine::scene::Object* above = object.Parent(); above; above = above->Parent()) ++depth;
  return depth;
}

void Shift(ecs::GameEntity& entity, engine::Vector3 velocity) {
  engine::scene::Object& object = *entity.transform().Value;
  const engine::Vector3 position = entity.position().Value + velocity;
  object.SetPosition(position);
  entity.positionInPlace().Value = position;
  if (entity.hasLocalPosition()) entity.localPositionInPlace().Value = object.LocalPosition();
}

}  // namespace

// Leaves out enemies, which have their own handler, and the deck, which stays in place even when it has
// landed.
TransformsMapMoveHandler::TransformsMapMoveHandler(ecs::GameContext& game)
    : _moved(game.GetGroup(M::AllOf(M::Transform(), M::Position())
                               .AnyOf(M::OnGround(), M::InAir())
                               .NoneOf(M::NavMesh(), M::FurnitureContainer(), M::Destroyed()))) {}

void TransformsMapMoveHandler::Move(engine::Vector3 velocity) {
  for (ecs::GameEntity& entity : _moved) {
    const std::size_t depth = DepthOf(*entity.transform().Value);
    if (depth >= _byDepth.size()) _byDepth.resize(depth + 1);
    _byDepth[depth].push_back(&entity);
  }
  // An object below one that moves was carried along by it, so its own position is set after that.
  for (std::vector<ecs::GameEntity*>& entities : _byDepth) {
    for (ecs::GameEntity* entity : entities) Shift(*entity, velocity);
    entities.clear();
  }
}

}  // namespace game::world
