/*
 * Declares the controller of the offer panel, which is also the listener for its own adverts. Both
 * ways to pay meet in one method that sends the stored offer with its source of payment. The offer
 * lives from the opening signal until the panel closes, and its presence decides whether a late
 * callback still has an effect.
 */
#pragma once

#include "core/ads/IAdsService.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/CompleteActionSourceType.h"
#include "ecs/model/FrictionlessCraftRequest.h"
#include "ecs/model/GameContext.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/crafting/FrictionlessCraftView.h"
#include "ui/framework/UiController.h"

namespace ui::crafting {

// Offers to craft something although ingredients are missing: the player pays with coins or by an advert.
class FrictionlessCraftViewController : public UiController<FrictionlessCraftView>,
                                        public core::IStateListener,
                                        public engine::compose::IInitializable,
                                        public engine::compose::IDisposable {
 public:
  FrictionlessCraftViewController(FrictionlessCraftView& view, ecs::GameContext& game,
                                  ecs::ActionContext& action, const containers::ItemIcons& icons,
                                  engine::compose::SignalBus& signals, core::IRewardVideoService& adsService)
      : UiController(view),
        _game(game),
        _action(action),
        _icons(icons),
        _signals(signals),
        _adsService(adsService) {}

  void Initialize() override;
  void Dispose() override { _heard.Clear(); }

  void OnAdComplete() override { RequestCraft(ecs::CompleteActionSourceType::Ads); }
  // The player gets the craft as well when there is no advert for him, unless he is offline.
  void OnAdFail(bool networkOrHttpError) override {
    // On a network error nothing is sent and the offer stays open, so the player can still choose
    // coins or try again.
    if (!networkOrHttpError) OnAdComplete();
  }
  // After a completed advert the offer has already been closed, so this finds the request empty
  // and only fires the close signal again.
  void OnAdClose() override { Close(); }

 private:
  // Needs a stored request. Having exactly the price is enough: 50 coins pay for a price of 50.
  bool CanPay() const;
  void Open(ecs::FrictionlessCraftRequest request);
  void ShowLackingItems();
  void RequestCraft(ecs::CompleteActionSourceType how);
  void Close();

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  const containers::ItemIcons& _icons;
  engine::compose::SignalBus& _signals;
  core::IRewardVideoService& _adsService;
  // Set by Open and emptied by Close.
  std::optional<ecs::FrictionlessCraftRequest> _request;
  engine::streams::Subscriptions _heard;
};

}  // namespace ui::crafting
