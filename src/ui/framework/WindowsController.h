#pragma once

#include <set>

#include "core/services/IOpenWindows.h"
#include "core/signals/WindowSignals.h"
#include "engine/compose/Container.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "ui/framework/IWindowsController.h"

namespace ui {

// The stack of open windows. A full window covers what lies below it; a pop-up covers only another pop-up.
class WindowsController : public IWindowsController,
                          public core::IOpenWindows,
                          public engine::compose::IInitializable,
                          public engine::compose::IDisposable {
 public:
  WindowsController(engine::compose::Container& container, engine::compose::SignalBus& signals)
      : _container(container), _signals(signals) {}

  std::vector<IWindow*> Windows() const override { return {_windows.rbegin(), _windows.rend()}; }
  std::vector<std::string> WindowNames() const override;
  void Reset() override;

  void Initialize() override;
  void Dispose() override;

 private:
  struct Change {
    IWindow* Window;
    UiWindowState State;
  };

  void Open(const signals::SignalOpenWindow& request);
  void Back();
  void Close(const IUiController& panel);
  IWindow& Find(const signals::SignalOpenWindow& request);
  std::vector<Change> ChangesBelow(const IWindow& above) const;
  void Announce(IWindow& window);

  engine::compose::Container& _container;
  engine::compose::SignalBus& _signals;
  std::vector<IWindow*> _windows;  // the topmost last
  std::set<std::size_t> _leaving;  // places in that list: these close when they come to lie on top
  engine::Subscription _opening;
  engine::Subscription _closing;
  engine::Subscription _closingOne;
  engine::Subscription _closingAll;
};

}  // namespace ui
