#pragma once

#include <optional>

#include "core/settings/ConstructionSettingVo.h"
#include "engine/render/Eye.h"

namespace game::building {

// The point at which the player would build the object: on his own storey, on the one above when he looks up,
// on the one below when he looks at his feet. The point is at most 4 m from his eyes, so it hangs in the air
// when the storey is farther away. There is none when he looks past the storey. Positions are relative to the
// middle of the deck. The pitch is that of the view, in [0, 360), and grows downwards.
std::optional<engine::Vector3> FindBuildingPoint(const core::settings::ConstructionSettingVo& object,
                                                 const engine::render::Ray& sight, engine::Vector3 feet,
                                                 float pitch);

}  // namespace game::building
