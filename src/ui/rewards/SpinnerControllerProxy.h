/*
 * Stands in for the controller behind the same interface: calls that change the wheel go through
 * Call, while plain reads go straight to the wrapped service.
 */
#pragma once

#include "core/proxies/CallProxy.h"
#include "ui/rewards/ISpinnerController.h"

namespace ui::rewards {

// Tells reports of each turn of the wheel.
class SpinnerControllerProxy final : public ISpinnerController,
                                     private core::proxies::CallProxy<ISpinnerController> {
 public:
  using CallProxy::CallProxy;

  void SetNextFreeSpinRemainInterval(engine::TimeSpan interval) override;
  // Callers subscribe to the wrapped controller's own stream, not to a copy.
  const engine::streams::Subject<>& SpinClick() const override { return _service.SpinClick(); }
  void RunSpinAnimation(SpinType spinType) override;
  SpinnerPlace Place() const override { return _service.Place(); }
};

}  // namespace ui::rewards
