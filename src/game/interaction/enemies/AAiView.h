/*
 * Joins ten entity listeners and an ObjectView into the common base of enemy views. The order of
 * calls matters: OnCreated finds the parts that the other methods use without a check, then OnLink
 * subscribes to the entity, and OnLateUpdate runs on from there. A subclass supplies ChooseAttack;
 * one that overrides OnLink, OnLateUpdate or OnDead has to call the base method too, as that keeps
 * the entity, the agent and the attack up to date.
 */
#pragma once

#include <initializer_list>
#include <optional>

#include "ecs/model/game/AiAttack.h"
#include "ecs/model/game/AiDesiredPosition.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/Dead.h"
#include "ecs/model/game/Interacted.h"
#include "ecs/model/game/Interacting.h"
#include "ecs/model/game/NavMeshAreaMask.h"
#include "ecs/model/game/Speed.h"
#include "engine/base/Random.h"
#include "game/interaction/ObjectView.h"
#include "game/interaction/enemies/AttackState.h"
#include "game/world/IRayCastProvider.h"

namespace engine::navigation {
class NavigationAgent;
}
namespace engine::render {
class ModelView;
}

namespace game::interaction {

class EnemyVoice;
class IBacklightService;

// The view of an enemy. It walks to the entity's desired position, writes back where it is, and plays attacks
// and hits.
class AAiView : public ObjectView,
                public ecs::game::ISpeedListener,
                public ecs::game::IAiDesiredPositionListener,
                public ecs::game::IAiDesiredPositionRemovedListener,
                public ecs::game::IAiStateListener,
                public ecs::game::IAiAttackListener,
                public ecs::game::INavMeshAreaMaskListener,
                public ecs::game::IDeadListener,
                public ecs::game::IInteractedListener,
                public ecs::game::IInteractingListener,
                public ecs::game::IInteractingRemovedListener {
 public:
  AAiView(IBacklightService& backlightService, world::IRayCastProvider& rayCastProvider,
          engine::tween::Tweens& tweens, engine::Random& random)
      : _random(random),
        _tweens(tweens),
        _backlightService(backlightService),
        _rayCastProvider(rayCastProvider) {}

  void OnCreated() override;
  void OnLateUpdate() override;

  void OnPosition(ecs::GameEntity& enemy, engine::Vector3 value) override;
  void OnVelocity(ecs::GameEntity& enemy, engine::Vector3 value) override;
  void OnSpeed(ecs::GameEntity& enemy, float value) override;
  void OnAiDesiredPosition(ecs::GameEntity& enemy, engine::Vector3 value) override;
  void OnAiDesiredPositionRemoved(ecs::GameEntity& enemy) override;
  // Does nothing here, so only a subclass that shows states has to override it.
  void OnAiState(ecs::GameEntity&, ecs::EAiState) override {}
  void OnAiAttack(ecs::GameEntity& enemy, ecs::Uid targetUid) override;
  void OnNavMeshAreaMask(ecs::GameEntity& enemy, int value) override;
  void OnDead(ecs::GameEntity& enemy) override;
  void OnInteracted(ecs::GameEntity& enemy) override;
  void OnInteracting(ecs::GameEntity& enemy) override;
  void OnInteractingRemoved(ecs::GameEntity& enemy) override;

 protected:
  using ParameterId = engine::animation::Animator::ParameterId;

  void OnLink(ecs::GameEntity& enemy) override;

  // Asked once for each attack, just before the motion is requested, so an override can also
  // prepare the body for it.
  virtual ParameterId ChooseAttack() = 0;  // the trigger of one of its motions
  ParameterId OneOf(std::initializer_list<ParameterId> triggers);
  void SetSolid(bool isSolid);

  engine::Random& _random;
  engine::tween::Tweens& _tweens;
  // These three are found on the owner in OnCreated, which throws if one is missing; they stay
  // null until then.
  engine::navigation::NavigationAgent* _agent = nullptr;
  engine::animation::Animator* _animator = nullptr;
  EnemyVoice* _voice = nullptr;

 private:
  bool HasComeAsNearAsItCan() const;

  IBacklightService& _backlightService;
  world::IRayCastProvider& _rayCastProvider;
  engine::render::ModelView* _renderer = nullptr;
  // Empty until OnCreated, since it needs the animator that is found there; a use before that
  // would be undefined.
  std::optional<AttackState> _attackState;
};

}  // namespace game::interaction
