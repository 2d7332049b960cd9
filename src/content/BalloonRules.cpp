/*
 * Compares the numbers of the balloon, its fuel, the flight and the ground with each other, since
 * a value may look right alone and still not fit the rest. Each rule reads its databases from
 * Content and reports through Blame under the path of the member to change. Some rules return at
 * the first fault, where later checks would index past a list or only repeat the same complaint.
 */
#include "content/Rules.h"
#include "content/Things.h"
#include "core/settings/BalloonSettingBase.h"
#include "core/settings/FlyingBoxesBase.h"
#include "core/settings/GameSettingsBase.h"
#include "core/settings/IBalloonSettingBase.h"
#include "core/settings/ITileLootSpawn.h"
#include "core/settings/InitialPlayerParametersBase.h"
#include "core/settings/MapSettingsVo.h"
#include "core/settings/MapVo.h"
#include "core/settings/MapsBase.h"
#include "core/settings/TileLootSpawnScriptable.h"

namespace content {

using namespace core::settings;

void NothingDividesByZero(Content& all) {
  // The last argument is there only for its type, which tells Blame the database that the value
  // came from.
  const auto check = [&]<class Database>(const char* path, float value, const Database&) {
    if (value <= 0) all.Blame<Database>(path, "must be above 0, found {0}", value);
  };
  const auto& balloon = all.Get<BalloonSettingBase>();
  const auto& player = all.Get<InitialPlayerParametersBase>();
  const auto& game = all.Get<GameSettingsBase>();
  const auto& boxes = all.Get<FlyingBoxesBase>();
  check("SecondsFromOneFuel", balloon.Data.SecondsFromOneFuel, balloon);
  check("GravityDivider", player.Data.GravityDivider, player);
  check("MapSettings.MaxSpeed", game.MapSettings().MaxSpeed, game);
  check("MapSettings.SpeedMultiplier", game.MapSettings().SpeedMultiplier, game);
  check("SpawnSettings.FlyingBoxDistanceBetween", boxes.SpawnSettings().FlyingBoxDistanceBetween, boxes);
  // The path begins with the map's name, so that a fault shows which entry of the list is meant.
  for (const MapVo& map : all.Get<MapsBase>().Data)
    check((map.Name + ".SafeAreaRadius").c_str(), map.SafeAreaRadius, all.Get<MapsBase>());
}

void TheBurnerOpensStepByStep(Content& all) {
  const std::vector<FuelSlotVo>& slots = all.Get<BalloonSettingBase>().Data.FuelSlots;
  const auto tell = [&](const char* what) { all.Blame<BalloonSettingBase>("FuelSlots", what); };
  // Indexes count from 1 while the list counts from 0. A list that is too short passes this loop,
  // so the size has to be checked before slots 0 to 3 are read below.
  for (int i = 0; i < static_cast<int>(slots.size()); ++i)
    if (slots[i].Index != i + 1) return tell("the slots must be numbered 1 to 4, in this order");
  if (slots.size() != 4) return tell("there must be four slots");
  if (!slots[0].Unlocked || slots[1].Unlocked || slots[2].Unlocked || slots[3].Unlocked)
    tell("slot 1, and no other, must be Unlocked");
  if (slots[1].UnlockPrice != 0) tell("slot 2 must open for an advert, so its UnlockPrice is 0");
  if (slots[2].UnlockPrice < 1 || slots[2].UnlockPrice > 100) tell("slot 3 must cost 1 to 100 coins");
}

void TheBalloonRisesAndSinks(Content& all) {
  const BalloonSettings& balloon = all.Get<BalloonSettingBase>().Data;
  // The curve gives the height that the balloon is drawn to from its present one: it rises while
  // that is higher.
  const auto rises = [&](float height) { return balloon.UpForceCurve.At(height) > height; };
  // Climbs from -5 m in steps of 0.25 m to the first height where the lift no longer exceeds it. A
  // flat curve of 12 gives a cruise of 12 m, which lies in the allowed range from 5 up to, but not
  // including, 30.
  float cruise = -5;
  while (cruise < 30 && rises(cruise)) cruise += 0.25f;
  if (cruise < 5 || cruise >= 30)
    all.Blame<BalloonSettingBase>("UpForceCurve", "the balloon stops rising at a height of {0} m", cruise);
  // Above the cruising height the curve must stay at or below the height, or a balloon lifted past
  // it would climb on to a second resting height.
  for (float height = cruise; height <= 30; height += 0.25f)
    if (rises(height))
      return all.Blame<BalloonSettingBase>(
          "UpForceCurve", "the balloon stops at {0} m, but rises again from {1} m", cruise, height);
  // Going down, even an equal value is a fault, because the balloon would hang at that height.
  // Only the first such height is reported.
  for (float height = -5; height <= 30; height += 0.25f)
    if (balloon.DownForceCurve.At(height) >= height)
      return all.Blame<BalloonSettingBase>("DownForceCurve",
                                           "the balloon does not sink from a height of {0} m", height);
}

void TheFirstFlightReachesTheFirstOasis(Content& all) {
  const MapSettingsVo& map = all.Get<GameSettingsBase>().MapSettings();
  // Fuel times seconds per fuel times metres per second: 4 x 10 x 2 is a flight of 80 m, which
  // fits an oasis at 76 m but not one at 74 m.
  const float flight = FirstFuel(all) * all.Get<BalloonSettingBase>().Data.SecondsFromOneFuel * map.MaxSpeed;
  if (std::abs(flight - map.SecondTutorialOasisDistance) > 5)
    all.Blame<GameSettingsBase>(
        "MapSettings.SecondTutorialOasisDistance",
        "the first flight ends after {0} m: 4% of MaxFuelCapacity x SecondsFromOneFuel x MaxSpeed", flight);
}

void TheGroundRepeatsWithoutASeam(Content& all) {
  const MapSettingsVo& map = all.Get<GameSettingsBase>().MapSettings();
  const auto tell = [&](const char* member, std::string_view what) {
    all.Blame<GameSettingsBase>(std::string("MapSettings.") + member, what);
  };
  // The comparison is exact, with no tolerance for rounding.
  if (map.MoveEnd.Z - map.MoveStart.Z != map.GroundTileSize)
    tell("MoveEnd", "from MoveStart to MoveEnd the ground must move by one GroundTileSize");
  if (map.GroundTileXCount < 4 || map.GroundTileXCount % 2)
    tell("GroundTileXCount", "there must be an even number of columns, at least 4");

  // Six columns give right = 2 and left = 3, so TileCenterOffset may be 2 at most.
  const int right = map.GroundTileXCount / 2 - 1, left = map.GroundTileXCount / 2;  // the left has one more
  if (map.TileCenterOffset >= left)
    return tell("TileCenterOffset",
                "no column is left for interest points: it must be below half of GroundTileXCount");
  // A level is used on both sides, so the shorter, right side sets the limit.
  for (const TileLootSpawnVo& tile : all.Get<TileLootSpawnScriptable>().Data)
    if (tile.TileLevel < 0 || tile.TileLevel > right)
      all.Blame<TileLootSpawnScriptable>(std::to_string(tile.TileLevel),
                                         "there are only columns 0 to {0} on both sides", right);
  // With left = 3 and tiles of 20 m the points reach 60 m, and a smaller SafeAreaRadius is a
  // fault.
  for (const MapVo& place : all.Get<MapsBase>().Data)
    if (left * map.GroundTileSize > place.SafeAreaRadius)
      all.Blame<MapsBase>(place.Name + ".SafeAreaRadius", "interest points come as far out as {0} m",
                          left * map.GroundTileSize);
}

}  // namespace content
