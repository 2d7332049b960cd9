#pragma once

#include <string>

#include "engine/describe/Describe.h"

// How far the player has come in the missions. The names are those of the settings.
namespace signals {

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
