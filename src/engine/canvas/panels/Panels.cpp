/*
 * Connects panels to the scene system: it registers the translation of panel files into templates,
 * and the scripts that those templates name. The names given to the catalog must match those that
 * Translator writes, such as "Rectangle" or "TextView".
 */
#include "engine/canvas/panels/Panels.h"

#include "engine/canvas/Button.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/KeyName.h"
#include "engine/canvas/RayCaster.h"
#include "engine/canvas/ScrollArea.h"
#include "engine/canvas/Shortcut.h"
#include "engine/canvas/Slider.h"
#include "engine/canvas/Toggle.h"
#include "engine/canvas/panels/Translator.h"
#include "engine/compose/Container.h"
#include "engine/scene/ScriptCatalog.h"

namespace engine::canvas::panels {
namespace {

// Its file gives the picture by name.
void AddImage(scene::Object& on, compose::Container& services, describe::ContentFile& file,
              const describe::Value& settings, std::string_view path) {
  auto image = std::make_unique<ImageView>();
  file.Read(describe::TypeOf<ImageView>, image.get(), settings, path);
  // An empty name is no fault: the image then has no sprite. A name that is not found is noted in
  // the file, and the image is added all the same.
  if (!image->Picture.empty()) {
    image->Sprite = services.Get<Theme>().Sprites().Find(image->Picture);
    if (!image->Sprite) file.AddFault(path, "there is no picture or symbol called " + image->Picture);
  }
  on.Add<ImageView>(std::move(image));
}

}  // namespace

void TeachPanels(scene::Templates& templates, const Theme& theme,
                 std::function<void(scene::Template&)> change) {
  // The theme is held by reference and must live as long as the templates can translate; change is
  // moved in and kept.
  templates.TranslateWith("Panels", [&theme, change = std::move(change)](describe::ContentFile& file) {
    scene::Template form = Translator(theme, file).Translate();
    // Runs after the whole tree is translated, so it sees the children too.
    if (change) change(form);
    return form;
  });
}

void AddCanvasScripts(scene::ScriptCatalog& scripts) {
  scripts.Add<Rectangle>("Rectangle");
  scripts.Add<Canvas>("Canvas");
  scripts.Add<RayCaster>("RayCaster");
  scripts.Add<Group>("Group");
  // Has a reader of its own because the sprite must be looked up in the Theme, which therefore has
  // to be among the services.
  scripts.Add("ImageView", nullptr, &AddImage);
  scripts.Add<TextView, TextLook>("TextView");
  scripts.Add<Stack>("Stack");
  scripts.Add<Grid>("Grid");
  scripts.Add<ScrollArea>("ScrollArea");
  scripts.Add<Button>("Button");
  scripts.Add<Toggle>("Toggle");
  scripts.Add<Slider>("Slider");
  scripts.Add<Shortcut>("Shortcut");
  scripts.Add<KeyName>("KeyName");
}

}  // namespace engine::canvas::panels
