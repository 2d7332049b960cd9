#include "tutorial/conditions/WorldConditions.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/MaxFuel.h"
#include "engine/base/Maths.h"

namespace tutorial {

void PlayerRotateCondition::Watch() {
  ecs::GameEntity& player = *_game.playerEntity();
  _initialRotation = player.rotation().Value;
  Hear(player.SubscribeRotationListener(*this));
}

void PlayerRotateCondition::OnRotation(ecs::GameEntity&, engine::Quaternion value) {
  if (engine::Angle(_initialRotation, value) >= ThresholdY) Satisfy();
}

void FlyCondition::Watch() {
  Hear(_game.furnitureContainerEntity()->SubscribeOnGroundRemovedListener(*this));
}

void FlyCondition::OnOnGroundRemoved(ecs::GameEntity& platform) {
  if (!platform.isOnGround()) Satisfy();
}

void FuelBurnerFilledCondition::Watch() {
  ecs::GameEntity& balloon = *_game.balloonEntity();
  Hear(balloon.SubscribeFuelListener(*this));
  OnFuel(balloon, balloon.hasFuel() ? balloon.fuel().Value : 0);
}

void FuelBurnerFilledCondition::OnFuel(ecs::GameEntity& burner, float value) {
  if (value <= burner.maxFuel().Value * _threshold) Satisfy();
}

void ManyItemsWithDurabilityChangedCondition::Watch() {
  for (ecs::GameEntity* thing : GetAllObjects(_game, _condition))
    Hear(thing->SubscribeDurabilityListener(*this));
}

void ManyItemsWithDurabilityChangedCondition::OnDurability(ecs::GameEntity&, float value) {
  if (engine::AboutEqual(value, 0)) Satisfy();
}

}  // namespace tutorial
