#pragma once

#include <string>
#include <utility>

namespace core::settings {
class IOasisBase;
}
namespace ecs {
class GameContext;
class MatchContext;
class QuestContext;
class QuestEntity;
}  // namespace ecs

namespace quests {

// Several missions may be under way. This decides which of their quests the player is told of: the one that
// he can do soonest. Panel and diary both follow it.
class QuestToDo {
 public:
  QuestToDo(ecs::QuestContext& quests, ecs::GameContext& game, ecs::MatchContext& match,
            const core::settings::IOasisBase& oases)
      : _quests(quests), _game(game), _match(match), _oases(oases) {}

  // One that runs, or waits for its oasis to come round again. Null when there is neither.
  ecs::QuestEntity* Find() const;

 private:
  // How many oases later its own comes, and how many metres away it is when he can still land there.
  std::pair<int, float> WayTo(const std::string& locationName) const;

  ecs::QuestContext& _quests;
  ecs::GameContext& _game;
  ecs::MatchContext& _match;
  const core::settings::IOasisBase& _oases;
};

}  // namespace quests
