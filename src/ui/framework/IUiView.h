#pragma once

#include <string_view>
#include <vector>

#include "ui/framework/IUiElement.h"

namespace engine::scene {
class Object;
}

namespace ui {

// What all panels of the canvas have in common.
class IUiView {
 public:
  virtual ~IUiView() = default;
  virtual bool IsShow() const = 0;
  virtual void Show() = 0;
  virtual void Hide() = 0;
  virtual std::vector<IUiElement*> GetUiElements() = 0;  // those that can be seen now
  virtual engine::scene::Object* GetCustomObjectByName(std::string_view objName) = 0;  // null: there is none
  virtual void SetOrder(int index) = 0;                                                // 0 lies on top
  virtual void SetParent(engine::scene::Object* parent) = 0;
  virtual void Destroy() = 0;
};

}  // namespace ui
