/*
 * Keeps sprite names for objects and for enemies in two lists and finds them by type. Read fills
 * both lists and has to run before the lookups, which otherwise find nothing and give an empty
 * string.
 */
#pragma once

#include "core/settings/AddOwnNames.h"
#include "core/settings/IIconsDatabase.h"
#include "core/settings/MayMiss.h"
#include "engine/describe/Content.h"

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
MAY_MISS(Icons, IconObjects, EnemyIconObjects)
DESCRIBE(Icons, IconObjects, EnemyIconObjects)

class IconsDatabase : public IIconsDatabase {
 public:
  Icons Data;

  // What the file leaves out has the picture of its own name.
  void Read(engine::describe::ContentFile& content) {
    Data = content.Read<Icons>();
    // Has to come after the assignment to Data, which replaces both lists and would drop any names
    // added earlier.
    AddOwnNames(Data.IconObjects, &IconObject::ObjectType);
    AddOwnNames(Data.EnemyIconObjects, &EnemyIconObject::EnemyType);
  }

  std::string GetIconObject(ecs::ObjectType objectType) const override {
    const IconObject* icon = FindFirst(Data.IconObjects, &IconObject::ObjectType, objectType);
    // The two branches are a string and a literal, so the result is a new string. That is why this
    // returns by value and not by reference.
    return icon ? icon->Sprite : "";
  }
  std::string GetIconObject(ecs::EEnemyType enemyType) const override {
    const EnemyIconObject* icon = FindFirst(Data.EnemyIconObjects, &EnemyIconObject::EnemyType, enemyType);
    return icon ? icon->Sprite : "";
  }
};

}  // namespace core::settings
