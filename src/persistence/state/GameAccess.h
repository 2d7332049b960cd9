#pragma once

#include <optional>
#include <string>
#include <vector>

#include "core/storage/AppVersionService.h"
#include "persistence/state/EntityCompletion.h"
#include "persistence/state/GameState.h"
#include "persistence/state/IAccess.h"

namespace engine::entities {
class Matcher;
}
namespace ecs {
class GameContext;
class MatchContext;
}  // namespace ecs

namespace persistence {

// Knows which entities are kept of a game, and in which part of its record.
class GameAccess : public IAccess<GameState> {
 public:
  GameAccess(ecs::GameContext& game, ecs::MatchContext& match, const EntityCompletion& completion,
             const core::IAppVersionService& version)
      : _game(game), _match(match), _completion(completion), _version(version) {}

  // Things that cannot be made any more are left out. Throws when that happens to one that
  // exists only once, such as the player.
  std::string ReadState(const GameState& state) override;
  // Throws when there are two where only one may be.
  void WriteState(GameState& state) override;

 private:
  using Complete = void (EntityCompletion::*)(ecs::GameEntity&) const;

  template <class State>
  void Read(const std::vector<State>& states, Complete complete);
  template <class State>
  void Read(const std::optional<State>& state, Complete complete);
  template <class State>
  void ReadOne(const State& state, Complete complete);
  void ReadMatch(const std::vector<MatchState>& states);

  template <class State>
  void Write(const engine::entities::Matcher& kind, std::vector<State>& states);
  template <class State>
  void Write(const engine::entities::Matcher& kind, std::optional<State>& state);
  void WriteMatch(std::vector<MatchState>& states);
  void RemoveLost();
  bool IsLost(const ecs::GameEntity& entity) const;
  void ForgetLostHomes();
  void FitCrates();
  void LookIntoHands();
  bool IsOfHands(const ecs::GameEntity& entity) const;
  void LetGo(std::vector<CraftSlotState>& slots) const;
  std::optional<float> SumOfNoise() const;

  ecs::GameContext& _game;
  ecs::MatchContext& _match;
  const EntityCompletion& _completion;
  const core::IAppVersionService& _version;
  int _leftOut = 0;
  std::string _whyLeftOut;  // the first
};

}  // namespace persistence
