/*
 * Passes a window's state on to its controllers, in the order of the list. Inject has to come
 * first, and stores the container before AddControllers, which takes the controllers from it.
 */
#include "ui/framework/WindowBase.h"

#include <algorithm>

namespace ui {

void WindowBase::Inject(engine::compose::Container& container) {
  _container = &container;
  AddControllers();
}

void WindowBase::SetState(UiWindowState state) {
  for (std::size_t i = 0; i < _controllers.size(); ++i)
    _controllers[i]->SetState({state.IsActive, state.InFocus, static_cast<int>(i)});
  ProcessState();
}

void WindowBase::Back() {
  for (IUiController* controller : _controllers) controller->Back();
  ProcessState();
}

void WindowBase::ProcessState() {
  // Two passes, so that ProcessStateOrder has run for all controllers before the first
  // ProcessState.
  for (IUiController* controller : _controllers) controller->ProcessStateOrder();
  for (IUiController* controller : _controllers) controller->ProcessState();
}

std::vector<IUiElement*> WindowBase::GetUiElements() {
  std::vector<IUiElement*> all;
  for (IUiController* controller : _controllers) {
    const std::vector<IUiElement*> own = controller->GetUiElements();
    all.insert(all.end(), own.begin(), own.end());
  }
  return all;
}

bool WindowBase::Has(const IUiController& panel) const {
  return std::ranges::count(_controllers, &panel) > 0;
}

}  // namespace ui
