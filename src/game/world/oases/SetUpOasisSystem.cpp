/*
 * Completes each new oasis entity that has no parent. Noise, name and description come from the
 * settings for its prefab and are added every time, as are the requests for notes and quests. Only
 * an oasis without children also gets spawn points and is announced by a signal.
 */
#include "game/world/oases/SetUpOasisSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/action/SetUpNotesInOasis.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Description.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Noise.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/SpawnPoints.h"
#include "ecs/model/quest/StartQuestsInOasis.h"
#include "game/world/GameSignals.h"

namespace game::world {

SetUpOasisSystem::SetUpOasisSystem(ecs::GameContext& game, ecs::ActionContext& action,
                                   ecs::QuestContext& quest, const core::settings::IOasisBase& settings,
                                   engine::compose::SignalBus& signals)
    : ReactiveSystem(game, {ecs::GameMatcher::Oasis().Added()}),
      _game(game),
      _action(action),
      _quest(quest),
      _settings(settings),
      _signals(signals) {}

void SetUpOasisSystem::React(engine::entities::EntitySpan<ecs::GameEntity> oases) {
  for (ecs::GameEntity& oasis : oases) {
    // The prefab name is the key to the settings; the name added below is a value from them.
    const core::settings::OasisVo& kind = _settings.GetOasisByName(oasis.prefab().Value);
    oasis.AddNoise(kind.NoiseCoeff);
    oasis.AddName(kind.Name);
    oasis.AddDescription(kind.Description);

    const ecs::Uid uid = oasis.uid().Value;
    _action.CreateEntity().AddSetUpNotesInOasis(uid);
    _quest.CreateEntity().AddStartQuestsInOasis(uid);
    // Children mean that the oasis was filled before. The steps above must stay ahead of this
    // check, or such an oasis would get no notes or quests; those below would fill and announce it
    // again.
    if (!_game.GetEntitiesWithParent(uid).IsEmpty()) continue;
    oasis.AddSpawnPoints(kind.SpawnPoints);
    _signals.Fire(signals::SignalLocationSpawned{uid, kind.Name});
  }
}

}  // namespace game::world
