#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/Object.h"

namespace app {

// Log lines, notifications, tips, hints and markers.
void InstallNewsPanels(engine::compose::Container& game, engine::scene::Object& canvas);
void InstallNews(engine::compose::Container& game);

}  // namespace app
