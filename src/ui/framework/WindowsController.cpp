#include "ui/framework/WindowsController.h"

#include <algorithm>

#include "engine/base/Errors.h"

namespace ui {
namespace {

template <class Mark>
bool Has(const IWindow* window) {
  return dynamic_cast<const Mark*>(window);
}

}  // namespace

std::vector<std::string> WindowsController::WindowNames() const {
  std::vector<std::string> names;
  for (const IWindow* window : Windows()) names.push_back(window->Name());
  return names;
}

void WindowsController::Initialize() {
  _opening = _signals.On<signals::SignalOpenWindow>([this](const auto& request) { Open(request); });
  _closing = _signals.On<signals::SignalBackWindow>([this](const auto&) { Back(); });
  _closingOne =
      _signals.On<signals::SignalCloseWindowOf>([this](const auto& request) { Close(*request.Panel); });
  _closingAll = _signals.On<signals::SignalCloseAllWindows>([this](const auto&) { Reset(); });
}

void WindowsController::Dispose() {
  _opening.End();
  _closing.End();
  _closingOne.End();
  _closingAll.End();
}

void WindowsController::Open(const signals::SignalOpenWindow& request) {
  IWindow& window = Find(request);
  for (const Change& change : ChangesBelow(window)) change.Window->SetState(change.State);
  _windows.push_back(&window);
  window.SetState(UiWindowState::IsActiveAndFocus);
  Announce(window);
}

// First restores the windows below, then fires the signals, because a listener may open the next window at
// once.
void WindowsController::Back() {
  if (_windows.empty()) return;
  IWindow& closed = *_windows.back();
  _windows.pop_back();
  closed.Back();
  for (const Change& change : ChangesBelow(closed)) change.Window->Back();

  IWindow* const top = _windows.empty() ? nullptr : _windows.back();
  _signals.Fire(signals::SignalCloseWindow{&closed, closed.Name()});
  if (!top || _windows.empty() || _windows.back() != top) return;
  if (_leaving.erase(_windows.size() - 1))
    Back();
  else
    Announce(*top);
}

void WindowsController::Close(const IUiController& panel) {
  for (std::size_t i = 0; i < _windows.size(); ++i)
    if (_windows[i]->Has(panel)) _leaving.insert(i);
  if (_leaving.erase(_windows.size() - 1)) Back();
}

void WindowsController::Reset() {
  while (!_windows.empty()) Back();
}

IWindow& WindowsController::Find(const signals::SignalOpenWindow& request) {
  if (request.Type) return _container.Get<IWindow>(*request.Type);
  for (IWindow* window : _container.List<IWindow>())
    if (window->Name() == request.Name) return *window;
  throw engine::ArgumentError("There is no window called " + request.Name);
}

// The states that the open windows get when `above` opens over them; closing it takes them back. Lowest
// window first, so that they lie on each other as before.
std::vector<WindowsController::Change> WindowsController::ChangesBelow(const IWindow& above) const {
  if (_windows.empty()) return {};
  IWindow* const top = _windows.back();
  const bool staysInSight = Has<INoneHidden>(top) || (Has<IPopUp>(&above) && !Has<IPopUp>(top));
  if (Has<IPopUp>(&above) || !Has<IPopUp>(top))
    return {{top, staysInSight ? UiWindowState::IsActiveNotFocus : UiWindowState::NotActiveNotFocus}};

  // A full window over pop-ups: all that is in sight goes, down to the full window that they lie on.
  auto lowest =
      std::find_if(_windows.rbegin(), _windows.rend(), [](auto* each) { return !Has<IPopUp>(each); });
  if (lowest == _windows.rend()) --lowest;
  std::vector<Change> changes = {{*lowest, UiWindowState::NotActiveNotFocus}};
  for (auto window = lowest.base(); window != _windows.end(); ++window)
    if (*window == top || Has<INoneHidden>(*window))
      changes.push_back({*window, UiWindowState::NotActiveNotFocus});
  return changes;
}

void WindowsController::Announce(IWindow& window) {
  _signals.Fire(signals::SignalActiveWindow{&window});
  _signals.Fire(signals::SignalFocusWindow{&window});
  _signals.Fire(signals::SignalWindowOpened{window.Name()});
}

}  // namespace ui
