/*
 * Listens to signals about the inventory, tools, the balloon and damage, and answers each with a
 * line for the player. The handlers choose a GameLogType and its values; Tell fetches the pattern
 * for that type, fills it in and fires SignalDisplayLog. DisplayLogViewController picks that up
 * and shows it, so this class knows no view.
 */
#include "ui/log/GameLog.h"

#include "core/signals/MessageSignals.h"
#include "ecs/model/ContainerSignals.h"
#include "engine/base/Maths.h"
#include "game/world/GameSignals.h"

namespace ui::log {

using core::settings::GameLogType;
using namespace signals;

void GameLog::Configure() {
  // Without this, each further call would add a second set of handlers, and every event would be
  // told twice.
  _heard.Clear();  // Configure runs again in each new game
  _heard.Add(_signals.On<SignalAddItemInContainer>([this](const SignalAddItemInContainer& added) {
    // Other containers than the inventory are passed over, and so are diary rewards. The count
    // comes first and the title second, an order on which the pattern's placeholders depend.
    if (added.IsInventory && added.Source != ecs::ItemToContainerSource::DiaryReward)
      Tell(GameLogType::AddItemToContainer, {added.AddedCount, TitleOf(added.ObjectType)}, added.ObjectType);
  }));
  _heard.Add(_signals.On<SignalRemoveItemFromContainer>([this](const SignalRemoveItemFromContainer& removed) {
    // What leaves the inventory by being placed is not told.
    if (removed.IsInventory && removed.Source != ecs::ItemFromContainerSource::Placement)
      Tell(GameLogType::RemoveItemFromContainer, {removed.RemovedCount, TitleOf(removed.ObjectType)},
           removed.ObjectType);
  }));
  _heard.Add(_signals.On<SignalFailAddItemToContainer>([this](const SignalFailAddItemToContainer& failed) {
    if (failed.IsInventory) Tell(GameLogType::FailAddItem);
  }));
  _heard.Add(_signals.On<SignalToolRequired>([this](const SignalToolRequired& missing) {
    Tell(GameLogType::ToolRequired, {TitleOf(missing.ToolType)}, missing.ToolType);
  }));
  _heard.Add(_signals.On<SignalContainerExpand>([this](const SignalContainerExpand& expanded) {
    if (expanded.IsInventory) Tell(GameLogType::ExpandInventory, {expanded.AddedSlots});
  }));
  _heard.Add(_signals.On<SignalNoFuelInBalloon>([this](const auto&) { Tell(GameLogType::BalloonNoFuel); }));
  _heard.Add(_signals.On<SignalDealDamageEnemy>([this](const SignalDealDamageEnemy& hit) {
    // Damage is told as a whole number, so 12.7 is shown as 13.
    Tell(GameLogType::DealDamage, {engine::RoundToInt(hit.Damage)});
  }));
}

// The values live only as long as the call, so they must be formatted here and not kept for later.
void GameLog::Tell(GameLogType type, std::initializer_list<engine::FormatArgument> values,
                   ecs::ObjectType icon) {
  const core::settings::GameLogVo& line = _patterns.GetPatternByLogType(type);
  _signals.Fire(SignalDisplayLog{.Message = engine::FormatList(line.Pattern, values.begin(), values.size()),
                                 .DisplayShadow = line.DisplayShadow,
                                 .Icon = icon == ecs::ObjectType::None ? "" : _icons.GetIconObject(icon)});
}

}  // namespace ui::log
