/*
 * Reports a press once it has lasted for the delay. Down starts a timer, Up or disabling the
 * element ends it, and a timer that runs out fires the stored press to the listeners. The delay is
 * read at Down, so a changed one counts from the next press.
 */
#include "ui/framework/ObservablePointerStayTrigger.h"

namespace ui {

using engine::canvas::Gesture;
using engine::canvas::PointerEvent;
using engine::canvas::PointerTarget;

void ObservablePointerStayTrigger::OnCreated() {
  const PointerTarget& pointers = PointerTarget::Of(Owner());
  _down = pointers.On(Gesture::Down, [this](const PointerEvent& press) { Begin(press); });
  _up = pointers.On(Gesture::Up, [this](const PointerEvent&) { _timer.End(); });
}

void ObservablePointerStayTrigger::Begin(PointerEvent press) {
  // The event is copied with a plain pointer to the object under the finger. The Ref beside it
  // notices if that object is destroyed during the delay.
  _timer = _scheduler.After(_delay, [this, press, under = engine::scene::Ref(press.Under)]() mutable {
    press.Under = under.Get();  // it may be gone by now
    _stayed.Fire(press);
  });
}

const engine::streams::Subject<PointerEvent>& OnPointerStayAsObservable(engine::scene::Object& object,
                                                                        engine::streams::Scheduler& scheduler,
                                                                        float delaySec) {
  auto* trigger = object.Get<ObservablePointerStayTrigger>();
  // One trigger serves all callers for an object; the scheduler is used only when the trigger is
  // first added.
  if (!trigger) trigger = &object.Add<ObservablePointerStayTrigger>(scheduler);
  return trigger->OnPointerStay(delaySec);
}

}  // namespace ui
