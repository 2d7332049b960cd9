#pragma once

#include "engine/scene/Object.h"
#include "ui/framework/IUiElement.h"

namespace ui {

// Base of the scripts that make an element of a panel stand out.
class UiElementView : public engine::scene::Script, public IUiElement {
 public:
  int Id() const override { return Owner().Id(); }
};

}  // namespace ui
