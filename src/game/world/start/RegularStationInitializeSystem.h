#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/runtime/SystemKinds.h"
#include "game/GameExtensions.h"

namespace game::world {

// Creates the station for crafting by hand. It is not saved, so each start makes a new one.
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
