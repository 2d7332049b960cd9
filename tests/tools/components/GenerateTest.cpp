/*
 * Runs the generator on small tables in a temporary folder and looks at which files it writes and
 * how it words its errors. Each test starts from the same three tables, changes one piece of the
 * garden with Replaced, and generates again. Whether a file was written is read from its
 * modification time, so the tests also notice a rewrite with equal text.
 */
#include "components/Generate.h"

#include <gmock/gmock.h>
#include <unistd.h>

#include <chrono>
#include <fstream>

namespace components {
namespace {

namespace fs = std::filesystem;

constexpr const char* types =
    "int int -\n"
    "text std::string <string>\n";
constexpr const char* shared =
    "namespace Shared\n"
    "  Place { Value: int }  event added\n";
constexpr const char* garden =
    "context Garden\n"
    "namespace -\n"
    "  0 listener GardenPlaceListener\n"
    "  1 listener RipeRemovedListener\n"
    "namespace Plants\n"
    "  2 Apple { Weight: int, Name: text }\n"
    "  3 flag Ripe  event removed  # off the tree\n"
    "namespace Shared\n"
    "  4 shared Place\n";

class Generation : public testing::Test {
 protected:
  void SetUp() override {
    // A run that was broken off may have left a folder under the same process id.
    fs::remove_all(_folder);
    fs::create_directories(_folder / "tables");
    Put("Types", types);
    Put("Shared", shared);
    Put("Garden", garden);
  }
  void TearDown() override { fs::remove_all(_folder); }

  void Put(const std::string& table, const std::string& text) {
    std::ofstream(_folder / "tables" / (table + ".table")) << text;
  }
  // The files that were written, though all had been there for a long time.
  std::vector<std::string> Generate() {
    // Setting old files back by an hour makes a rewrite visible even if it follows within one tick
    // of the file clock. An untouched file keeps this time and fails the comparison below; a new
    // or rewritten one passes it.
    const auto longAgo = fs::file_time_type::clock::now() - std::chrono::hours(1);
    for (const fs::path& file : Files()) fs::last_write_time(file, longAgo);
    components::Generate(_folder / "tables", _folder / "classes");
    std::vector<std::string> written;
    for (const fs::path& file : Files())
      if (fs::last_write_time(file) > longAgo) written.push_back(fs::relative(file, _folder / "classes"));
    return written;
  }
  std::string Error() {
    try {
      components::Generate(_folder / "tables", _folder / "classes");
    } catch (const std::exception& error) {
      return error.what();
    }
    return "none";
  }

 private:
  std::vector<fs::path> Files() const {
    std::vector<fs::path> files;
    if (fs::exists(_folder / "classes"))
      for (const auto& entry : fs::recursive_directory_iterator(_folder / "classes"))
        if (entry.is_regular_file()) files.push_back(entry.path());
    return files;
  }

  // The process id keeps test processes that run at the same time apart.
  const fs::path _folder = fs::temp_directory_path() / ("components" + std::to_string(getpid()));
};

// Changes the first match only. If the part isn't there, find gives npos and replace throws
// std::out_of_range, so a misspelt part fails the test instead of leaving the table as it was.
std::string Replaced(std::string text, const std::string& part, const std::string& by) {
  return text.replace(text.find(part), part.size(), by);
}

TEST_F(Generation, WritesOnlyWhatChanges) {
  EXPECT_THAT(Generate(), testing::IsSupersetOf({"GardenEntity.h", "GardenEventSystems.cpp", "garden/Apple.h",
                                                 "garden/Place.h", "common/Place.h"}));
  EXPECT_THAT(Generate(), testing::IsEmpty());
  Put("Garden", Replaced(garden, "Weight: int", "Weight: int, Worms: int"));
  // ElementsAre allows no other file: a new member of Apple must not touch the entity or the event
  // systems.
  EXPECT_THAT(Generate(), testing::ElementsAre("garden/Apple.h"));
}

TEST_F(Generation, RemovesTheClassesOfComponentsThatAreGone) {
  Generate();
  Put("Garden", Replaced(garden, "Apple", "Pear"));
  Generate();
  // Nothing is left to do after the change to Pear, which shows that the removal settles in one
  // run.
  EXPECT_THAT(Generate(), testing::IsEmpty());
  Put("Garden", garden);
  // The garden is as it was at first. Had the old Apple.h stayed, its text would match and it
  // would not be written again; that it is in the list shows that it had been removed.
  EXPECT_THAT(Generate(), testing::Contains("garden/Apple.h"));
}

TEST_F(Generation, SaysWhereATableIsWrong) {
  const struct {
    const char* Part;
    const char* By;
    const char* Error;
  } cases[] = {
      {"2 Apple", "3 Apple", "Garden.table:6: expected Apple to have the number 2, found 3"},
      {"2 Apple", "2 apple", "Garden.table:6: expected apple to begin with a capital letter"},
      {"3 flag Ripe", "3 flag Apple", "Garden.table:7: Apple is there already"},
      {"Weight: int", "Weight: float", "Garden.table:6: Types.table has no type \"float\""},
      {"Weight: int", "Weight int", "Garden.table:6: expected \":\", found \"int\""},
      {"Weight: int", "Weight: many<int>",
       "Garden.table:6: expected list or optional before \"<\", found \"int\""},
      {"Name: text }", "Name: text", "Garden.table:6: expected \"}\", found the end of the file"},
      {"Name: text }", "Name: text } index Size", "Garden.table:6: Apple has no member \"Size\""},
      {"event removed", "event gone", "Garden.table:7: expected added or removed, found \"gone\""},
      {"event removed", "event added, removed",
       "Garden.table:7: expected a line for RipeListener, which this event needs"},
      {"  event removed", "",
       "Garden.table:4: no component declares the event that RipeRemovedListener is for"},
      {"shared Place", "shared Plaice", "Garden.table:9: Shared.table has no \"Plaice\" in namespace Shared"},
      {"context Garden", "context Yard", "Garden.table: expected \"context Garden\""},
  };
  for (const auto& [part, by, error] : cases) {
    Put("Garden", Replaced(garden, part, by));
    EXPECT_EQ(Error(), error);
  }
}

}  // namespace
}  // namespace components
