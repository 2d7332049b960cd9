#include "game/interaction/views/PlayerCameraView.h"

#include "engine/animation/Animator.h"
#include "engine/render/CameraView.h"

namespace game::interaction {
namespace {

using engine::animation::Animator;

// Looks on all objects of the template, since some scripts stand on a child that they move.
template <class T>
T* FindBelow(const engine::scene::Object& object) {
  const auto found = object.GetBelow<T>();
  return found.empty() ? nullptr : found.front();
}

void SetDeath(const engine::scene::Object& eyes, bool isDead) {
  static const auto death = Animator::Id("Death");
  Animator* animator = FindBelow<Animator>(eyes);
  if (!animator) return;
  animator->SetFlag(death, isDead);
  animator->OnUpdate();  // at once, or the first picture when he wakes would still lie on its side
}

}  // namespace

void PlayerCameraView::OnLink(ecs::GameEntity& camera) {
  _cameraHolder.SetCamera(FindBelow<engine::render::CameraView>(Owner()));
  _cameraHolder.SetProjectilePlace(ProjectilePlace.Get());
  ObjectView::OnLink(camera);
  Hear(camera.SubscribePlayerDeadListener(*this));
  Hear(camera.SubscribePlayerDeadRemovedListener(*this));
  Hear(camera.SubscribePlayerShotListener(*this));
}

void PlayerCameraView::OnPlayerDead(ecs::GameEntity&) {
  SetDeath(Owner(), true);
}

void PlayerCameraView::OnPlayerDeadRemoved(ecs::GameEntity&) {
  SetDeath(Owner(), false);
}

void PlayerCameraView::OnPlayerShot(ecs::GameEntity&) {
  static const auto shot = Animator::Id("Shot");
  if (Animator* animator = FindBelow<Animator>(Owner())) animator->SetTrigger(shot);
}

}  // namespace game::interaction
