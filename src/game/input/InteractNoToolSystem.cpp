/*
 * Tells the player what he lacks when a press can't work: a weapon under attack, or the tool for a
 * resource. Concerns picks these cases and Answer tells them apart by whether there is an aim. For
 * a tool, a signal names it, and a hint may offer to add it to the inventory.
 */
#include "game/input/InteractNoToolSystem.h"

#include "core/services/HintTexts.h"
#include "core/signals/MessageSignals.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "engine/base/Format.h"
#include "game/GameExtensions.h"
#include "game/items/ActionExtensions.h"
#include "game/items/EcsEquipmentUtils.h"
#include "game/world/GameSignals.h"

namespace game::input {

bool InteractNoToolSystem::Concerns(const std::optional<ecs::InteractInfo>& aim) {
  if (!aim)
    return game::IsEnemyAttacking(_game) && !items::FindEquippedItem(_game, ecs::EEquipmentType::Weapon);
  return !aim->Success && aim->Type == ecs::InteractType::Resource &&
         std::holds_alternative<ecs::ResourceInteractParameters>(aim->Parameters);
}

void InteractNoToolSystem::Answer(const std::optional<ecs::InteractInfo>& aim) {
  if (!aim) return _signals.Fire(signals::SignalInfoMessage{"No weapon in hand"});
  const ecs::ObjectType tool = std::get<ecs::ResourceInteractParameters>(aim->Parameters).ToolTypeRequired;
  if (tool == ecs::ObjectType::None) return;
  _signals.Fire(signals::SignalToolRequired{tool});

  const ecs::GameEntity* inventory = _game.inventoryEntity();
  // The offer is made only if the tool fits, but the signal above has been sent in either case.
  if (!inventory || !_containerService->CanAddItem(tool, 1, inventory->uid().Value)) return;
  const ecs::AddItemToContainerData offer{.ObjectType = tool,
                                          .Count = 1,
                                          .ContainerUid = inventory->uid().Value,
                                          .Source = ecs::ItemToContainerSource::Hint};
  const auto& texts = core::HintTexts::GetTexts(core::EHintType::AddRequiredTool);
  _signals.Fire(signals::SignalDisplayHint{
      .Message = engine::Format(texts.Message, _objects.GetObject(tool).Title),
      .ButtonText = std::string(texts.ButtonText),
      .Type = core::EHintType::AddRequiredTool,
      .DisplayVideo = true,
      .ExecuteAction = [&action = _action, offer] { items::CreateAddItemInContainer(action, offer); },
      .ObjectType = tool});
}

}  // namespace game::input
