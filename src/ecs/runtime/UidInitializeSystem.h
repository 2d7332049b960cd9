#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Uid.h"
#include "ecs/runtime/SystemKinds.h"

namespace ecs {

// Entities from the saved game keep their identifiers, so nobody else may get them.
class UidInitializeSystem : public IInitializeSystem {
 public:
  UidInitializeSystem(GameContext& game, UidGenerator& identifiers)
      : _game(game), _identifiers(identifiers) {}

  void Initialize() override {
    for (GameEntity& entity : _game.GetEntities())
      if (entity.hasUid()) _identifiers.Reserve(entity.uid().Value);
  }

 private:
  GameContext& _game;
  UidGenerator& _identifiers;
};

}  // namespace ecs
