#pragma once

#include "engine/base/Version.h"
#include "engine/describe/Value.h"

namespace persistence {

// Throws an Error for the player when a newer program wrote this save: an older one would leave out what it
// does not know, and then save the rest over it. Call it before anything else is read, because values of a
// newer save may look damaged. Throws a JsonError when the version is damaged itself.
void RefuseNewer(const engine::describe::Value& save, engine::Version own);

// Throws a JsonError when the save lacks a whole list, as when the disk has changed a letter of its name.
// Saves that tell their version have all lists, though some are empty.
void DemandLists(const engine::describe::Value& save);

}  // namespace persistence
