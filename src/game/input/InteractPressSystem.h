#pragma once

#include "ecs/model/InputEntity.h"
#include "ecs/model/InteractInfo.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
class InputContext;
}  // namespace ecs

namespace game::input {

// Base of the systems that handle a press of the interact button. They run one after the other, and the first
// one that is concerned uses the press up.
class InteractPressSystem : public engine::entities::ReactiveSystem<ecs::InputEntity> {
 protected:
  InteractPressSystem(ecs::InputContext& input, ecs::GameContext& game);

  // What the player aims at; empty for nothing.
  virtual bool Concerns(const std::optional<ecs::InteractInfo>& aim) = 0;
  virtual void Answer(const std::optional<ecs::InteractInfo>& aim) = 0;

  ecs::GameContext& _game;

 private:
  bool Filter(ecs::InputEntity& press) final;
  void React(engine::entities::EntitySpan<ecs::InputEntity> presses) final;
};

}  // namespace game::input
