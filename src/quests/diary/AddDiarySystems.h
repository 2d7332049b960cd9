#pragma once

namespace ecs {
class SystemCatalog;
}

namespace quests {

void AddDiarySystems(ecs::SystemCatalog& systems);

}  // namespace quests
