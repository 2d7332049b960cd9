#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// Empties the hands of who holds a thing that he can hold no longer.
class ARemoveEquippedItemOrToolFromHandsSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 protected:
  ARemoveEquippedItemOrToolFromHandsSystem(ecs::GameContext& game, const engine::entities::Trigger& trigger)
      : ReactiveSystem(game, {trigger}), _game(game) {}

  void React(engine::entities::EntitySpan<ecs::GameEntity> items) final;

 private:
  ecs::GameContext& _game;
};

// He has taken it off.
class RemoveEquippedItemFromHandsByDisarmSystem : public ARemoveEquippedItemOrToolFromHandsSystem {
 public:
  explicit RemoveEquippedItemFromHandsByDisarmSystem(ecs::GameContext& game)
      : ARemoveEquippedItemOrToolFromHandsSystem(game, ecs::GameMatcher::Equipped().Removed()) {}

 protected:
  bool Filter(ecs::GameEntity& item) override {
    return item.hasEquippable() && !item.isEquipped() && item.hasOwner() && !item.isDestroyed();
  }
};

// It is broken, lost or used up.
class RemoveEquippedItemOrToolFromHandsByDestroySystem : public ARemoveEquippedItemOrToolFromHandsSystem {
 public:
  explicit RemoveEquippedItemOrToolFromHandsByDestroySystem(ecs::GameContext& game)
      : ARemoveEquippedItemOrToolFromHandsSystem(game, ecs::GameMatcher::Destroyed().Added()) {}

 protected:
  bool Filter(ecs::GameEntity& item) override {
    return ((item.hasEquippable() && item.isEquipped()) || item.isTool()) && item.hasOwner();
  }
};

}  // namespace game::items
