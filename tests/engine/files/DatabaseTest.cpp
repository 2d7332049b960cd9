/*
 * Checks a table store kept in a data folder: rows found by id, fresh ids, groups of changes, and
 * what becomes of a damaged, unwritable or closed file. Open() gives a new Database on the same
 * "queue" in the fixture's Folder, so opening it again within a test meets what the earlier one
 * left. A taken or missing id is told by a false result; an unknown table, a wrong number of
 * fields or a closed database by an exception.
 */
#include "engine/files/Database.h"

#include <thread>

#include "engine/base/Errors.h"
#include "engine/files/FilesTest.h"

namespace engine::files {
namespace {

struct DatabaseTest : FilesTest {
  Database Open() {
    return Database(Folder, "queue", {{"Events", {"Json"}}, {"Counters", {"Key", "Number"}}});
  }
};

Row Counter(std::int64_t id, std::string key, std::int64_t number) {
  return {id, {std::move(key), number}};
}

TEST_F(DatabaseTest, KeepsRowsById) {
  Database database = Open();
  // Holds both kinds of quotes and a statement, so it comes back whole only if values are kept
  // apart from the SQL text.
  const std::string awkward = "it's \"x\"; DROP TABLE Counters; --";
  EXPECT_TRUE(database.Insert("Counters", Counter(1LL << 40, "jump", 1)));
  EXPECT_TRUE(database.Insert("Counters", Counter(-5, awkward, 2)));
  EXPECT_TRUE(database.Insert("Counters", Counter(7, "jump", 3)));
  EXPECT_FALSE(database.Insert("Counters", Counter(7, "other", 4)));
  EXPECT_FALSE(database.Update("Counters", Counter(8, "other", 4)));
  EXPECT_TRUE(database.Update("Counters", Counter(7, "jump", 9)));

  EXPECT_EQ(database.All("Counters"),
            (std::vector{Counter(-5, awkward, 2), Counter(7, "jump", 9), Counter(1LL << 40, "jump", 1)}));

  database.Delete("Counters", 7);
  EXPECT_EQ(database.All("Counters").size(), 2u);
  database.DeleteAll("Counters");
  EXPECT_TRUE(database.All("Counters").empty());
}

TEST_F(DatabaseTest, NeverGivesAnIdTwice) {
  std::int64_t last = 0;
  for (int run = 0; run < 3; ++run) {
    Database database = Open();
    for (int i = 0; i < 3; ++i) {
      const auto id = database.NewId();
      EXPECT_GT(id, last);
      last = id;
    }
    // Of a run's three ids the third alone gets a row, so 1, 2 and 3 rows are counted. As last
    // outlives the loop, a reopened database must still go beyond the ids given before.
    database.Insert("Events", {last, {"{}"}});
    EXPECT_EQ(database.All("Events").size(), run + 1u);
  }
}

TEST_F(DatabaseTest, StoresWhatBelongsTogetherWhollyOrNotAtAll) {
  Database database = Open();
  const auto insertThenFail = [&] {
    database.Insert("Events", {1, {"{}"}});
    throw Error("no");
  };
  EXPECT_THROW(database.Together(insertThenFail), Error);
  EXPECT_TRUE(database.All("Events").empty());
  database.Together([&] {
    database.Insert("Events", {2, {"{}"}});
    // The error is caught within the outer call, which thus ends well: row 1 goes with the inner
    // call, row 2 stays.
    EXPECT_THROW(database.Together(insertThenFail), Error);
  });
  EXPECT_EQ(database.All("Events"), (std::vector<Row>{{2, {"{}"}}}));
}

TEST_F(DatabaseTest, TakesOnlyTheTablesItWasOpenedWith) {
  Database database = Open();
  EXPECT_THROW(database.All("Events; DROP TABLE Events"), ArgumentError);
  EXPECT_THROW(database.Insert("Events", Counter(1, "too many", 2)), ArgumentError);
}

TEST_F(DatabaseTest, RefusesEverythingOnceClosed) {
  Database database = Open();
  database.Close();
  EXPECT_THROW(database.Insert("Events", {1, {"{}"}}), Error);
  EXPECT_THROW(database.All("Events"), Error);
  EXPECT_THROW(database.NewId(), Error);
}

TEST_F(DatabaseTest, StartsAnewBesideAFileThatIsDamagedOrHasOtherFields) {
  Put("queue", std::string(5000, 'x'));
  Put("queue-wal", "left over");
  EXPECT_TRUE(Open().Insert("Events", {1, {"{}"}}));
  EXPECT_EQ(Content("queue.damaged"), std::string(5000, 'x'));

  // This temporary ends with the statement, before the same file is opened with another field.
  Database(Folder, "old", {{"Events", {"Text"}}}).Insert("Events", {1, {"{}"}});
  Database changed(Folder, "old", {{"Events", {"Json"}}});
  EXPECT_TRUE(changed.All("Events").empty());
  EXPECT_TRUE(Folder.Exists("old.damaged"));
}

TEST_F(DatabaseTest, WorksInMemoryWhereNothingCanBeSaved) {
  Put("file", "no folder");
  DataFolder blocked(Place / "file");
  Database database(blocked, "queue", {{"Events", {"Json"}}});
  EXPECT_TRUE(database.Insert("Events", {1, {"{}"}}));
  EXPECT_EQ(database.All("Events").size(), 1u);
  EXPECT_EQ(Logged.size(), 1u);
}

TEST_F(DatabaseTest, ServesSeveralThreadsAtOnce) {
  Database database = Open();
  {
    std::vector<std::jthread> threads;
    for (int i = 0; i < 4; ++i)
      threads.emplace_back([&] {
        for (int j = 0; j < 50; ++j)
          database.Together([&] { database.Insert("Events", {database.NewId(), {"{}"}}); });
      });
  }
  // The block above has joined its threads. An id given twice would make an Insert fail and leave
  // fewer than 4 * 50 rows.
  EXPECT_EQ(database.All("Events").size(), 200u);
}

}  // namespace
}  // namespace engine::files
