/*
 * Finds the first record with the given oasis name, or null. The pointer leads into Data, so
 * resizing that vector invalidates it.
 */
#pragma once

#include <vector>

#include "core/settings/FindFirst.h"
#include "core/settings/IOasisSpawnEnemyBase.h"

namespace core::settings {

class OasisSpawnEnemyBase : public IOasisSpawnEnemyBase {
 public:
  std::vector<OasisSpawnEnemyVo> Data;

  const OasisSpawnEnemyVo* Get(const std::string& name) const override {
    return FindFirst(Data, &OasisSpawnEnemyVo::OasisName, name);
  }
};

}  // namespace core::settings
