#pragma once

#include <string_view>

#include "engine/canvas/panels/Theme.h"
#include "engine/scene/Templates.h"

namespace engine::canvas::panels {

// Panels are templates that are written in a friendlier way: assets/Panels/AlertView.json. This teaches the
// templates to read them; afterwards templates.CreateFrom("Panels", "AlertView", &canvas) makes one.
void TeachPanels(scene::Templates& templates, const Theme& theme);

// The scripts that panels consist of.
void AddCanvasScripts(scene::ScriptCatalog& scripts);

}  // namespace engine::canvas::panels
