/*
 * Builds a small game world for tests of containers and tells what a container holds as text. The
 * constructor binds services and systems, starts the world and then makes the player and the bag;
 * tests fill containers with Put and compare them through Contents. A stack belongs to a container
 * by carrying that container's uid and a slot index.
 */
#include "game/items/containers/ContainersWorld.h"

#include "core/signals/MessageSignals.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/ContainerSettings.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/Index.h"
#include "ecs/model/game/ObjectType.h"
#include "game/AddSystems.h"
#include "game/items/CraftSignals.h"
#include "game/items/changes/ChangeCoinsSystem.h"
#include "game/items/containers/AddItemProcessorChainFactory.h"
#include "game/items/containers/ContainerService.h"
#include "game/items/destruction/DestroyItemInContainerSystem.h"
#include "game/items/factories/ItemFactory.h"
#include "game/items/factories/ObjectFactory.h"
#include "game/items/offers/ExecuteActionForAdOrCoinsService.h"

namespace game::items {

ContainersWorld::ContainersWorld(const std::function<void(ContainersWorld&)>& addMore) {
  Signals.Declare<signals::SignalChangeVirtualCurrencyBalance>();
  Signals.Declare<signals::SignalTakeAllItemsFromContainer>();
  Signals.Declare<signals::SignalAlert>();
  Signals.Declare<signals::SignalOpenWindow>();
  Scene.Single<ItemFactory>().As<IItemFactory>();
  Scene.Single<ObjectFactory>().As<IObjectFactory>();
  Scene.Single<AddItemProcessorChainFactory>().As<IAddItemProcessorChainFactory>();
  Scene.Single<ContainerService>().As<IContainerService>();
  Scene.Single<ExecuteActionForAdOrCoinsService>().As<IExecuteActionService>();
  AddContainerSystems(Systems);
  Systems.Add<ChangeCoinsSystem>();
  Systems.Add<DestroyItemInContainerSystem>();
  // Derived fixtures add their signals, bindings and systems here, because Begin follows at once.
  // Player is still null and Bag is not made yet, so addMore must not use them.
  if (addMore) addMore(*this);
  Begin();

  Player = &Make();
  Player->isPlayer(true);
  Player->AddCoins(0);
  Bag = MakeContainer(4);
  Game.GetEntityWithUid(Bag)->isInventory(true);
}

ecs::GameEntity& ContainersWorld::Make() {
  ecs::GameEntity& entity = Game.CreateEntity();
  entity.AddUid(Uids.Next());
  return entity;
}

ecs::Uid ContainersWorld::MakeContainer(int slots) {
  ecs::GameEntity& container = Make();
  container.isContainer(true);
  container.AddCapacity(slots);
  return container.uid().Value;
}

// Makes the stack directly, past the container service: nothing is merged, and neither slot nor
// count is checked. A count equal to the capacity, such as 1 of 1, gives a full stack that blocks
// its slot.
ecs::Uid ContainersWorld::Put(ecs::Uid container, int slot, ecs::ObjectType type, int count, int capacity) {
  ecs::GameEntity& stack = Make();
  stack.AddObjectType(type);
  stack.AddCount(count);
  stack.AddCapacity(capacity);
  stack.AddIndex(slot);
  stack.AddInContainer(container);
  return stack.uid().Value;
}

// Gives null for an empty slot. The entities in the container need an Index, since it is read
// before it is compared.
ecs::GameEntity* ContainersWorld::StackIn(ecs::Uid container, int slot) {
  for (ecs::GameEntity& stack : Game.GetEntitiesWithInContainer(container))
    if (stack.index().Value == slot) return &stack;
  return nullptr;
}

std::string ContainersWorld::Contents(ecs::Uid container) {
  std::string contents;
  // The capacity is read from the container, so a bag that has grown from four slots to five gives
  // a fifth word.
  for (int slot = 0; slot < Game.GetEntityWithUid(container)->capacity().Value; ++slot) {
    const ecs::GameEntity* stack = StackIn(container, slot);
    contents += slot ? " " : "";
    contents += stack ? std::string(engine::NameOf(stack->objectType().Value)) + ":" +
                            std::to_string(stack->count().Value)
                      : "-";
  }
  return contents;
}

}  // namespace game::items
