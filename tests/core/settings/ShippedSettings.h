#pragma once

#include "core/settings/Databases.h"

namespace core::settings {

// The game's own settings. Read once for all tests.
Databases& ShippedSettings();

}  // namespace core::settings
