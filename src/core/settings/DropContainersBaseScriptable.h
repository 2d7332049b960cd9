/*
 * Holds a list of drop containers that a patch can change. Take goes by Name, since Type only
 * tells locked from unlocked and could not tell the containers apart.
 */
#pragma once

#include "core/settings/IDropContainersBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

class DropContainersBaseScriptable : public Patchable<DropContainersBaseScriptable, IDropContainersBase,
                                                      RemoteConfigParameter::DropContainers> {
 public:
  std::vector<DropContainerVo> Data;

  const std::vector<DropContainerVo>& DropContainers() const override { return Data; }
  void Take(const DropContainersBaseScriptable& patch) {
    ApplyPatchToList(Data, patch.Data, &DropContainerVo::Name);
  }
};

}  // namespace core::settings
