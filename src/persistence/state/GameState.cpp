/*
 * Decides whether a record holds enough to go on playing, and finds the identifiers in it. FindGap
 * goes through fixed requirements and stops at the first that fails; its answer is a string
 * literal, so it outlives the state. ReserveIdentifiers turns the record into a described value
 * and walks that, so it names no member itself.
 */
#include "persistence/state/GameState.h"

#include <algorithm>

#include "ecs/model/UidGenerator.h"
#include "engine/describe/Members.h"

namespace persistence {
namespace {

using engine::describe::Value;

// Goes down through lists and records until it meets identifiers. Other values match no branch and
// end the descent.
void Reserve(const Value& value, ecs::UidGenerator& uids) {
  if (const auto* identifier = value.As<engine::describe::Identifier>()) {
    uids.Reserve(ecs::Uid(identifier->Number));
  } else if (const auto* items = value.As<Value::List>()) {
    for (const Value& item : *items) Reserve(item, uids);
  } else if (const auto* record = value.As<engine::describe::RecordView>()) {
    for (const auto& member : *record->About) Reserve(*engine::describe::Get(*record, member.Name), uids);
  }
}

}  // namespace

const char* FindGap(const GameState& state) {
  const auto& player = state.Player;
  if (!player || !player->Position || !player->Rotation || !player->Health || !player->Hunger ||
      !player->Thirst || !player->Coins || !player->Experience)
    return "the player";
  if (!state.Camera || !state.Camera->Position || !state.Camera->Rotation) return "the camera";
  if (!state.Inventory || !state.Inventory->Capacity) return "the bag";
  if (!state.Equipment || !state.Equipment->Capacity) return "the equipment";
  if (!state.FurnitureContainer || !state.FurnitureContainer->Position) return "the deck";
  if (!state.Ground || !state.Ground->Position) return "the ground";

  const auto balloon = std::ranges::find_if(state.Stations, [](const StationState& station) {
    return station.ObjectType == ecs::ObjectType::Balloon &&
           station.Station == ecs::StationType::FuelBurner && station.Instantiate;
  });
  if (balloon == state.Stations.end()) return "the balloon";
  // Only the first such balloon counts: if its Uid is 7, some fuel slot must have 7 as its
  // InContainer.
  if (std::ranges::find(state.FuelSlots, balloon->Uid, &FuelSlotState::InContainer) == state.FuelSlots.end())
    return "a slot for fuel";
  return nullptr;
}

void ReserveIdentifiers(const GameState& state, ecs::UidGenerator& uids) {
  Reserve(engine::describe::ToValue(state), uids);
}

}  // namespace persistence
