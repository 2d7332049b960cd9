#pragma once

#include "ecs/model/ContainerSignals.h"
#include "engine/streams/Scheduler.h"
#include "tutorial/conditions/Condition.h"

namespace tutorial {

// The player's bag has received so many things of a kind, in one or more portions.
class AddItemToInventoryCondition : public Condition {
 public:
  struct Expected {
    ecs::ObjectType ObjectType{};
    int TotalAmount = 1;
    std::optional<ecs::ItemToContainerSource> Source;  // empty: from anywhere
  };

  AddItemToInventoryCondition(engine::compose::SignalBus& signals, Expected expected, int addedItems = 0)
      : _signals(signals), _expected(expected), _addedItems(addedItems) {}

  // Counts each portion so many frames later, when the screen shows it.
  void SetDelayFrames(int frames, engine::streams::Scheduler& scheduler) {
    _delayFrames = frames;
    _scheduler = &scheduler;
  }
  // Called for each portion, with the total so far.
  void SetCollectAction(std::function<void(int)> action) { _collectAction = std::move(action); }

  int TotalAmount() const { return _expected.TotalAmount; }

 protected:
  void Watch() override;

 private:
  bool Counts(const signals::SignalAddItemInContainer& added) const;
  void Add(int count);

  engine::compose::SignalBus& _signals;
  const Expected _expected;
  int _addedItems;
  int _delayFrames = 0;
  engine::streams::Scheduler* _scheduler = nullptr;
  std::function<void(int)> _collectAction;
};

}  // namespace tutorial
