#pragma once

namespace ui {

class IUiCollection {
 public:
  virtual ~IUiCollection() = default;
  virtual int Count() const = 0;
  virtual void Clear() = 0;  // destroys the rows
};

}  // namespace ui
