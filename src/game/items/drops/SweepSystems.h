#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// The base of the requests that take away empty crates.
class ASweepSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 protected:
  enum class Sweeps { All, Enemies };

  ASweepSystem(ecs::ActionContext& action, ecs::GameContext& game, const engine::entities::Matcher& request,
               Sweeps sweeps);

 private:
  bool Filter(ecs::ActionEntity& request) final;
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) final;
  void Sweep(ecs::GameEntity& container);

  ecs::GameContext& _game;
  const engine::entities::Matcher _request;
  const Sweeps _sweeps;
  ecs::EntitySet<ecs::GameEntity> _containers;
};

// Takes away all empty crates, except those of an oasis: they leave with it, and a quest may need them until
// then. Requested at the start of a game.
class DestroyAllEmptyDropContainersSystem : public ASweepSystem {
 public:
  DestroyAllEmptyDropContainersSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : ASweepSystem(action, game, ecs::ActionMatcher::DestroyAllEmptyDropContainers(), Sweeps::All) {}
};

// Takes away the empty crates of dead enemies. Requested when the player closes the window of a crate.
class DestroyAllEnemyEmptyDropContainersSystem : public ASweepSystem {
 public:
  DestroyAllEnemyEmptyDropContainersSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : ASweepSystem(action, game, ecs::ActionMatcher::DestroyAllEnemyEmptyDropContainer(), Sweeps::Enemies) {
  }
};

}  // namespace game::items
