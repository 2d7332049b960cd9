/*
 * Connects an offer signal to its panel and, for offers with a price, to the coins button. The
 * base fills the view when the signal arrives and asks for the window to be closed when the player
 * declines. The coins controller wraps the action of the offer, so that running it also forgets
 * the offer and closes the panel.
 */
#pragma once

#include "core/signals/WindowSignals.h"
#include "ecs/model/OfferSignals.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/UiController.h"
#include "ui/offers/ActionForCoinsHandler.h"
#include "ui/offers/ActionViews.h"

namespace ui::offers {

// Shows one kind of offer. The player declines it by closing the panel.
template <class TView, class TSignal>
class AActionViewController : public UiController<TView>,
                              public engine::compose::IInitializable,
                              public engine::compose::IDisposable {
 public:
  AActionViewController(TView& view, engine::compose::SignalBus& signals)
      : UiController<TView>(view), _signals(signals) {}

  void Initialize() override {
    // Open is virtual, so a derived controller handles the signal without subscribing again.
    _heard.Add(_signals.On<TSignal>([this](const TSignal& offer) { Open(offer); }));
    _heard.Add(this->View.CloseArea->Clicked().On([this] { Close(); }));
    _heard.Add(this->View.CloseButton->Clicked().On([this] { Close(); }));
  }
  void Dispose() override { _heard.Clear(); }

 protected:
  virtual void Open(const TSignal& offer) { this->View.ShowOffer(offer.Message, offer.Coins); }
  void Close() { _signals.Fire(signals::SignalCloseWindowOf{this}); }

 private:
  engine::compose::SignalBus& _signals;
  engine::streams::Subscriptions _heard;
};

// Shows offers that can be paid with coins.
template <class TView, class TSignal>
class ACoinsOfferController : public AActionViewController<TView, TSignal> {
 public:
  ACoinsOfferController(TView& view, engine::compose::SignalBus& signals, ecs::GameContext& game,
                        ecs::ActionContext& action)
      : AActionViewController<TView, TSignal>(view, signals), _coins(game, action) {}

  void Initialize() override {
    AActionViewController<TView, TSignal>::Initialize();
    _coins.Initialize(*this->View.CoinsButton);
  }
  void Dispose() override {
    // The stored action captures this controller, so it is dropped along with the subscriptions.
    // Forget is virtual and reaches what derived classes store as well.
    Forget();
    AActionViewController<TView, TSignal>::Dispose();
  }

 protected:
  void Open(const TSignal& offer) override {
    AActionViewController<TView, TSignal>::Open(offer);
    _coins.Configure(
        [this, executeAction = offer.ExecuteAction](ecs::CompleteActionSourceType how) {
          // Forget empties the handler that stores this very lambda. That works because SpendCoins
          // runs a copy of it.
          if (executeAction) executeAction(how);
          Forget();
          this->Close();
        },
        offer.Coins);
    // Has to follow Configure, since CanPay compares the balance with the price set there.
    // SpendCoins checks again at the press.
    this->View.CoinsButton->Interactable = _coins.CanPay();
  }
  // Once the offer has been paid, so that it can't be paid again.
  virtual void Forget() { _coins.Reset(); }

 private:
  ActionForCoinsHandler _coins;
};

}  // namespace ui::offers
