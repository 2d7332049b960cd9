/*
 * Keeps a list of known material names. Get looks the asked name up in it, so an unlisted name
 * throws.
 */
#pragma once

#include "core/settings/FindFirst.h"
#include "core/settings/IMaterialsBase.h"

namespace core::settings {

class MaterialsBase : public IMaterialsBase {
 public:
  std::vector<std::string> Data;

  const std::string& Get(const std::string& name) const override {
    return GetFirst(Data, name, "[MaterialsBase] Can't find material with name: {0}");
  }
};

}  // namespace core::settings
