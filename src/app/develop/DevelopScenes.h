#pragma once

#include "app/SceneContext.h"
#include "ecs/model/Contexts.h"
#include "engine/scene/ScriptCatalog.h"

namespace app::develop {

// Scenes that show one piece of the game without the rest, for those who work on it. No part of the game
// opens them:
//
//   ./play --scene DevelopInventory
void AddDevelopScenes(Installers& installers, ecs::Contexts& contexts);
void AddDevelopScripts(engine::scene::ScriptCatalog& scripts);

}  // namespace app::develop
