#pragma once

namespace engine::scene {
class ScriptCatalog;
}

namespace engine::physics {

// Lets templates name the colliders and what goes with them.
void AddPhysicsScripts(scene::ScriptCatalog& scripts);

}  // namespace engine::physics
