#pragma once

#include "core/settings/ConstructionSettingVo.h"
#include "ecs/model/ConstructionPlace.h"
#include "engine/base/Quaternion.h"

// Built things turn in steps about the vertical: furniture by 30 degrees, floors and stairs by 90, walls by
// 180 from the side on which their cell lies. Nobody builds pillars yet: they are an Error.
namespace game::building {

engine::Quaternion GetRotationBySection(core::settings::ESectionType section, ecs::ConstructionPlace place,
                                        int step);
// One step on, all the way round.
int RotatePlace(core::settings::ESectionType section, int step, bool toRight);
// The step that comes nearest.
int GetRotationFromQuaternion(core::settings::ESectionType section, engine::Quaternion rotation);

}  // namespace game::building
