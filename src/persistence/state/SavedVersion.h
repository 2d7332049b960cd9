#pragma once

#include "engine/base/Version.h"
#include "engine/describe/Value.h"
#include "engine/files/DataFolder.h"

namespace persistence {

// Throws an Error for the player when a newer program saved the game: an older one would leave out what it
// does not know, and then save the rest over it. Call it before anything is written, because that holds for
// all files. Damaged saves are set aside.
void RefuseNewerSave(engine::files::DataFolder& folder, engine::files::FileName name, engine::Version own);

// Throws a JsonError when the save lacks a whole list, as when the disk has changed a letter of its name.
// Saves that tell their version have all lists, though some are empty.
void DemandLists(const engine::describe::Value& save);

}  // namespace persistence
