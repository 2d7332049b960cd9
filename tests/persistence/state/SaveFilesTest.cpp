#include "core/storage/LocalTest.h"
#include "persistence/state/PersistenceService.h"
#include "persistence/state/SaveFiles.h"
#include "persistence/state/ThreadedLocalStorageDao.h"

namespace persistence {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;

struct Kite {
  std::string Color;
  int Tails = 0;
};
DESCRIBE(Kite, Color, Tails)

// Keeps the work, which the test then does in an order of its own.
struct LateExecutor : core::ISeparateThreadExecutor<> {
  void Execute(Work work, Then, Failed) override { Waiting.push_back(std::move(work)); }
  std::vector<Work> Waiting;
};

struct SaveFilesTest : core::LocalTest {
  LateExecutor Executor;
  engine::device::Facts Facts{.ProgramVersion = "1.2.0"};
  core::AppVersionService Program{Prefs, Facts};
  ThreadedLocalStorageDao<Kite> Store{Executor, Program, Folder, "kite"};

  void Save(std::string color) {
    Kite kite{std::move(color)};
    Store.Save(kite);
  }
  void Write(std::initializer_list<int> order) {
    for (const int i : order) Executor.Waiting[i]();
    Executor.Waiting.clear();
  }
  static std::string Text(std::string_view color) { return R"({"Color":")" + std::string(color) + "\"}"; }
  // As the next start finds it.
  std::string Found() {
    const auto kite = ThreadedLocalStorageDao<Kite>(Executor, Program, Folder, "kite").Load();
    return kite ? kite->Color : "none";
  }
};

TEST_F(SaveFilesTest, TheSaveBeforeTheNewestIsKept) {
  EXPECT_EQ(Found(), "none");
  for (const char* color : {"red", "green", "blue"}) {
    Save(color);
    Write({0});
    EXPECT_EQ(Found(), color);
  }
  EXPECT_EQ(Content("kite"), Text("blue"));
  EXPECT_EQ(Content("kite.old"), Text("green"));
  EXPECT_EQ(CountFiles(), 2);
  EXPECT_THAT(Logged, testing::IsEmpty());
}

TEST_F(SaveFilesTest, AnOlderSaveNeverTakesThePlaceOfANewerOne) {
  for (const char* color : {"red", "green", "blue"}) Save(color);
  Write({1, 2, 0});
  EXPECT_EQ(Found(), "blue");
  EXPECT_EQ(Content("kite.old"), Text("green"));
}

TEST_F(SaveFilesTest, WhereverTheProgramIsKilledTheNextStartFindsASave) {
  struct Moment {
    const char *Kite, *Old, *New;  // what the files hold; null when there is none
    const char* Found;
  };
  const Moment moments[] = {
      {"green", "red", nullptr, "green"},   // before a save
      {"green", "red", "blue", "green"},    // it is written,
      {"green", nullptr, "blue", "green"},  // the oldest is gone,
      {nullptr, "green", "blue", "green"},  // the other has moved on,
      {"blue", "green", nullptr, "blue"},   // and the new one has its place
  };
  for (const Moment& moment : moments) {
    for (const auto& [name, color] :
         {std::pair{"kite", moment.Kite}, {"kite.old", moment.Old}, {"kite.new", moment.New}})
      color ? Put(name, Text(color)) : void(std::filesystem::remove(Place / name));
    EXPECT_EQ(Found(), moment.Found);

    Save("white");
    Write({0});
    EXPECT_EQ(Found(), "white");
    EXPECT_EQ(Content("kite.old"), Text(moment.Found)) << "the last whole save must stay until there are two";
  }
}

TEST_F(SaveFilesTest, DamagedFilesAreKeptAndTheOneBeforeCounts) {
  Put("kite", "{\"Color\":\"gr");
  Put("kite.old", Text("red"));
  EXPECT_EQ(Found(), "red");
  EXPECT_EQ(Content("kite.damaged"), "{\"Color\":\"gr");
  EXPECT_THAT(Logged, ElementsAre(HasSubstr("It is kept as kite.damaged")));

  Put("kite.old", "[]");
  EXPECT_EQ(Found(), "none");
  EXPECT_EQ(Content("kite.old.damaged"), "[]");
}

TEST_F(SaveFilesTest, ARecordThatIsSetAsideIsFollowedByTheOneBefore) {
  Put("kite", Text("invisible"));
  Put("kite.old", Text("red"));
  EXPECT_EQ(Store.Load()->Color, "invisible");
  Store.SetAside("it can't be seen");
  EXPECT_EQ(Store.Load()->Color, "red");
  Store.SetAside("it is red");
  EXPECT_EQ(Store.Load(), nullptr);
}

TEST_F(SaveFilesTest, ASaveUnderWayDoesNotBringARemovedGameBack) {
  Save("red");
  Write({0});
  Save("green");
  Store.Remove();
  Write({0});
  EXPECT_EQ(Found(), "none");
  Save("blue");
  Write({0});
  EXPECT_EQ(Found(), "blue");
}

TEST_F(SaveFilesTest, AFullDiskLeavesTheOldSavesAlone) {
  Save("red");
  Write({0});
  Block("kite.new");
  Save("green");
  Write({0});
  EXPECT_EQ(Found(), "red");
  Free("kite.new");
  Save("blue");
  Write({0});
  EXPECT_EQ(Found(), "blue");
}

TEST_F(SaveFilesTest, SavesAreWrittenByThreadsOfTheirOwn) {
  engine::threads::Background background;
  core::DefaultSeparateThreadExecutor<> executor(background);
  {
    ThreadedLocalStorageDao<Kite> store(executor, Program, Folder, "kite");
    for (int i = 0; i <= 50; ++i) {
      Kite kite{"red", i};
      store.Save(kite);
      if (i % 10 == 0) background.Poll();
    }
  }  // the scene may end meanwhile
  ASSERT_TRUE(background.Finish(20));
  EXPECT_EQ(ThreadedLocalStorageDao<Kite>(executor, Program, Folder, "kite").Load()->Tails, 50);
}

TEST_F(SaveFilesTest, ARecordCanAlsoBeAmongTheSettings) {
  engine::threads::Background background;
  core::DefaultSeparateThreadExecutor<std::string> executor(background);
  PersistenceService<Kite> service(executor, Prefs, "Kite");
  EXPECT_EQ(service.Load(), nullptr);
  Kite kite{"red", 3};
  service.Store(kite);
  ASSERT_TRUE(background.Finish(20));
  EXPECT_EQ(Prefs.GetValue<std::string>("Kite"), R"({"Color":"red","Tails":3})");
  EXPECT_EQ(service.Load()->Tails, 3);
  service.RemoveStored();
  EXPECT_FALSE(Prefs.HasKey("Kite"));
}

}  // namespace
}  // namespace persistence
