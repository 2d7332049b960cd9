#pragma once

#include <string>

#include "engine/describe/Describe.h"

namespace ecs {
class QuestEntity;
}

// How far the player has come in the missions. The names are those of the settings.
namespace signals {

// The quest that is on the screen from now on, of those that are under way.
struct SignalShowQuest {
  ecs::QuestEntity* Quest = nullptr;  // null when there is none left
};
struct SignalTickOffQuest {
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
