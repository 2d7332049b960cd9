/*
 * Lets other code start the wheel, hear its buttons and set the time left until the next free
 * turn, without depending on the class that runs it.
 */
#pragma once

#include "core/proxies/MarksOfCalls.h"
#include "engine/streams/Subject.h"
#include "ui/rewards/SpinnerVo.h"

namespace ui::rewards {

class ISpinnerController {
 public:
  virtual ~ISpinnerController() = default;
  virtual void SetNextFreeSpinRemainInterval(engine::TimeSpan interval) = 0;
  virtual const engine::streams::Subject<>& SpinClick() const = 0;  // of any button that asks for a turn
  CALL_MARKS({.For = ReportEvent, .Key = "run_spin"})
  virtual void RunSpinAnimation(SpinType spinType) = 0;
  virtual SpinnerPlace Place() const = 0;
};

}  // namespace ui::rewards
