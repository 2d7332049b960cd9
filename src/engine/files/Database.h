#pragma once

#include <cstdint>
#include <functional>
#include <mutex>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

#include "engine/files/DataFolder.h"

struct sqlite3;

namespace engine::files {

// A table is keyed by "Id"; these are its other fields. A later program may add some at the end: rows that
// are older than a field have an empty text there.
struct Table {
  std::string Name;
  std::vector<std::string> Fields;
};

using Value = std::variant<std::int64_t, std::string>;

struct Row {
  std::int64_t Id = 0;
  std::vector<Value> Fields;  // in the order of the table's
  bool operator==(const Row&) const = default;
};

// A few small tables in one file, for any thread. Its tables are fixed when it is opened; naming another one
// is an ArgumentError. After Close every call fails with an Error.
class Database {
 public:
  // A damaged file is set aside. Where nothing can be written, the tables live in memory.
  Database(DataFolder& folder, FileName name, std::vector<Table> tables);
  ~Database() { Close(); }
  Database(const Database&) = delete;

  // Rising, shared by all tables, and never given twice, not even by a later run.
  std::int64_t NewId();

  // Whether it worked: no row is inserted twice, and only an existing one is updated.
  bool Insert(std::string_view table, const Row& row);
  bool Update(std::string_view table, const Row& row);
  void Delete(std::string_view table, std::int64_t id);
  void DeleteAll(std::string_view table);

  // In the order of their ids.
  std::vector<Row> All(std::string_view table);

  // What `change` writes is stored together, or not at all when it throws. Much faster than one by one.
  void Together(const std::function<void()>& change);

  void Close();

 private:
  class Statement;

  void Open(const std::string& path);
  std::vector<std::string> StoredFields(const Table& table);
  bool IsSound();  // whole, and with the fields of our tables
  void Execute(const std::string& sql);
  const Table& Known(std::string_view table) const;
  bool Write(const std::string& sql, std::string_view table, const Row& row);

  const std::vector<Table> _tables;
  std::recursive_mutex _lock;
  sqlite3* _database = nullptr;
};

}  // namespace engine::files
