/*
 * Works out the fuel of item stacks at the start from their count and the settings for their type.
 * A fuel value that a stack already has is overwritten, so the present settings decide and not a
 * saved number.
 */
#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/runtime/SystemKinds.h"

namespace game::world {

// Sets the fuel value of each stack.
class InitializeFuelInContainerItemByCountSystem : public ecs::IInitializeSystem {
 public:
  // Initialize reads type and count unchecked, so the group demands both.
  InitializeFuelInContainerItemByCountSystem(ecs::GameContext& game,
                                             const core::settings::IObjectsSettingBase& objectsSettingBase)
      : _objectsSettingBase(objectsSettingBase),
        _stacks(
            game.GetGroup(ecs::GameMatcher::AllOf(ecs::GameMatcher::Item(), ecs::GameMatcher::ObjectType(),
                                                  ecs::GameMatcher::Count())
                              .NoneOf(ecs::GameMatcher::Destroyed()))) {}

  void Initialize() override {
    for (ecs::GameEntity& stack : _stacks) {
      const float ofOne = _objectsSettingBase.GetObject(stack.objectType().Value).FuelPerOne;
      // Seven pieces at 1.5 each give 10.5; a type with a FuelPerOne of 0 gets a fuel of 0.
      stack.ReplaceFuel(ofOne * static_cast<float>(stack.count().Value));
    }
  }

 private:
  const core::settings::IObjectsSettingBase& _objectsSettingBase;
  ecs::EntitySet<ecs::GameEntity> _stacks;
};

}  // namespace game::world
