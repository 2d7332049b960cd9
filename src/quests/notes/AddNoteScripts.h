#pragma once

namespace engine::scene {
class ScriptCatalog;
}

namespace quests {

// Registers the scripts that mark places and conditions of notes in templates.
void AddNoteScripts(engine::scene::ScriptCatalog& scripts);

}  // namespace quests
