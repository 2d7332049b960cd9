/*
 * Checks and changes of an enemy's AI state, pause and death, each as a builder for its behaviour
 * tree. Conditions answer through Holds, simple actions finish at once in Act, and the two
 * builders with Fill add nodes that can last longer. They work together through the enemy's
 * components: what one action sets there, a condition reads later, as with the Idle and Hide
 * states.
 */
#pragma once

#include "core/services/IRandomProvider.h"
#include "core/services/ITimeProvider.h"
#include "core/settings/IAiSettingsBase.h"
#include "ecs/model/game/AiState.h"
#include "game/world/enemies/tasks/ITaskBuilder.h"

namespace ecs {
// A declaration is enough here, since the header only keeps a reference.
class ActionContext;
}

// Tasks that change or check an enemy's state.
namespace game::world {

// False for an enemy without the component, even when asked for None.
inline bool IsIn(ecs::EAiState state, const ecs::GameEntity& enemy) {
  return enemy.hasAiState() && enemy.aiState().Value == state;
}

class IsAiStateIdleConditionBuilder : public AConditionBuilder {
 public:
  IsAiStateIdleConditionBuilder() : AConditionBuilder("is ai state idle") {}

 private:
  bool Holds(const ecs::GameEntity& enemy) override { return IsIn(ecs::EAiState::Idle, enemy); }
};

// Overwrites whatever state is there, Hide and Dead included.
class SetIdleStateActionBuilder : public AActionBuilder {
 public:
  SetIdleStateActionBuilder() : AActionBuilder("set idle state") {}

 private:
  Status Act(ecs::GameEntity& enemy) override {
    enemy.ReplaceAiState(ecs::EAiState::Idle);
    return Status::Success;
  }
};

// Takes only Idle back to None; a different state that has been set meanwhile stays. It succeeds
// either way, so a sequence goes on.
class RemoveIdleStateActionBuilder : public AActionBuilder {
 public:
  RemoveIdleStateActionBuilder() : AActionBuilder("remove idle state") {}

 private:
  Status Act(ecs::GameEntity& enemy) override {
    if (IsIn(ecs::EAiState::Idle, enemy)) enemy.ReplaceAiState(ecs::EAiState::None);
    return Status::Success;
  }
};

// Succeeds with the chance of a pause that the settings give.
class ChanceIdleActionBuilder : public AConditionBuilder {
 public:
  ChanceIdleActionBuilder(core::IRandomProvider& randomProvider,
                          const core::settings::IAiSettingsBase& aiSettingsBase)
      : AConditionBuilder("chance idle"), _randomProvider(randomProvider), _aiSettingsBase(aiSettingsBase) {}

 private:
  // Draws anew at each check, so asking twice can give two answers.
  bool Holds(const ecs::GameEntity& enemy) override;

  core::IRandomProvider& _randomProvider;
  const core::settings::IAiSettingsBase& _aiSettingsBase;
};

// Makes the enemy wait for a random time from the IdleRange of its type. It doesn't set the Idle
// state itself.
class IdleActionBuilder : public ATaskBuilder {
 public:
  IdleActionBuilder(core::ITimeProvider& timeProvider, core::IRandomProvider& randomProvider,
                    const core::settings::IAiSettingsBase& aiSettingsBase)
      : ATaskBuilder("idle"),
        _timeProvider(timeProvider),
        _randomProvider(randomProvider),
        _aiSettingsBase(aiSettingsBase) {}
  void Fill(TreeBuilder& builder, ecs::GameEntity& enemy) override;

 private:
  core::ITimeProvider& _timeProvider;
  core::IRandomProvider& _randomProvider;
  const core::settings::IAiSettingsBase& _aiSettingsBase;
};

class IsAiStateHideConditionBuilder : public AConditionBuilder {
 public:
  IsAiStateHideConditionBuilder() : AConditionBuilder("is ai state hide") {}

 private:
  bool Holds(const ecs::GameEntity& enemy) override { return IsIn(ecs::EAiState::Hide, enemy); }
};

// Hides the enemy below the sand. It no longer moves with the ground.
class HideActionBuilder : public AActionBuilder {
 public:
  HideActionBuilder() : AActionBuilder("hide") {}

 private:
  Status Act(ecs::GameEntity& enemy) override {
    // AppearActionBuilder sets this flag again when the enemy comes out.
    enemy.isOnGround(false);
    enemy.ReplaceAiState(ecs::EAiState::Hide);
    return Status::Success;
  }
};

class NoHealthConditionBuilder : public AConditionBuilder {
 public:
  NoHealthConditionBuilder() : AConditionBuilder("no health condition") {}

 private:
  bool Holds(const ecs::GameEntity& enemy) override;
};

// Marks the enemy as dead, and requests that its body can be searched.
class DeadActionBuilder : public ATaskBuilder {
 public:
  explicit DeadActionBuilder(ecs::ActionContext& action) : ATaskBuilder("dead"), _action(action) {}
  // The node's update answers Continue for a dead enemy and never Success, so a sequence doesn't
  // get past it.
  void Fill(TreeBuilder& builder, ecs::GameEntity& enemy) override;

 private:
  void Die(ecs::GameEntity& enemy);

  ecs::ActionContext& _action;
};

}  // namespace game::world
