/*
 * Bundles the contexts, the signal bus and the quest records into one value for builders,
 * conditions and actions.
 */
#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/SignalContext.h"
#include "engine/compose/SignalBus.h"
#include "quests/IQuestPersistenceService.h"

namespace quests {

// What quests look at, listen to and act on.
struct QuestWorld {
  // References only: a copy of the struct is cheap and sees the same world, which must outlive it.
  // Their order matters to code that fills them by position.
  ecs::GameContext& Game;
  ecs::MatchContext& Match;
  ecs::QuestContext& Quest;
  ecs::MissionContext& Mission;
  ecs::ActionContext& Action;
  ecs::SignalContext& Signal;
  engine::compose::SignalBus& Signals;
  IQuestPersistenceService& Records;
};

}  // namespace quests
