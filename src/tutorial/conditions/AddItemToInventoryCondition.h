#pragma once

#include "game/items/ContainerSignals.h"
#include "tutorial/conditions/Condition.h"

namespace tutorial {

// So many things of a kind get into the bag, in one or more portions.
class AddItemToInventoryCondition : public Condition {
 public:
  struct Expected {
    ecs::ObjectType ObjectType{};
    int TotalAmount = 1;
    std::optional<ecs::ItemToContainerSource> Source;  // without one they may come from anywhere
  };

  AddItemToInventoryCondition(engine::compose::SignalBus& signals, Expected expected, int addedItems = 0)
      : _signals(signals), _expected(expected), _addedItems(addedItems) {}

  // Hears of each portion, with all that are there so far.
  void SetCollectAction(std::function<void(int)> action) { _collectAction = std::move(action); }

  int TotalAmount() const { return _expected.TotalAmount; }

 protected:
  void Watch() override;

 private:
  bool Counts(const signals::SignalAddItemInContainer& added) const;

  engine::compose::SignalBus& _signals;
  const Expected _expected;
  int _addedItems;
  std::function<void(int)> _collectAction;
};

}  // namespace tutorial
