/*
 * Draws the content of a crate by chance. The first overload picks a kind, each with the same
 * chance, and the second draws the stacks of that kind by weight.
 */
#include "game/items/drops/DropContainerService.h"

#include "core/services/WeightUtils.h"

namespace game::items {

DropContainerContent DropContainerService::GenerateItemsForDropContainer(ecs::Uid dropContainer, int capacity,
                                                                         int maxItemCountInOneSlot) {
  const std::vector<core::settings::DropContainerVo>& kinds = _kinds.DropContainers();
  // Without kinds there is nothing to index, so the content stays empty.
  if (kinds.empty()) return {};
  const core::settings::DropContainerVo& kind = kinds[_random.Range(0, static_cast<int>(kinds.size()))];
  return GenerateItemsForDropContainer(dropContainer, kind, capacity, maxItemCountInOneSlot);
}

// The last two parameters have no names because they are not used: the kind alone decides how many
// stacks there are.
DropContainerContent DropContainerService::GenerateItemsForDropContainer(
    ecs::Uid dropContainer, const core::settings::DropContainerVo& kind, int, int) {
  DropContainerContent content{.Type = kind.Type, .UnlockCoinPrice = kind.UnlockCoinPrice};
  // The upper bound of Range is exclusive, hence the + 1: with MinItems 2 and MaxItems 4, Range(2,
  // 5) gives 2, 3 or 4.
  for (int left = _random.Range(kind.MinItems, kind.MaxItems + 1); left > 0; --left) {
    const auto& item = core::GetByWeight(kind.Items, _random);
    // A drawn blank uses up its turn, so the content may hold fewer stacks than MinItems.
    if (item.ItemType != ecs::ObjectType::None && item.Count != 0)
      content.Items.push_back(
          {.ObjectType = item.ItemType, .Count = item.Count, .ContainerUid = dropContainer});
  }
  return content;
}

}  // namespace game::items
