#pragma once

#include "ecs/model/Uid.h"
#include "engine/describe/Describe.h"

// For records that name entities and are shown in files or logs. Apart from Uid.h, which nearly every source
// needs and which stays light.
template <>
struct engine::describe::TypeFor<ecs::Uid> : engine::describe::PlainType<engine::describe::Kind::Identifier> {
};
