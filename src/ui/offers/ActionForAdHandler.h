#pragma once

#include <functional>

#include "core/ads/IAdsService.h"
#include "ecs/model/CompleteActionSourceType.h"
#include "engine/canvas/Button.h"

namespace ui::offers {

// Shows an advert and runs the action of the offer when the player has seen it. When there is no advert
// although he is online, the action runs all the same.
class ActionForAdHandler : public core::IStateListener {
 public:
  using Action = std::function<void(ecs::CompleteActionSourceType)>;

  explicit ActionForAdHandler(core::IRewardVideoService& adsService) : _adsService(adsService) {}

  void Initialize(engine::canvas::Button& videoAdButton);
  void Configure(Action executeAction, std::function<void()> closeAction, std::string adPlace);
  void Reset();

  void OnAdFail(bool networkOrHttpError) override;
  void OnAdClose() override { _closeAction(); }
  void OnAdComplete() override { ExecuteAd(); }

 private:
  void ExecuteAd();

  core::IRewardVideoService& _adsService;
  Action _executeAction;
  std::function<void()> _closeAction;
  std::string _adPlace;
  engine::Subscription _click;
};

}  // namespace ui::offers
