#pragma once

#include "core/settings/FindFirst.h"
#include "core/settings/IIconsDatabase.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct IconObject {
  ecs::ObjectType ObjectType{};
  std::string Sprite;
};
DESCRIBE(IconObject, ObjectType, Sprite)

struct EnemyIconObject {
  ecs::EEnemyType EnemyType{};
  std::string Sprite;
};
DESCRIBE(EnemyIconObject, EnemyType, Sprite)

struct Icons {
  std::vector<IconObject> IconObjects;
  std::vector<EnemyIconObject> EnemyIconObjects;
};
DESCRIBE(Icons, IconObjects, EnemyIconObjects)

class IconsDatabase : public IIconsDatabase {
 public:
  Icons Data;

  std::string GetIconObject(ecs::ObjectType objectType) const override {
    const IconObject* icon = FindFirst(Data.IconObjects, &IconObject::ObjectType, objectType);
    return icon ? icon->Sprite : "";
  }
  std::string GetIconObject(ecs::EEnemyType enemyType) const override {
    const EnemyIconObject* icon = FindFirst(Data.EnemyIconObjects, &EnemyIconObject::EnemyType, enemyType);
    return icon ? icon->Sprite : "";
  }
};

}  // namespace core::settings
