#pragma once

namespace engine::scene {
class ScriptCatalog;
}

namespace quests {

// Lets the templates of oases say where notes lie, and when they appear.
void AddNoteScripts(engine::scene::ScriptCatalog& scripts);

}  // namespace quests
