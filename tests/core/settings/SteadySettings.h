#pragma once

#include "core/settings/Databases.h"

namespace core::settings {

// The game's own settings, with the numbers of tests/settings in place of those that may be tuned: a test
// that expects a certain number does not fail when the game's has changed. Read once for all tests.
Databases& SteadySettings();

}  // namespace core::settings
