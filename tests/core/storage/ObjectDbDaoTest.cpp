/*
 * Stores objects as rows of a table and loads them back, with the key deciding what Save, Update
 * and Remove touch. Rows that lack a field are completed, and unreadable ones are deleted and
 * logged.
 */
#include "core/storage/ObjectDbDao.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "engine/files/FilesTest.h"

namespace core {

struct Visit {
  std::int64_t Id = 0;
  std::string Oasis;
  int Count = 0;
  bool operator==(const Visit&) const = default;
};
DESCRIBE(Visit, Id, Oasis, Count)

namespace {

using engine::files::Row;
using testing::ElementsAre;
using testing::IsEmpty;

// Database is declared first because Visits is built from it.
struct ObjectDbDaoTest : engine::files::FilesTest {
  engine::files::Database Database{Folder, "visits", {TableOf<Visit>("Visits")}};
  ObjectDbDao<Visit> Visits{Database, "Visits"};
};

TEST_F(ObjectDbDaoTest, SavesUpdatesAndRemovesByKey) {
  // The quote and semicolons must be kept as plain text; LoadAll below returns them unchanged.
  const Visit kiln{Visits.GenerateNewId(), "Broken'; DROP TABLE Visits; --", 2};
  Visit pools{Visits.GenerateNewId(), "Reed Pools", 1};
  // Neither visit is saved yet, so new ids cannot come from the stored rows alone.
  EXPECT_EQ(pools.Id, kiln.Id + 1);
  EXPECT_TRUE(Visits.Save(kiln));
  // Save refuses a key that exists, and Update one that does not.
  EXPECT_FALSE(Visits.Save(kiln));
  EXPECT_FALSE(Visits.Update(pools));
  EXPECT_TRUE(Visits.Save(pools));
  pools.Count = 5;
  EXPECT_TRUE(Visits.Update(pools));
  EXPECT_THAT(Visits.LoadAll(), ElementsAre(kiln, pools));
  Visits.Remove(kiln.Id);
  EXPECT_THAT(Visits.LoadAll(), ElementsAre(pools));
  Visits.RemoveAll();
  EXPECT_THAT(Visits.LoadAll(), IsEmpty());
}

TEST_F(ObjectDbDaoTest, ReadsRowsThatAreOlderThanAField) {
  // This table knows no Count, so the visit gets the field's default of 0. The temporary database
  // is gone before the folder is opened again.
  engine::files::Database(Folder, "old", {{"Visits", {"Oasis"}}}).Insert("Visits", {1, {"Broken Kiln"}});
  engine::files::Database now(Folder, "old", {TableOf<Visit>("Visits")});
  EXPECT_THAT(ObjectDbDao<Visit>(now, "Visits").LoadAll(), ElementsAre(Visit{1, "Broken Kiln", 0}));
}

TEST_F(ObjectDbDaoTest, DeletesRowsThatCannotBeRead) {
  const Visit kiln{2, "Broken Kiln", 2};
  // The text "twice" is no number for Count. The row disappears from the table too, not just from
  // the result.
  Database.Insert("Visits", Row{1, {"Broken Kiln", "twice"}});
  Visits.Save(kiln);
  EXPECT_THAT(Visits.LoadAll(), ElementsAre(kiln));
  EXPECT_EQ(Database.All("Visits").size(), 1u);
  EXPECT_THAT(Logged, ElementsAre("A row of Visits cannot be read and is deleted"));
}

}  // namespace
}  // namespace core
