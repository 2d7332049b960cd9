/*
 * Shows the out-of-fuel hint and carries out its offer. React spends the signal entity, announces
 * the empty balloon and fires a hint with a callback. If the callback is run, AddFuel opens the
 * burner's station and asks for fuel to be moved from the inventory into it.
 */
#include "game/interaction/signals/SignalDisplayOutOfFuelHintSystem.h"

#include "core/signals/MessageSignals.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/action/AddFuelItemsFromContainerToConsumer.h"
#include "ecs/model/game/Uid.h"
#include "ecs/model/signal/SignalOpenStation.h"
#include "game/world/GameSignals.h"

namespace game::interaction {

SignalDisplayOutOfFuelHintSystem::SignalDisplayOutOfFuelHintSystem(ecs::SignalContext& signal,
                                                                   ecs::GameContext& game,
                                                                   ecs::ActionContext& action,
                                                                   engine::compose::SignalBus& signals)
    : ReactiveSystem(signal, {ecs::SignalMatcher::SignalDisplayOutOfFuelHint().Added()}),
      _signal(signal),
      _game(game),
      _action(action),
      _signals(signals) {}

void SignalDisplayOutOfFuelHintSystem::React(engine::entities::EntitySpan<ecs::SignalEntity> hints) {
  for (ecs::SignalEntity& hint : hints) {
    // Keeps Filter from letting the same entity through again.
    hint.isDestroyed(true);
    _signals.Fire(signals::SignalNoFuelInBalloon{});
    // The message gets its own copies of the texts. Its callback captures this system by pointer,
    // so the system must live as long as the hint can still be accepted.
    _signals.Fire(signals::SignalDisplayHint{.Message = std::string(_texts.Message),
                                             .ButtonText = std::string(_texts.ButtonText),
                                             .Type = core::EHintType::AddFuel,
                                             .ExecuteAction = [this] { AddFuel(); },
                                             .ObjectType = ecs::ObjectType::Gasoline});
  }
}

// The player may accept much later, when another game has begun.
void SignalDisplayOutOfFuelHintSystem::AddFuel() {
  // Looked up when the offer is accepted and not when it is made, so no pointer to an old entity
  // is kept.
  const ecs::GameEntity* balloon = _game.balloonEntity();
  const ecs::GameEntity* inventory = _game.inventoryEntity();
  // If either is missing, neither request is created, so no station opens without the fuel being
  // asked for.
  if (!balloon || !inventory) return;
  const ecs::Uid burner = balloon->uid().Value;
  // Both requests name the same burner, so the station that opens is the one to be filled.
  _signal.CreateEntity().AddSignalOpenStation(burner, ecs::StationType::FuelBurner);
  _action.CreateEntity().AddAddFuelItemsFromContainerToConsumer(inventory->uid().Value, burner);
}

}  // namespace game::interaction
