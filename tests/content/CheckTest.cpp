/*
 * Checks how the content is read before the game starts: good settings pass, bad ones end the
 * start with one error that lists the faults, and missing files are named.
 */
#include "content/Check.h"
#include "core/settings/ChestsBase.h"
#include "core/settings/ColorsBase.h"
#include "core/settings/InventorySettingsBase.h"
#include "core/settings/MapsBase.h"

#include <gmock/gmock.h>

#include <fstream>

#include "content/Game.h"

namespace content {
namespace {

TEST(Check, LetsTheGameStart) {
  Databases settings;
  ReadSettings(settings);
  EXPECT_EQ(settings.Get<MapsBase>().Get("Default").Scene, "Map_1");
}

TEST(Check, EndsTheStartWithAllFaultsAndTheirLines) {
  Game game;
  game.Write("Settings", "Game/ChestsBase.json", R"({
  "Chest": {"StartCapacity": 1, "MaxSlotsForAd": 12, "AddSlotsForCoinsPrice": 15}
})");
  game.Write("Settings", "Game/ColorsBase.json", "[]");
  game.Write("Settings", "Game/InventorySettingsBase.json",
             R"({"StartCapacity": 9, "MaxSlotsForAd": 10, "AddSlotsForCoinsPrice": 20})");
  try {
    ReadSettings(game.Settings);
    // Reached only if nothing was thrown, which would be wrong here.
    ADD_FAILURE();
  } catch (const engine::Error& error) {
    // The bag has 9 slots instead of 10, in a text of one line, hence :1. The chest stands in the
    // line after the opening brace, hence :2.
    EXPECT_STREQ(
        error.what(),
        "Settings/Game/InventorySettingsBase.json:1: the bag must begin with 10 slots and have at least 5 "
        "more "
        "to buy\n"
        "Settings/Game/ChestsBase.json:2: Chest: a chest must begin with at least 5 slots and have 2 more to "
        "buy, for 1 to 100 coins each");
  }
}

TEST(Check, ListsWhatIsStillToBeMade) {
  Game game;
  // This is a link to the game's own manifest. Without removing it first, the stream below would
  // write through it into the original.
  std::filesystem::remove(game.Folder / "Manifest.json");
  std::ofstream(game.Folder / "Manifest.json")
      << R"({"Templates": ["Dragon", "Stone"], "Sound": ["Ui/Click"]})";
  game.Template("Stone", "{}");
  EXPECT_THAT(MissingFiles(), testing::ElementsAre("Templates/Dragon"));
}

}  // namespace
}  // namespace content
