/*
 * Reacts to permanent, named oases being marked as destroyed and clears up what hung on them.
 * React takes the name of each oasis and hands it to three steps: count the loss, mark its notes
 * as destroyed, request the end of its quests. Notes and quests are found by comparing that name,
 * not by entity id.
 */
#include "quests/notes/DespawnOasisSystem.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/QuestMatcher.h"
#include "ecs/model/common/IdLong.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Note.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "ecs/model/quest/StopQuest.h"
#include "game/world/GameSignals.h"
#include "game/world/oases/OasisNames.h"
#include "quests/IQuestBuilder.h"

namespace quests {
namespace {

constexpr char CounterKey[] = "OasisDespawnCounterKey";

using ecs::GameMatcher;
using ecs::QuestMatcher;

}  // namespace

DespawnOasisSystem::DespawnOasisSystem(ecs::GameContext& game, ecs::QuestContext& quest,
                                       engine::compose::SignalBus& signals, core::IPlayerPrefsManager& prefs)
    : ReactiveSystem(game, {GameMatcher::Destroyed().Added()}),
      _quest(quest),
      _signals(signals),
      _prefs(prefs),
      _notes(game.GetGroup(GameMatcher::AllOf(GameMatcher::Note()).NoneOf(GameMatcher::Destroyed()))),
      _quests(quest.GetGroup(QuestMatcher::AllOf(QuestMatcher::Quest(), QuestMatcher::QuestBuilder())
                                 .NoneOf(QuestMatcher::Destroyed()))) {}

bool DespawnOasisSystem::Filter(ecs::GameEntity& entity) {
  // The destroyed flag is tested again here, as the entity may have changed between being
  // collected and being handled.
  return entity.isOasis() && !entity.isTemp() && entity.hasName() && entity.isDestroyed();
}

void DespawnOasisSystem::React(engine::entities::EntitySpan<ecs::GameEntity> oases) {
  for (const ecs::GameEntity& oasis : oases) {
    const std::string& name = oasis.name().Value;
    // The tutorial oasis skips all three steps, so it is neither counted nor are its notes and
    // quests touched.
    if (name == game::world::TutorialOasis) continue;
    Count(name);
    WithdrawNotes(name);
    StopQuests(name);
  }
}

// A missing key reads as 0, so the first loss is reported as 1; with 4 stored, the signal carries
// 5 and 5 is saved.
void DespawnOasisSystem::Count(const std::string& locationName) {
  const int counter = _prefs.GetValue<int>(CounterKey, 0) + 1;
  _signals.Fire(signals::SignalLocationDespawned{locationName, counter});
  _prefs.SetValue(CounterKey, counter);
  _prefs.Save();
}

void DespawnOasisSystem::WithdrawNotes(const std::string& locationName) {
  for (ecs::GameEntity& note : _notes)
    if (note.note().OasisName == locationName) note.isDestroyed(true);
}

// Only adds a request entity for each matching quest; the quest itself isn't changed here.
void DespawnOasisSystem::StopQuests(const std::string& locationName) {
  for (const ecs::QuestEntity& quest : _quests)
    if (quest.questBuilder().Value->LocationName() == locationName)
      _quest.CreateEntity().AddStopQuest(quest.idLong().Value);
}

}  // namespace quests
