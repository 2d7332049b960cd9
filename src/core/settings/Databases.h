#pragma once

#include "core/settings/DatabaseFile.h"
#include "core/settings/MapsBase.h"
#include "core/settings/WeaponBase.h"

// All that designers set, one file for each database. Only those who look at everything include this: the
// installer and the check of the content. Everybody else asks for the interface that answers his question.
namespace core::settings {

template <class Class>
struct Holder {
  Class Database;
};

// A database, and the interfaces that the game finds it by.
template <class Class, class... Interfaces>
struct Entry : Holder<Class> {
  void Read(engine::describe::Faults& faults) { ReadDatabase(this->Database, FileOf<Class>(), faults); }
  template <class Visitor>
  void VisitInterfaces(Visitor& visit) {
    (visit(static_cast<Interfaces&>(this->Database)), ...);
  }
};

// Records are handed out by reference, so this stays where it is as long as the game runs.
template <class... Entries>
class DatabaseList : Entries... {
 public:
  // Reads every file, and adds all that is wrong in any of them to the faults.
  void Read(engine::describe::Faults& faults) { (Entries::Read(faults), ...); }

  template <class Class>
  Class& Get() {
    return static_cast<Holder<Class>&>(*this).Database;
  }
  template <class Class>
  const Class& Get() const {
    return static_cast<const Holder<Class>&>(*this).Database;
  }

  // Calls visit(database) once for each interface, with the database seen as that.
  template <class Visitor>
  void VisitInterfaces(Visitor visit) {
    (Entries::VisitInterfaces(visit), ...);
  }
};

// clang-format off
struct Databases : DatabaseList<
    Entry<MapsBase, IMapsBase>,
    Entry<WeaponBase, IWeaponBase>
> {};
// clang-format on

}  // namespace core::settings
