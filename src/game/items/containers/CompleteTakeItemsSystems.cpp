/*
 * Finishes taking everything from a container. If nothing is left, the signal is fired at once.
 * Otherwise room for the rest is requested, and the signal waits until the rest has been moved.
 */
#include "game/items/containers/CompleteTakeItemsSystems.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/action/ExpandContainer.h"
#include "ecs/model/common/Uid.h"

namespace game::items {

void Leftovers::Complete(ecs::Uid container, ecs::ItemToContainerSource source, int multiplier,
                         bool isForAdvert) {
  const ecs::GameEntity* entity = _game.GetEntityWithUid(container);
  const signals::SignalTakeAllItemsFromContainer taken{.ContainerUid = container,
                                                       .IsDropContainer = entity && entity->isDropContainer(),
                                                       .RewardX2 = isForAdvert};
  const int left = _game.GetEntitiesWithInContainer(container).Count();
  if (left == 0) {
    _signals.Fire(taken);
    return;
  }
  const ecs::Uid inventory = _game.inventoryEntity()->uid().Value;
  // Captures copies, since it may run after this method has returned. It also holds this, so the
  // object has to live until then.
  const auto takeTheRest = [this, taken, inventory, source, multiplier] {
    _containerService.MoveItemsFromOneContainerToAnother(taken.ContainerUid, inventory, source, multiplier);
    _signals.Fire(taken);
  };
  // Asks for one slot per stack left, not per thing: three stacks ask for 3 slots.
  _action.CreateEntity().AddExpandContainer(inventory, left, takeTheRest);
}

}  // namespace game::items
