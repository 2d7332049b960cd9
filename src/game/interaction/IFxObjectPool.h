#pragma once

#include "core/settings/FxType.h"
#include "engine/compose/MemoryPool.h"

namespace game::interaction {

class FxView;

// The free views of one effect. A view that comes back is unlinked from its entity first.
class IFxObjectPool : public engine::compose::IMemoryPool<FxView> {
 public:
  virtual core::settings::FxType Type() const = 0;
};

}  // namespace game::interaction
