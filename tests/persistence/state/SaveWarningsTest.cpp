/*
 * Checks when the player is told about trouble with saved files, and in which words. The fixture
 * plays the game's part: it fires the signal of a stored game, writes the file, and gathers the
 * alerts that come back in Told. Tests block and free the file to play a full disk, or set files
 * aside as damaged before the warnings start.
 */
#include "persistence/state/SaveWarnings.h"

#include "core/signals/MessageSignals.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/Contexts.h"
#include "ecs/model/GameContext.h"
#include "engine/files/FilesTest.h"
#include "game/world/GameSignals.h"

namespace persistence {
namespace {

using engine::files::DataFolder;
using engine::files::FileName;
using testing::HasSubstr;

struct SaveWarningsTest : engine::files::FilesTest {
  engine::compose::SignalBus Signals;
  ecs::Contexts Contexts;
  std::vector<std::string> Told;
  // Declared after Signals and Told, which its handler works with, so it is destroyed before them.
  engine::Subscription Listening;

  SaveWarningsTest() {
    Signals.Declare<signals::SignalGameStored>();
    Signals.Declare<signals::SignalAlert>();
    // Nobody in this fixture listens to it, hence the optional listeners.
    Signals.Declare<signals::SignalOpenWindow>(engine::compose::Listeners::Optional);
    Listening =
        Signals.On<signals::SignalAlert>([this](const auto& alert) { Told.push_back(alert.Message); });
  }
  // What a scene tells during its first saves.
  std::vector<std::string> Play() {
    // The warnings live for this call alone, so calling Play twice stands for two scenes on the
    // same folder.
    SaveWarnings warnings(Signals, Folder, Contexts.game(), "gameState");
    warnings.Initialize();
    return Save(3);
  }
  std::vector<std::string> Save(int times) {
    for (int i = 0; i < times; ++i) {
      // The signal comes before the write of its round, so at that moment just the outcome of
      // earlier writes can be known.
      Signals.Fire(signals::SignalGameStored{});
      Write("gameState", "the world");
    }
    // Hands out the messages and empties the list, so the next call returns its own alone.
    return std::exchange(Told, {});
  }
};

TEST_F(SaveWarningsTest, ADiskThatStaysFullIsToldOnceEachTime) {
  SaveWarnings warnings(Signals, Folder, Contexts.game(), "gameState");
  warnings.Initialize();
  for (int time = 0; time < 2; ++time) {
    Block("gameState");
    // Twenty failures in a row give one message. The two good saves below end the series, so the
    // second round is told again.
    EXPECT_THAT(Save(20), testing::ElementsAre(HasSubstr("cannot be saved")));
    Free("gameState");
    EXPECT_THAT(Save(2), testing::IsEmpty());
  }
}

TEST_F(SaveWarningsTest, ADiskThatFailsNowAndThenIsNotTold) {
  SaveWarnings warnings(Signals, Folder, Contexts.game(), "gameState");
  warnings.Initialize();
  for (int time = 0; time < 10; ++time) {
    Block("gameState");
    // Thirty writes fail in all, but never more than three in a row, and one success between them
    // starts the count afresh.
    EXPECT_THAT(Save(3), testing::IsEmpty());
    Free("gameState");
    EXPECT_THAT(Save(1), testing::IsEmpty());
  }
}

TEST_F(SaveWarningsTest, DamageIsToldAsItWas) {
  constexpr auto Goes = DataFolder::Original::Goes, Stays = DataFolder::Original::Stays;
  struct Case {
    std::vector<DataFolder::Damage> Damages;
    bool IsLoaded;
    const char* Told;
  };
  // The words depend on the file, on whether its original went or stayed, and on whether a game
  // could be loaded. The last case has two damages, which must come as one alert with a line for
  // each.
  const Case cases[] = {
      {{{"gameState", Goes}}, true, "from an older one"},
      {{{"gameState", Goes}, {"gameState.old", Goes}}, false, "A new one has begun"},
      {{{"gameState", Stays}}, true, "are missing"},
      {{{"diarydata", Goes}}, true, "starts out empty"},
      {{{"gameState", Goes}, {"diarydata", Goes}}, true, "from an older one.\nOne of the game's files"},
  };
  for (const Case& one : cases) {
    for (const DataFolder::Damage& damage : one.Damages) {
      Put(damage.Name.Text(), "{");
      Folder.SetAside(damage.Name, "it is damaged", damage.Original);
    }
    Contexts.game().isLoaded(one.IsLoaded);
    EXPECT_THAT(Play(), testing::ElementsAre(HasSubstr(one.Told)));
    // What was told once is not told again by the next scene.
    EXPECT_THAT(Play(), testing::IsEmpty());
  }
}

}  // namespace
}  // namespace persistence
