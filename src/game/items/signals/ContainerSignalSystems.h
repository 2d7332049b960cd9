/*
 * Turns requests about container changes into signals on the bus. Each class binds one request
 * component to its matcher and leaves the work to DeliverSystem, which copies the record and calls
 * Deliver. Only the system for a completed expansion steps in there, to refresh the expand buttons
 * before the bus hears of it.
 */
#pragma once

#include "ecs/model/signal/SignalAddItemInContainer.h"
#include "ecs/model/signal/SignalCompleteContainerExpand.h"
#include "ecs/model/signal/SignalRemoveItemFromContainer.h"
#include "ecs/model/signal/SignalSplitItemInContainer.h"
#include "game/items/IExpandContainerHandler.h"
#include "game/items/signals/DeliverSystem.h"

// What has happened in the containers.
namespace game::items {

class SignalAddItemInContainerSystem : public DeliverSystem<&ecs::SignalEntity::signalAddItemInContainer> {
 public:
  // The matcher and the template argument must name the same component: one picks the requests,
  // the other reads their record.
  SignalAddItemInContainerSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : DeliverSystem(signal, ecs::SignalMatcher::SignalAddItemInContainer(), signals) {}
};

class SignalRemoveItemFromContainerSystem
    : public DeliverSystem<&ecs::SignalEntity::signalRemoveItemFromContainer> {
 public:
  SignalRemoveItemFromContainerSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : DeliverSystem(signal, ecs::SignalMatcher::SignalRemoveItemFromContainer(), signals) {}
};

class SignalSplitItemInContainerSystem
    : public DeliverSystem<&ecs::SignalEntity::signalSplitItemInContainer> {
 public:
  SignalSplitItemInContainerSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : DeliverSystem(signal, ecs::SignalMatcher::SignalSplitItemInContainer(), signals) {}
};

class SignalCompleteContainerExpandSystem
    : public DeliverSystem<&ecs::SignalEntity::signalCompleteContainerExpand> {
 public:
  SignalCompleteContainerExpandSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals,
                                      std::vector<IExpandContainerHandler*> handlers)
      : DeliverSystem(signal, ecs::SignalMatcher::SignalCompleteContainerExpand(), signals),
        _handlers(std::move(handlers)) {}

 protected:
  void Deliver(const Record& expanded) override {
    // The loop goes on after a match, so several handlers for one container are all refreshed.
    for (IExpandContainerHandler* handler : _handlers)
      if (handler->ContainerUid() == expanded.ContainerUid) handler->InitExpandButtons();
    // The override replaces the base's delivery, so without this call the listeners on the bus
    // would not hear of the expansion.
    DeliverSystem::Deliver(expanded);
  }

 private:
  // Raw pointers, not owned: the handlers must live as long as this system.
  const std::vector<IExpandContainerHandler*> _handlers;
};

}  // namespace game::items
