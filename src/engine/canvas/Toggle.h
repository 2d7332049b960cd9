#pragma once

#include "engine/canvas/Control.h"
#include "engine/streams/Property.h"

namespace engine::canvas {

// On or off. Its children called "On" and "Off" are seen only then.
class Toggle : public Control {
 public:
  bool StartsOn = false;
  bool OneOfMany = false;  // like the pages of a book: turning one on turns its neighbours off

  streams::Property<bool> IsOn;

  void Click() override { IsOn.Set(OneOfMany || !IsOn.Value()); }
  void OnCreated() override;

 private:
  void Show(bool isOn);

  Subscription _shown;
};
MARKS(Toggle, {.MayMiss = true})
DESCRIBE_FIELDS(Toggle, Interactable, PressedColor, RefusingColor, StartsOn, OneOfMany)

}  // namespace engine::canvas
