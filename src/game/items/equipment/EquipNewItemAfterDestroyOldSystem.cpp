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

namespace game::items {

using ecs::GameEntity;
using ecs::GameMatcher;

EquipNewItemAfterDestroyOldSystem::EquipNewItemAfterDestroyOldSystem(
    ecs::GameContext& game, ecs::ActionContext& action, const IDropSlotStrategies& strategies,
    const IReceiptService& receiptService, const core::settings::IObjectsSettingBase& objects,
    engine::compose::SignalBus& signals)
    : ReactiveSystem(game, {GameMatcher::Count().Added()}),
      _game(game),
      _action(action),
      _strategies(strategies),
      _receiptService(receiptService),
      _objects(objects),
      _signals(signals),
      _arms(game.GetGroup(GameMatcher::AllOf(GameMatcher::Count(), GameMatcher::InContainer())
                              .AnyOf(GameMatcher::Tool(), GameMatcher::Weapon())
                              .NoneOf(GameMatcher::Destroyed()))) {}

bool EquipNewItemAfterDestroyOldSystem::Filter(GameEntity& item) {
  return item.hasEquippable() && item.hasInContainer() && item.hasCount() && item.count().Value == 0 &&
         !item.isDestroyed();
}

void EquipNewItemAfterDestroyOldSystem::React(engine::entities::EntitySpan<GameEntity> items) {
  for (const GameEntity& broken : items) {
    if (!broken.hasObjectType() || !IsInHands(broken)) continue;
    const ecs::ObjectType type = broken.objectType().Value;
    if (GameEntity* const spare = FindSpare(type))
      _strategies.ForEquipment(spare->equippable().Value)
          ->MoveItemToSlot(*spare, broken.inContainer().Uid, ecs::Uid::Empty, broken.index().Value);
    else
      Offer(type);
  }
}

bool EquipNewItemAfterDestroyOldSystem::IsInHands(const GameEntity& item) const {
  const GameEntity* const player = _game.playerEntity();
  return player && player->hasItemInHands() && player->itemInHands().ItemUid == item.uid().Value;
}

GameEntity* EquipNewItemAfterDestroyOldSystem::FindSpare(ecs::ObjectType type) {
  for (GameEntity& item : _arms)
    if (item.hasObjectType() && item.objectType().Value == type && item.hasEquippable() &&
        item.count().Value > 0 && item.hasDurability() && item.durability().Value > 0)
      return &item;
  return nullptr;
}

bool EquipNewItemAfterDestroyOldSystem::IsGivenForAdvert(ecs::ObjectType type) const {
  using enum ecs::StationType;
  for (const ecs::StationType station : {Regular, Workbench, Smithy})
    if (_receiptService.GetWatchAdToEquivalent(type, station) > 0) return true;
  return false;
}

void EquipNewItemAfterDestroyOldSystem::Offer(ecs::ObjectType type) {
  const GameEntity* const equipment = _game.equipmentEntity();
  if (!equipment || !IsGivenForAdvert(type)) return;
  const auto& texts = core::HintTexts::GetTexts(core::EHintType::EquipWeapon);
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
