#pragma once

#include <memory>
#include <unordered_map>

#include "engine/compose/TypeInfo.h"
#include "engine/describe/Content.h"

namespace engine::compose {
class Container;
}

namespace core::settings {

struct AllDatabases;

// All settings, one file for each database. Only the check of all content and the installer use this class.
// Services ask for the interface of the one database that they need.
class Databases {
 public:
  Databases();
  ~Databases();

  // Reads every file, and adds all that is wrong in any of them to the faults.
  void Read(engine::describe::Faults& faults);

  // With the header of that database.
  template <class Class>
  Class& Get() {
    return *static_cast<Class*>(_byClass.at(&engine::compose::TypeInfoOf<Class>));
  }
  template <class Class>
  const Class& Get() const {
    return *static_cast<const Class*>(_byClass.at(&engine::compose::TypeInfoOf<Class>));
  }

  // Under their interfaces, for a test that needs no more of the game.
  void BindTo(engine::compose::Container& services);
  AllDatabases& All() { return *_all; }  // for the installer, which looks for substitutes first

 private:
  // Records are handed out by reference, so the databases stay where they are as long as the game runs.
  std::unique_ptr<AllDatabases> _all;
  std::unordered_map<const engine::compose::TypeInfo*, void*> _byClass;
};

}  // namespace core::settings
