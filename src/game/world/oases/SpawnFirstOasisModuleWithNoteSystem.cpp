/*
 * Adds the module named by FirstOasisModule to an oasis when an action entity requests it. The
 * target is a root oasis that has its name and isn't the tutorial one. Its position gives the
 * place that the module should be closest to, and the spawn service picks the point.
 */
#include "game/world/oases/SpawnFirstOasisModuleWithNoteSystem.h"

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Name.h"
#include "game/world/oases/OasisNames.h"

namespace game::world {

using ecs::GameMatcher;

SpawnFirstOasisModuleWithNoteSystem::SpawnFirstOasisModuleWithNoteSystem(ecs::ActionContext& action,
                                                                         ecs::GameContext& game,
                                                                         IOasisSpawnService& oases)
    : ReactiveSystem(action, {ecs::ActionMatcher::SpawnFirstOasisModuleWithNote().Added()}),
      _rootOases(game.GetGroup(GameMatcher::AllOf(GameMatcher::Oasis()).NoneOf(GameMatcher::Parent()))),
      _oases(oases) {}

void SpawnFirstOasisModuleWithNoteSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  for (ecs::ActionEntity& request : requests) {
    // Marked before the search, so this request is used up even if no oasis is found.
    request.isDestroyed(true);
    const ecs::GameEntity* const oasis = FindTarget();
    if (!oasis) return;
    // The nearest place to the balloon's way.
    const engine::Vector3 at = oasis->position().Value;
    // X 0 is the way itself. For an oasis at X 40 with points at X -10 and 10, the distances are
    // 30 and 50, so the first is taken.
    _oases.TryAddOasisModuleToClosestPoint(oasis->uid().Value, {0, at.Y, at.Z}, FirstOasisModule);
  }
}

// Returns the last match in the order of the group, or null. An oasis without a name has not been
// through SetUpOasisSystem yet and is passed over.
const ecs::GameEntity* SpawnFirstOasisModuleWithNoteSystem::FindTarget() const {
  const ecs::GameEntity* latest = nullptr;
  for (const ecs::GameEntity& oasis : _rootOases)
    if (oasis.hasName() && oasis.name().Value != TutorialOasis) latest = &oasis;
  return latest;
}

}  // namespace game::world
