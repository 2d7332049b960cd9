#pragma once

#include "game/building/IConstructor.h"

namespace ecs {
class GameContext;
class UidGenerator;
}  // namespace ecs

namespace game::building {

class AConstructor : public IConstructor {
 public:
  AConstructor(ecs::GameContext& game, ecs::UidGenerator& uids) : _game(game), _uids(uids) {}

 protected:
  // Makes an entity that stands on deck, belongs to the player and gets its object in the scene.
  ecs::GameEntity& CreateStaticObject(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                                      engine::Quaternion rotation);

  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
};

}  // namespace game::building
