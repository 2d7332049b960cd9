#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Uid.h"
#include "ecs/runtime/SystemKinds.h"

namespace ecs {

// Reserves the identifiers of entities from the saved game, so that no new entity gets one of them.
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
