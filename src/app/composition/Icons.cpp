/*
 * Draws a picture of the model that stands for each object type and enemy type, and keeps it as a
 * sprite of the canvas theme under the model's name.
 */
#include "app/composition/Icons.h"

#include "core/settings/IIconsDatabase.h"
#include "engine/canvas/panels/Theme.h"
#include "engine/render/Renderer.h"

namespace app {
namespace {

constexpr int Size = 128;  // pixels: a slot on a large screen

}  // namespace

void DrawIcons(engine::compose::Container& scene) {
  auto& renderer = scene.Get<engine::render::Renderer>();
  // When the window shows nothing, no icon is drawn and the theme keeps only the sprites it had.
  if (scene.Get<engine::render::Window>().Shows() == engine::render::Showing::Nothing) return;

  engine::canvas::Sprites& sprites = scene.Get<engine::canvas::panels::Theme>().Sprites();
  const auto draw = [&](const std::string& name) {
    // Types that share a model cost one drawing, since the second finds the sprite by name. A
    // sprite that was in the theme before is kept, not replaced.
    if (!name.empty() && name != "None" && !sprites.Find(name))
      sprites.Add(name, renderer.DrawIcon(renderer.Looks().GetModel(name), Size));
  };
  const auto& icons = scene.Get<core::settings::IIconsDatabase>();
  // Goes through the entries of the enum itself, so a new type is asked for here without a change
  // to this loop.
  for (const engine::EnumEntry& type : engine::AboutEnum<ecs::ObjectType>())
    draw(icons.GetIconObject(static_cast<ecs::ObjectType>(type.Value)));
  for (const engine::EnumEntry& type : engine::AboutEnum<ecs::EEnemyType>())
    draw(icons.GetIconObject(static_cast<ecs::EEnemyType>(type.Value)));
}

}  // namespace app
