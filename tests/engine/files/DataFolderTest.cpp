/*
 * Checks that saved files survive full disks, power cuts, damaged content and a program killed at
 * any moment. The functions fsync, rename and remove are replaced for the whole test program, and
 * the variables disk and stepsBefore decide at which of their calls trouble begins. A DataFolder
 * queues its writes, Finish waits for them, and making a new DataFolder completes a save that was
 * cut short. The tests therefore break a save off, open the folder again and compare the files.
 */
#include <fcntl.h>
#include <signal.h>
#include <sys/syscall.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cerrno>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <semaphore>
#include <set>
#include <thread>

#include "engine/base/Errors.h"
#include "engine/files/FilesTest.h"
#include "engine/files/FolderLock.h"
#include "engine/files/WriteQueue.h"

// What a write does to the disk, step by step. These take the places of the system's own functions.
namespace {

// A full disk makes a step fail and the program goes on; lost power ends the process at that step.
enum class Disk { Works, IsFull, LosesPower };
Disk disk = Disk::Works;
int stepsBefore = 0;  // until then it works
std::set<std::filesystem::path> flushed;

// Counts down only for the trouble that is set. With stepsBefore at 2, two steps succeed and the
// third and later ones fail. A count below 0 afterwards shows that the trouble was met.
bool Takes(Disk trouble) {
  return disk != trouble || --stepsBefore >= 0;
}

}  // namespace

extern "C" {
int fsync(int file) {
  // _exit runs no destructors and writes out no buffers, so the program stops as abruptly as it
  // would without power.
  if (!Takes(Disk::LosesPower)) ::_exit(1);
  if (!Takes(Disk::IsFull)) return errno = ENOSPC, -1;
  // The path is looked up through the open file, so the set holds the name at the time of the
  // flush, before the file is renamed.
  flushed.insert(std::filesystem::read_symlink("/proc/self/fd/" + std::to_string(file)));
  return disk == Disk::Works ? static_cast<int>(::syscall(SYS_fsync, file)) : 0;  // no power is really cut
}
int rename(const char* from, const char* to) noexcept {
  if (!Takes(Disk::LosesPower)) ::_exit(1);
  if (!Takes(Disk::IsFull)) return errno = ENOSPC, -1;
  // Calls the kernel directly, because a call of rename here would come back to this function.
  return static_cast<int>(::syscall(SYS_renameat2, AT_FDCWD, from, AT_FDCWD, to, 0));
}
// A full disk does not stop a removal, so only lost power is tried. What can't be unlinked is
// taken for an empty folder.
int remove(const char* path) noexcept {
  if (!Takes(Disk::LosesPower)) ::_exit(1);
  return ::unlink(path) == 0 ? 0 : ::rmdir(path);
}
}

namespace engine::files {
namespace {

using DataFolderTest = FilesTest;

TEST_F(DataFolderTest, WritesWholeFilesAndLeavesNothingElseBehind) {
  EXPECT_FALSE(Folder.Read("plrdata"));
  // A slash at the front makes no difference to the name. The second text is shorter, so a
  // remainder of the first would show.
  EXPECT_TRUE(Write("/plrdata", "a long first text"));
  EXPECT_TRUE(Write("plrdata", "short"));
  EXPECT_EQ(Folder.Read("plrdata"), "short");
  EXPECT_EQ(Content("plrdata"), "short");
  EXPECT_EQ(CountFiles(), 1);
  EXPECT_TRUE(flushed.contains(Place / "plrdata.new")) << "or a power cut leaves an empty file";
}

TEST_F(DataFolderTest, MakesItsFolderAgainWhenItIsGone) {
  std::filesystem::remove_all(Place);
  EXPECT_TRUE(Write("plrdata", "text"));
  EXPECT_EQ(Content("plrdata"), "text");
}

TEST_F(DataFolderTest, KeepsTheOldFileWhenTheNewOneCannotBeWritten) {
  Write("plrdata", "old");
  Block("plrdata");
  EXPECT_FALSE(Write("plrdata", "new"));
  EXPECT_FALSE(Folder.CanSave());
  EXPECT_EQ(Content("plrdata"), "old");
  ASSERT_EQ(Logged.size(), 1u);
  EXPECT_THAT(Logged[0], testing::HasSubstr("plrdata"));
}

TEST_F(DataFolderTest, SaysOnceThatNothingCanBeSavedAndGoesOn) {
  Put("file", "no folder");
  // A file stands where a folder is needed, so nothing can be made below it.
  DataFolder blocked(Place / "file" / "data");
  EXPECT_FALSE(blocked.Read("plrdata"));
  EXPECT_FALSE(blocked.Exists("plrdata"));
  blocked.WriteSoon("plrdata", "text");
  blocked.WriteSoon("missions", "text");
  blocked.Finish();
  EXPECT_FALSE(blocked.CanSave());
  // What could not be saved is still read from memory, so the game can go on with it. Two failed
  // files make one line in the log.
  EXPECT_EQ(blocked.Read("plrdata"), "text");
  EXPECT_EQ(Logged.size(), 1u);
}

TEST_F(DataFolderTest, LogsOnceEachTimeThatTheDiskIsFull) {
  // Three failures in a row add one line. A successful write ends the trouble, so the next failure
  // is logged again and the second round expects two lines.
  for (const std::size_t time : {1, 2}) {
    Block("game");
    for (int i = 0; i < 3; ++i) EXPECT_FALSE(Write("game", "too large for a disk that is nearly full"));
    EXPECT_EQ(Logged.size(), time);
    Free("game");
    EXPECT_TRUE(Write("game", "text"));
  }
}

TEST_F(DataFolderTest, SetsDamagedFilesAsideAndNeverOverThoseOfBefore) {
  Folder.SetAside("missing", "for no reason");  // there is no such file, and none is made
  // An empty file counts as damaged and takes the first name, plrdata.damaged. The next one must
  // then go to plrdata.damaged-2, and the folder to a third name, so that nothing set aside is
  // lost.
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
  // Growing the file to one byte above the limit spares the test from writing that much.
  std::filesystem::resize_file(Place / "plrdata", DataFolder::LargestFile + 1);
  EXPECT_FALSE(Folder.Read("plrdata"));
  EXPECT_TRUE(Folder.Exists("plrdata.damaged"));
}

TEST_F(DataFolderTest, WritesInPlaceOfAFolder) {
  std::filesystem::create_directory(Place / "plrdata");
  Put("plrdata/something", "in it");
  EXPECT_TRUE(Write("plrdata", "text"));
  EXPECT_EQ(Content("plrdata"), "text");
  EXPECT_EQ(Content("plrdata.damaged/something"), "in it");
}

TEST_F(DataFolderTest, FinishesTheLastSaveInPlaceOfAFolder) {
  // The list names files whose new content is complete under the ending .new. Opening the folder
  // moves them into place, even where a folder is in the way of one, and then removes the list.
  Put("pending", "plrdata\nmissions\n");
  Put("plrdata.new", "1");
  Put("missions.new", "1");
  std::filesystem::create_directory(Place / "plrdata");
  DataFolder folder(Place);
  EXPECT_EQ(Content("plrdata") + Content("missions"), "11");
  EXPECT_FALSE(std::filesystem::exists(Place / "pending"));
}

TEST_F(DataFolderTest, ADamagedListOfTheLastSaveStopsNeitherAStartNorASave) {
  std::string many;
  for (int i = 0; i < 100'000; ++i) many += std::to_string(i) + '\n';
  // The lists hold blank lines, zero bytes, names that are too long or too many, paths that lead
  // out of the folder, a name whose .new is a folder, and the list's own name.
  const std::string lists[] = {"",
                               "\n",
                               std::string(1000, '\0'),
                               std::string("plrdata\0", 8),
                               std::string("folder\0", 7),
                               std::string(250, 'x'),
                               std::string(100'000, 'x'),
                               many,
                               ".\n..\n/\n../plrdata\nnone/\n",
                               "folder",
                               "pending"};
  for (const std::string& list : lists) {
    SCOPED_TRACE(list.substr(0, 300));
    Put("plrdata", "0");
    Put("missions.new", "1");
    // This would be the new content of a file with an empty name. A blank line in the list must
    // not move it.
    Put(".new", "1");
    Put("folder", "1");
    std::filesystem::create_directory(Place / "folder.new");
    // A good name follows each damaged list. It must still be carried out, so missions becomes 1
    // while plrdata, which has no new content, stays 0.
    Put("pending", list + "\nmissions\n");
    {
      DataFolder folder(Place);
      EXPECT_TRUE(folder.CanSave());
      EXPECT_EQ(Content("plrdata") + Content("missions"), "01");
      EXPECT_FALSE(folder.Exists("pending"));
      // The write is done at the latest when the folder goes out of scope, which is why the file
      // is read after the block.
      folder.WriteSoon("plrdata", "2");
    }
    EXPECT_EQ(Content("plrdata"), "2");
    EXPECT_EQ(CountFiles(), 5) << "those four beside it";
  }

  std::filesystem::create_directory(Place / "pending");
  Put("pending/something", "in it");
  DataFolder(Place).WriteSoon("plrdata", "3");
  EXPECT_EQ(Content("plrdata"), "3");
}

TEST_F(DataFolderTest, KeepsCopiesThatLaterWritesLeaveAlone) {
  for (const char* content : {"1", "2"}) {
    Write("game", content);
    Folder.Keep("game", "start");
    // Keeping a second time replaces the copy without trouble. The copy has its own content, so
    // writing 3 to the game later leaves 2 in it.
    Folder.Keep("game", "start");
    EXPECT_EQ(Content("start"), content);
  }
  // With Stays the damaged file is copied and not moved, so the game's file remains beside its
  // copy.
  Folder.SetAside("game", "a part of it is unknown", DataFolder::Original::Stays);
  Write("game", "3");
  EXPECT_EQ(Content("start"), "2");
  EXPECT_EQ(Content("game.damaged"), "2");
  EXPECT_EQ(CountFiles(), 3);
  // Taking the damages also empties the list, so each is told once.
  EXPECT_EQ(Folder.TakeDamages().size(), 1u);
  EXPECT_TRUE(Folder.TakeDamages().empty());
}

TEST_F(DataFolderTest, LeavesNoPartOfACopyThatCannotBeKept) {
  Write("game", "1");
  std::filesystem::create_directory(Place / "start");
  Folder.Keep("game", "start");
  EXPECT_EQ(CountFiles(), 2) << "the game, and what is in the way";
}

TEST_F(DataFolderTest, WritesSoonAndReadsOnlyAfterThat) {
  for (int i = 0; i <= 100; ++i) Folder.WriteSoon("plrdata", std::to_string(i));
  EXPECT_EQ(Folder.Read("plrdata"), "100");
  Folder.WriteSoon("plrdata", "101");
  // The write of 101 may still be waiting. It has to reach the file before that is moved, or older
  // content would be set aside.
  Folder.SetAside("plrdata", "for no reason");
  EXPECT_EQ(Content("plrdata.damaged"), "101");
}

TEST_F(DataFolderTest, TriesAgainWhatCouldNotBeWritten) {
  {
    DataFolder folder(Place);
    Block("plrdata");
    folder.WriteSoon("plrdata", "1");
    folder.Finish();
    EXPECT_FALSE(folder.CanSave());
    EXPECT_EQ(folder.Read("plrdata"), "1") << "not what is still in the file";
    Free("plrdata");
    // A write of another file also tries the failed one again, so plrdata is saved without being
    // given a second time.
    folder.WriteSoon("missions", "1");
    folder.Finish();
    EXPECT_TRUE(folder.CanSave());
    EXPECT_EQ(Content("plrdata"), "1");

    Block("plrdata");
    folder.WriteSoon("plrdata", "2");
    folder.WriteSoon("missions", "2");
    // The deletion comes after a write that may still wait. That write must not bring the file
    // back when the folder tries everything once more at its end.
    folder.Delete("missions");
    EXPECT_FALSE(folder.Exists("missions"));
    Free("plrdata");
  }
  EXPECT_EQ(Content("plrdata"), "2") << "the end is the last chance";
  EXPECT_FALSE(std::filesystem::exists(Place / "missions")) << "it was deleted later";
}

constexpr FileName World = "world";

TEST_F(DataFolderTest, FilesThatBelongTogetherAreWrittenTogether) {
  const auto save = [&](std::string content) {
    // The content that world had until now is kept as world.old in the same step.
    Folder.WriteAllSoon({.Name = World, .Content = std::move(content), .Before = World.With(".old")});
    Folder.Finish();
  };
  // From here on single writes are held in memory, where Read finds them, until WriteAllSoon takes
  // them to the disk together with its own file.
  Folder.BeginGathering();
  Write("plrdata", "1");
  EXPECT_EQ(Content("plrdata"), "");
  EXPECT_EQ(Folder.Read("plrdata"), "1");
  save("1");
  EXPECT_EQ(Content("plrdata") + Content("world"), "11");

  Write("plrdata", "2");
  Block("world");
  // World can't be written, so plrdata must stay at 1 as well, although it would fit. The held 2
  // is not lost and goes out with the next save.
  save("2");
  EXPECT_EQ(Content("plrdata") + Content("world"), "11") << "a full disk that takes only small files";
  EXPECT_EQ(Folder.Read("plrdata"), "2");
  Free("world");
  save("3");
  // The failed save left nothing behind: plrdata has the held 2, world has 3, and world.old has 1,
  // the last content that reached the disk.
  EXPECT_EQ(Content("plrdata") + Content("world") + Content("world.old"), "231");

  Write("plrdata", "4");
  EXPECT_EQ(Content("plrdata"), "2");
  // Ending the gathering lets go of what is held, so the 4 is written without a save of world.
  Folder.EndGathering();
  Folder.Finish();
  EXPECT_EQ(Content("plrdata"), "4");
  EXPECT_EQ(CountFiles(), 3);
}

TEST_F(DataFolderTest, WheneverTheProgramIsKilledTheseFilesTellTheSame) {
  int saved = 0;
  for (int kill = 0; kill < 60; ++kill) {
    const pid_t program = ::fork();
    if (program == 0) {
      DataFolder folder(Place);
      folder.BeginGathering();
      // The child process writes one number after another to the three files and has no end of its
      // own; the parent kills it.
      for (int i = saved + 1;; ++i) {
        for (const FileName name : {FileName("plrdata"), FileName("missions")})
          folder.WriteSoon(name, std::to_string(i));
        folder.WriteAllSoon({.Name = World, .Content = std::to_string(i), .Before = World.With(".old")});
        folder.Finish();
      }
    }
    const std::string before = std::to_string(saved);
    // Waits until world shows a new number, so that each round makes progress and the kill falls
    // among later saves.
    for (std::string now; now.empty() || now == before; now = Content("world"))
      std::this_thread::sleep_for(std::chrono::microseconds(100));
    // The delay grows from 0 to 59 times 313 microseconds, about 18 ms, so that the kills fall on
    // different moments of a save.
    std::this_thread::sleep_for(std::chrono::microseconds(kill * 313));
    ::kill(program, SIGKILL);
    ::waitpid(program, nullptr, 0);

    DataFolder folder(Place);
    const std::string world = folder.Read(World).value_or("0");
    EXPECT_EQ(folder.Read("plrdata"), world);
    EXPECT_EQ(folder.Read("missions"), world);
    EXPECT_GT(std::stoi(world), saved);
    saved = std::stoi(world);
  }
}

// Answers whether the program came to its end.
template <class Program>
bool RunWith(Disk trouble, int steps, Program program) {
  // A process of its own keeps the trouble out of the test's variables and can be ended without
  // ending the test.
  const pid_t child = ::fork();
  if (child == 0) {
    disk = trouble;
    stepsBefore = steps;
    program();
    ::_exit(stepsBefore < 0);
  }
  int status = 0;
  ::waitpid(child, &status, 0);
  // The child exits with 0 only if it came to its end and the count did not fall below 0. A full
  // disk lets the program finish, but the count then gives 1.
  return status == 0;
}

// Also while the next start puts in order what the last one has left.
TEST_F(DataFolderTest, AtWhicheverStepTheDiskFailsAllFilesTellTheSame) {
  const auto save = [](DataFolder& folder, std::string content) {
    folder.BeginGathering();
    for (const FileName name : {FileName("plrdata"), FileName("missions")}) folder.WriteSoon(name, content);
    folder.WriteAllSoon({.Name = World, .Content = content, .Before = World.With(".old")});
    folder.Finish();
  };
  save(Folder, "1");
  for (const Disk trouble : {Disk::IsFull, Disk::LosesPower}) {
    bool isSaved = false;
    // Moves the trouble one step later each time until the save gets through untouched, so the
    // number of steps need not be known here.
    for (int step = 0; !isSaved; ++step) {
      bool isStarted = false;
      // For the same step of the save, the start that follows is cut off at its first step, its
      // second and so on, until one gets through.
      for (int startStep = 0; !isStarted; ++startStep) {
        SCOPED_TRACE(testing::Message() << int(trouble) << ": " << step << ", " << startStep);
        // Opening the folder here also puts in order what the round before has left, so each round
        // begins with three equal files.
        const auto saved = DataFolder(Place).Read(World).value();
        const std::string next = std::to_string(std::stoi(saved) + 1);
        isSaved = RunWith(trouble, step, [&] {
          DataFolder folder(Place);
          save(folder, next);
        });
        isStarted = RunWith(Disk::LosesPower, startStep, [&] { DataFolder folder(Place); });

        DataFolder folder(Place);
        const std::string world = folder.Read(World).value_or("none");
        // Old or new are both right after trouble, as long as the three files agree. Without
        // trouble it has to be the new one.
        EXPECT_THAT(world, testing::AnyOf(saved, next));
        EXPECT_EQ(folder.Read("plrdata"), world);
        EXPECT_EQ(folder.Read("missions"), world);
        EXPECT_TRUE(!isSaved || world == next);
        // Ends the test if a loop would go on without end.
        ASSERT_LT(step + startStep, 100);
      }
    }
  }
}

TEST(WriteQueueTest, WritesTheNewestOfWhatHasComeMeanwhile) {
  std::binary_semaphore isWriting(0), start(0);
  std::vector<std::string> written;
  {
    WriteQueue queue([&](const std::vector<NewFile>& files) {
      // Holds up the first write until the test has added more. Later writes find the list filled
      // and run through.
      if (written.empty()) isWriting.release(), start.acquire();
      std::string all;
      for (const NewFile& file : files) all += file.Name.Text() + file.Content;
      written.push_back(all);
      return true;
    });
    queue.Add({"a", "1"});
    isWriting.acquire();
    queue.Add({"a", "2"});
    queue.Add({"b", "1"});
    queue.Add({"a", "3"});
    start.release();
    queue.WaitForAll();
    queue.Add({"b", "2"});
  }
  // While a1 is being written, a2 is replaced by a3 and keeps its place before b1. Then b2 is
  // added without waiting, and the end of the queue still writes it.
  EXPECT_THAT(written, testing::ElementsAre("a1", "a3b1", "b2"));
}

TEST_F(DataFolderTest, BelongsToOneProgramAtATime) {
  {
    const FolderLock lock(Place / "new", "taken");
    // The lock holds even within one process, and for this folder alone, as the next line shows.
    EXPECT_THROW(FolderLock(Place / "new", "taken"), Error);
    const FolderLock another(Place, "taken");
  }
  auto ending = std::make_unique<FolderLock>(Place / "new", "taken");
  // Lets go after 150 ms, while the main thread is asking for the lock. That request has to wait a
  // while instead of failing at once.
  std::thread other([&] {
    std::this_thread::sleep_for(std::chrono::milliseconds(150));
    ending.reset();
  });
  EXPECT_NO_THROW(FolderLock(Place / "new", "taken")) << "who closes the game may start it again at once";
  other.join();
  // A folder that can't be made does not stop the program from starting.
  const FolderLock nothing("/proc/no/such/folder", "taken");  // nothing can be written there

  // What can't be opened for writing, not even by root.
  std::filesystem::create_directories(Place / "foreign/lock");
  // A folder stands where the lock's file would be. The first lock is still granted and the second
  // still refused.
  const FolderLock foreign(Place / "foreign", "taken");
  EXPECT_THROW(FolderLock(Place / "foreign", "taken"), Error);
}

TEST(DesktopDataFolder, IsWhereTheDesktopSays) {
  // Copied before HOME is changed below, since the pointer from getenv may not outlast that; it is
  // put back at the end.
  const std::string home = std::getenv("HOME") ? std::getenv("HOME") : "";
  ::setenv("HOME", "/home/ada", 1);
  ::setenv("XDG_DATA_HOME", "/data", 1);
  EXPECT_EQ(DesktopDataFolder("wickerwind"), "/data/wickerwind");
  ::setenv("XDG_DATA_HOME", "not/absolute", 1);
  // A path that is not absolute is passed over, and the folder below HOME is used.
  EXPECT_EQ(DesktopDataFolder("wickerwind"), "/home/ada/.local/share/wickerwind");
  ::unsetenv("XDG_DATA_HOME");
  ::setenv("HOME", home.c_str(), 1);
}

}  // namespace
}  // namespace engine::files
