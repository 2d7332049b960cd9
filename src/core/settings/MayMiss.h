#pragma once

#include "engine/describe/Describe.h"

// Goes before DESCRIBE, for members that a file may leave out because most records have what the declaration
// begins with.
//   MAY_MISS(WeaponVo, Spread, Count)
#define MAY_MISS(Record_, ...) MARKS(Record_, DESCRIBE_EACH(MAY_MISS_ONE, Record_, __VA_ARGS__))
#define MAY_MISS_ONE(Record_, Name) {.Of = #Name, .MayMiss = true},
