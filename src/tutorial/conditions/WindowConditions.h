#pragma once

#include <typeinfo>

#include "core/signals/WindowSignals.h"
#include "tutorial/conditions/Condition.h"
#include "ui/framework/IWindow.h"

namespace tutorial {

// The window comes to the top. One that is there already does not count.
template <class TWindow>
class WindowActiveCondition : public SignalCondition<signals::SignalActiveWindow> {
 public:
  explicit WindowActiveCondition(engine::compose::SignalBus& signals)
      : SignalCondition(signals, [](const signals::SignalActiveWindow& active) {
          return active.Window && typeid(*active.Window) == typeid(TWindow);
        }) {}
};

template <class TWindow>
class WindowCloseCondition : public SignalCondition<signals::SignalCloseWindow> {
 public:
  explicit WindowCloseCondition(engine::compose::SignalBus& signals)
      : SignalCondition(signals, [](const signals::SignalCloseWindow& closed) {
          return closed.Window && typeid(*closed.Window) == typeid(TWindow);
        }) {}
};

}  // namespace tutorial
