/*
 * Goes through the interfaces of all databases and binds each one in the project's container.
 */
#include "app/Installers.h"

#include "core/settings/AllDatabases.h"
#include "core/settings/Databases.h"

namespace app {

void InstallSettings(engine::compose::Container& project, core::settings::Databases& databases,
                     const ResourceSubstitute& substitutes) {
  databases.All().VisitInterfaces([&]<class Interface>(Interface& database) {
    // Time intervals are bound as they are, without asking the substitutes.
    if constexpr (std::is_same_v<Interface, core::settings::ITimeIntervalSettings>)
      project.Instance(database);
    else
      substitutes.BindFromSubstitutions(project, database);
  });
}

}  // namespace app
