/*
 * Joins several triggers into one condition: each change to true makes it test them all again, and
 * the last one missing completes it.
 */
#include "quests/notes/NoteCreationTriggerResolver.h"

#include <algorithm>

#include "engine/base/Log.h"
#include "quests/notes/INoteCreationTrigger.h"

namespace quests {

// Subscribes to all triggers before starting any, because a trigger may be satisfied within its
// own Init.
void NoteCreationTriggerResolver::Init() {
  for (const INoteCreationTrigger* trigger : _triggers)
    _watches.Add(trigger->Satisfied().OnChange([this](bool isSatisfied) {
      if (isSatisfied) TrySatisfy();
    }));
  for (INoteCreationTrigger* trigger : _triggers) trigger->Init();
}

void NoteCreationTriggerResolver::TrySatisfy() {
  const bool all = std::ranges::all_of(
      _triggers, [](const INoteCreationTrigger* trigger) { return trigger->Satisfied().Value(); });
  engine::LogInfo(std::string("[NoteCreationTriggerResolver] op: ") + (all ? "True" : "False"));
  if (!all) return;
  _satisfied.Set(true);
  // Runs before Clear, while the triggers are still watching.
  if (_complete) _complete();
  Clear();
}

void NoteCreationTriggerResolver::Clear() {
  for (INoteCreationTrigger* trigger : _triggers) trigger->Clear();
  _watches.Clear();
}

}  // namespace quests
