#pragma once

#include "engine/canvas/PointerTarget.h"
#include "engine/streams/Scheduler.h"

namespace ui {

// Notices a finger that rests on an element.
class ObservablePointerStayTrigger : public engine::scene::Script {
 public:
  explicit ObservablePointerStayTrigger(engine::streams::Scheduler& scheduler) : _scheduler(scheduler) {}

  // Fires once for each press that lasts so many seconds. All listeners share the delay that was given last.
  const engine::streams::Subject<engine::canvas::PointerEvent>& OnPointerStay(float delaySec) {
    _delay = delaySec;
    return _stayed;
  }

  void OnCreated() override;
  void OnDisabled() override { _timer.End(); }  // no Up arrives while the element is off

 private:
  void Begin(engine::canvas::PointerEvent press);

  engine::streams::Scheduler& _scheduler;
  float _delay = 0;
  engine::streams::Subject<engine::canvas::PointerEvent> _stayed;
  engine::Subscription _timer;
  engine::Subscription _down;
  engine::Subscription _up;
};

//   _info = OnPointerStayAsObservable(*View.Slot, _scheduler, 0.8f).On([this](const auto&) { ShowInfo(); });
const engine::streams::Subject<engine::canvas::PointerEvent>& OnPointerStayAsObservable(
    engine::scene::Object& object, engine::streams::Scheduler& scheduler, float delaySec);

}  // namespace ui
