/*
 * Declares the function that registers the systems for changing values.
 */
#pragma once

namespace ecs {
class SystemCatalog;
}

namespace game::items {

void AddChangeSystems(ecs::SystemCatalog& systems);

}  // namespace game::items
