#pragma once

namespace ecs {
class SystemCatalog;
}

// Each subject adds its systems to the catalog. When they run, the SystemList says.
namespace persistence {
// Saving, loading, and what older saves lack.
void AddStateSystems(ecs::SystemCatalog& systems);
}  // namespace persistence
