#pragma once

#include <string>

#include "engine/compose/TypeInfo.h"
#include "engine/describe/Content.h"

// How a file becomes a database.
//
// A database is a class with a public member Data, which is what the file holds, and with functions that
// answer the game's questions about it. Where the file is written in another form than the game needs, the
// database has a function Read(ContentFile&) that fills Data.
namespace core::settings {

// Adds all that is wrong with the file to the faults, and leaves out what cannot be read.
template <class Database>
void ReadDatabase(Database& database, engine::describe::ContentFile& content) {
  database.Data = {};
  if constexpr (requires { database.Read(content); })
    database.Read(content);
  else
    database.Data = content.Read<decltype(database.Data)>();
}
template <class Database>
void ReadDatabase(Database& database, std::string file, engine::describe::Faults& faults) {
  engine::describe::ContentFile content(std::move(file), faults);
  ReadDatabase(database, content);
}

// For a single file, such as one that a test puts in the place of the game's own. Throws an Error with all
// its faults.
template <class Database>
Database ReadDatabase(std::string file) {
  engine::describe::Faults faults;
  Database database;
  ReadDatabase(database, std::move(file), faults);
  faults.ThrowIfAny();
  return database;
}

// "Settings/Game/WeaponBase.json" for WeaponBase.
template <class Database>
std::string FileOf() {
  const std::string_view name = engine::compose::TypeInfoOf<Database>.Name;
  return "Settings/Game/" + std::string(name.substr(name.rfind(':') + 1)) + ".json";
}

}  // namespace core::settings
