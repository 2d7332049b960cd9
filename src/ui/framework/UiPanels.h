#pragma once

#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/Templates.h"

namespace ui {

// Makes panels and their rows. A view's own file is assets/Panels/<its class>.json, whose outermost element
// has the view among its scripts.
class UiPanels {
 public:
  UiPanels(engine::scene::Templates& templates, engine::scene::ScriptCatalog& scripts)
      : _templates(templates), _scripts(scripts) {}

  // The new panel is hidden. The file may be another one that has the view.
  template <class TView>
  TView& Create(engine::scene::Object& parent,
                std::string_view file = engine::describe::About<TView>().Name) {
    const std::string name(engine::describe::About<TView>().Name);
    if (!_scripts.Find(name)) _scripts.Add<TView>(name);
    engine::scene::Object& panel = CreateHidden(std::string(file), parent);
    if (TView* view = panel.Get<TView>()) return *view;
    Refuse(panel, name);
  }

 private:
  engine::scene::Object& CreateHidden(const std::string& name, engine::scene::Object& parent);
  [[noreturn]] void Refuse(engine::scene::Object& panel, const std::string& view);

  engine::scene::Templates& _templates;
  engine::scene::ScriptCatalog& _scripts;
};

}  // namespace ui
