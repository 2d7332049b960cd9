#pragma once

#include <string>

#include "ecs/model/EEnemyType.h"
#include "ecs/model/ObjectType.h"

namespace core::settings {

// The names of the pictures that stand for things. Empty when there is none.
class IIconsDatabase {
 public:
  virtual ~IIconsDatabase() = default;
  virtual std::string GetIconObject(ecs::ObjectType objectType) const = 0;
  virtual std::string GetIconObject(ecs::EEnemyType enemyType) const = 0;
};

}  // namespace core::settings
