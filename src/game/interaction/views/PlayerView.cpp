/*
 * Moves the player's CharacterController by the entity's velocity, then writes back what it
 * touched, whether it stands on the ground and where it ended up. Changes of the item in hands and
 * interactions are passed on to the item handler.
 */
#include "game/interaction/views/PlayerView.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/CollisionFlags.h"
#include "ecs/model/game/LookDirection.h"
#include "engine/base/Errors.h"
#include "engine/physics/CharacterController.h"

namespace game::interaction {

using ecs::GameEntity;
using engine::physics::CollisionFlags;

void PlayerView::OnCreated() {
  _controller = Owner().Get<engine::physics::CharacterController>();
  if (!_controller) throw engine::Error("The player's body needs a CharacterController");
  // Remembered before SetSkin changes them, so that OnVelocity can put them back.
  _defaultSkinWidth = _controller->SkinWidth();
  _defaultMinMoveDistance = _controller->MinMoveDistance();
}

void PlayerView::OnLink(GameEntity& player) {
  ObjectView::OnLink(player);
  Hear(player.SubscribeItemInHandsListener(*this));
  Hear(player.SubscribeItemInHandsRemovedListener(*this));
  Hear(player.SubscribeInteractingListener(*this));
}

void PlayerView::OnPosition(GameEntity&, engine::Vector3 value) {
  // Sets the place directly, without the collision test of a Move.
  Owner().SetPosition(value);
}

void PlayerView::OnRotation(GameEntity& player, engine::Quaternion value) {
  ObjectView::OnRotation(player, value);
  // Comes after the base handler, since the direction is read from the object and not worked out
  // from the value.
  player.ReplaceLookDirection(Owner().Forward());
}

void PlayerView::OnVelocity(GameEntity& player, engine::Vector3 value) {
  // The first event comes before walls and floors are in their places, and they would push the player away.
  if (value == engine::Vector3{}) return;
  const CollisionFlags touched = _controller->Move(value);
  player.collisionFlagsInPlace().Value = touched;
  player.isCharacterGrounded(_controller->IsGrounded());
  // Has to follow Move, as walls may have stopped the player short of the distance asked for.
  WritePosition(player);

  // On flat ground a small distance is enough. Along a wall the full skin width keeps the player from getting
  // stuck.
  if (Has(touched, CollisionFlags::Below) && !Has(touched, CollisionFlags::Sides))
    SetSkin(0.0001f, 0.001f);
  else
    SetSkin(_defaultSkinWidth, _defaultMinMoveDistance);
}

void PlayerView::SetSkin(float width, float minMoveDistance) {
  _controller->SetSkinWidth(width);
  _controller->SetMinMoveDistance(minMoveDistance);
}

void PlayerView::OnItemInHands(GameEntity&, ecs::Uid, ecs::ObjectType objectType) {
  _itemInHandHandler->HandleEquip(objectType);
}

void PlayerView::OnItemInHandsRemoved(GameEntity&) {
  _itemInHandHandler->HandleDisarm();
}

void PlayerView::OnInteracting(GameEntity& player) {
  // Null when the hands are empty or no entity has that uid any more.
  GameEntity* const item =
      player.hasItemInHands() ? _game.GetEntityWithUid(player.itemInHands().ItemUid) : nullptr;
  if (item) _itemInHandHandler->HandleInteract(*item);
  // Cleared even when there was no item, so that the interaction doesn't stay set on the player.
  player.isInteracting(false);
}

}  // namespace game::interaction
