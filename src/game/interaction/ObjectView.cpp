/*
 * Keeps a scene object and its entity in the same place, in both directions. Linking subscribes to
 * the entity's changes, then plays the values it already has through the same handlers. A handler
 * for either position moves the object and writes the other position back, so that local and world
 * coordinates stay in step.
 */
#include "game/interaction/ObjectView.h"

#include "ecs/model/game/Transform.h"

namespace game::interaction {

using ecs::GameEntity;
using engine::Vector3;

void ObjectView::OnLink(GameEntity& entity) {
  LinkableView::OnLink(entity);
  Hear(entity.SubscribeLocalPositionListener(*this));
  Hear(entity.SubscribeGamePositionListener(*this));
  Hear(entity.SubscribeRotationListener(*this));
  Hear(entity.SubscribeParentTransformListener(*this));
  Hear(entity.SubscribeVelocityListener(*this));

  entity.ReplaceTransform(&Owner());
  if (entity.hasLocalPosition()) OnLocalPosition(entity, entity.localPosition().Value);
  // With both positions present the local one wins, as the line above has already overwritten the
  // world position: under a parent at 4, a local 3 turns a stored 5 into 7.
  if (entity.hasPosition()) OnPosition(entity, entity.position().Value);
  if (entity.hasRotation()) OnRotation(entity, entity.rotation().Value);
}

void ObjectView::OnLocalPosition(GameEntity& entity, Vector3 value) {
  Owner().SetLocalPosition(value);
  WritePosition(entity);
}

void ObjectView::OnPosition(GameEntity& entity, Vector3 value) {
  Owner().SetPosition(value);
  WriteLocalPosition(entity);
}

void ObjectView::OnRotation(GameEntity&, engine::Quaternion value) {
  Owner().SetRotation(value);
}

void ObjectView::OnParentTransform(GameEntity&, engine::scene::Object* value) {
  Owner().SetParent(value);
}

void ObjectView::OnVelocity(GameEntity& entity, Vector3 value) {
  // A step in world space, added as it is: from 2, a value of 0.5 leads to 2.5.
  Owner().SetPosition(Owner().Position() + value);
  WritePosition(entity);
  WriteLocalPosition(entity);
}

void ObjectView::WritePosition(GameEntity& entity) const {
  if (entity.hasPosition())
    entity.positionInPlace().Value = Owner().Position();
  else
    entity.AddPosition(Owner().Position());
}

void ObjectView::WriteLocalPosition(GameEntity& entity) const {
  if (entity.hasLocalPosition())
    entity.localPositionInPlace().Value = Owner().LocalPosition();
  else
    entity.AddLocalPosition(Owner().LocalPosition());
}

}  // namespace game::interaction
