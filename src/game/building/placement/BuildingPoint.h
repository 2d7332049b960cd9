#pragma once

#include <optional>

#include "core/settings/ConstructionSettingVo.h"
#include "engine/render/Eye.h"

namespace game::building {

// Where the player would build such an object, as he stands and looks: on his own storey, on the one above
// when he looks up, on the one below when he looks at his feet. At most 4 m from his eyes, so that the point
// hangs in the air when the storey is farther; none when he looks past it. Everything is seen from the middle
// of the deck. The pitch is that of his view, in [0, 360): it grows downwards.
std::optional<engine::Vector3> FindBuildingPoint(const core::settings::ConstructionSettingVo& object,
                                                 const engine::render::Ray& sight, engine::Vector3 feet,
                                                 float pitch);

}  // namespace game::building
