/*
 * Turns component events on the player, the balloon and other entities into fulfilled conditions.
 * Watching subscribes to one kind of event, and its handler tests what has changed against what
 * was asked for. The fuel condition also tests the present value at once. The player, the platform
 * and the balloon are used without a null check, so they must exist when watching begins.
 */
#include "tutorial/conditions/WorldConditions.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/input/RotateVelocity.h"
#include "engine/base/Maths.h"

namespace tutorial {

using engine::AboutEqual;

void PlayerRotateCondition::Watch() {
  ecs::GameEntity& player = *_game.playerEntity();
  _initialRotation = player.rotation().Value;
  Hear(player.SubscribeRotationListener(*this));
}

void PlayerRotateCondition::OnRotation(ecs::GameEntity&, engine::Quaternion value) {
  // The side is taken from the input at the moment of the event, but the angle from the rotation
  // stored when watching began. The angle has no sign, so the input alone tells left from right.
  const bool isRightSide = _side == SwipeSide::Any || _side == InputSide();
  if (isRightSide && engine::Angle(_initialRotation, value) >= ThresholdY) Satisfy();
}

SwipeSide PlayerRotateCondition::InputSide() const {
  // Only a velocity below zero is left: -1 gives Left, 0 gives Right.
  return _input.hasRotateVelocity() && _input.rotateVelocity().Value.X < 0 ? SwipeSide::Left
                                                                           : SwipeSide::Right;
}

void FlyCondition::Watch() {
  Hear(_game.furnitureContainerEntity()->SubscribeOnGroundRemovedListener(*this));
}

void FlyCondition::OnOnGroundRemoved(ecs::GameEntity& platform) {
  if (!platform.isOnGround()) Satisfy();
}

void LandCondition::Watch() {
  Hear(_game.furnitureContainerEntity()->SubscribeOnGroundListener(*this));
}

void LandCondition::OnOnGround(ecs::GameEntity& platform) {
  if (platform.isOnGround()) Satisfy();
}

void UseObjectCondition::Watch() {
  // Only the wanted one of the two events is subscribed to, so both handlers can fulfil the
  // condition without looking at the flag.
  Hear(_used ? _object.SubscribeUsedListener(*this) : _object.SubscribeUsedRemovedListener(*this));
}

void FuelBurnerFilledCondition::Watch() {
  ecs::GameEntity& balloon = *_game.balloonEntity();
  Hear(balloon.SubscribeFuelListener(*this));
  // Runs the handler by hand, as a level that is low already needn't change again. A balloon
  // without a fuel component counts as having 0.
  OnFuel(balloon, balloon.hasFuel() ? balloon.fuel().Value : 0);
}

void FuelBurnerFilledCondition::OnFuel(ecs::GameEntity& burner, float value) {
  // With a maximum of 50 and a threshold of 0.5, a level of 25 or less is enough.
  if (value <= burner.maxFuel().Value * _threshold) Satisfy();
}

void ItemWithDurabilityChangedCondition::OnDurability(ecs::GameEntity&, float value) {
  if (AboutEqual(value, _expectedValue)) Satisfy();
}

void ItemWithHealthChangedCondition::OnHealth(ecs::GameEntity&, float value) {
  if (AboutEqual(value, _expectedValue)) Satisfy();
}

void ManyItemsWithDurabilityChangedCondition::Watch() {
  for (ecs::GameEntity* thing : GetAllObjects(_game, _condition))
    Hear(thing->SubscribeDurabilityListener(*this));
}

void ManyItemsWithDurabilityChangedCondition::OnDurability(ecs::GameEntity&, float value) {
  if (AboutEqual(value, _expectedValue)) Satisfy();
}

void APlayerNearbyCondition::Watch() {
  Hear(_game.playerEntity()->SubscribeVelocityListener(*this));
}

void APlayerNearbyCondition::OnVelocity(ecs::GameEntity& player, engine::Vector3) {
  // Asked anew at each velocity event, so a target that moves is followed. While the place is
  // empty, the condition just goes on waiting.
  const std::optional<engine::Vector3> place = _place();
  if (place && (player.position().Value - *place).LengthSquared() < _distanceThreshold * _distanceThreshold)
    Satisfy();
}

}  // namespace tutorial
