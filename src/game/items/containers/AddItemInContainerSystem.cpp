/*
 * Carries out a request to put a number of things of one type into a container and tells of the
 * outcome. CarryOut turns away empty requests and unknown containers, hands coins for the
 * inventory to GiveCoins and leaves the rest to Add. Add lets the container service find the
 * place, then calls the caller's action, if there is one, and creates a signal for success or for
 * failure.
 */
#include "game/items/containers/AddItemInContainerSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/game/Brought.h"
#include "ecs/model/signal/SignalAddItemInContainer.h"
#include "ecs/model/signal/SignalFailAddItemToContainer.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "game/items/containers/GiveCoins.h"

namespace game::items {

void AddItemInContainerSystem::CarryOut(const Request& request) {
  const ecs::AddItemToContainerData& data = request.Data;
  // Nothing to add is neither a success nor a failure: no action is called and no signal is
  // created.
  if (data.Count == 0) return;
  const ecs::GameEntity* container = _game.GetEntityWithUid(data.ContainerUid);
  if (!container) {
    engine::LogError(engine::Format("[{0}] No container with uid {1}", "AddItemInContainerSystem",
                                    data.ContainerUid.ToString()));
    return;
  }
  // Coins are special only in the inventory. In another container they are placed like other
  // things.
  if (container->isInventory() && data.ObjectType == ecs::ObjectType::Coin) {
    Succeed();
    GiveCoins(_game, _action, data.Count, "AddToInventory", data.Source);
  } else {
    Add(data, container->isInventory());
  }
}

void AddItemInContainerSystem::Add(const ecs::AddItemToContainerData& data, bool isInventory) {
  // A limit per slot that comes with the request goes before the one in the settings.
  const int capacity = data.MaxItemCountInSlot ? *data.MaxItemCountInSlot
                                               : _objects.GetObject(data.ObjectType).MaxItemCountInSlot;
  const AddItemResponse response =
      _containerService.AddItem(data.ObjectType, data.Count, capacity, data.ContainerUid, data.SlotIndex);
  if (response.Success) {
    Succeed();
    using enum ecs::ItemToContainerSource;
    // Things from other sources are placed just the same, but not counted as brought.
    if (data.Source == GenerateContent || data.Source == NoteQuest)
      RememberBrought(response.CreateOrUpdateItemUid, data.Count);
    // With a full bag, what he picks up may go onto his body. It counts all the same.
    _signal.CreateEntity().AddSignalAddItemInContainer(
        signals::SignalAddItemInContainer{.ObjectType = data.ObjectType,
                                          .AddedCount = data.Count,
                                          .Source = data.Source,
                                          .ContainerUid = data.ContainerUid,
                                          .IsInventory = isInventory || data.Source == Loot});
    if (data.SuccessAction) data.SuccessAction(response.CreateOrUpdateItemUid);
  } else {
    if (data.FailAction) data.FailAction();
    _signal.CreateEntity().AddSignalFailAddItemToContainer(
        signals::SignalFailAddItemToContainer{.ObjectType = data.ObjectType,
                                              .Count = data.Count,
                                              .Error = response.Error,
                                              .IsInventory = isInventory});
  }
}

void AddItemInContainerSystem::RememberBrought(ecs::Uid uid, int count) {
  // Dereferenced without a check, so this may be called only with the uid from a successful add.
  ecs::GameEntity& stack = *_game.GetEntityWithUid(uid);
  // Adds to the earlier number: 2 brought before and 3 now give 5.
  stack.ReplaceBrought((stack.hasBrought() ? stack.brought().Count : 0) + count);
}

}  // namespace game::items
