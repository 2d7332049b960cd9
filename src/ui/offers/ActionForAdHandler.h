#pragma once

#include <functional>

#include "core/ads/IAdsService.h"
#include "ecs/model/CompleteActionSourceType.h"
#include "engine/canvas/Button.h"

namespace ui::offers {

// Shows the player an advert, and tells whoever made the offer when he has seen it. One that can't be had
// while he is online is not his fault: it counts as seen.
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
