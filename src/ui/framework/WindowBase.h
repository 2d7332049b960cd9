#pragma once

#include "engine/compose/Lazy.h"
#include "engine/compose/Named.h"
#include "ui/framework/IUiController.h"
#include "ui/framework/IWindow.h"

namespace ui {

// A list of controllers that are shown together. They are made when the window first opens.
class WindowBase : public IWindow {
 public:
  void Inject(engine::compose::Container& container);

  void SetState(UiWindowState state) override;
  void Back() override;
  std::vector<IUiElement*> GetUiElements() override;
  bool Has(const IUiController& panel) const override;

 protected:
  // The first one's panel lies on top.
  virtual void AddControllers() = 0;

  // T may be an interface of the controller.
  template <class T>
  void AddController() {
    _controllers.push_back(&dynamic_cast<IUiController&>(*engine::compose::Lazy<T>(*_container)));
  }

 private:
  void ProcessState();

  engine::compose::Container* _container = nullptr;
  std::vector<IUiController*> _controllers;
};

// A window is a name, perhaps a mark, and a list:
//
//   class AlertWindow : public Window<"Alert", IPopUp> {
//     void AddControllers() override { AddController<AlertController>(); }
//   };
template <engine::compose::Id Called, class... Marks>
class Window : public WindowBase, public Marks... {
 public:
  std::string Name() const override { return std::string(std::string_view(Called)); }
};

}  // namespace ui
