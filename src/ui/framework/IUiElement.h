#pragma once

#include <string>

namespace ui {

// A control that a tutorial can find by its name and highlight.
class IUiElement {
 public:
  virtual ~IUiElement() = default;
  virtual std::string Name() const = 0;  // unique in its window
  virtual int Id() const = 0;            // the id of its scene object, for IUiFilter
  virtual void Highlight() = 0;
  virtual void Reset() = 0;
};

}  // namespace ui
