/*
 * Checks what a store leaves on disk and what a later start gets back from it. A test saves
 * through one store, waits until the folder has written, and loads through a new store on the same
 * folder. The tests of kills and damage put the files there by hand instead, the newest save and
 * the ".old" one before it. Two more tests follow a record that waits for the world's next save
 * and a record kept among the settings.
 */
#include "core/storage/LocalStorageDao.h"
#include "core/storage/LocalTest.h"
#include "engine/threads/Background.h"
#include "persistence/state/PersistenceService.h"
#include "persistence/state/SaveSeal.h"
#include "persistence/state/ThreadedLocalStorageDao.h"

namespace persistence {
namespace {

using testing::HasSubstr;

struct Kite {
  std::string Color;
  int Tails = 0;
};
// A member at its default is left out of the JSON: a red kite with no tails gives {"Color":"red"},
// one with three also gives "Tails":3.
DESCRIBE(Kite, Color, Tails)

struct SaveFilesTest : core::LocalTest {
  ThreadedLocalStorageDao<Kite> Store{Folder, "kite"};

  void Save(std::string color) {
    Kite kite{std::move(color)};
    Store.Save(kite);
    // The tests look at the files right after this, so the write must be over.
    Folder.Finish();
  }
  // The text without its seal. A load accepts it like this too, so tests can put it into a file by
  // hand.
  static std::string Text(std::string_view color) { return R"({"Color":")" + std::string(color) + "\"}"; }
  // As the next start finds it.
  std::string Found() {
    // A new store for each look, so nothing that Store itself remembers can answer.
    const auto kite = ThreadedLocalStorageDao<Kite>(Folder, "kite").Load();
    return kite ? kite->Color : "none";
  }
};

TEST_F(SaveFilesTest, TheSaveBeforeTheNewestIsKept) {
  EXPECT_EQ(Found(), "none");
  for (const char* color : {"red", "green", "blue"}) {
    Save(color);
    EXPECT_EQ(Found(), color);
  }
  EXPECT_EQ(Content("kite"), Sealed(Text("blue")));
  EXPECT_EQ(Content("kite.old"), Sealed(Text("green")));
  // The third save has pushed "red" out, and no helper file is left behind.
  EXPECT_EQ(CountFiles(), 2);
  EXPECT_THAT(Logged, testing::IsEmpty());
}

TEST_F(SaveFilesTest, WhereverTheProgramWasKilledTheNextStartFindsASave) {
  struct Moment {
    const char *Kite, *Old;  // what the files hold; null when there is none
    const char* Found;
  };
  // In the second moment "kite" is already gone and the old file alone holds a save, so "green"
  // must come from there.
  for (const Moment& moment : {Moment{"green", "red", "green"}, {nullptr, "green", "green"}}) {
    // A null removes the file, or the second round would still find the "white" of the first.
    for (const auto& [name, color] : {std::pair{"kite", moment.Kite}, {"kite.old", moment.Old}})
      color ? Put(name, Text(color)) : void(std::filesystem::remove(Place / name));
    EXPECT_EQ(Found(), moment.Found);
    Save("white");
    EXPECT_EQ(Found(), "white");
    // The text has no seal here: the file became the old one as it was and was not written anew.
    EXPECT_EQ(Content("kite.old"), Text(moment.Found)) << "the last whole save must stay until there are two";
  }
}

TEST_F(SaveFilesTest, DamagedFilesAreKeptAndTheOneBeforeCounts) {
  // Cut off in the middle of a string, so it cannot be parsed.
  Put("kite", "{\"Color\":\"gr");
  Put("kite.old", Text("red"));
  EXPECT_EQ(Found(), "red");
  EXPECT_EQ(Content("kite.damaged"), "{\"Color\":\"gr");
  EXPECT_THAT(Logged, testing::ElementsAre(HasSubstr("It is kept as kite.damaged")));

  // This is sound JSON, but a list and not a kite. With "kite" already set aside, no save is left.
  Put("kite.old", "[]");
  EXPECT_EQ(Found(), "none");
  EXPECT_EQ(Content("kite.old.damaged"), "[]");
}

TEST_F(SaveFilesTest, EachFlippedBitIsNoticed) {
  Save("red");
  Save("blue");
  const std::string sound = Content("kite"), older = Content("kite.old");
  // Bit 10, for example, is in byte 1 with the mask 4. Some flips leave good JSON, such as "blue"
  // turning into "clue", and there the seal alone can tell.
  for (std::size_t bit = 0; bit < sound.size() * 8; ++bit) {
    std::string flipped = sound;
    flipped[bit / 8] ^= static_cast<char>(1 << bit % 8);
    Put("kite", flipped);
    // Loading may move files, so both are laid out anew in each round.
    Put("kite.old", older);
    EXPECT_EQ(Found(), "red") << flipped;
    std::filesystem::remove(Place / "kite.damaged");
  }
}

TEST_F(SaveFilesTest, ARecordThatIsSetAsideIsFollowedByTheOneBefore) {
  Put("kite", Text("invisible"));
  Put("kite.old", Text("red"));
  EXPECT_EQ(Store.Load()->Color, "invisible");
  // Both files can be read well; it is the caller who cannot use the record. Setting it aside
  // makes the next Load fall back to the file before, and after that to null.
  Store.SetAside("it can't be seen");
  EXPECT_EQ(Store.Load()->Color, "red");
  Store.SetAside("it is red");
  EXPECT_EQ(Store.Load(), nullptr);
}

TEST_F(SaveFilesTest, ARemovedGameDoesNotComeBack) {
  Save("red");
  Kite kite{"green"};
  // There is no wait here: the write may still be pending when Remove comes, and it must not bring
  // the game back.
  Store.Save(kite);
  Store.Remove();
  EXPECT_EQ(Found(), "none");
  Save("blue");
  EXPECT_EQ(Found(), "blue");
}

// Any record beside the world: a store needs nothing for it.
TEST_F(SaveFilesTest, RecordsWaitForTheNextSave) {
  core::LocalStorageDao<Kite> record(Folder, "taken");
  const auto take = [&](std::string color) {
    Kite kite{std::move(color)};
    record.Save(kite);
    Folder.Finish();
  };
  take("red");
  // Load answers from memory, although the file is not written until the world is saved.
  EXPECT_EQ(record.Load()->Color, "red");
  EXPECT_EQ(Content("taken"), "") << "the world does not hold it yet";
  Save("red");
  const std::string first = Content("taken");
  EXPECT_NE(first, "");

  take("green");
  // With the world's file blocked the record must stay back as well, or the disk would hold a
  // record newer than its world.
  Block("kite");
  Save("green");
  EXPECT_EQ(Content("taken"), first) << "the disk takes only small files";
  EXPECT_EQ(Found(), "green") << "a game that begins now goes on from memory";
  Free("kite");
  // The first save that succeeds brings the waiting "green" record to the disk with it.
  Save("blue");
  EXPECT_NE(Content("taken"), first);
}

TEST_F(SaveFilesTest, ARecordCanAlsoBeAmongTheSettings) {
  engine::threads::Background background;
  core::DefaultSeparateThreadExecutor<std::string> executor(background);
  PersistenceService<Kite> service(executor, Prefs, "Kite");
  EXPECT_EQ(service.Load(), nullptr);
  Kite kite{"red", 3};
  service.Store(kite);
  // The value is stored through the executor's background thread, so the settings are read after
  // it has finished.
  ASSERT_TRUE(background.Finish(20));
  EXPECT_EQ(Prefs.GetValue<std::string>("Kite"), R"({"Color":"red","Tails":3})");
  EXPECT_EQ(service.Load()->Tails, 3);
  service.RemoveStored();
  EXPECT_FALSE(Prefs.HasKey("Kite"));
}

}  // namespace
}  // namespace persistence
