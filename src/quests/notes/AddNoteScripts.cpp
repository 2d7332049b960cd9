/*
 * Registers two note scripts with the catalog, NoteModel together with its settings type.
 */
#include "quests/notes/AddNoteScripts.h"

#include "engine/scene/ScriptCatalog.h"
#include "quests/notes/NoteModel.h"
#include "quests/notes/PlayerLevelGainedNct.h"

namespace quests {

void AddNoteScripts(engine::scene::ScriptCatalog& scripts) {
  // The names are plain strings, so renaming a class does not change them.
  scripts.Add<NoteModel, NoteModelSettings>("NoteModel");
  scripts.Add<PlayerLevelGainedNct>("PlayerLevelGainedNct");
}

}  // namespace quests
