#pragma once

namespace ecs {
class SystemCatalog;
}

namespace persistence {

// Saving, loading, and what older saves lack.
void AddStateSystems(ecs::SystemCatalog& systems);

}  // namespace persistence
