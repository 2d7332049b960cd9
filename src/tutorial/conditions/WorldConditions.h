#pragma once

#include "ecs/model/Uid.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/OnGround.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Used.h"
#include "ecs/model/game/Velocity.h"
#include "engine/base/EnumNames.h"
#include "tutorial/conditions/Condition.h"
#include "tutorial/conditions/TutorialUtils.h"

namespace ecs {
class InputContext;
}

// Conditions on the player and the things in the world. Those that take an entity need it to exist while they
// watch.
namespace tutorial {

ENUM(SwipeSide, Right, Left, Any)

// The player has turned his view far enough, to a certain side or to any.
class PlayerRotateCondition : public Condition, public ecs::game::IRotationListener {
 public:
  static constexpr float ThresholdY = 20;  // degrees from where he looked at first

  PlayerRotateCondition(ecs::GameContext& game, ecs::InputContext& input, SwipeSide side)
      : _game(game), _input(input), _side(side) {}
  void OnRotation(ecs::GameEntity& player, engine::Quaternion value) override;

 protected:
  void Watch() override;

 private:
  SwipeSide InputSide() const;  // no input at all counts as right

  ecs::GameContext& _game;
  ecs::InputContext& _input;
  const SwipeSide _side;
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

// The balloon comes down.
class LandCondition : public Condition, public ecs::game::IOnGroundListener {
 public:
  explicit LandCondition(ecs::GameContext& game) : _game(game) {}
  void OnOnGround(ecs::GameEntity& platform) override;

 protected:
  void Watch() override;

 private:
  ecs::GameContext& _game;
};

// A thing such as the balloon's handle begins to be used, or ceases to be.
class UseObjectCondition : public Condition,
                           public ecs::game::IUsedListener,
                           public ecs::game::IUsedRemovedListener {
 public:
  UseObjectCondition(ecs::GameEntity& object, bool used) : _object(object), _used(used) {}
  void OnUsed(ecs::GameEntity&) override { Satisfy(); }
  void OnUsedRemoved(ecs::GameEntity&) override { Satisfy(); }

 protected:
  void Watch() override;

 private:
  ecs::GameEntity& _object;
  const bool _used;
};

// The burner has burnt down to a share of what it holds. Its fuel may be that low already.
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

// The durability of a thing changes to a certain value. For scenarios, as is the next one.
class ItemWithDurabilityChangedCondition : public Condition, public ecs::game::IDurabilityListener {
 public:
  ItemWithDurabilityChangedCondition(ecs::GameEntity& item, float expectedValue)
      : _item(item), _expectedValue(expectedValue) {}
  void OnDurability(ecs::GameEntity& item, float value) override;

 protected:
  void Watch() override { Hear(_item.SubscribeDurabilityListener(*this)); }

 private:
  ecs::GameEntity& _item;
  const float _expectedValue;
};

// The same for the health of the player or an enemy.
class ItemWithHealthChangedCondition : public Condition, public ecs::game::IHealthListener {
 public:
  ItemWithHealthChangedCondition(ecs::GameEntity& item, float expectedValue)
      : _item(item), _expectedValue(expectedValue) {}
  void OnHealth(ecs::GameEntity& item, float value) override;

 protected:
  void Watch() override { Hear(_item.SubscribeHealthListener(*this)); }

 private:
  ecs::GameEntity& _item;
  const float _expectedValue;
};

// The durability of one of several things changes to a certain value: 0 when it is used up. Watches those
// that are in reach of the player when it begins.
class ManyItemsWithDurabilityChangedCondition : public Condition, public ecs::game::IDurabilityListener {
 public:
  ManyItemsWithDurabilityChangedCondition(ecs::GameContext& game, EntityTest condition,
                                          float expectedValue = 0)
      : _game(game), _condition(std::move(condition)), _expectedValue(expectedValue) {}
  void OnDurability(ecs::GameEntity& thing, float value) override;

 protected:
  void Watch() override;

 private:
  ecs::GameContext& _game;
  const EntityTest _condition;
  const float _expectedValue;
};

// The player comes near a place. It is looked at only while he moves.
class APlayerNearbyCondition : public Condition, public ecs::game::IVelocityListener {
 public:
  APlayerNearbyCondition(Place place, ecs::GameContext& game, float distanceThreshold)
      : _place(std::move(place)), _game(game), _distanceThreshold(distanceThreshold) {}
  void OnVelocity(ecs::GameEntity& player, engine::Vector3 value) override;

 protected:
  void Watch() override;

 private:
  const Place _place;
  ecs::GameContext& _game;
  const float _distanceThreshold;  // metres
};

class PlayerNearbyEntityByTypeCondition : public APlayerNearbyCondition {
 public:
  PlayerNearbyEntityByTypeCondition(EntityTest condition, ecs::GameContext& game, float distanceThreshold)
      : APlayerNearbyCondition(AtNearestObject(std::move(condition), game), game, distanceThreshold) {}
};

class PlayerNearbyEntityCondition : public APlayerNearbyCondition {
 public:
  PlayerNearbyEntityCondition(const ecs::GameEntity& entity, ecs::GameContext& game, float distanceThreshold)
      : APlayerNearbyCondition(AtEntity(entity, game), game, distanceThreshold) {}
};

// For scenarios, as is the next one.
class PlayerNearbyPointCondition : public APlayerNearbyCondition {
 public:
  PlayerNearbyPointCondition(engine::Vector3 point, ecs::GameContext& game, float distanceThreshold)
      : APlayerNearbyCondition(AtPoint(point), game, distanceThreshold) {}
};

class PlayerNearbyStationCondition : public APlayerNearbyCondition {
 public:
  PlayerNearbyStationCondition(ecs::StationType stationType, ecs::GameContext& game, float distanceThreshold)
      : APlayerNearbyCondition(AtStation(stationType, game), game, distanceThreshold) {}
};

}  // namespace tutorial
