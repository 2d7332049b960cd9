#pragma once

#include "ui/framework/IUiController.h"
#include "ui/framework/IUiView.h"

namespace ui {

// Keeps the state that each open window has given the panel, and returns to the one before when a window
// closes.
class UiControllerBase : public IUiController {
 public:
  bool IsActive() const override { return _isActive; }
  bool InFocus() const override { return _inFocus; }
  void SetState(UiControllerState state) override { _states.push_back(state); }
  void Back() override;
  void ProcessStateOrder() override;
  void ProcessState() override;
  std::vector<IUiElement*> GetUiElements() override { return _view.GetUiElements(); }

 protected:
  explicit UiControllerBase(IUiView& view) : _view(view) {}

  virtual void OnShow() {}
  virtual void OnHide() {}
  virtual void OnHasFocus(bool /*inFocus*/) {}

 private:
  UiControllerState Wanted() const { return _states.empty() ? UiControllerState{} : _states.back(); }

  IUiView& _view;
  std::vector<UiControllerState> _states;
  bool _isActive = false;
  bool _inFocus = false;
};

// Connects a panel with the game: fills the panel in and carries out what its buttons ask for.
//
//   class AlertController : public UiController<AlertView>, public IInitializable {
//    public:
//     AlertController(AlertView& view, SignalBus& signals) : UiController(view), _signals(signals) {}
template <class TView>
class UiController : public UiControllerBase {
 public:
  explicit UiController(TView& view) : UiControllerBase(view), View(view) {}

 protected:
  TView& View;
};

}  // namespace ui
