#pragma once

#include "ecs/model/Uid.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/OnGround.h"
#include "ecs/model/game/Rotation.h"
#include "tutorial/conditions/Condition.h"
#include "tutorial/conditions/TutorialUtils.h"

// What the player does to his world. The things that are watched have to be there by then.
namespace tutorial {

// He looks about, in any direction.
class PlayerRotateCondition : public Condition, public ecs::game::IRotationListener {
 public:
  static constexpr float ThresholdY = 20;  // degrees from where he looked at first

  explicit PlayerRotateCondition(ecs::GameContext& game) : _game(game) {}
  void OnRotation(ecs::GameEntity& player, engine::Quaternion value) override;

 protected:
  void Watch() override;

 private:
  ecs::GameContext& _game;
  engine::Quaternion _initialRotation;
};

// The balloon leaves the ground.
class FlyCondition : public Condition, public ecs::game::IOnGroundRemovedListener {
 public:
  explicit FlyCondition(ecs::GameContext& game) : _game(game) {}
  void OnOnGroundRemoved(ecs::GameEntity& platform) override;

 protected:
  void Watch() override;

 private:
  ecs::GameContext& _game;
};

// The burner has burnt down to a share of what it holds. Its fuel may be gone before anybody watches.
class FuelBurnerFilledCondition : public Condition, public ecs::game::IFuelListener {
 public:
  FuelBurnerFilledCondition(ecs::GameContext& game, float maxFuelMultiplierThreshold)
      : _game(game), _threshold(maxFuelMultiplierThreshold) {}
  void OnFuel(ecs::GameEntity& burner, float value) override;

 protected:
  void Watch() override;

 private:
  ecs::GameContext& _game;
  const float _threshold;
};

// Any of the things that are near when it begins to watch wears down to nothing.
class ManyItemsWithDurabilityChangedCondition : public Condition, public ecs::game::IDurabilityListener {
 public:
  ManyItemsWithDurabilityChangedCondition(ecs::GameContext& game, EntityTest condition)
      : _game(game), _condition(std::move(condition)) {}
  void OnDurability(ecs::GameEntity& thing, float value) override;

 protected:
  void Watch() override;

 private:
  ecs::GameContext& _game;
  const EntityTest _condition;
};

}  // namespace tutorial
