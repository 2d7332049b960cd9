/*
 * Delivers offers to the player, each followed by the signal that opens its window. OfferSystem
 * fixes this sequence once, and the classes below it only choose the request component, the
 * matcher and the window type.
 */
#pragma once

#include "core/signals/GameWindows.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/signal/SignalExecuteActionForAd.h"
#include "ecs/model/signal/SignalExecuteActionForAdsOrCoins.h"
#include "ecs/model/signal/SignalExecuteActionForCoins.h"
#include "game/items/signals/DeliverSystem.h"

// Each hands an offer to its panel and then opens the window.
namespace game::items {

// Read names the request component whose record is the offer, and TWindow the window opened for
// it.
template <auto Read, class TWindow>
class OfferSystem : public DeliverSystem<Read> {
 protected:
  OfferSystem(ecs::SignalContext& signal, const engine::entities::Matcher& kind,
              engine::compose::SignalBus& signals)
      : DeliverSystem<Read>(signal, kind, signals), _signals(signals) {}

 private:
  // Final, so that no offer can change the order. The window signal is built without the offer, so
  // the offer has to travel in a signal of its own.
  void Deliver(const typename DeliverSystem<Read>::Record& offer) final {
    _signals.Fire(offer);
    _signals.Fire(signals::SignalOpenWindow::Build<TWindow>());
  }

  engine::compose::SignalBus& _signals;
};

class SignalExecuteActionForAdsOrCoinsSystem
    : public OfferSystem<&ecs::SignalEntity::signalExecuteActionForAdsOrCoins,
                         ui::windows::VideoAdOrCoinsWindow> {
 public:
  SignalExecuteActionForAdsOrCoinsSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : OfferSystem(signal, ecs::SignalMatcher::SignalExecuteActionForAdsOrCoins(), signals) {}
};

class SignalExecuteActionForCoinsSystem
    : public OfferSystem<&ecs::SignalEntity::signalExecuteActionForCoins, ui::windows::ActionForCoinsWindow> {
 public:
  SignalExecuteActionForCoinsSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : OfferSystem(signal, ecs::SignalMatcher::SignalExecuteActionForCoins(), signals) {}
};

class SignalExecuteActionForAdSystem
    : public OfferSystem<&ecs::SignalEntity::signalExecuteActionForAd, ui::windows::ActionForAdWindow> {
 public:
  SignalExecuteActionForAdSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : OfferSystem(signal, ecs::SignalMatcher::SignalExecuteActionForAd(), signals) {}
};

}  // namespace game::items
