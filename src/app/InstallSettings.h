#pragma once

#include "app/ResourceSubstitute.h"

namespace core::settings {
class Databases;
}

namespace app {

// Binds every database under its interfaces, or what a scenario has put in its place. The databases must
// outlive the container.
void InstallSettings(engine::compose::Container& project, core::settings::Databases& databases,
                     const ResourceSubstitute& substitutes);

}  // namespace app
