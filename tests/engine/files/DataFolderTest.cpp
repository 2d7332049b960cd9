#include <cstdlib>

#include "engine/base/Errors.h"
#include "engine/files/FilesTest.h"

namespace engine::files {
namespace {

using DataFolderTest = FilesTest;

TEST_F(DataFolderTest, WritesWholeFilesAndLeavesNothingElseBehind) {
  EXPECT_FALSE(Folder.Read("plrdata"));
  EXPECT_TRUE(Folder.Write("/plrdata", "a long first text"));
  EXPECT_TRUE(Folder.Write("plrdata", "short"));
  EXPECT_EQ(Folder.Read("plrdata"), "short");
  EXPECT_EQ(Content("plrdata"), "short");
  EXPECT_EQ(CountFiles(), 1);
}

TEST_F(DataFolderTest, MakesItsFolderAgainWhenItIsGone) {
  std::filesystem::remove_all(Place);
  EXPECT_TRUE(Folder.Write("plrdata", "text"));
  EXPECT_EQ(Content("plrdata"), "text");
}

TEST_F(DataFolderTest, KeepsTheOldFileWhenTheNewOneCannotBeWritten) {
  Folder.Write("plrdata", "old");
  std::filesystem::create_directory(Place / "plrdata.part");  // in the way, also for root
  EXPECT_FALSE(Folder.Write("plrdata", "new"));
  EXPECT_FALSE(Folder.CanSave());
  EXPECT_EQ(Content("plrdata"), "old");
  ASSERT_EQ(Logged.size(), 1u);
  EXPECT_THAT(Logged[0], testing::HasSubstr("plrdata"));
}

TEST_F(DataFolderTest, SaysOnceThatNothingCanBeSavedAndGoesOn) {
  Put("file", "no folder");
  DataFolder blocked(Place / "file" / "data");
  EXPECT_FALSE(blocked.Write("plrdata", "text"));
  EXPECT_FALSE(blocked.Write("missions", "text"));
  EXPECT_FALSE(blocked.Read("plrdata"));
  EXPECT_FALSE(blocked.Exists("plrdata"));
  EXPECT_EQ(Logged.size(), 1u);
}

TEST_F(DataFolderTest, SetsDamagedFilesAsideAndNeverOverThoseOfBefore) {
  Folder.SetAside("missing", "for no reason");  // must not make one either
  Put("plrdata", "");
  EXPECT_FALSE(Folder.Read("plrdata"));
  Put("plrdata", "not what it should be");
  Folder.SetAside("plrdata", "it is damaged");
  std::filesystem::create_directory(Place / "plrdata");
  EXPECT_FALSE(Folder.Read("plrdata"));

  EXPECT_FALSE(Folder.Exists("plrdata"));
  EXPECT_EQ(Content("plrdata.damaged-2"), "not what it should be");
  EXPECT_EQ(CountFiles(), 3);
  EXPECT_EQ(Logged.size(), 4u);
}

TEST_F(DataFolderTest, MovesOnlyWhatExistsAndNeverOverAnother) {
  constexpr FileName game = "gameState", old = game.With(".old");
  Folder.Move(game, old);
  Folder.Write(game, "1");
  Folder.Move(game, old);
  EXPECT_EQ(Folder.Read("gameState.old"), "1");
  Folder.Write(game, "2");
  EXPECT_THROW(Folder.Move(game, old), Error);
  EXPECT_TRUE(Folder.Delete(old));
  EXPECT_TRUE(Folder.Delete(old));
  Folder.Move(game, old);
  EXPECT_EQ(Folder.Read(old), "2");
  EXPECT_FALSE(Folder.Exists(game));
}

TEST(DesktopDataFolder, IsWhereTheDesktopSays) {
  const std::string home = std::getenv("HOME") ? std::getenv("HOME") : "";
  ::setenv("HOME", "/home/ada", 1);
  ::setenv("XDG_DATA_HOME", "/data", 1);
  EXPECT_EQ(DesktopDataFolder("wickerwind"), "/data/wickerwind");
  ::setenv("XDG_DATA_HOME", "not/absolute", 1);
  EXPECT_EQ(DesktopDataFolder("wickerwind"), "/home/ada/.local/share/wickerwind");
  ::unsetenv("XDG_DATA_HOME");
  ::setenv("HOME", home.c_str(), 1);
}

}  // namespace
}  // namespace engine::files
