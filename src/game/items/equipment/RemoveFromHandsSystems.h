#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// The base of the systems that empty the hands of the owner when he can no longer hold what is in them.
class ARemoveEquippedItemOrToolFromHandsSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 protected:
  ARemoveEquippedItemOrToolFromHandsSystem(ecs::GameContext& game, const engine::entities::Trigger& trigger)
      : ReactiveSystem(game, {trigger}), _game(game) {}

  void React(engine::entities::EntitySpan<ecs::GameEntity> items) final;

 private:
  ecs::GameContext& _game;
};

// Empties the hands when the thing in them is not worn any more.
class RemoveEquippedItemFromHandsByDisarmSystem : public ARemoveEquippedItemOrToolFromHandsSystem {
 public:
  explicit RemoveEquippedItemFromHandsByDisarmSystem(ecs::GameContext& game)
      : ARemoveEquippedItemOrToolFromHandsSystem(game, ecs::GameMatcher::Equipped().Removed()) {}

 protected:
  bool Filter(ecs::GameEntity& item) override {
    return item.hasEquippable() && !item.isEquipped() && item.hasOwner() && !item.isDestroyed();
  }
};

// Empties the hands when the thing in them is destroyed.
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
