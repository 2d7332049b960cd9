#pragma once

#include "core/settings/IIconsDatabase.h"
#include "engine/canvas/Sprite.h"

namespace engine::canvas::panels {
class Theme;
}

namespace ui::containers {

// Finds the icons of things.
class ItemIcons {
 public:
  ItemIcons(const core::settings::IIconsDatabase& icons, const engine::canvas::panels::Theme& theme)
      : _icons(icons), _theme(theme) {}

  // Null when there is none, and in a game that is not drawn.
  const engine::canvas::Sprite* Get(ecs::ObjectType type) const;

 private:
  const core::settings::IIconsDatabase& _icons;
  const engine::canvas::panels::Theme& _theme;
};

}  // namespace ui::containers
