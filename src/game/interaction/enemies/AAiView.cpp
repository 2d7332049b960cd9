/*
 * Carries data both ways between an enemy's entity and its body in the scene. OnCreated fetches
 * the parts and OnLink subscribes to the entity's changes, which then drive the agent, the
 * animator, the voice or the backlight. The other way, OnLateUpdate copies where the body really
 * is into the entity. An attack spans several calls: OnAiAttack stops the enemy and asks for a
 * motion, and the callbacks that it leaves with AttackState report the hit and give the speed
 * back.
 */
#include "game/interaction/enemies/AAiView.h"

#include "ecs/model/game/EndPoint.h"
#include "ecs/model/game/LookDirection.h"
#include "engine/base/Errors.h"
#include "engine/navigation/NavigationAgent.h"
#include "engine/physics/Collider.h"
#include "game/interaction/IBacklightService.h"
#include "game/interaction/Shape.h"
#include "game/interaction/enemies/EnemyVoice.h"

namespace game::interaction {

using ecs::GameEntity;
using engine::Vector3;
using engine::animation::Animator;

namespace {

constexpr float HitTime = 0.4f;  // of an attack's motion

}  // namespace

void AAiView::OnCreated() {
  _agent = Owner().Get<engine::navigation::NavigationAgent>();
  _animator = Owner().Get<Animator>();
  _voice = Owner().Get<EnemyVoice>();
  if (!_agent || !_animator || !_voice)
    throw engine::Error("An enemy needs a NavigationAgent, an Animator and an EnemyVoice");
  _renderer = MainShape(Owner());
  _attackState.emplace(*_animator, _tweens);
}

void AAiView::OnLink(GameEntity& enemy) {
  ObjectView::OnLink(enemy);
  Hear(enemy.SubscribeSpeedListener(*this));
  Hear(enemy.SubscribeAiDesiredPositionListener(*this));
  Hear(enemy.SubscribeAiDesiredPositionRemovedListener(*this));
  Hear(enemy.SubscribeAiStateListener(*this));
  Hear(enemy.SubscribeAiAttackListener(*this));
  Hear(enemy.SubscribeNavMeshAreaMaskListener(*this));
  Hear(enemy.SubscribeDeadListener(*this));
  Hear(enemy.SubscribeInteractedListener(*this));
  Hear(enemy.SubscribeInteractingListener(*this));
  Hear(enemy.SubscribeInteractingRemovedListener(*this));

  enemy.isNavMesh(true);
  // Hands on what the entity already had before the link. OnDead goes last since it disables the
  // agent, which the calls before it set up.
  if (enemy.hasSpeed()) OnSpeed(enemy, enemy.speed().Value);
  if (enemy.hasNavMeshAreaMask()) OnNavMeshAreaMask(enemy, enemy.navMeshAreaMask().Value);
  if (enemy.hasAiState()) OnAiState(enemy, enemy.aiState().Value);
  if (enemy.isDead()) OnDead(enemy);
}

void AAiView::OnLateUpdate() {
  _attackState->Update();
  GameEntity* const enemy = LinkedEntity();
  if (!enemy) return;
  if (enemy->hasRotation()) enemy->rotationInPlace().Value = Owner().Rotation();
  if (enemy->hasLookDirection()) enemy->lookDirectionInPlace().Value = Owner().Forward();
  if (enemy->hasPosition()) enemy->positionInPlace().Value = Owner().Position();
  if (enemy->hasLocalPosition()) enemy->localPositionInPlace().Value = Owner().LocalPosition();
}

void AAiView::OnPosition(GameEntity& enemy, Vector3 value) {
  if (enemy.isDead()) {
    Owner().SetPosition(value);
    return;
  }
  _agent->Warp(value);
  if (!enemy.hasAiDesiredPosition()) _agent->SetDestination(value);
}

// Moves the enemy with the ground, together with the path that it walks on.
void AAiView::OnVelocity(GameEntity& enemy, Vector3 value) {
  // The value is a step, not a speed: from X 10, a value of 0.1 in X leads to 10.1. A dead enemy's
  // agent is disabled, so its body is moved directly.
  if (enemy.isDead())
    Owner().SetPosition(Owner().Position() + value);
  else if (_agent->RemainingDistance() > 0.001f)
    _agent->Move(value);
  else
    _agent->Warp(Owner().Position() + value);
}

void AAiView::OnSpeed(GameEntity&, float value) {
  _agent->SetSpeed(value);
}

void AAiView::OnAiDesiredPosition(GameEntity& enemy, Vector3 value) {
  if (enemy.isDead()) return;
  if (_agent->SetDestination(value)) {
    // The end point may lie inside a rock, so the nearest place that can be reached replaces it.
    if (HasComeAsNearAsItCan() && enemy.hasEndPoint()) enemy.ReplaceEndPoint(Owner().Position());
    return;
  }
  // There is no walkable ground here yet, or the enemy is above or below it, or runs out from under the
  // landed deck. Brings it to the height of the ground, without a jump, and tries again in the next frame.
  const Vector3 at = Owner().Position();
  // At most 0.3 a call, so ground 1 unit away takes four calls: 0.3, 0.3, 0.3 and 0.1.
  Owner().SetPosition(MoveTowards(at, _rayCastProvider.GetMapPositionByRayCast(at.X, at.Z), 0.3f));
  enemy.ReplaceAiDesiredPosition(value);
}

// Both must hold. An enemy that has just got a far goal is slow too, but with 3 still to go it
// hasn't arrived.
bool AAiView::HasComeAsNearAsItCan() const {
  return _agent->Velocity().Length() < 0.1f && _agent->RemainingDistance() < 0.1f;
}

void AAiView::OnAiDesiredPositionRemoved(GameEntity&) {
  _agent->Stop();
}

void AAiView::OnNavMeshAreaMask(GameEntity&, int value) {
  _agent->SetAreas(engine::navigation::MaskOf(value));
}

void AAiView::OnAiAttack(GameEntity&, ecs::Uid) {
  _voice->Attack();
  _voice->StopMoving();
  _agent->SetSpeed(0);  // or it would slide after a running target during the attack
  // The exit callback runs for an interrupted attack as well, so the speed returns and the
  // AiAttack component goes even when no hit came. Both callbacks look the entity up again, as the
  // link may have ended by then.
  _attackState->DoAfter(
      HitTime,
      [this] {
        if (GameEntity* enemy = LinkedEntity()) enemy->isAiAttacking(true);
      },
      [this] {
        GameEntity* const enemy = LinkedEntity();
        if (!enemy) return;
        if (enemy->hasSpeed()) OnSpeed(*enemy, enemy->speed().Value);
        if (enemy->hasAiAttack()) enemy->RemoveAiAttack();
      });
  _attackState->Begin(ChooseAttack());
}

void AAiView::OnDead(GameEntity& enemy) {
  if (enemy.isInteracted()) _voice->TakeDamage();  // not if it was dead when the game began
  // Drops an attack still waiting for the animator, or its trigger would be set again each frame
  // after death.
  _attackState->Forget();
  _agent->SetEnabled(false);
}

// Marks the damage for a dead enemy too, but leaves the sound and the flinch to the living; for a
// killing hit OnDead makes the sound.
void AAiView::OnInteracted(GameEntity& enemy) {
  static const auto takeDamage = Animator::Id("TakeDamage"), defend = Animator::Id("Defend");
  enemy.isAiDamaged(true);
  if (enemy.isDead()) return;
  _voice->TakeDamage();
  _animator->SetTrigger(OneOf({takeDamage, defend}));
}

void AAiView::OnInteracting(GameEntity&) {
  _backlightService.Backlight(_renderer, EBacklightColor::White);
}

void AAiView::OnInteractingRemoved(GameEntity& enemy) {
  if (enemy.isNearbyPlayer())
    _backlightService.Backlight(_renderer, EBacklightColor::Yellow);
  else
    _backlightService.RemoveBacklight(_renderer);
}

// The list must not be empty, and Range has to leave out its upper bound: three triggers give an
// index from 0 to 2.
AAiView::ParameterId AAiView::OneOf(std::initializer_list<ParameterId> triggers) {
  return triggers.begin()[_random.Range(0, static_cast<int>(triggers.size()))];
}

void AAiView::SetSolid(bool isSolid) {
  SetAllEnabled<engine::physics::Collider>(Owner(), isSolid);
}

}  // namespace game::interaction
