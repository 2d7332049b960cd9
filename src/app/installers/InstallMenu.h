#pragma once

#include "engine/compose/Container.h"
#include "engine/scene/Object.h"

namespace app {

// The main menu: its panels, and the wheel of rewards with its record.
void InstallSpinnerStore(engine::compose::Container& project);
void InstallMenuPanels(engine::compose::Container& menu, engine::scene::Object& canvas);
void InstallSpinner(engine::compose::Container& menu);

}  // namespace app
