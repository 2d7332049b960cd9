/*
 * Lets the scene lead and the entities follow: late in the frame, position, look direction and
 * rotation are read from the body of each enemy that walks on a nav mesh. A position written only
 * to the entity is therefore overwritten in the next pass.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Transform.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/scene/Object.h"

namespace game::world {

// Copies the positions of the enemies' views into their entities. That happens in each frame, so no event is
// raised.
class AiUpdatePositionSystem : public ecs::ILateSystem {
 public:
  explicit AiUpdatePositionSystem(ecs::GameContext& game)
      : _game(game),
        _walkers(
            game.GetGroup(ecs::GameMatcher::AllOf(ecs::GameMatcher::NavMesh(), ecs::GameMatcher::Transform())
                              .NoneOf(ecs::GameMatcher::Destroyed()))) {}

  void Late() override {
    if (_game.isGamePaused()) return;
    for (ecs::GameEntity& walker : _walkers) {
      const engine::scene::Object& body = *walker.transform().Value;
      walker.positionInPlace().Value = body.Position();
      // AiService turns an enemy through its rotation but tests the attack angle with this
      // direction, which changes only once the body has turned.
      walker.lookDirectionInPlace().Value = body.Forward();
      walker.rotationInPlace().Value = body.Rotation();
    }
  }

 private:
  ecs::GameContext& _game;
  ecs::EntitySet<ecs::GameEntity> _walkers;
};

}  // namespace game::world
