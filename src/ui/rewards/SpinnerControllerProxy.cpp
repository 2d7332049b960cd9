/*
 * Passes the two calls that act on the wheel through CallProxy, each with a constant that
 * describes the operation and its arguments.
 */
#include "ui/rewards/SpinnerControllerProxy.h"

#include "core/proxies/MarksOfCalls.h"

namespace ui::rewards {
namespace {

using core::proxies::marks::ReportEvent;
using engine::describe::Operation;

// Carries no marks, unlike the operation below.
const Operation SetNextFreeSpinRemainIntervalMethod{"SetNextFreeSpinRemainInterval", {"interval"}};
// The first mark names the event and belongs to no argument. The second takes its value from the
// argument named in Of, so that name has to match the one in the argument list.
const Operation RunSpinAnimationMethod{
    "RunSpinAnimation",
    {"spinType"},
    {{.For = ReportEvent, .Key = "run_spin"}, {.Of = "spinType", .For = ReportEvent, .Key = "spinType"}}};

}  // namespace

void SpinnerControllerProxy::SetNextFreeSpinRemainInterval(engine::TimeSpan interval) {
  Call(SetNextFreeSpinRemainIntervalMethod, &ISpinnerController::SetNextFreeSpinRemainInterval, interval);
}
void SpinnerControllerProxy::RunSpinAnimation(SpinType spinType) {
  Call(RunSpinAnimationMethod, &ISpinnerController::RunSpinAnimation, spinType);
}

}  // namespace ui::rewards
