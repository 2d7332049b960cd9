#pragma once

#include <string>
#include <vector>

#include "ecs/model/EEnemyType.h"

namespace core::settings {

// A task of an enemy's behaviour tree, by the name that the tree factory knows it by.
struct BTreeTaskVo {
  std::string TaskName;
  std::vector<BTreeTaskVo> ChildTasks;
};

class IAiBTreeSettingsBase {
 public:
  virtual ~IAiBTreeSettingsBase() = default;
  virtual const BTreeTaskVo& Get(ecs::EEnemyType enemyType) const = 0;  // throws when there is no tree
};

}  // namespace core::settings
