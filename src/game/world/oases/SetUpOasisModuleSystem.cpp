/*
 * Completes each new oasis entity that has a parent, which makes it a module. It looks up the
 * settings by prefab name, adds spawn points, copies what the parent oasis is known by, and
 * requests notes for the module's own uid.
 */
#include "game/world/oases/SetUpOasisModuleSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/SetUpNotesInOasis.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Description.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Noise.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/SpawnPoints.h"

namespace game::world {

SetUpOasisModuleSystem::SetUpOasisModuleSystem(ecs::GameContext& game, ecs::ActionContext& action,
                                               const core::settings::IOasisBase& settings)
    : ReactiveSystem(game, {ecs::GameMatcher::Oasis().Added()}),
      _game(game),
      _action(action),
      _settings(settings) {}

void SetUpOasisModuleSystem::React(engine::entities::EntitySpan<ecs::GameEntity> modules) {
  for (ecs::GameEntity& module : modules) {
    const ecs::Uid uid = module.uid().Value;
    const core::settings::OasisVo& kind = _settings.GetOasisByName(module.prefab().Value);
    // A module that already has children was filled before, so it gets no spawn points a second
    // time.
    if (_game.GetEntitiesWithParent(uid).IsEmpty()) module.AddSpawnPoints(kind.SpawnPoints);

    // The oasis itself is already set up, at the latest earlier in this frame.
    if (const ecs::GameEntity* oasis = _game.GetEntityWithUid(module.parent().Uid);
        oasis && oasis->hasName()) {
      // The name stands for all three here, as SetUpOasisSystem adds noise, name and description
      // together. CreateNoiseSystem reads the noise from the player's location.
      module.AddNoise(oasis->noise().Value);
      module.AddName(oasis->name().Value);
      module.AddDescription(oasis->description().Value);
    }
    // Requested even if the parent is gone or has no name yet.
    _action.CreateEntity().AddSetUpNotesInOasis(uid);
  }
}

}  // namespace game::world
