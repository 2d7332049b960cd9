#pragma once

#include "core/storage/IPlayerPrefsManager.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/QuestContext.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"

namespace quests {

// Removes the notes and stops the quests of an oasis that has left the map, and counts such oases through all
// games of a player.
class DespawnOasisSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  DespawnOasisSystem(ecs::GameContext& game, ecs::QuestContext& quest, engine::compose::SignalBus& signals,
                     core::IPlayerPrefsManager& prefs);

 protected:
  bool Filter(ecs::GameEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> oases) override;

 private:
  void Count(const std::string& locationName);
  void WithdrawNotes(const std::string& locationName);
  void StopQuests(const std::string& locationName);

  ecs::QuestContext& _quest;
  engine::compose::SignalBus& _signals;
  core::IPlayerPrefsManager& _prefs;
  ecs::EntitySet<ecs::GameEntity> _notes;
  ecs::EntitySet<ecs::QuestEntity> _quests;
};

}  // namespace quests
