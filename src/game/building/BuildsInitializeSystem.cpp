#include "game/building/BuildsInitializeSystem.h"

#include "ecs/model/GameContext.h"
#include "game/GameExtensions.h"
#include "game/building/PlaceRotation.h"

namespace game::building {

void BuildsInitializeSystem::Initialize() {
  if (_game.isLoaded()) return;
  game::CreateFurnitureContainer(_game, _uids);
  for (const core::settings::DefaultStructureVo& structure : _defaultStructureBase.Structures()) {
    const auto section = _constructionsBase.Get(structure.Type).SectionType;
    // The angle counts in steps, as when the player turns what he builds.
    const engine::Quaternion rotation = GetRotationBySection(section, structure.Place, structure.Angle);
    _furnitureFactory.Create(structure.Type, structure.Place, rotation);
  }
}

}  // namespace game::building
