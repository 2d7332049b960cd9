/*
 * Applies the latest stored state to the view. SetState and Back only change the stack; the two
 * Process methods carry the result over.
 */
#include "ui/framework/UiController.h"

namespace ui {

void UiControllerBase::Back() {
  if (!_states.empty()) _states.pop_back();
}

void UiControllerBase::ProcessStateOrder() {
  if (Wanted().IsActive) _view.SetOrder(Wanted().Order);
}

void UiControllerBase::ProcessState() {
  // With no states left this is inactive and unfocused, so the panel hides. Comparing with the
  // applied state makes repeated calls harmless.
  const UiControllerState wanted = Wanted();
  if (wanted.IsActive != _isActive) {
    _isActive = wanted.IsActive;
    if (_isActive) {
      _view.Show();
      OnShow();
    } else {
      _view.Hide();
      OnHide();
    }
  }
  if (wanted.InFocus != _inFocus) {
    _inFocus = wanted.InFocus;
    OnHasFocus(_inFocus);
  }
}

}  // namespace ui
