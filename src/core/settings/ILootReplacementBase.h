#pragma once

#include "core/settings/IObjectBase.h"

namespace core::settings {

// How things look that lie about to be collected, where that differs from how they look in a hand.
class ILootReplacementBase : public virtual IObjectBase {};

}  // namespace core::settings
