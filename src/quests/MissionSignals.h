#pragma once

#include <string>

#include "engine/describe/Describe.h"

namespace ecs {
class QuestEntity;
}

// How far the player has come in the missions. The names are those of the settings.
namespace signals {

// Several quests may be under way. The one that this names last is on the screen.
struct SignalShowQuest {
  ecs::QuestEntity* Quest = nullptr;
};
struct SignalTickOffQuest {
  ecs::QuestEntity* Quest = nullptr;
};
// Its mission is over.
struct SignalHideQuest {
  ecs::QuestEntity* Quest = nullptr;
};

struct SignalMissionCreated {
  std::string Name;
};
DESCRIBE(SignalMissionCreated, Name)

struct SignalMissionStarted {
  std::string Name;
};
DESCRIBE(SignalMissionStarted, Name)

struct SignalMissionStopped {
  std::string Name;
};
DESCRIBE(SignalMissionStopped, Name)

struct SignalMissionCompleted {
  std::string Name;
};
DESCRIBE(SignalMissionCompleted, Name)

struct SignalMissionQuestStarted {
  std::string QuestName;
  std::string MissionName;
};
DESCRIBE(SignalMissionQuestStarted, QuestName, MissionName)

struct SignalMissionQuestCompleted {
  std::string QuestName;
  std::string MissionName;
};
DESCRIBE(SignalMissionQuestCompleted, QuestName, MissionName)

}  // namespace signals
