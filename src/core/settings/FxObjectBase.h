/*
 * Keeps the list of effect prefabs and lends it out by reference, without a copy.
 */
#pragma once

#include "core/settings/IFxObjectBase.h"

namespace core::settings {

class FxObjectBase : public IFxObjectBase {
 public:
  std::vector<FxPrefab> Data;

  const std::vector<FxPrefab>& FxObjects() const override { return Data; }
};

}  // namespace core::settings
