/*
 * Pairs effect types with the names of their effects. The whole list is handed out, so finding a
 * type in it is left to the caller.
 */
#pragma once

#include <string>
#include <vector>

#include "core/settings/FxType.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct FxPrefab {
  FxType Type{};
  std::string Prefab;  // the name of the effect
};
DESCRIBE(FxPrefab, Type, Prefab)

class IFxObjectBase {
 public:
  virtual ~IFxObjectBase() = default;
  virtual const std::vector<FxPrefab>& FxObjects() const = 0;
};

}  // namespace core::settings
