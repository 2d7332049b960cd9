/*
 * Looks a prefab name up in the list of known ones, with an error text for a name that is not
 * there.
 */
#pragma once

#include "core/settings/FindFirst.h"
#include "core/settings/IPrefabsBase.h"

namespace core::settings {

class PrefabsBase : public IPrefabsBase {
 public:
  std::vector<std::string> Data;

  const std::string& Get(const std::string& name) const override {
    return GetFirst(Data, name, "[PrefabsBase] Can't find prefab with name: {0}");
  }
};

}  // namespace core::settings
