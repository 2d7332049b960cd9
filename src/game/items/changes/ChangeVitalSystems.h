/*
 * Binds five kinds of change request to the values they change. Each class hands the shared base
 * the two contexts, the matcher for its requests and the accessor that reads the component from
 * them. The base works through the private UpdateParameter, which gets the entity and the change,
 * so all that is written per value is how the change is applied.
 */
#pragma once

#include "ecs/model/action/ChangeDurability.h"
#include "ecs/model/action/ChangeFuel.h"
#include "ecs/model/action/ChangeHealth.h"
#include "ecs/model/action/ChangeHunger.h"
#include "ecs/model/action/ChangeThirst.h"
#include "game/items/changes/AChangeParameterSystem.h"

// Changes of values between 0 and a maximum: health, hunger, thirst, durability and fuel.
namespace game::items {

class ChangeHealthSystem : public AChangeParameterSystem<ecs::action::ChangeHealthComponent> {
 public:
  // The matcher, the accessor and the template argument must all name the same component. A
  // further value of this kind needs the same three and an UpdateParameter of its own.
  ChangeHealthSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : AChangeParameterSystem(action, game, ecs::ActionMatcher::ChangeHealth(),
                               &ecs::ActionEntity::changeHealth) {}

 private:
  // Expects an entity with both health and a maximum, since neither is checked.
  void UpdateParameter(ecs::GameEntity& entity, const ecs::action::ChangeHealthComponent& total) override;
};

class ChangeHungerSystem : public AChangeParameterSystem<ecs::action::ChangeHungerComponent> {
 public:
  ChangeHungerSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : AChangeParameterSystem(action, game, ecs::ActionMatcher::ChangeHunger(),
                               &ecs::ActionEntity::changeHunger) {}

 private:
  // Hunger and its maximum are read without a check, so a target needs both.
  void UpdateParameter(ecs::GameEntity& entity, const ecs::action::ChangeHungerComponent& total) override;
};

class ChangeThirstSystem : public AChangeParameterSystem<ecs::action::ChangeThirstComponent> {
 public:
  ChangeThirstSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : AChangeParameterSystem(action, game, ecs::ActionMatcher::ChangeThirst(),
                               &ecs::ActionEntity::changeThirst) {}

 private:
  void UpdateParameter(ecs::GameEntity& entity, const ecs::action::ChangeThirstComponent& total) override;
};

// Things without durability are left alone.
class ChangeDurabilitySystem : public AChangeParameterSystem<ecs::action::ChangeDurabilityComponent> {
 public:
  ChangeDurabilitySystem(ecs::ActionContext& action, ecs::GameContext& game)
      : AChangeParameterSystem(action, game, ecs::ActionMatcher::ChangeDurability(),
                               &ecs::ActionEntity::changeDurability) {}

 private:
  // Whether the target has durability is checked in here, because the matcher looks at the request
  // and not at the target.
  void UpdateParameter(ecs::GameEntity& entity, const ecs::action::ChangeDurabilityComponent& total) override;
};

// Things without fuel are left alone.
class ChangeFuelSystem : public AChangeParameterSystem<ecs::action::ChangeFuelComponent> {
 public:
  ChangeFuelSystem(ecs::ActionContext& action, ecs::GameContext& game)
      : AChangeParameterSystem(action, game, ecs::ActionMatcher::ChangeFuel(),
                               &ecs::ActionEntity::changeFuel) {}

 private:
  void UpdateParameter(ecs::GameEntity& entity, const ecs::action::ChangeFuelComponent& total) override;
};

}  // namespace game::items
