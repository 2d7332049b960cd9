#pragma once

#include <string>
#include <vector>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/describe/Describe.h"
#include "engine/files/Database.h"

namespace core {

// Records as rows: the first member is the key, "Id"; the others are numbers, enumerations and texts.
engine::files::Table TableOf(const engine::describe::Record& about, std::string_view name);
engine::files::Row ToRow(const engine::describe::Record& about, const void* record);
// Throws an Error when the row doesn't fit the record.
void ReadRow(const engine::describe::Record& about, void* record, const engine::files::Row& row);

template <class T>
engine::files::Table TableOf(std::string_view name) {
  return TableOf(engine::describe::About<T>(), name);
}

// One table of a database, as records. From any thread.
template <class T>
class ObjectDbDao {
 public:
  ObjectDbDao(engine::files::Database& database, std::string_view table)
      : _database(database), _table(table) {}

  // Whether it worked: no record is saved twice, and only an existing one is updated.
  bool Save(const T& entity) { return _database.Insert(_table, Row(entity)); }
  bool Update(const T& entity) { return _database.Update(_table, Row(entity)); }

  // In the order of their ids.
  std::vector<T> LoadAll() {
    std::vector<T> entities;
    for (const engine::files::Row& row : _database.All(_table)) {
      T entity{};
      try {
        ReadRow(engine::describe::About<T>(), &entity, row);
        entities.push_back(std::move(entity));
      } catch (const engine::Error&) {  // it would fail again at each start
        engine::LogError("A row of " + _table + " cannot be read and is deleted");
        Remove(row.Id);
      }
    }
    return entities;
  }

  void Remove(std::int64_t key) { _database.Delete(_table, key); }
  void RemoveAll() { _database.DeleteAll(_table); }
  std::int64_t GenerateNewId() { return _database.NewId(); }

 private:
  static engine::files::Row Row(const T& entity) { return ToRow(engine::describe::About<T>(), &entity); }

  engine::files::Database& _database;
  const std::string _table;
};

}  // namespace core
