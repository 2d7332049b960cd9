#pragma once

namespace engine::scene {
class ScriptCatalog;
}

namespace engine::navigation {

// Lets templates name surfaces, obstacles and agents.
void AddNavigationScripts(scene::ScriptCatalog& scripts);

}  // namespace engine::navigation
