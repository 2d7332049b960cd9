#pragma once

namespace engine::scene {
class ScriptCatalog;
}

namespace game::interaction {

// Lets templates name the views of the world's objects, and the places that they mark.
void AddViewScripts(engine::scene::ScriptCatalog& scripts);

}  // namespace game::interaction
