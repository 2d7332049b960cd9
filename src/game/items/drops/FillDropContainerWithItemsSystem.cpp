/*
 * Gives slots and random content to entities that have just become drop containers. The content
 * comes from the service as data, and SetContent sets the lock and requests the stacks.
 */
#include "game/items/drops/FillDropContainerWithItemsSystem.h"

#include <limits>

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "game/Kinds.h"
#include "game/items/drops/SetContent.h"

namespace game::items {
namespace {

// Passed on to the service as a wish. DropContainerService does not use it.
constexpr int MaxItemCountInOneSlot = 2;

}  // namespace

FillDropContainerWithItemsSystem::FillDropContainerWithItemsSystem(ecs::GameContext& game,
                                                                   ecs::ActionContext& action,
                                                                   IDropContainerService& contents)
    : ReactiveSystem(game, {ecs::GameMatcher::DropContainer().Added()}),
      _action(action),
      _contents(contents) {}

bool FillDropContainerWithItemsSystem::Filter(ecs::GameEntity& entity) {
  // A crate that already has a Capacity is passed over, so one that got its slots elsewhere is not
  // filled a second time.
  return entity.hasObjectType() && entity.isDropContainer() && !entity.hasCapacity() && !entity.isDestroyed();
}

void FillDropContainerWithItemsSystem::React(engine::entities::EntitySpan<ecs::GameEntity> containers) {
  for (ecs::GameEntity& container : containers) {
    GiveSlots(container);
    // The largest int as the limit of a slot lets a drawn stack stay whole, even if it exceeds the
    // usual size of its type.
    SetContent(
        container,
        _contents.GenerateItemsForDropContainer(container.uid().Value, SlotsOfCrate, MaxItemCountInOneSlot),
        _action, ecs::ItemToContainerSource::GenerateContent, std::numeric_limits<int>::max());
  }
}

}  // namespace game::items
