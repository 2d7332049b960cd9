#pragma once

#include "ecs/model/ContainerSignals.h"
#include "ecs/model/DiaryLevelRewardModel.h"
#include "ecs/model/game/SelectedItem.h"
#include "game/items/CraftSignals.h"
#include "game/world/GameSignals.h"
#include "quests/IDiaryService.h"
#include "tutorial/conditions/Condition.h"

namespace ecs {
class GameContext;
}

// Conditions on things, containers and rewards. Those that no lesson uses are for scenarios.
namespace tutorial {

// Made by the player, and now in his bag.
class ItemCraftedCondition : public SignalCondition<signals::SignalAddItemInContainer> {
 public:
  ItemCraftedCondition(ecs::ObjectType expected, engine::compose::SignalBus& signals)
      : SignalCondition(signals, [expected](const signals::SignalAddItemInContainer& added) {
          return added.IsInventory && added.Source == ecs::ItemToContainerSource::Craft &&
                 added.ObjectType == expected;
        }) {}
};

class EquipItemCondition : public SignalCondition<signals::SignalEquipItem> {
 public:
  EquipItemCondition(ecs::ObjectType expected, engine::compose::SignalBus& signals)
      : SignalCondition(signals, [expected](const signals::SignalEquipItem& equipped) {
          return equipped.ItemType == expected;
        }) {}
};

class FlyingBoxDestroyedCondition : public SignalCondition<signals::SignalFlyingBoxDestroyed> {
 public:
  explicit FlyingBoxDestroyedCondition(engine::compose::SignalBus& signals)
      : SignalCondition(signals, [](const signals::SignalFlyingBoxDestroyed&) { return true; }) {}
};

// The player has put it somewhere on his deck.
class ObjectPlacedCondition : public SignalCondition<signals::SignalPlaceObject> {
 public:
  ObjectPlacedCondition(ecs::ObjectType expected, engine::compose::SignalBus& signals)
      : SignalCondition(signals, [expected](const signals::SignalPlaceObject& placed) {
          return placed.ObjectType == expected;
        }) {}
};

class TakeAllItemsFromContainerCondition : public SignalCondition<signals::SignalTakeAllItemsFromContainer> {
 public:
  TakeAllItemsFromContainerCondition(ecs::Uid container, engine::compose::SignalBus& signals)
      : SignalCondition(signals, [container](const signals::SignalTakeAllItemsFromContainer& taken) {
          return taken.ContainerUid == container;
        }) {}
};

// Any reward of the diary.
class DiaryRewardCollectedCondition : public Condition {
 public:
  explicit DiaryRewardCollectedCondition(const quests::IDiaryService& diary) : _diary(diary) {}

 protected:
  void Watch() override {
    Hear(_diary.OnRewardCollected().On([this](const ecs::DiaryLevelRewardModel&) { Satisfy(); }));
  }

 private:
  const quests::IDiaryService& _diary;
};

// The container is empty when the step begins. What is taken out later doesn't count.
class EmptyContainerCondition : public Condition {
 public:
  EmptyContainerCondition(ecs::Uid container, ecs::GameContext& game) : _container(container), _game(game) {}

 protected:
  void Watch() override;

 private:
  const ecs::Uid _container;
  ecs::GameContext& _game;
};

// There was no such thing when the condition was made.
class NullEntityCondition : public Condition {
 public:
  explicit NullEntityCondition(const ecs::GameEntity* entity) : _isMissing(!entity) {}

 protected:
  void Watch() override {
    if (_isMissing) Satisfy();
  }

 private:
  const bool _isMissing;
};

// The player selects a stack.
class SelectedItemCondition : public Condition, public ecs::game::ISelectedItemListener {
 public:
  explicit SelectedItemCondition(ecs::GameEntity& item) : _item(item) {}
  void OnSelectedItem(ecs::GameEntity& item) override {
    if (item.isSelectedItem()) Satisfy();
  }

 protected:
  void Watch() override { Hear(_item.SubscribeSelectedItemListener(*this)); }

 private:
  ecs::GameEntity& _item;
};

}  // namespace tutorial
