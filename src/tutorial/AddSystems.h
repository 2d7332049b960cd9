#pragma once

namespace ecs {
class SystemCatalog;
}

// Each subject adds its systems to the catalog. When they run, the SystemList says.
namespace tutorial {
void AddTutorialSystems(ecs::SystemCatalog& systems);
}  // namespace tutorial
