#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/runtime/SystemKinds.h"
#include "game/GameExtensions.h"

namespace game::world {

// The player's own hands, which are a station as any other. They are not saved, so they are new each time.
class RegularStationInitializeSystem : public ecs::IInitializeSystem {
 public:
  RegularStationInitializeSystem(ecs::GameContext& game, ecs::UidGenerator& uids)
      : _game(game), _uids(uids) {}

  void Initialize() override {
    if (const ecs::GameEntity* player = _game.playerEntity())
      game::CreateStation(_game, _uids, player->uid().Value, ecs::StationType::Regular).isRegular(true);
  }

 private:
  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
};

}  // namespace game::world
