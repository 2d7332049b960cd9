#pragma once

#include "engine/scene/Templates.h"

namespace ui {

// Makes panels and their rows. A view's own file is assets/Panels/<its class>.json, whose outermost element
// has the view among its scripts.
class UiPanels {
 public:
  UiPanels(engine::scene::Templates& templates, engine::scene::ScriptCatalog& scripts)
      : _templates(templates), _scripts(scripts) {}

  // Hidden, until somebody shows it.
  template <class TView>
  TView& Create(engine::scene::Object& parent) {
    const std::string name(engine::describe::About<TView>().Name);
    if (!_scripts.Find(name)) _scripts.Add<TView>(name);
    engine::scene::Object& panel = CreateHidden(name, parent);
    if (TView* view = panel.Get<TView>()) return *view;
    Refuse(panel);
  }

 private:
  engine::scene::Object& CreateHidden(const std::string& name, engine::scene::Object& parent);
  [[noreturn]] void Refuse(engine::scene::Object& panel);

  engine::scene::Templates& _templates;
  engine::scene::ScriptCatalog& _scripts;
};

}  // namespace ui
