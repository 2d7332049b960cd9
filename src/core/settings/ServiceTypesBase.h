/*
 * Holds a single enum choice and hands it out through the interface. Without data it is the enum's
 * zero value, and a patch overwrites it whole.
 */
#pragma once

#include "core/settings/IServiceTypesBase.h"
#include "core/settings/Patch.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct ServiceTypes {
  EExecuteActionServiceType ExecuteActionServiceType{};
};
DESCRIBE(ServiceTypes, ExecuteActionServiceType)

class ServiceTypesBase
    : public Patchable<ServiceTypesBase, IServiceTypesBase, RemoteConfigParameter::ServiceTypes> {
 public:
  ServiceTypes Data;

  EExecuteActionServiceType ExecuteActionServiceType() const override {
    return Data.ExecuteActionServiceType;
  }
  void Take(const ServiceTypesBase& patch) { Data = patch.Data; }
};

}  // namespace core::settings
