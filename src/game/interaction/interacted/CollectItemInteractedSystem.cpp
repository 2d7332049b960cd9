#include "game/interaction/interacted/CollectItemInteractedSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "game/items/ActionExtensions.h"

namespace game::interaction {

void CollectItemInteractedSystem::React(engine::entities::EntitySpan<ecs::GameEntity> things) {
  const ecs::GameEntity* inventory = _game.inventoryEntity();
  if (!inventory) return;
  for (const ecs::GameEntity& thing : things) {
    const ecs::Uid uid = thing.uid().Value;
    items::CreateRemoveInteracting(_action, uid);
    items::CreateAddItemInContainer(_action, {.ObjectType = thing.objectType().Value,
                                              .Count = 1,
                                              .ContainerUid = inventory->uid().Value,
                                              .Source = ecs::ItemToContainerSource::Loot,
                                              .SuccessAction = [&game = _game, uid](ecs::Uid) {
                                                ecs::GameEntity* taken = game.GetEntityWithUid(uid);
                                                if (!taken) return;
                                                taken->isTemp(true);
                                                taken->isDestroyed(true);
                                              }});
    _action.CreateEntity().AddPlayerAction(ecs::EPlayerAction::Collect, 1.0f);
  }
}

}  // namespace game::interaction
