/*
 * Declares the systems that react to craft signals. Each one names its signal component twice, as
 * the template argument and as the matcher given to the base class, and the two have to agree. Two
 * of them refresh the view of a station, the third sends an offer over the signal bus.
 */
#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/CraftRequest.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalCraftingSlotProcessingOver.h"
#include "ecs/model/signal/SignalCraftingSlotProcessingStart.h"
#include "ecs/model/signal/SignalFrictionlessCraft.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "game/items/CraftSignals.h"
#include "game/items/IContainerService.h"
#include "game/items/IReceiptService.h"

namespace ecs {
class GameContext;
}

// Shows what crafting has changed, at the end of a frame.
namespace game::items {

// A station smokes and clatters while something is being made in it.
class SignalCraftingSlotProcessingStartSystem
    : public ecs::RequestSystem<&ecs::SignalEntity::signalCraftingSlotProcessingStart> {
 public:
  SignalCraftingSlotProcessingStartSystem(ecs::SignalContext& signal, ecs::GameContext& game)
      : RequestSystem(signal, ecs::SignalMatcher::SignalCraftingSlotProcessingStart()), _game(game) {}

 private:
  // Looks at the present state of the slots, so handling several starts for one station in a frame
  // does no harm.
  void CarryOut(const Request& start) override;

  ecs::GameContext& _game;
};

// The counterpart for a slot that has ended its work. The station only falls quiet when no other
// slot of it is still in processing.
class SignalCraftingSlotProcessingOverSystem
    : public ecs::RequestSystem<&ecs::SignalEntity::signalCraftingSlotProcessingOver> {
 public:
  SignalCraftingSlotProcessingOverSystem(ecs::SignalContext& signal, ecs::GameContext& game)
      : RequestSystem(signal, ecs::SignalMatcher::SignalCraftingSlotProcessingOver()), _game(game) {}

 private:
  void CarryOut(const Request& end) override;

  ecs::GameContext& _game;
};

// Offers to sell the player the ingredients that he lacks.
class SignalFrictionlessCraftSystem : public ecs::RequestSystem<&ecs::SignalEntity::signalFrictionlessCraft> {
 public:
  SignalFrictionlessCraftSystem(ecs::SignalContext& signal, ecs::GameContext& game,
                                const IReceiptService& receiptService, IContainerService& containerService,
                                const core::settings::IObjectsSettingBase& objects,
                                engine::compose::SignalBus& signals)
      : RequestSystem(signal, ecs::SignalMatcher::SignalFrictionlessCraft()),
        _game(game),
        _receiptService(receiptService),
        _containerService(containerService),
        _objects(objects),
        _signals(signals) {}

 private:
  // Only builds the offer and sends it. Nothing is taken from the bag or the purse here: that is
  // left to whoever answers the signal.
  void CarryOut(const Request& request) override {
    _signals.Fire(signals::SignalFrictionlessCraft{MakeOffer(request.CraftRequest)});
  }
  // Covers the whole recipe: what the bag can give, what is lacking, and the price in coins for
  // the lacking part. It also carries the action of the craft along, so that it is not lost on the
  // way through the offer.
  ecs::FrictionlessCraftRequest MakeOffer(const ecs::CraftRequest& craft);

  ecs::GameContext& _game;
  const IReceiptService& _receiptService;
  // Asked only for how many pieces of an ingredient the bag holds.
  IContainerService& _containerService;
  // Gives the price in coins for one piece of a lacking ingredient.
  const core::settings::IObjectsSettingBase& _objects;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
