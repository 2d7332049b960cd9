/*
 * Holds a list of items that a patch can change. Take names the item's Type as the member by which
 * ApplyPatchToList goes.
 */
#pragma once

#include "core/settings/IDefaultItemsBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

class DefaultItemsBase
    : public Patchable<DefaultItemsBase, IDefaultItemsBase, RemoteConfigParameter::DefaultItems> {
 public:
  std::vector<ecs::ItemVo> Data;

  const std::vector<ecs::ItemVo>& Items() const override { return Data; }
  void Take(const DefaultItemsBase& patch) { ApplyPatchToList(Data, patch.Data, &ecs::ItemVo::Type); }
};

}  // namespace core::settings
