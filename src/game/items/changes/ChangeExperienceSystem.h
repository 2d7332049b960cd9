/*
 * Adds a frame's experience requests to their targets, one sum for each. The base class does the
 * adding up, and unlike the coins system this one fires no signal.
 */
#pragma once

#include "ecs/model/action/ChangeExperience.h"
#include "ecs/model/game/Experience.h"
#include "engine/base/Errors.h"
#include "game/items/changes/AChangeParameterSystem.h"

namespace game::items {

// Throws when the frame's requests add up to less than 0.
class ChangeExperienceSystem : public AChangeParameterSystem<ecs::action::ChangeExperienceComponent> {
 public:
  ChangeExperienceSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : AChangeParameterSystem(action, game, ecs::ActionMatcher::ChangeExperience(),
                               &ecs::ActionEntity::changeExperience) {}

 private:
  void UpdateParameter(ecs::GameEntity& entity,
                       const ecs::action::ChangeExperienceComponent& total) override {
    // Comes before the test of the sign, so a target without experience is passed over even when
    // its sum is negative.
    if (!entity.hasExperience()) return;
    // Only the sum counts: +10 and -4 pass as 6, while -4 alone throws and leaves the experience
    // as it was.
    if (total.Delta < 0)
      throw engine::ArgumentError("[ChangeExperienceSystem] delta cannot be less then 0. delta = " +
                                  std::to_string(total.Delta));
    entity.ReplaceExperience(entity.experience().Value + total.Delta);
  }
};

}  // namespace game::items
