#pragma once

#include "ecs/model/ActionEntity.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/canvas/DebugGui.h"
#include "engine/entities/EntitySet.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace ui::debug {

// Nothing hurts the player while the switch "Damage" is off, and nothing heals him.
class DebugHealthSystem : public ecs::IGuiSystem, public ecs::IExecuteSystem {
 public:
  DebugHealthSystem(engine::canvas::DebugGui& gui, ecs::GameContext& game, ecs::ActionContext& action);

  void Gui() override;
  void Execute() override;

 private:
  engine::canvas::DebugGui& _gui;
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  engine::entities::EntitySet<ecs::ActionEntity> _changes;
  bool _isDamageOn = true;
};

}  // namespace ui::debug
