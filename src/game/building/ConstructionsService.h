/*
 * Tells which object stands in which cell of the building grid, and whether one may be built or
 * moved. Places are fed in through Add, and the questions are answered from the map together with
 * the live entities and the construction settings.
 */
#pragma once

#include "core/settings/IConstructionsBase.h"
#include "ecs/runtime/IBootstrap.h"
#include "game/building/ConstructionsMap.h"
#include "game/building/IConstructionsService.h"

namespace ecs {
class GameContext;
}

namespace game::building {

class ConstructionsService : public IConstructionsService, public ecs::IResetable {
 public:
  ConstructionsService(ecs::GameContext& game, const core::settings::IConstructionsBase& constructionsBase)
      : _game(game), _constructionsBase(constructionsBase) {}

  // An object holds one cell at most: the map drops its old one first. A place out of range just
  // removes it.
  void Add(ecs::ConstructionPlace place, ecs::Uid uid) override { _map.Add(place, uid); }
  bool IsFloor(const ecs::GameEntity& entity) const override;
  bool IsEmpty(ecs::ConstructionPlace place) const override { return !FindObject(place); }
  ecs::Uid GetAttachedObject(ecs::ConstructionPlace place) const override;
  bool CanBuild(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                std::optional<ecs::Uid> selfObjectUid) const override;
  bool CanMove(ecs::ObjectType objectType, ecs::ConstructionPlace place,
               engine::Quaternion rotation) const override;
  // Forgets the cells but leaves the entities alone, so their places must be added again.
  void Reset() override { _map.Reset(); }

 private:
  // Null when the cell is free. A destroyed object leaves its cell free.
  const ecs::GameEntity* FindObject(ecs::ConstructionPlace place) const;
  bool HasSupportObject(core::settings::ESectionType section, ecs::ConstructionPlace place,
                        std::optional<ecs::Uid> without) const;

  ecs::GameContext& _game;
  const core::settings::IConstructionsBase& _constructionsBase;
  // Holds uids and not pointers, so an entry may outlast its object; FindObject sorts those out.
  ConstructionsMap _map;
};

}  // namespace game::building
