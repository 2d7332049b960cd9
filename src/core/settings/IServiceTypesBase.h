/*
 * Tells which of two kinds of service executes actions. Their values are written out, so
 * reordering the names doesn't change them.
 */
#pragma once

#include "core/settings/IPatcher.h"
#include "engine/base/EnumNames.h"

namespace core::settings {

ENUM(EExecuteActionServiceType, ExecuteActionForAdOrCoinsService = 0, ExecuteActionForCoinsService = 1)

class IServiceTypesBase : public IPatcher {
 public:
  virtual EExecuteActionServiceType ExecuteActionServiceType() const = 0;
};

}  // namespace core::settings
