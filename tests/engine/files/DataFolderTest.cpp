#include <cstdlib>
#include <semaphore>
#include <thread>

#include "engine/base/Errors.h"
#include "engine/files/FilesTest.h"
#include "engine/files/FolderLock.h"
#include "engine/files/WriteQueue.h"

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
  Block("plrdata");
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

TEST_F(DataFolderTest, RemembersEachFileThatCouldNotBeWritten) {
  Block("game");
  for (int i = 0; i < 3; ++i) {
    EXPECT_FALSE(Folder.Write("game", "too large for a disk that is nearly full"));
    EXPECT_TRUE(Folder.Write("plrdata", "small"));
    EXPECT_FALSE(Folder.CanSave());
    EXPECT_EQ(Folder.TakeFailure(), i == 0) << "the player hears it once";
  }
  EXPECT_EQ(Logged.size(), 1u);
  Free("game");
  EXPECT_TRUE(Folder.Write("game", "text"));
  EXPECT_TRUE(Folder.CanSave());
}

TEST_F(DataFolderTest, SetsDamagedFilesAsideAndNeverOverThoseOfBefore) {
  Folder.SetAside("missing", "for no reason");  // there is no such file, and none is made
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

TEST_F(DataFolderTest, RefusesFilesThatAreMuchTooLarge) {
  std::ofstream(Place / "plrdata") << "x";
  std::filesystem::resize_file(Place / "plrdata", DataFolder::LargestFile + 1);
  EXPECT_FALSE(Folder.Read("plrdata"));
  EXPECT_TRUE(Folder.Exists("plrdata.damaged"));
}

TEST_F(DataFolderTest, WritesInPlaceOfAFolder) {
  std::filesystem::create_directory(Place / "plrdata");
  Put("plrdata/something", "in it");
  EXPECT_TRUE(Folder.Write("plrdata", "text"));
  EXPECT_EQ(Content("plrdata"), "text");
  EXPECT_EQ(Content("plrdata.damaged/something"), "in it");
}

TEST_F(DataFolderTest, KeepsCopiesThatLaterWritesLeaveAlone) {
  for (const char* content : {"1", "2"}) {
    Folder.Write("game", content);
    Folder.Keep("game", "start");
    Folder.Keep("game", "start");
    EXPECT_EQ(Content("start"), content);
  }
  Folder.SetAside("game", "a part of it is unknown", DataFolder::Original::Stays);
  Folder.Write("game", "3");
  EXPECT_EQ(Content("start"), "2");
  EXPECT_EQ(Content("game.damaged"), "2");
  EXPECT_EQ(CountFiles(), 3);
  EXPECT_EQ(Folder.TakeDamages().size(), 1u);
  EXPECT_TRUE(Folder.TakeDamages().empty());
}

TEST_F(DataFolderTest, LeavesNoPartOfACopyThatCannotBeKept) {
  Folder.Write("game", "1");
  std::filesystem::create_directory(Place / "start");
  Folder.Keep("game", "start");
  EXPECT_EQ(CountFiles(), 2) << "the game, and what is in the way";
}

TEST_F(DataFolderTest, WritesSoonAndReadsOnlyAfterThat) {
  for (int i = 0; i <= 100; ++i) Folder.WriteSoon("plrdata", std::to_string(i));
  EXPECT_EQ(Folder.Read("plrdata"), "100");
  Folder.WriteSoon("plrdata", "101");
  Folder.SetAside("plrdata", "for no reason");
  EXPECT_EQ(Content("plrdata.damaged"), "101");
}

TEST_F(DataFolderTest, TriesAgainWhatCouldNotBeWrittenSoon) {
  {
    DataFolder folder(Place);
    Block("plrdata");
    folder.WriteSoon("plrdata", "1");
    folder.Finish();
    EXPECT_FALSE(folder.CanSave());
    Free("plrdata");
    folder.WriteSoon("missions", "1");  // the failed file is tried again with it
    folder.Finish();
    EXPECT_TRUE(folder.CanSave());
    EXPECT_EQ(Content("plrdata"), "1");

    Block("plrdata");
    folder.WriteSoon("plrdata", "2");
    folder.Finish();
    Free("plrdata");
    folder.Write("game", "1");
    folder.Finish();
    EXPECT_EQ(Content("plrdata"), "2");

    Block("plrdata");
    Block("missions");
    folder.WriteSoon("plrdata", "3");
    folder.WriteSoon("missions", "3");
    EXPECT_EQ(folder.Read("plrdata"), "3") << "not what is still in the file";
    folder.Delete("missions");
    EXPECT_FALSE(folder.Exists("missions"));
    Free("plrdata");
    Free("missions");
  }
  EXPECT_EQ(Content("plrdata"), "3") << "the end is the last chance";
  EXPECT_FALSE(std::filesystem::exists(Place / "missions")) << "it was deleted later";
}

TEST(WriteQueueTest, KeepsTheOrderAndWritesChangesOfOneFileOnce) {
  std::binary_semaphore start(0);
  std::vector<std::string> written;
  {
    WriteQueue queue([&](FileName name, std::string_view content) {
      if (written.empty()) start.acquire();
      written.push_back(name.Text() + std::string(content));
      return true;
    });
    queue.Add("a", "1");
    queue.Add("a", "2");
    queue.Add("a", "3");
    queue.Add("b", "1");
    queue.Add("a", "4");
    start.release();
    queue.WaitForAll();
    queue.Add("b", "2");
  }
  EXPECT_THAT(written, testing::ElementsAre("a1", "a3", "b1", "a4", "b2"));
}

TEST_F(DataFolderTest, BelongsToOneProgramAtATime) {
  {
    const FolderLock lock(Place / "new", "taken");
    EXPECT_THROW(FolderLock(Place / "new", "taken"), Error);
    const FolderLock another(Place, "taken");
  }
  auto ending = std::make_unique<FolderLock>(Place / "new", "taken");
  std::thread other([&] {
    std::this_thread::sleep_for(std::chrono::milliseconds(150));
    ending.reset();
  });
  EXPECT_NO_THROW(FolderLock(Place / "new", "taken")) << "who closes the game may start it again at once";
  other.join();
  const FolderLock nothing("/proc/no/such/folder", "taken");  // nothing can be written there
}

TEST_F(DataFolderTest, MovesOnlyWhatExistsAndNeverOverAnother) {
  constexpr FileName game = "gameState", old = game.With(".old");
  Folder.Move(game, old);
  Folder.Write(game, "1");
  Folder.Move(game, old);
  EXPECT_EQ(Folder.Read("gameState.old"), "1");
  Folder.Write(game, "2");
  EXPECT_FALSE(Folder.Move(game, old));
  EXPECT_FALSE(Folder.CanSave());
  EXPECT_TRUE(Folder.Delete(old));
  EXPECT_TRUE(Folder.Delete(old));
  Folder.Move(game, old);
  EXPECT_EQ(Folder.Read(old), "2");
  EXPECT_FALSE(Folder.Exists(game));
  EXPECT_TRUE(Folder.CanSave());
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
