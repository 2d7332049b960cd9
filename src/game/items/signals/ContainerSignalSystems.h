#pragma once

#include "ecs/model/signal/SignalAddItemInContainer.h"
#include "ecs/model/signal/SignalCompleteContainerExpand.h"
#include "ecs/model/signal/SignalRemoveItemFromContainer.h"
#include "ecs/model/signal/SignalSplitItemInContainer.h"
#include "game/items/signals/DeliverSystem.h"

// What has happened in the containers.
namespace game::items {

class SignalAddItemInContainerSystem : public DeliverSystem<&ecs::SignalEntity::signalAddItemInContainer> {
 public:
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
  SignalCompleteContainerExpandSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : DeliverSystem(signal, ecs::SignalMatcher::SignalCompleteContainerExpand(), signals) {}
};

}  // namespace game::items
