#pragma once

namespace engine::scene {
class ScriptCatalog;
}

namespace game::interaction {

// Lets templates name the enemies' bodies and voices.
void AddEnemyScripts(engine::scene::ScriptCatalog& scripts);

}  // namespace game::interaction
