/*
 * Finds the tool for a resource and the settings for a tool, both in one list that is patched with
 * the tool as the key.
 */
#pragma once

#include <algorithm>

#include "core/settings/IToolForHarvestBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

class ToolForHarvestBase
    : public Patchable<ToolForHarvestBase, IToolForHarvestBase, RemoteConfigParameter::HarvestTools> {
 public:
  std::vector<ToolHarvestVo> Data;

  ecs::ObjectType GetToolTypeByResource(ecs::ObjectType resourceType) const override {
    // The order of Data decides when two tools list the same resource: the first one wins.
    for (const ToolHarvestVo& tool : Data)
      if (std::ranges::count(tool.Resources, resourceType)) return tool.Tool;
    return ecs::ObjectType::None;
  }
  // The answer is a reference into Data and cannot say "none", so ask IsTool first when the type
  // may be something else.
  const ToolHarvestVo& GetToolSettings(ecs::ObjectType toolType) const override {
    return GetFirst(Data, &ToolHarvestVo::Tool, toolType, "[ToolForHarvestBase] No settings for tool: {0}");
  }
  bool IsTool(ecs::ObjectType type) const override { return FindFirst(Data, &ToolHarvestVo::Tool, type); }
  void Take(const ToolForHarvestBase& patch) { ApplyPatchToList(Data, patch.Data, &ToolHarvestVo::Tool); }
};

}  // namespace core::settings
