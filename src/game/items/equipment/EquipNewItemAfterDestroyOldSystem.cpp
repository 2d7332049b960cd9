/*
 * Reacts when the count of an equippable item in a container is set to zero. If that item is the
 * one in the player's hands, a spare of its type is moved to the slot where it lay. Without a
 * spare, a hint is shown instead, and its action asks for one new piece in the equipment container
 * and then for equipping it. Both of these go through requests in the action context.
 */
#include "game/items/equipment/EquipNewItemAfterDestroyOldSystem.h"

#include "core/services/HintTexts.h"
#include "core/signals/MessageSignals.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/EquipItem.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/ObjectType.h"
#include "engine/base/Format.h"
#include "game/items/ActionExtensions.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

using ecs::GameEntity;
using ecs::GameMatcher;

EquipNewItemAfterDestroyOldSystem::EquipNewItemAfterDestroyOldSystem(
    ecs::GameContext& game, ecs::ActionContext& action, const IDropSlotStrategies& strategies,
    const core::settings::IObjectsSettingBase& objects, engine::compose::SignalBus& signals)
    : ReactiveSystem(game, {GameMatcher::Count().Added()}),
      _game(game),
      _action(action),
      _strategies(strategies),
      _objects(objects),
      _signals(signals) {}

// The trigger names only the component Count, so the zero is checked here. React relies on
// Equippable and InContainer being present, but has to check ObjectType itself.
bool EquipNewItemAfterDestroyOldSystem::Filter(GameEntity& item) {
  return item.hasEquippable() && item.hasInContainer() && item.hasCount() && item.count().Value == 0 &&
         !item.isDestroyed();
}

void EquipNewItemAfterDestroyOldSystem::React(engine::entities::EntitySpan<GameEntity> items) {
  for (const GameEntity& broken : items) {
    if (!broken.hasObjectType() || !IsInHands(broken)) continue;
    const ecs::ObjectType type = broken.objectType().Value;
    if (GameEntity* const spare = FindSpare(type))
      _strategies.ForEquipment(broken.equippable().Value)
          ->MoveItemToSlot(*spare, broken.inContainer().Uid, ecs::Uid::Empty, broken.index().Value);
    else
      Offer(type);
  }
}

bool EquipNewItemAfterDestroyOldSystem::IsInHands(const GameEntity& item) const {
  const GameEntity* const player = _game.playerEntity();
  return player && player->hasItemInHands() && player->itemInHands().ItemUid == item.uid().Value;
}

// The first container with a match ends the search, so a spare with durability 10 there wins over
// one with 90 in a later container. Inside one container the highest durability wins, and the
// first of equals stays. As the comparison starts from 0, a piece with no durability left is never
// chosen, and the count check keeps out the broken item itself.
GameEntity* EquipNewItemAfterDestroyOldSystem::FindSpare(ecs::ObjectType type) {
  for (const ecs::Uid container : FindOwnContainers(_game)) {
    GameEntity* best = nullptr;
    for (GameEntity& item : _game.GetEntitiesWithInContainer(container))
      if (IsStackOf(item, type) && CountOf(item) > 0 && item.hasDurability() &&
          item.durability().Value > (best ? best->durability().Value : 0))
        best = &item;
    if (best) return best;
  }
  return nullptr;
}

void EquipNewItemAfterDestroyOldSystem::Offer(ecs::ObjectType type) {
  const GameEntity* const equipment = _game.equipmentEntity();
  if (!equipment) return;
  const auto& texts = core::HintTexts::GetTexts(core::EHintType::EquipWeapon);
  // Both lambdas can run long after this call, so they copy the offer but refer to the action
  // context, which must outlive the hint. This one only files a request, which EquipItemSystem
  // carries out.
  const auto equip = [&action = _action](ecs::Uid item) { action.CreateEntity().AddEquipItem(item); };
  const ecs::AddItemToContainerData offer{.ObjectType = type,
                                          .Count = 1,
                                          .ContainerUid = equipment->uid().Value,
                                          .Source = ecs::ItemToContainerSource::Hint,
                                          .SuccessAction = equip};
  _signals.Fire(signals::SignalDisplayHint{
      .Message = engine::Format(texts.Message, _objects.GetObject(type).Title),
      .ButtonText = std::string(texts.ButtonText),
      .Type = core::EHintType::EquipWeapon,
      .DisplayVideo = true,
      .ExecuteAction = [&action = _action, offer] { CreateAddItemInContainer(action, offer); },
      .ObjectType = type});
}

}  // namespace game::items
