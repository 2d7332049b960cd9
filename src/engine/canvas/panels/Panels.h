#pragma once

#include <functional>

#include "engine/canvas/panels/Theme.h"
#include "engine/scene/Templates.h"

namespace engine::canvas::panels {

// Panels are templates that are written in a friendlier way: assets/Panels/AlertView.json. This teaches the
// templates to read them; afterwards templates.CreateFrom("Panels", "AlertView", &canvas) makes one.
// A panel's template can be changed before the panel is made.
void TeachPanels(scene::Templates& templates, const Theme& theme,
                 std::function<void(scene::Template&)> change = {});

// The scripts that panels consist of.
void AddCanvasScripts(scene::ScriptCatalog& scripts);

}  // namespace engine::canvas::panels
