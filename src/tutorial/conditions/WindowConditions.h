#pragma once

#include <typeinfo>

#include "core/signals/WindowSignals.h"
#include "engine/canvas/Control.h"
#include "engine/streams/Scheduler.h"
#include "tutorial/conditions/Condition.h"
#include "ui/crafting/CraftStartView.h"
#include "ui/framework/IWindow.h"

// Conditions on windows and panels.
namespace tutorial {

// The window comes to the top. One that is there already doesn't count.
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

// The player clicks on a button or another control. For scenarios, as is the next one.
class UiBehaviourClickedCondition : public Condition {
 public:
  explicit UiBehaviourClickedCondition(const engine::canvas::Control& button) : _button(button) {}

 protected:
  void Watch() override {
    Hear(_button.PointerClicked().On([this] { Satisfy(); }));
  }

 private:
  const engine::canvas::Control& _button;
};

// The player has chosen a thing in the panel that crafts it.
class ActiveItemInContainerCondition : public Condition {
 public:
  ActiveItemInContainerCondition(const ui::crafting::CraftStartView& view, ecs::ObjectType expected,
                                 engine::streams::Scheduler& scheduler)
      : _view(view), _expected(expected), _scheduler(scheduler) {}

 protected:
  void Watch() override {
    Hear(_scheduler.EveryFrame([this] {
      if (_view.ItemResult->ObjectType == _expected) Satisfy();
    }));
  }

 private:
  const ui::crafting::CraftStartView& _view;
  const ecs::ObjectType _expected;
  engine::streams::Scheduler& _scheduler;
};

}  // namespace tutorial
