#pragma once

#include "game/interaction/interacted/InteractedSystem.h"

namespace ecs {
class MissionContext;
class SignalContext;
}  // namespace ecs

// Open the window of the thing that was used. Of several in one frame only the last one counts.
namespace game::interaction {

class StationInteractedSystem : public InteractedSystem {
 public:
  StationInteractedSystem(ecs::GameContext& game, ecs::SignalContext& signal)
      : InteractedSystem(game), _signal(signal) {}

 protected:
  bool Concerns(const ecs::GameEntity& thing) const override { return thing.hasStation(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> stations) override;

 private:
  ecs::SignalContext& _signal;
};

class OpenDropContainerInteractedSystem : public InteractedSystem {
 public:
  OpenDropContainerInteractedSystem(ecs::GameContext& game, ecs::SignalContext& signal)
      : InteractedSystem(game), _signal(signal) {}

 protected:
  // A blow that lands on a crate counts like a press, but does not open its lock.
  bool Concerns(const ecs::GameEntity& thing) const override {
    return thing.isDropContainer() && !thing.isLocked();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> containers) override;

 private:
  ecs::SignalContext& _signal;
};

// Takes a note: starts its mission and opens the diary at its page.
class NoteInteractedSystem : public InteractedSystem {
 public:
  NoteInteractedSystem(ecs::GameContext& game, ecs::MissionContext& mission, ecs::SignalContext& signal)
      : InteractedSystem(game), _mission(mission), _signal(signal) {}

 protected:
  bool Concerns(const ecs::GameEntity& thing) const override {
    return thing.hasNote() && thing.hasNoteModel() && !thing.isInProcessing() && !thing.isCompleted();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> notes) override;

 private:
  ecs::MissionContext& _mission;
  ecs::SignalContext& _signal;
};

}  // namespace game::interaction
