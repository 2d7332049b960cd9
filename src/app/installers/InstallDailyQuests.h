#pragma once

#include "engine/compose/Container.h"

namespace app {

// Quests from the time before the diary, with their panel and their lesson. The game has none, but a scene
// that binds an IDailyQuestsBase can.
void InstallDailyQuests(engine::compose::Container& game);

// For a scene that begins with them: chooses the map, and the quests that scenarios use.
void PrepareDailyQuests(engine::compose::Container& game);

}  // namespace app
