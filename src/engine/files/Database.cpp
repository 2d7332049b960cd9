/*
 * Keeps rows in an SQLite file through short-lived prepared statements. Opening makes or widens
 * the tables and then checks them; a damaged file is set aside and a fresh one tried, and failing
 * that the tables live in memory. Calls look the table up among those given at the start, build
 * their SQL from its names and bind the values. One recursive lock guards the handle, so that
 * Together can hold it while its function calls the others on the same thread.
 */
#include "engine/files/Database.h"

#include <sqlite3.h>

#include <algorithm>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace engine::files {
namespace {

struct DatabaseError : Error {
  DatabaseError(int code, const std::string& text) : Error("The database failed: " + text), Code(code) {}
  int Code;
};

// SQLite appends these endings to the database's own name for its write-ahead log and that log's
// index.
constexpr FileName Journal = "-wal", JournalIndex = "-shm";

// Brackets, since SQLite reads an unknown name in quotes as a text.
std::string Quoted(std::string_view name) {
  // A name must hold no closing bracket, which would end it early.
  return "[" + std::string(name) + "]";
}

std::string ListFields(const Table& table) {
  std::string list = Quoted("Id");
  for (const std::string& field : table.Fields) list += ", " + Quoted(field);
  return list;
}

}  // namespace

// One prepared statement, finalized with this object. sqlite3_close refuses while a statement is
// open, so none may outlive the call that made it.
class Database::Statement {
 public:
  Statement(sqlite3* database, const std::string& sql) : _database(database) {
    if (!database) throw Error("The database is closed");
    Check(sqlite3_prepare_v2(database, sql.c_str(), -1, &_statement, nullptr));
  }
  Statement(const Statement&) = delete;
  ~Statement() { sqlite3_finalize(_statement); }

  Statement& Bind(const Value& value) {
    ++_bound;
    if (const auto* number = std::get_if<std::int64_t>(&value))
      Check(sqlite3_bind_int64(_statement, _bound, *number));
    else {
      const auto& text = std::get<std::string>(value);
      // SQLITE_TRANSIENT has SQLite copy the text, since a Value made just for this call is gone
      // before Step.
      Check(sqlite3_bind_text64(_statement, _bound, text.data(), text.size(), SQLITE_TRANSIENT, SQLITE_UTF8));
    }
    return *this;
  }

  // Whether there is a row to read.
  bool Step() {
    const int result = sqlite3_step(_statement);
    if (result != SQLITE_ROW && result != SQLITE_DONE) Check(result);
    return result == SQLITE_ROW;
  }

  Value Column(int index) {
    if (sqlite3_column_type(_statement, index) == SQLITE_INTEGER)
      return std::int64_t{sqlite3_column_int64(_statement, index)};
    // The text is fetched before its length, as fetching may convert it. A null, as in rows older
    // than a field, becomes an empty text.
    const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(_statement, index));
    return text ? std::string(text, sqlite3_column_bytes(_statement, index)) : std::string();
  }
  int ColumnCount() const { return sqlite3_column_count(_statement); }

 private:
  void Check(int result) {
    if (result != SQLITE_OK) throw DatabaseError(result, sqlite3_errmsg(_database));
  }

  sqlite3* _database;
  sqlite3_stmt* _statement = nullptr;
  int _bound = 0;
};

Database::Database(DataFolder& folder, FileName name, std::vector<Table> tables)
    : _tables(std::move(tables)) {
  const std::string path = folder.PathOf(name).string();
  std::string problem;
  // The second attempt starts with a new file, after the first has moved a damaged one away.
  for (int attempt = 0; attempt < 2; ++attempt) {
    bool damaged = true;
    try {
      Open(path);
      if (IsSound()) return;
      problem = "it is damaged";
    } catch (const DatabaseError& error) {
      problem = error.what();
      damaged = error.Code == SQLITE_CORRUPT || error.Code == SQLITE_NOTADB;
    }
    Close();
    if (!damaged) break;
    folder.SetAside(name, problem);
    // A new file must not take up what the old one had not yet written.
    if (folder.Exists(name.With(Journal)))
      folder.SetAside(name.With(Journal), "it belongs to a damaged file");
    folder.Delete(name.With(JournalIndex));
  }
  // When the folder cannot save, it has already said so in the log.
  if (folder.CanSave())
    LogError("Cannot use " + path + ": " + problem + ". What it takes will be lost at the end");
  Open(":memory:");
}

void Database::Open(const std::string& path) {
  if (const int result = sqlite3_open(path.c_str(), &_database); result != SQLITE_OK)
    throw DatabaseError(result, _database ? sqlite3_errmsg(_database) : "no memory");
  sqlite3_busy_timeout(_database, 1000);
  // After a power cut the last entries may be missing, but the file is sound. In return no write waits for
  // the disk.
  Execute("PRAGMA journal_mode = WAL");
  Execute("PRAGMA synchronous = NORMAL");
  Execute("CREATE TABLE IF NOT EXISTS [LastId] ([Only] INTEGER PRIMARY KEY, [Value])");
  for (const Table& table : _tables) {
    // The fields get no type, so SQLite gives back a number or a text just as it was bound.
    std::string fields = "[Id] INTEGER PRIMARY KEY";
    for (const std::string& field : table.Fields) fields += ", " + Quoted(field);
    Execute("CREATE TABLE IF NOT EXISTS " + Quoted(table.Name) + " (" + fields + ")");
    // With two fields stored and four known, this adds the fields at 2 and 3. It goes by number
    // alone; IsSound compares the names afterwards.
    for (std::size_t i = StoredFields(table).size(); i < table.Fields.size(); ++i)
      Execute("ALTER TABLE " + Quoted(table.Name) + " ADD COLUMN " + Quoted(table.Fields[i]));
  }
}

std::vector<std::string> Database::StoredFields(const Table& table) {
  std::vector<std::string> names;
  Statement fields(_database, "SELECT name FROM pragma_table_info(?) WHERE name <> 'Id'");
  fields.Bind(table.Name);
  while (fields.Step()) names.push_back(std::get<std::string>(fields.Column(0)));
  return names;
}

// Also false when a table's stored fields differ in name, number or order, because Insert gives
// its values by position.
bool Database::IsSound() {
  Statement check(_database, "PRAGMA quick_check(1)");
  if (!check.Step() || check.Column(0) != Value("ok")) return false;
  return std::ranges::all_of(_tables,
                             [this](const Table& table) { return StoredFields(table) == table.Fields; });
}

// Later statements find the null handle and throw. Closing again does nothing, as sqlite3_close
// accepts null.
void Database::Close() {
  const std::lock_guard lock(_lock);
  sqlite3_close(_database);
  _database = nullptr;
}

void Database::Execute(const std::string& sql) {
  Statement statement(_database, sql);
  while (statement.Step()) {
  }
}

const Table& Database::Known(std::string_view table) const {
  for (const Table& known : _tables)
    if (known.Name == table) return known;
  throw ArgumentError("The database has no table " + std::string(table));
}

std::int64_t Database::NewId() {
  const std::lock_guard lock(_lock);
  // The first call inserts row 0 with the value 1 and returns 1; the next one meets that row,
  // raises its value to 2 and returns 2.
  Statement next(_database,
                 "INSERT INTO [LastId] VALUES (0, 1) "
                 "ON CONFLICT ([Only]) DO UPDATE SET [Value] = [Value] + 1 RETURNING [Value]");
  next.Step();
  const auto id = std::get<std::int64_t>(next.Column(0));
  next.Step();
  return id;
}

// Parameter 1 is the id, and the fields follow from 2. A failing step, as for an id that is
// already there, gives false; a wrong number of fields or a closed database throws.
bool Database::Write(const std::string& sql, std::string_view table, const Row& row) {
  if (row.Fields.size() != Known(table).Fields.size())
    throw ArgumentError("The table " + std::string(table) + " has other fields");
  const std::lock_guard lock(_lock);
  Statement write(_database, sql);
  write.Bind(row.Id);
  for (const Value& value : row.Fields) write.Bind(value);
  try {
    write.Step();
    return sqlite3_changes(_database) == 1;
  } catch (const DatabaseError&) {
    return false;
  }
}

bool Database::Insert(std::string_view table, const Row& row) {
  const Table& known = Known(table);
  std::string places = "?";
  for (std::size_t i = 0; i < known.Fields.size(); ++i) places += ", ?";
  return Write("INSERT INTO " + Quoted(known.Name) + " VALUES (" + places + ")", table, row);
}

// For the fields A and B this sets [Id] = ?1, [A] = ?2, [B] = ?3. Starting with the id keeps the
// list valid for a table without fields.
bool Database::Update(std::string_view table, const Row& row) {
  const Table& known = Known(table);
  std::string fields = "[Id] = ?1";
  for (std::size_t i = 0; i < known.Fields.size(); ++i)
    fields += ", " + Quoted(known.Fields[i]) + " = ?" + std::to_string(i + 2);
  return Write("UPDATE " + Quoted(known.Name) + " SET " + fields + " WHERE [Id] = ?1", table, row);
}

void Database::Delete(std::string_view table, std::int64_t id) {
  const std::string sql = "DELETE FROM " + Quoted(Known(table).Name) + " WHERE [Id] = ?";
  const std::lock_guard lock(_lock);
  Statement(_database, sql).Bind(id).Step();
}

void Database::DeleteAll(std::string_view table) {
  const std::lock_guard lock(_lock);
  Execute("DELETE FROM " + Quoted(Known(table).Name));
}

std::vector<Row> Database::All(std::string_view table) {
  const Table& known = Known(table);
  const std::lock_guard lock(_lock);
  Statement read(_database, "SELECT " + ListFields(known) + " FROM " + Quoted(known.Name) + " ORDER BY [Id]");
  std::vector<Row> rows;
  while (read.Step()) {
    Row& row = rows.emplace_back(Row{std::get<std::int64_t>(read.Column(0)), {}});
    for (int i = 1; i < read.ColumnCount(); ++i) row.Fields.push_back(read.Column(i));
  }
  return rows;
}

void Database::Together(const std::function<void()>& change) {
  const std::lock_guard lock(_lock);
  // Savepoints can be nested, so a change may call Together again; the name then means the
  // innermost one.
  Execute("SAVEPOINT [Together]");
  try {
    change();
    Execute("RELEASE [Together]");
  } catch (...) {
    // Rolling back leaves the savepoint open, so it must be released too.
    Execute("ROLLBACK TO [Together]");
    Execute("RELEASE [Together]");
    throw;
  }
}

}  // namespace engine::files
