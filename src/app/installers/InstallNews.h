#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/Object.h"

namespace app {

// What tells the player of things that happen, and shows him the way to others.
void InstallNewsPanels(engine::compose::Container& game, engine::scene::Object& canvas);
void InstallNews(engine::compose::Container& game);

}  // namespace app
