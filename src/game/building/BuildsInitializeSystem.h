#pragma once

#include "core/settings/IConstructionsBase.h"
#include "core/settings/IDefaultStructureBase.h"
#include "ecs/runtime/SystemKinds.h"
#include "game/building/IFurnitureFactory.h"

namespace ecs {
class GameContext;
class UidGenerator;
}  // namespace ecs

namespace game::building {

// Builds the deck of a new game with all that stands on it. A loaded game has its own.
class BuildsInitializeSystem : public ecs::IInitializeSystem {
 public:
  BuildsInitializeSystem(ecs::GameContext& game, ecs::UidGenerator& uids,
                         const core::settings::IDefaultStructureBase& defaultStructureBase,
                         const core::settings::IConstructionsBase& constructionsBase,
                         IFurnitureFactory& furnitureFactory)
      : _game(game),
        _uids(uids),
        _defaultStructureBase(defaultStructureBase),
        _constructionsBase(constructionsBase),
        _furnitureFactory(furnitureFactory) {}

  void Initialize() override;

 private:
  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  const core::settings::IDefaultStructureBase& _defaultStructureBase;
  const core::settings::IConstructionsBase& _constructionsBase;
  IFurnitureFactory& _furnitureFactory;
};

}  // namespace game::building
