/*
 * Holds a list of structures that a patch can change. Take goes by Place and not by Type, so two
 * structures of one type at different places stay apart.
 */
#pragma once

#include "core/settings/IDefaultStructureBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

class DefaultStructureBase : public Patchable<DefaultStructureBase, IDefaultStructureBase,
                                              RemoteConfigParameter::DefaultStructures> {
 public:
  std::vector<DefaultStructureVo> Data;

  const std::vector<DefaultStructureVo>& Structures() const override { return Data; }
  void Take(const DefaultStructureBase& patch) {
    ApplyPatchToList(Data, patch.Data, &DefaultStructureVo::Place);
  }
};

}  // namespace core::settings
