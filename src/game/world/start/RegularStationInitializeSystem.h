#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/runtime/SystemKinds.h"
#include "game/GameExtensions.h"

namespace game::world {

// Creates the station for crafting by hand. It is not saved, so each start makes a new one. Products that
// waited there for room in the bag are saved without it, and come back to it.
class RegularStationInitializeSystem : public ecs::IInitializeSystem {
 public:
  RegularStationInitializeSystem(ecs::GameContext& game, ecs::UidGenerator& uids)
      : _game(game), _uids(uids) {}

  void Initialize() override {
    const ecs::GameEntity* player = _game.playerEntity();
    if (!player) return;
    ecs::GameEntity& hands =
        game::CreateStation(_game, _uids, player->uid().Value, ecs::StationType::Regular);
    hands.isRegular(true);
    using ecs::GameMatcher;
    for (ecs::GameEntity& slot :
         _game.GetGroup(GameMatcher::AllOf(GameMatcher::CraftSlot()).NoneOf(GameMatcher::InContainer())))
      slot.AddInContainer(hands.uid().Value);
  }

 private:
  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
};

}  // namespace game::world
