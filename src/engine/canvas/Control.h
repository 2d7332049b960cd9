#pragma once

#include "engine/canvas/ImageView.h"
#include "engine/canvas/PointerTarget.h"
#include "engine/describe/Describe.h"

namespace engine::canvas {

// What can be pressed: a button, a toggle, a slider. It shows its state in the colour of the image beside it.
class Control : public scene::Script {
 public:
  bool Interactable = true;
  std::optional<engine::Color> PressedColor;
  std::optional<engine::Color> RefusingColor;  // while it can't be pressed

  // Clicks of a finger or the mouse while it can be pressed, whether or not they change anything.
  const streams::Subject<>& PointerClicked() const { return _pointerClicked; }

  // True when neither the control nor a group above it is switched off.
  bool IsInteractable() const;

  void OnCreated() override;
  void OnLateUpdate() override;

 protected:
  virtual void Click() = 0;

 private:
  bool _isPressed = false;
  streams::Subject<> _pointerClicked;
  Subscription _down;
  Subscription _up;
  Subscription _click;
};

}  // namespace engine::canvas
