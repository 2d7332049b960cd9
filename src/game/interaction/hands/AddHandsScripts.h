#pragma once

namespace engine::scene {
class ScriptCatalog;
}

namespace game::interaction {

// What templates of hands, and of things in them, may name.
void AddHandsScripts(engine::scene::ScriptCatalog& scripts);

}  // namespace game::interaction
