#pragma once

#include "core/settings/FxType.h"
#include "engine/compose/MemoryPool.h"

namespace game::interaction {

class FxView;

// The views of one effect that wait to be played again. One that comes back leaves its entity first.
class IFxObjectPool : public engine::compose::IMemoryPool<FxView> {
 public:
  virtual core::settings::FxType Type() const = 0;
};

}  // namespace game::interaction
