#pragma once

#include "core/settings/FxType.h"

namespace game::interaction {

class FxView;

class IFxRepository {
 public:
  virtual ~IFxRepository() = default;
  virtual bool HasItem(core::settings::FxType type) const = 0;
  virtual FxView& GetItem(core::settings::FxType type) = 0;  // only of a type that it has
  virtual void Despawn(FxView& item, core::settings::FxType type) = 0;
};

}  // namespace game::interaction
