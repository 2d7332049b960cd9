#pragma once

#include "ecs/model/StationType.h"
#include "ecs/model/game/InProcessing.h"
#include "ecs/model/game/ObjectType.h"
#include "tutorial/conditions/Condition.h"

namespace ecs {
class GameContext;
}

// Conditions on a crafting slot: that of the first station of a type with this index, counted from 1.
// Watching throws when there is none.
namespace tutorial {

struct CraftSlot {
  ecs::StationType StationType{};
  int SlotIndex = 1;
};

// The slot begins to make the thing. A craft that runs already doesn't count.
class StartCraftItemCondition : public Condition,
                                public ecs::game::IObjectTypeListener,
                                public ecs::game::IInProcessingListener {
 public:
  StartCraftItemCondition(ecs::GameContext& game, ecs::ObjectType craftingObject, CraftSlot slot)
      : _game(game), _craftingObject(craftingObject), _slot(slot) {}
  void OnObjectType(ecs::GameEntity& slot, ecs::ObjectType value) override;
  void OnInProcessing(ecs::GameEntity& slot) override;

 protected:
  void Watch() override;

 private:
  void Check(const ecs::GameEntity& slot);

  ecs::GameContext& _game;
  const ecs::ObjectType _craftingObject;
  const CraftSlot _slot;
  bool _hasNewType = false;
  bool _hasBegun = false;
};

// The slot has finished the thing, because the player has paid or the time is over. It may have done so
// already.
class SpeedUpCraftItemCondition : public Condition, public ecs::game::IInProcessingRemovedListener {
 public:
  SpeedUpCraftItemCondition(ecs::GameContext& game, ecs::ObjectType craftingObject, CraftSlot slot)
      : _game(game), _craftingObject(craftingObject), _slot(slot) {}
  void OnInProcessingRemoved(ecs::GameEntity& slot) override;

 protected:
  void Watch() override;

 private:
  ecs::GameContext& _game;
  const ecs::ObjectType _craftingObject;
  const CraftSlot _slot;
};

}  // namespace tutorial
