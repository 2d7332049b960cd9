#pragma once

#include "core/ads/IAdsService.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/action/TakeDoubleItemsFromContainer.h"
#include "engine/canvas/Button.h"

namespace ui::containers {

// Empties a crate into the player's bag for an advert. What the crate came with is doubled.
class TakeDoubleItemsContainerHandler : public core::IStateListener {
 public:
  TakeDoubleItemsContainerHandler(engine::canvas::Button& button, ecs::ActionContext& action,
                                  core::IRewardVideoService& adsService)
      : _action(action), _click(button.Clicked().On([this, &adsService] {
          adsService.Show(core::AdRequest::Create("DoubleItemsDropContainer", this));
        })) {}

  void Configure(ecs::Uid container) { _container = container; }

  void OnAdComplete() override { _action.CreateEntity().AddTakeDoubleItemsFromContainer(_container); }
  // When there is no advert although the player is online, he gets the reward all the same.
  void OnAdFail(bool networkOrHttpError) override {
    if (!networkOrHttpError) OnAdComplete();
  }

 private:
  ecs::ActionContext& _action;
  ecs::Uid _container = ecs::Uid::Empty;
  engine::Subscription _click;
};

}  // namespace ui::containers
