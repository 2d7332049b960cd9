#include "ui/framework/UiPanels.h"

#include "engine/base/Errors.h"
#include "engine/scene/World.h"

namespace ui {

using engine::scene::Object;

Object& UiPanels::CreateHidden(const std::string& name, Object& parent) {
  // Scripts start when the assembly ends. By then the panel is hidden.
  const engine::scene::World::Assembly assembly(parent.Home());
  Object& panel = _templates.CreateFrom("Panels", name, &parent);
  panel.SetActive(false);
  return panel;
}

void UiPanels::Refuse(Object& panel, const std::string& view) {
  const std::string name = panel.Name();
  panel.Destroy();
  throw engine::Error("Panels/" + name + ".json: the outermost element lacks the script " + view);
}

}  // namespace ui
