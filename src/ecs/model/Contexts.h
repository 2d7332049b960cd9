/*
 * Owns the separate entity contexts of the game and hands them out by reference. Each accessor
 * gives the concrete type, while allContexts gives the common base for work that concerns them
 * all. The contexts are made in the constructor and live as long as this object, and Reset empties
 * them without replacing them, so references to them stay valid.
 */
#pragma once

#include <array>
#include <memory>

namespace engine::entities {
class Context;
}

namespace ecs {

// Declared only, so that a source which includes this header doesn't pull in every context. To use
// one, include its own header.
class ActionContext;
class GameContext;
class InputContext;
class MarkerContext;
class MatchContext;
class MissionContext;
class QuestContext;
class SignalContext;
class TutorialContext;

// The state of the whole game: nine worlds of entities. The application owns one.
class Contexts {
 public:
  Contexts();
  ~Contexts();

  ActionContext& action() { return *_action; }
  GameContext& game() { return *_game; }
  InputContext& input() { return *_input; }
  MarkerContext& marker() { return *_marker; }
  MatchContext& match() { return *_match; }
  MissionContext& mission() { return *_mission; }
  QuestContext& quest() { return *_quest; }
  SignalContext& signal() { return *_signal; }
  TutorialContext& tutorial() { return *_tutorial; }

  // The pointers are borrowed: the caller must not delete them or keep them longer than this
  // object.
  std::array<engine::entities::Context*, 9> allContexts();
  // Destroys all entities and counts them from 0 again.
  void Reset();

 private:
  std::unique_ptr<ActionContext> _action;
  std::unique_ptr<GameContext> _game;
  std::unique_ptr<InputContext> _input;
  std::unique_ptr<MarkerContext> _marker;
  std::unique_ptr<MatchContext> _match;
  std::unique_ptr<MissionContext> _mission;
  std::unique_ptr<QuestContext> _quest;
  std::unique_ptr<SignalContext> _signal;
  std::unique_ptr<TutorialContext> _tutorial;
};

}  // namespace ecs
