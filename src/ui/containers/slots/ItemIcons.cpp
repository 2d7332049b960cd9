/*
 * Finds a sprite in two steps: the database gives the name for a type, the theme the sprite for
 * that name.
 */
#include "ui/containers/slots/ItemIcons.h"

#include "engine/base/Log.h"
#include "engine/canvas/panels/Theme.h"

namespace ui::containers {

const engine::canvas::Sprite* ItemIcons::Get(ecs::ObjectType type) const {
  const std::string name = _icons.GetIconObject(type);
  if (name.empty()) engine::LogError("No sprite for item with type " + std::string(engine::NameOf(type)));
  return _theme.Sprites().Find(name);
}

}  // namespace ui::containers
