/*
 * Registers a sprite for each object and enemy type that has an icon name, so that panels can find
 * the pictures by name in the theme. Registering renders nothing yet: an Icon looks up its model
 * at once, but has the renderer draw it only in the first call of Draw.
 */
#include "app/Installers.h"

#include <optional>

#include "core/settings/IIconsDatabase.h"
#include "engine/canvas/panels/Theme.h"
#include "engine/render/Renderer.h"

namespace app {
namespace {

// Drawn when it is first shown: a player sees few of them at the start.
class Icon : public engine::canvas::Sprite {
 public:
  // The name has been moved into the base class by the time the model is looked up, hence Name()
  // and not the parameter.
  Icon(std::string name, engine::render::Renderer& renderer)
      : Sprite(std::move(name)), _renderer(renderer), _model(renderer.Looks().GetModel(Name())) {}

  engine::render::Image Draw(int width, int height) const override {
    constexpr int Size = 128;  // pixels: a slot on a large screen
    // Rendered once at the fixed size and kept; later calls with any width and height reuse that
    // picture. The member is mutable because Draw is const.
    if (!_drawn) _drawn.emplace(Name(), _renderer.DrawIcon(_model, Size));
    return _drawn->Draw(width, height);
  }

 private:
  engine::render::Renderer& _renderer;
  const engine::render::Model& _model;
  mutable std::optional<engine::canvas::ImageSprite> _drawn;
};

}  // namespace

void DrawIcons(engine::compose::Container& scene) {
  auto& renderer = scene.Get<engine::render::Renderer>();
  // Without anything to show, no icons are added to the theme at all.
  if (scene.Get<engine::render::Window>().Shows() == engine::render::Showing::Nothing) return;

  engine::canvas::Sprites& sprites = scene.Get<engine::canvas::panels::Theme>().Sprites();
  const auto draw = [&](const std::string& name) {
    // Skips types without an icon and names that are already there. Two types with the same icon
    // name thus share one sprite, and a sprite that the theme had before stays.
    if (!name.empty() && name != "None" && !sprites.Find(name))
      sprites.Add(std::make_unique<Icon>(name, renderer));
  };
  const auto& icons = scene.Get<core::settings::IIconsDatabase>();
  for (const engine::EnumEntry& type : engine::AboutEnum<ecs::ObjectType>())
    draw(icons.GetIconObject(static_cast<ecs::ObjectType>(type.Value)));
  for (const engine::EnumEntry& type : engine::AboutEnum<ecs::EEnemyType>())
    draw(icons.GetIconObject(static_cast<ecs::EEnemyType>(type.Value)));
}

}  // namespace app
