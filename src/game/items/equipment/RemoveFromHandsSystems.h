#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/InContainer.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

// The base of the systems that empty the hands of the owner when he can no longer hold what is in them.
class ARemoveEquippedItemOrToolFromHandsSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 protected:
  ARemoveEquippedItemOrToolFromHandsSystem(ecs::GameContext& game,
                                           std::initializer_list<engine::entities::Trigger> triggers)
      : ReactiveSystem(game, triggers), _game(game) {}

  void React(engine::entities::EntitySpan<ecs::GameEntity> items) final;

  ecs::GameContext& _game;
};

// Empties the hands when the thing in them is not worn any more, or is a tool that has left the bag.
class RemoveEquippedItemFromHandsByDisarmSystem : public ARemoveEquippedItemOrToolFromHandsSystem {
 public:
  explicit RemoveEquippedItemFromHandsByDisarmSystem(ecs::GameContext& game)
      : ARemoveEquippedItemOrToolFromHandsSystem(
            game, {ecs::GameMatcher::Equipped().Removed(), ecs::GameMatcher::InContainer().Added()}) {}

 protected:
  bool Filter(ecs::GameEntity& item) override {
    return !item.isEquipped() && item.hasOwner() && item.hasInContainer() && !item.isDestroyed() &&
           (item.hasEquippable() || !IsInventory(_game, item.inContainer().Uid));
  }
};

// Empties the hands when the thing in them is destroyed.
class RemoveEquippedItemOrToolFromHandsByDestroySystem : public ARemoveEquippedItemOrToolFromHandsSystem {
 public:
  explicit RemoveEquippedItemOrToolFromHandsByDestroySystem(ecs::GameContext& game)
      : ARemoveEquippedItemOrToolFromHandsSystem(game, {ecs::GameMatcher::Destroyed().Added()}) {}

 protected:
  bool Filter(ecs::GameEntity& item) override {
    return ((item.hasEquippable() && item.isEquipped()) || item.isTool()) && item.hasOwner();
  }
};

}  // namespace game::items
