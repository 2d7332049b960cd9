/*
 * Gives each new drop container its room, its lock and its contents. The reaction starts when an
 * entity becomes a drop container; Filter lets through those not yet filled, and React asks the
 * service for the contents. The items are not put in here: each becomes an action entity that asks
 * for it to be added.
 */
#include "game/world/loot/FillDropContainerWithItemsSystem.h"

#include <limits>

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/ContainerSettings.h"

namespace game::world {
namespace {

constexpr int ContainerCapacity = 10;
constexpr int MaxItemCountInOneSlot = 2;

}  // namespace

FillDropContainerWithItemsSystem::FillDropContainerWithItemsSystem(ecs::GameContext& game,
                                                                   ecs::ActionContext& action,
                                                                   items::IDropContainerService& contents)
    : ReactiveSystem(game, {ecs::GameMatcher::DropContainer().Added()}),
      _action(action),
      _contents(contents) {}

bool FillDropContainerWithItemsSystem::Filter(ecs::GameEntity& entity) {
  // Capacity marks a container as done: React adds it, so the same container isn't filled twice,
  // and one that already has it is left alone.
  return entity.hasObjectType() && entity.isDropContainer() && !entity.hasCapacity() && !entity.isDestroyed();
}

void FillDropContainerWithItemsSystem::React(engine::entities::EntitySpan<ecs::GameEntity> containers) {
  for (ecs::GameEntity& container : containers) {
    container.AddCapacity(ContainerCapacity);
    container.AddContainerSettings(core::settings::ContainerSettings{.StartCapacity = ContainerCapacity});

    const items::DropContainerContent content = _contents.GenerateItemsForDropContainer(
        container.uid().Value, ContainerCapacity, MaxItemCountInOneSlot);
    const bool isLocked = content.Type == core::settings::EDropContainerType::Locked;
    container.isLocked(isLocked);
    // Coins hold the price of opening, so an open container gets none here.
    if (isLocked) container.AddCoins(content.UnlockCoinPrice);

    // The limit of two in a slot went to the generator; the requests carry the largest int, which
    // in effect sets no limit.
    for (const items::ItemData& item : content.Items)
      _action.CreateEntity().AddAddItemToContainer(
          ecs::AddItemToContainerData{.ObjectType = item.ObjectType,
                                      .Count = item.Count,
                                      .ContainerUid = item.ContainerUid,
                                      .Source = ecs::ItemToContainerSource::GenerateContent,
                                      .MaxItemCountInSlot = std::numeric_limits<int>::max()});
  }
}

}  // namespace game::world
