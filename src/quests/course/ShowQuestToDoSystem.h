#pragma once

#include "ecs/model/QuestContext.h"
#include "ecs/model/Uid.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/compose/SignalBus.h"
#include "quests/QuestToDo.h"

namespace quests {

// Tells the panel and the diary when another quest is the one to do.
class ShowQuestToDoSystem : public ecs::IExecuteSystem, public ecs::IInitializeSystem {
 public:
  ShowQuestToDoSystem(ecs::QuestContext& quest, const QuestToDo& toDo, engine::compose::SignalBus& signals);

  void Initialize() override { _shown = ecs::Uid::Empty; }  // a new game has new quests
  void Execute() override;

 private:
  const QuestToDo& _toDo;
  engine::compose::SignalBus& _signals;
  ecs::EntitySet<ecs::QuestEntity> _changes;
  ecs::Uid _shown = ecs::Uid::Empty;
};

}  // namespace quests
