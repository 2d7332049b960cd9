/*
 * Keeps the look of a thing in step with its entity. OnLink subscribes to the changes and draws
 * the present state once; after that the listeners call ShowShape and ShowBacklight, and a strike
 * throws off an effect. At the end the view goes back to its pool, if it has one.
 */
#include "game/interaction/InteractableView.h"

#include "ecs/model/game/InteractedInfo.h"
#include "engine/physics/Collider.h"
#include "game/interaction/FxView.h"
#include "game/interaction/IBacklightService.h"
#include "game/interaction/IFxRepository.h"
#include "game/interaction/Shape.h"

namespace game::interaction {

using ecs::GameEntity;

void InteractableView::OnCreated() {
  _renderer = MainShape(Owner());
}

void InteractableView::OnLink(GameEntity& entity) {
  ObjectView::OnLink(entity);
  Hear(entity.SubscribeInteractingListener(*this));
  Hear(entity.SubscribeInteractingRemovedListener(*this));
  Hear(entity.SubscribeNearbyPlayerListener(*this));
  Hear(entity.SubscribeNearbyPlayerRemovedListener(*this));
  Hear(entity.SubscribeInteractedListener(*this));
  Hear(entity.SubscribeInvisibleListener(*this));
  Hear(entity.SubscribeInvisibleRemovedListener(*this));
  // Listeners report only later changes, so the present state is drawn here. This also gives a
  // reused view its model and colliders back if its last entity was invisible.
  ShowShape(entity);
  ShowBacklight(entity);  // its last entity may have been removed while it glowed
}

// Switches off model and solid colliders of an invisible thing. The collider for aiming stays on, but as a
// trigger: shots at an enemy who stands in what another has left pass through it.
void InteractableView::ShowShape(const GameEntity& entity) {
  const bool isVisible = !entity.isInvisible();
  SetAllEnabled<engine::render::ModelView>(Owner(), isVisible);
  for (engine::physics::Collider* part : Owner().GetBelow<engine::physics::Collider>())
    if (&part->Owner() == &Owner())
      part->SetTrigger(!isVisible);
    else
      part->SetEnabled(isVisible);
}

// White goes before yellow: a thing that is both near and aimed at glows white, and falls back to
// yellow when only the aim leaves it. That is why adding and removing either mark leads here.
void InteractableView::ShowBacklight(const GameEntity& entity) {
  if (entity.isInteracting())
    _backlightService.Backlight(_renderer, EBacklightColor::White);
  else if (entity.isNearbyPlayer())
    _backlightService.Backlight(_renderer, EBacklightColor::Yellow);
  else
    _backlightService.RemoveBacklight(_renderer);
}

void InteractableView::OnInteracted(GameEntity& entity) {
  if (HitFx == core::settings::FxType::None || !entity.hasInteractedInfo()) return;
  const ecs::InteractedInfo* last = nullptr;
  // A hit point of zero counts as no place. The last hit with a place wins, so of the points A,
  // zero and B only B gets an effect.
  for (const ecs::InteractedInfo& hit : entity.interactedInfo().Info)
    if (hit.HitPoint != engine::Vector3()) last = &hit;
  // HasItem isn't asked before, so HitFx must be a type that the repository has, or None, which
  // has returned above.
  if (last)
    _fxRepository.GetItem(HitFx).Owner().SetPose(last->HitPoint,
                                                 engine::Quaternion::LookRotation(last->HitNormal));
}

void InteractableView::OnParentTransform(GameEntity&, engine::scene::Object* value) {
  Owner().SetParent(value, engine::scene::Keep::LocalPose);
}

void InteractableView::DestroyObject() {
  // A view with a pool skips the base method, so that its scene object can be used again.
  if (_despawn)
    _despawn(*this);
  else
    ObjectView::DestroyObject();
}

}  // namespace game::interaction
