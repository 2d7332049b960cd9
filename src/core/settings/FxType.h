/*
 * Names the kinds of effect, with values that run from 0 to 12 without a gap.
 */
#pragma once

#include "engine/base/EnumNames.h"

namespace core::settings {

ENUM(FxType, None = 0, WoodHit, StoneHit, ConcreteHit, DirtHit, MetalHit, SandHit, SoftBodyHit, GreensHit,
     AttackImpactMedium, AttackImpactBig, ProjectileMedium, FlyingBoxExplosion = 12)

}  // namespace core::settings
