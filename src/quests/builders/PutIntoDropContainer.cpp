#include "quests/builders/PutIntoDropContainer.h"

#include <limits>

#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "game/items/ActionExtensions.h"
#include "quests/builders/QuestUtils.h"

namespace quests {

bool PutIntoDropContainer(const QuestWorld& world, engine::Vector3 point, const std::string& locationName,
                          const ecs::ItemVo& item) {
  ecs::GameEntity* crate =
      GetNearestDropContainerInOasis(world.Game, GetOpenDropContainers(world.Game), point, locationName);
  if (!crate) crate = GetNearestDropContainerInOasis(world.Game, point, locationName);
  if (!crate) return false;
  crate->isLocked(false);
  if (crate->hasCoins()) crate->RemoveCoins();
  game::items::CreateAddItemInContainer(world.Action,
                                        {.ObjectType = item.Type,
                                         .Count = item.Count,
                                         .ContainerUid = crate->uid().Value,
                                         .Source = ecs::ItemToContainerSource::NoteQuest,
                                         .MaxItemCountInSlot = std::numeric_limits<int>::max()});
  return true;
}

}  // namespace quests
