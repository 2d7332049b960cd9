#include "analytics/events/GameEvents.h"

#include "game/items/ContainerSignals.h"
#include "game/items/CraftResponse.h"
#include "game/world/GameSignals.h"

namespace analytics::events {
namespace {

using namespace signals;
using enum Services;

EventTable Build() {
  EventTable table;
  table.Signal<SignalContainerExpand>("container_expand", All)
      .Field(&SignalContainerExpand::AddedSlots, "added_slots")
      .Field(&SignalContainerExpand::TotalSlots, "total_slots")
      .Field(&SignalContainerExpand::IsInventory, "inventory")
      .Field(&SignalContainerExpand::SourceType, "source_type")
      .Sum(&SignalContainerExpand::Price, "price");
  table.Signal<SignalDealDamageEnemy>("kill_enemy", AppMetrica | Zx)
      .Field(&SignalDealDamageEnemy::WeaponType, "weapon_type")
      .Field(&SignalDealDamageEnemy::EnemyType, "enemy_type")
      .Field(&SignalDealDamageEnemy::EnemyKilled, "enemy_killed", Zx)
      .OnlyIf(&SignalDealDamageEnemy::EnemyKilled);

  using game::items::CraftResponse;
  table.Object<CraftResponse>()
      .Field(&CraftResponse::SlotIndex, "slot_index")
      .Field(&CraftResponse::StationType, "station_type")
      .Field(&CraftResponse::ItemType, "item_type")
      .Field(&CraftResponse::ItemCount, "item_count")
      .Field(&CraftResponse::CompleteActionSourceType, "action_source_type")
      .Sum(&CraftResponse::CoinsPrice, "price")
      .OnlyIf(&CraftResponse::Success);
  const auto* craftResponse = &engine::describe::About<CraftResponse>();
  table.Method({{.Event = "craft_item", .UseNumberInSameSession = true}, {{}}, {}, craftResponse}, All);

  table.Check();
  return table;
}

}  // namespace

const EventTable& GameEvents() {
  static const EventTable table = Build();
  return table;
}

}  // namespace analytics::events
