#pragma once

#include "core/settings/ConstructionSettingVo.h"
#include "ecs/model/ConstructionPlace.h"
#include "engine/base/Quaternion.h"

// Built things turn in steps about the vertical: furniture by 30 degrees, floors and stairs by 90, walls by
// 180 from the side on which their cell lies. Pillars do not exist yet and throw an Error.
namespace game::building {

engine::Quaternion GetRotationBySection(core::settings::ESectionType section, ecs::ConstructionPlace place,
                                        int step);
// The next or previous step. After the last comes the first.
int RotatePlace(core::settings::ESectionType section, int step, bool toRight);
// The step that is nearest to the rotation.
int GetRotationFromQuaternion(core::settings::ESectionType section, engine::Quaternion rotation);

}  // namespace game::building
