#pragma once

#include "core/profile/GameOverData.h"
#include "core/profile/Leaderboard.h"

// The course of a match against others, in rounds. The game has none, so nothing fires these. Reports know
// what to do with the last two, and the panels of ui/match could show the rest.
namespace signals {

struct SignalRoundTimerUpdate {
  int TimeLeftS = 0;
};
DESCRIBE(SignalRoundTimerUpdate, TimeLeftS)

struct SignalLeaderBoardUpdate {
  std::vector<core::profile::LeaderStatVo> Leaders;
};
DESCRIBE(SignalLeaderBoardUpdate, Leaders)

struct SignalCombatEvent {
  std::string LeaderName;
  core::profile::ECombatEvent ECombatEvent{};
  bool IsPlayer = false;
};
DESCRIBE(SignalCombatEvent, LeaderName, ECombatEvent, IsPlayer)

struct SignalOneLeaderCapturedAnother {
  bool AttackerIsPlayer = false;
  bool TargetIsPlayer = false;
  int AttackerEliminations = 0;
  std::string AttackerName;
  std::string TargetName;
};
DESCRIBE(SignalOneLeaderCapturedAnother, AttackerIsPlayer, TargetIsPlayer, AttackerEliminations, AttackerName,
         TargetName)

// Where the other leaders are, for markers on the screen.
struct SignalMarkerAdd {
  ecs::Uid Uid;
  engine::Vector3 WorldPosition;
  engine::Color Color;
};
DESCRIBE(SignalMarkerAdd, Uid, WorldPosition, Color)

struct SignalMarkerUpdate {
  ecs::Uid Uid;
  engine::Vector3 WorldPosition;
  int Followers = 0;
};
DESCRIBE(SignalMarkerUpdate, Uid, WorldPosition, Followers)

struct SignalMarkerRemove {
  ecs::Uid Uid;
};
DESCRIBE(SignalMarkerRemove, Uid)

struct SignalGameOver {
  std::string PlayerName;
  core::profile::GameOverData GameOverData;
  std::vector<core::profile::LeaderStatVo> LeaderStats;
};
DESCRIBE(SignalGameOver, PlayerName, GameOverData, LeaderStats)

struct SignalGameOverDefeat {
  std::string KillerName;
  core::profile::GameOverData GameOverData;
};
DESCRIBE(SignalGameOverDefeat, KillerName, GameOverData)

}  // namespace signals
