#pragma once

#include "core/settings/ILootReplacementBase.h"
#include "core/settings/ObjectBase.h"

namespace core::settings {

class LootReplacementBase : public ObjectBase, public ILootReplacementBase {};

}  // namespace core::settings
