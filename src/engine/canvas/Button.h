#pragma once

#include "engine/canvas/Control.h"

namespace engine::canvas {

class Button : public Control {
 public:
  // What pressing it does. Running it by program works whether or not a finger could press it.
  const streams::Subject<>& Clicked() const { return _clicked; }
  // Fires just before Clicked, while the screen is still as it was.
  const streams::Subject<>& Clicking() const { return _clicking; }
  void Click() override {
    _clicking.Fire();
    _clicked.Fire();
  }

 private:
  streams::Subject<> _clicking;
  streams::Subject<> _clicked;
};
MARKS(Button, {.MayMiss = true})
DESCRIBE_FIELDS(Button, Interactable, PressedColor, RefusingColor)

}  // namespace engine::canvas
