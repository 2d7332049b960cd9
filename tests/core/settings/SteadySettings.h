#pragma once

#include "core/settings/Databases.h"

namespace core::settings {

// The game's own settings, but with the numbers of tests/settings, which tests reckon with. So whoever tunes
// the game breaks no test. Read once for all tests.
Databases& SteadySettings();

}  // namespace core::settings
