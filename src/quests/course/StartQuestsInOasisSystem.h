#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/QuestContext.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"

namespace quests {

// Starts the quests of an oasis that has come back, and shows the player the one that runs already.
class StartQuestsInOasisSystem : public engine::entities::ReactiveSystem<ecs::QuestEntity> {
 public:
  StartQuestsInOasisSystem(ecs::QuestContext& quest, ecs::GameContext& game,
                           engine::compose::SignalBus& signals);

 protected:
  bool Filter(ecs::QuestEntity& request) override {
    return request.hasStartQuestsInOasis() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::QuestEntity> requests) override;

 private:
  void StartQuests(const std::string& locationName);
  static bool WaitsForOasis(const ecs::QuestEntity& quest);

  ecs::QuestContext& _quest;
  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
  ecs::EntitySet<ecs::QuestEntity> _quests;
};

}  // namespace quests
