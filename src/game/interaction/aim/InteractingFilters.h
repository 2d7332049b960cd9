#pragma once

#include "game/interaction/aim/InteractingFilterSystem.h"

// Filters for kinds of things that need no more than a check of their components.
namespace game::interaction {

// A new piece that the player is about to build.
struct InteractingPlacementFilterSystem : InteractingFilterSystem {
  using InteractingFilterSystem::InteractingFilterSystem;
  bool Recognize(ecs::GameEntity& thing) override;
};

struct InteractingStationFilterSystem : InteractingFilterSystem {
  using InteractingFilterSystem::InteractingFilterSystem;
  bool Recognize(ecs::GameEntity& thing) override;
};

// Crates, and what enemies leave behind. The enemy shines too, since its remains can't be seen.
struct InteractingDropContainerFilterSystem : InteractingFilterSystem {
  using InteractingFilterSystem::InteractingFilterSystem;
  bool Recognize(ecs::GameEntity& thing) override;
};

struct InteractingNoteFilterSystem : InteractingFilterSystem {
  using InteractingFilterSystem::InteractingFilterSystem;
  bool Recognize(ecs::GameEntity& thing) override;
};

// A part of something, such as the balloon's handle. It shines only if a press would do anything.
struct InteractingUsableFilterSystem : InteractingFilterSystem {
  using InteractingFilterSystem::InteractingFilterSystem;
  bool Recognize(ecs::GameEntity& thing) override;
};

// Whatever lies about to be picked up.
struct InteractingItemFilterSystem : InteractingFilterSystem {
  using InteractingFilterSystem::InteractingFilterSystem;
  bool Recognize(ecs::GameEntity& thing) override;
};

// Removes the requests that no filter has recognised.
struct InteractingClearFilterSystem : engine::entities::ReactiveSystem<ecs::ActionEntity> {
  explicit InteractingClearFilterSystem(ecs::ActionContext& action);
  bool Filter(ecs::ActionEntity& request) override;
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;
};

}  // namespace game::interaction
