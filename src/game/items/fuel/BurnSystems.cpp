#include "game/items/fuel/BurnSystems.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/action/ChangeFuel.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/SecondsFromOneFuel.h"
#include "game/items/fuel/EcsFuelUtils.h"

namespace game::items {
namespace {

// Lights the next slot with fuel, unless one burns already, as after loading a game in flight.
void BurnOn(ecs::GameContext& game, ecs::Uid burner) {
  for (const ecs::GameEntity& slot : game.GetEntitiesWithInContainer(burner))
    if (slot.isFuelSlot() && slot.isInProcessing()) return;
  if (ecs::GameEntity* next = GetFirstFilledFuelSlot(game, burner)) next->isInProcessing(true);
}

}  // namespace

void FuelConsumerOnProcessingSystem::React(engine::entities::EntitySpan<ecs::GameEntity> burners) {
  for (const ecs::GameEntity& burner : burners) {
    const ecs::Uid uid = burner.uid().Value;
    if (burner.isInProcessing()) {
      BurnOn(_game, uid);
      continue;
    }
    for (ecs::GameEntity& slot : _game.GetEntitiesWithInContainer(uid))
      if (slot.isFuelSlot()) slot.isInProcessing(false);
  }
}

ConsumeFuelFromFuelSlotSystem::ConsumeFuelFromFuelSlotSystem(ecs::GameContext& game,
                                                             ecs::ActionContext& action,
                                                             core::ITimeProvider& time)
    : IntervalExecuteSystem(time, 1),
      _game(game),
      _action(action),
      _burning(game.GetGroup(ecs::GameMatcher::AllOf(ecs::GameMatcher::FuelSlot(), ecs::GameMatcher::Fuel(),
                                                     ecs::GameMatcher::InProcessing(),
                                                     ecs::GameMatcher::Available())
                                 .NoneOf(ecs::GameMatcher::Destroyed()))) {}

void ConsumeFuelFromFuelSlotSystem::UpdateInterval() {
  for (ecs::GameEntity& slot : _burning) {
    const ecs::GameEntity* burner = _game.GetEntityWithUid(slot.inContainer().Uid);
    if (!burner || !burner->hasSecondsFromOneFuel()) continue;
    const float burnt = 1.0f / static_cast<float>(burner->secondsFromOneFuel().Value);
    slot.ReplaceFuel(slot.fuel().Value - burnt);
    if (slot.fuel().Value <= 0) slot.RemoveFuel();
    _action.CreateEntity().AddChangeFuel(burner->uid().Value, ChangeOf(*burner, burnt));
  }
}

// The burner's own count of fuel can differ from the sum of its slots, by rounding and by gifts beyond its
// maximum. When one of the two runs out, the burner's count is set to that sum. Otherwise the burner could go
// out although there is fuel, or burn without any.
float ConsumeFuelFromFuelSlotSystem::ChangeOf(const ecs::GameEntity& burner, float burnt) const {
  if (!burner.hasFuel()) return -burnt;
  float inSlots = 0;
  for (const ecs::GameEntity& slot : _game.GetEntitiesWithInContainer(burner.uid().Value))
    if (slot.isFuelSlot() && slot.hasFuel()) inSlots += slot.fuel().Value;
  const float counted = burner.fuel().Value;
  return counted <= burnt || inSlots <= 0 ? inSlots - counted : -burnt;
}

void FuelSlotBecomesEmptySystem::React(engine::entities::EntitySpan<ecs::GameEntity> slots) {
  for (ecs::GameEntity& slot : slots) {
    slot.isInProcessing(false);
    const ecs::GameEntity* burner = _game.GetEntityWithUid(slot.inContainer().Uid);
    if (burner && burner->isInProcessing()) BurnOn(_game, burner->uid().Value);
  }
}

}  // namespace game::items
