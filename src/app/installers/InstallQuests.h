#pragma once

#include "app/ResourceSubstitute.h"
#include "engine/scene/Object.h"

namespace app {

// Missions and their quests: what the player is asked, what he has done of it, and the panels that say so.
void InstallQuests(engine::compose::Container& game, const ResourceSubstitute& substitutes);
void InstallQuestPanels(engine::compose::Container& game, engine::scene::Object& canvas);

}  // namespace app
