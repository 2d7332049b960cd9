#pragma once

#include "app/ResourceSubstitute.h"
#include "engine/scene/Object.h"

namespace app {

// The player's diary, and the panels in which he reads it.
void InstallDiary(engine::compose::Container& game, const ResourceSubstitute& substitutes);
void InstallDiaryPanels(engine::compose::Container& game, engine::scene::Object& canvas);

}  // namespace app
