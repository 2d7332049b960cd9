#pragma once

#include <string>

namespace ui {

// A control that others can find by name and make stand out: the tutorial does.
class IUiElement {
 public:
  virtual ~IUiElement() = default;
  virtual std::string Name() const = 0;  // no other element of the window has it
  virtual int Id() const = 0;            // of its scene object, as IUiFilter takes it
  virtual void Highlight() = 0;
  virtual void Reset() = 0;
};

}  // namespace ui
