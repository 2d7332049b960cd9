#pragma once

#include <algorithm>
#include <cmath>

#include "content/Content.h"
#include "core/settings/IOasisBase.h"

// What several rules want to know about things.
namespace content {

using ecs::ObjectType;

std::vector<ObjectType> AllTypes();
// All that lies or stands about and waits to be taken: in oases, on the sand, at a scenario's wish.
std::vector<ObjectType> LooseTypes(const Content& all);
// At this place there is surely one of that type, because nothing else can come.
int CountCertain(const core::settings::OasisVo& oasis, ObjectType type);
bool CanBeCrafted(const Content& all, ObjectType type);
float FirstFuel(const Content& all);  // what is in the burner when the tutorial lets the player fly

}  // namespace content
