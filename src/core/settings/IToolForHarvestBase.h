/*
 * Relates tools to the resources that need them, and can be asked from either side. The two
 * lookups differ when they find nothing: a resource without a tool gives None, but a type that is
 * no tool throws, so ask IsTool first when unsure.
 */
#pragma once

#include <vector>

#include "core/settings/IPatcher.h"
#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct ToolHarvestVo {
  ecs::ObjectType Tool{};
  std::vector<ecs::ObjectType> Resources;  // that need it
};
DESCRIBE(ToolHarvestVo, Tool, Resources)

class IToolForHarvestBase : public IPatcher {
 public:
  virtual ecs::ObjectType GetToolTypeByResource(ecs::ObjectType resourceType) const = 0;  // or None
  virtual const ToolHarvestVo& GetToolSettings(ecs::ObjectType toolType) const = 0;  // throws for no tool
  virtual bool IsTool(ecs::ObjectType type) const = 0;
};

}  // namespace core::settings
