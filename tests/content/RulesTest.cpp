/*
 * Spoils the game's content in one place after another and expects the rules to name the fault. A
 * case pairs a change with a message; Expect gives it a new Game, applies the change, collects the
 * messages and searches them with the matcher Says. Since no change outlives its case, the cases
 * of a table don't depend on each other. Other messages beside the expected one are allowed there,
 * because one change may break several rules. The tests at the end need more than that, such as an
 * exact list, a remark in the log or an exception, and work with a Game of their own.
 */
#include "content/Rules.h"
#include "core/settings/AllDatabases.h"

#include <gmock/gmock.h>

#include <fstream>

#include "content/Game.h"
#include "engine/base/Assets.h"
#include "engine/base/Log.h"

// Each rule meets data that break it, and tells the designer what is wrong and where.
namespace content {
namespace {

using ecs::StationType;

struct Case {
  // A plain function pointer, so the lambdas in the tables can't capture anything and have to get
  // all they need from the Game.
  void (*Spoil)(Game& game);
  std::string Told;  // with # for a number that may be tuned
};

// Compares a whole message with a pattern. A # takes a run of digits, points and minus signs:
// "from # m" fits "from 31.5 m", but neither "from m" nor "from 31.5 m on".
MATCHER_P(Says, told, "is \"" + told + "\"") {
  std::size_t at = 0;
  for (const char letter : told) {
    if (letter != '#') {
      // The length is checked before the letter is read, so a message that ends before its pattern
      // is a mismatch and not a read past its end.
      if (at == arg.size() || arg[at++] != letter) return false;
    } else {
      const std::size_t number = at;
      // If the number ends the message, nothing is found and min turns that into the length. The
      // run takes all it can, so a full stop right behind a number is swallowed with it, and a
      // pattern with "#." can't fit.
      at = std::min(arg.find_first_not_of("-.0123456789", at), arg.size());
      // Nothing was taken, so there is no number where one must be.
      if (at == number) return false;
    }
  }
  // The pattern is used up; the message has to be as well, or it says more than was expected.
  return at == arg.size();
}

void Expect(std::initializer_list<Case> cases) {
  for (const auto& [spoil, told] : cases) {
    // The folder is named after the process, so two of these can't exist side by side: the second
    // would find the links already there. Inside the loop each one is removed before the next is
    // made.
    Game game;
    spoil(game);
    // Looks for one fitting message among all. If there is none, the output shows the messages
    // that did come, which helps after a text was reworded.
    EXPECT_THAT(game.Told(), testing::Contains(Says(told)));
  }
}

// Removes one of the first entries, since new ones are added at the end.
template <class List>
void Drop(List& list, int index = 0) {
  // The index must lie within the list. What stands behind the removed entry moves up by one.
  list.erase(list.begin() + index);
}

// Some cases go by position in the real data: the first weapon is the WoodenSpear, and the second
// entry of both ObjectBase and IconObjects is the Plank. An entry put in front of these makes the
// cases spoil something else, and their messages no longer fit.
TEST(Rules, OfItems) {
  // The 5 for MaxItemCountInSlot is wrong in two directions: too many for the Rifle, of which one
  // goes into a slot, and too few for Ore, of which 10 must fit. A MaxFuelCapacity of 90 fails
  // because 4% of it is 3.6, which no whole number of planks gives.
  Expect({
      {[](Game& game) { game.Of<WeaponBase>().push_back(game.Of<WeaponBase>()[0]); },
       "WeaponBase.json: WoodenSpear stands here twice, and only the first one counts"},
      {[](Game& game) { Drop(game.Of<ObjectBase>(), 1); }, "ObjectBase.json: Plank has no template"},
      {[](Game& game) { game.Object(ObjectType::Plank).Title = ""; },
       "ObjectsSettingBase.json: ObjectSettings.Plank: the player needs a Title and a Description"},
      {[](Game& game) { game.Template("Stew", R"({"Use": "HerbTea"})"); },
       "Templates/HerbTea.json: Stew and HerbTea look the same"},
      {[](Game& game) { game.Template("Loot_Rifle", R"({"Use": "Loot_Shotgun"})"); },
       "Templates/Loot_Rifle.json: Shotgun and Rifle look the same"},
      {[](Game& game) { game.Of<IconsDatabase>().IconObjects[1].Sprite = "Apple"; },
       "IconsDatabase.json: Plank and Apple look the same"},
      {[](Game& game) { game.Object(ObjectType::Rifle).MaxItemCountInSlot = 5; },
       "ObjectsSettingBase.json: ObjectSettings.Rifle: MaxItemCountInSlot must be 1, found 5"},
      {[](Game& game) { game.Object(ObjectType::Hat).EquipmentType = ecs::EEquipmentType::Gloves; },
       "ObjectsSettingBase.json: ObjectSettings.Hat: the player has no slot for Gloves"},
      {[](Game& game) { game.Object(ObjectType::Ore).MaxItemCountInSlot = 5; },
       "ObjectsSettingBase.json: ObjectSettings.Ore: at least 10 must fit into one slot "
       "(MaxItemCountInSlot)"},
      {[](Game& game) { Drop(game.Of<ItemsInHandSettings>()); },
       "ItemsInHandSettings.json: Axe is held in the hand, so it must stand here"},
      {[](Game& game) {
         // Replaces the whole template and not just a part of it, so the InteractableView is lost
         // although the text doesn't mention it.
         game.Template("Stone", R"({"Children": {"Look": {"Scripts": {"ModelView": {}}}}})");
       },
       "Templates/Stone.json: Stone lies about, so its template needs an InteractableView"},
      {[](Game& game) {
         // The Axe gets its InteractableView only by way of "Use", from the Stone written in the
         // next line. So the rule has to judge the template as it is after "Use" was followed, and
         // the message still names the file of the Axe.
         game.Template("Axe", R"({"Use": "Stone"})");
         game.Template("Stone", R"({"Scripts": {"InteractableView": {}}})");
       },
       "Templates/Axe.json: this is what the hand holds; the InteractableView belongs to its loot template"},
      {[](Game& game) { Drop(game.Of<ObjectsSettingBase>().ConsumableSettings); },
       "ObjectsSettingBase.json: ConsumableSettings: Apple can be consumed, but does nothing"},
      {[](Game& game) { game.Object(ObjectType::Revolver).EquipmentType = {}; },
       "WeaponBase.json: Revolver: it can't be used to fight: its EquipmentType is not Weapon, and no enemy "
       "has "
       "it"},
      {[](Game& game) { game.Object(ObjectType::Wood).FuelPerOne = 0.5f; },
       "ObjectsSettingBase.json: ObjectSettings.Wood: burns worse than planks, the fuel that the game begins "
       "with"},
      {[](Game& game) { game.Of<BalloonSettingBase>().MaxFuelCapacity = 90; },
       "BalloonSettingBase.json: MaxFuelCapacity: the first flight burns 4% of it, which must be a whole "
       "number of planks"},
  });
}

// Recipes are found by name, and a case may change that very name. After the first one there are
// two called Bonfire_Coal and none called Bonfire_Stew.
TEST(Rules, OfRecipes) {
  // A ProcessTimeS of 5 breaks two different rules: a station needs at least 10, while work by
  // hand must take 0. Most limits are passed by a single step, such as 4 planks where 3 are
  // allowed, or 101 coins where 100 are.
  Expect({
      {[](Game& game) { game.Recipe("Bonfire_Stew").Name = "Bonfire_Coal"; },
       "ReceiptsBase.json: Bonfire_Coal: two recipes have this name"},
      {[](Game& game) {
         // The name still speaks of a Hat, but the rule goes by what comes out: now two recipes of
         // the Workbench make Rope. The message stands at the one changed here and names the
         // other.
         game.Recipe("Workbench_Hat").Outcome = {{ObjectType::Rope, 1}};
       },
       "ReceiptsBase.json: Workbench_Hat: Workbench makes Rope already, by Workbench_Rope"},
      {[](Game& game) {
         // Adds a second thing to the outcome and leaves the first, so the list has two entries
         // where one is allowed.
         game.Recipe("Workbench_Rope").Outcome.push_back({ObjectType::Hat, 1});
       },
       "ReceiptsBase.json: Workbench_Rope: a station makes one thing at a time (Outcome)"},
      {[](Game& game) { game.Recipe("Workbench_Rope").Income.clear(); },
       "ReceiptsBase.json: Workbench_Rope: something must be needed for it (Income)"},
      {[](Game& game) { game.Recipe("Workbench_Rope").ProcessTimeS = 5; },
       "ReceiptsBase.json: Workbench_Rope: ProcessTimeS must be at least 10, found 5"},
      {[](Game& game) { game.Recipe("Regular_Plank").ProcessTimeS = 5; },
       "ReceiptsBase.json: Regular_Plank: ProcessTimeS must be 0, since hands work at once, found 5"},
      {[](Game& game) { game.Of<ToolForHarvestBase>()[0].Resources.pop_back(); },
       "ToolForHarvestBase.json: Wreck needs exactly one tool, found 0"},
      {[](Game& game) {
         // Replaces the whole list, so no Flint is left in the first place or behind it.
         game.Recipe("Harvest_StoneBoulder").Outcome = {{ObjectType::Stone, 1}};
       },
       "ReceiptsBase.json: Harvest_StoneBoulder: the first thing from a boulder must be one Flint"},
      {[](Game& game) { game.Recipe("Smithy_Coin").Outcome[0].Count = 1000; },
       "ReceiptsBase.json: Smithy_Coin: makes 1000 coins of what # coins can buy"},
      {[](Game& game) { game.Object(ObjectType::Gear).CoinsEquivalentPerOne = 0; },
       "ObjectsSettingBase.json: ObjectSettings.Gear: things are made of it, so a missing piece needs a "
       "price (CoinsEquivalentPerOne)"},
      {[](Game& game) {
         // Closes a circle. Without this line the Smithy can be reached, and with it not, so the
         // SteelBar itself depends on having a Smithy. Following the recipes from the raw things
         // then never arrives at either.
         game.Recipe("Workbench_Smithy").Income.push_back({ObjectType::SteelBar, 1});
       },
       "ReceiptsBase.json: Workbench_Smithy: cannot be reached from wood, stone, fiber and flint, for want "
       "of SteelBar"},
      {[](Game& game) { game.Recipe("Bonfire_Coal").Income[0].Count = 4; },
       "ReceiptsBase.json: Bonfire_Coal: the first recipe of the Bonfire must make Coal of at most 3 planks, "
       "and take time"},
      {[](Game& game) { game.Station(ObjectType::Bonfire).SlotIndexToUnlockPriceList[0].CoinsPrice = 20; },
       "ObjectsSettingBase.json: StationSettings.Bonfire: slot 2 must cost 10 coins"},
      {[](Game& game) {
         // Makes sure that there is a second entry, which the next line overwrites. Without it a
         // recipe with one ingredient would have no index 1.
         game.Recipe("Regular_Chest").Income.push_back({ObjectType::Rope, 4});
         // Two is the smallest number that breaks "fewer than 2".
         game.Recipe("Regular_Chest").Income[1] = {ObjectType::Nail, 2};
       },
       "ReceiptsBase.json: Regular_Chest: a chest must take fewer than 2 Nail"},
      {[](Game& game) { game.Object(ObjectType::WoodenFloor).CoinsEquivalentPerOne = 101; },
       "ObjectsSettingBase.json: ObjectSettings.WoodenFloor: a missing one must cost at most 100 coins"},
  });
}

// Places in a structure are cells of a grid, and whether their numbers are odd or even tells what
// may stand there. The cases with coordinates are chosen so that one condition fails while the
// others hold.
TEST(Rules, OfBuilding) {
  // The two cases about capacity set a 4 where 5 is the least: once for the slots of the bag that
  // can be bought, once for those a chest begins with.
  Expect({
      {[](Game& game) { Drop(game.Of<ObjectsSettingBase>().StationSettings); },
       "ObjectsSettingBase.json: StationSettings: Bonfire is a station, so it must stand here"},
      {[](Game& game) { game.Station(ObjectType::Smithy).StationType = StationType::Chest; },
       "ObjectsSettingBase.json: StationSettings.Smithy: Chest, and nothing else, is a station of type "
       "Chest"},
      {[](Game& game) { game.Station(ObjectType::Smithy).SlotIndexToUnlockPriceList.pop_back(); },
       "ObjectsSettingBase.json: StationSettings.Smithy: slot 4 has no price"},
      {[](Game& game) { Drop(game.Of<ConstructionsBase>().Constructions); },
       "ConstructionsBase.json: Constructions: WoodenFloor can be built, so it must stand here"},
      {[](Game& game) {
         // The SectionType stays Floor. Either value would be possible alone; the two together
         // contradict each other.
         game.Of<ConstructionsBase>().Constructions[0].ConstructionType = EConstructionType::Furniture;
       },
       "ConstructionsBase.json: Constructions.WoodenFloor: with the SectionType Floor its ConstructionType "
       "is Structure"},
      {[](Game& game) {
         // A floor needs three even numbers, and the x here is 1. With one odd x the cell is one
         // for walls.
         game.Of<DefaultStructureBase>().push_back({ObjectType::WoodenFloor, {1, 0, 0}});
       },
       "DefaultStructureBase.json: WoodenFloor at [1, 0, 0] stands on a cell of another kind: floors have "
       "even numbers, walls one odd x or z, all else an odd y"},
      {[](Game& game) {
         // The cell is of the right kind, as its y is odd. It is taken, though, since this is
         // where the Balloon has to stand.
         game.Of<DefaultStructureBase>().push_back({ObjectType::Bonfire, {0, 1, 0}});
       },
       "DefaultStructureBase.json: Bonfire at [0, 1, 0] stands where something else stands already"},
      {[](Game& game) {
         // Again a cell of the right kind, this time beside the first Balloon. What fails is the
         // number: there are now two of them.
         game.Of<DefaultStructureBase>().push_back({ObjectType::Balloon, {2, 1, 0}});
       },
       "DefaultStructureBase.json: there must be one Balloon, at [0, 1, 0], and a floor at [0, 0, 0]"},
      {[](Game& game) {
         // Moves only the starting point and leaves the deck alone, so the message belongs to
         // MapsBase and merely names the file with the floors.
         game.Of<MapsBase>()[0].PlayerSpawnPoint = {0, 0, -4};
       },
       "MapsBase.json: Default.PlayerSpawnPoint: there is no floor below it in DefaultStructureBase.json"},
      {[](Game& game) { game.Of<InventorySettingsBase>().MaxSlotsForAd = 4; },
       "InventorySettingsBase.json: the bag must begin with 10 slots and have at least 5 more to buy"},
      {[](Game& game) { game.Of<ChestsBase>()[0].Settings.StartCapacity = 4; },
       "ChestsBase.json: Chest: a chest must begin with at least 5 slots and have 2 more to buy, for 1 to "
       "100 coins each"},
  });
}

// Many of these values hang together across files: speed, fuel and distance, or the spawn zone and
// the fog. A case changes one side, and the message may name the other, which is where the
// designer would look for the remedy.
TEST(Rules, OfTheBalloonAndTheSand) {
  // Lists count from 0 and messages from 1: FuelSlots[2] is slot 3, and FuelSlots[1] should carry
  // the Index 2 where it gets a 4. The price of 101 lies one above the limit.
  Expect({
      {[](Game& game) { game.Of<BalloonSettingBase>().SecondsFromOneFuel = 0; },
       "BalloonSettingBase.json: SecondsFromOneFuel: must be above 0, found 0"},
      {[](Game& game) { game.Of<BalloonSettingBase>().FuelSlots[2].UnlockPrice = 101; },
       "BalloonSettingBase.json: FuelSlots: slot 3 must cost 1 to 100 coins"},
      {[](Game& game) { game.Of<BalloonSettingBase>().FuelSlots[1].Index = 4; },
       "BalloonSettingBase.json: FuelSlots: the slots must be numbered 1 to 4, in this order"},
      {[](Game& game) {
         // Each point is a height and the value for it, and the balloon rises where the value lies
         // above the height. At -5 the -4 does, at 0 both are equal, and at 30 the 29 lies below.
         // So the rise ends at 0, as the message says.
         game.Of<BalloonSettingBase>().UpForceCurve.Points = {{-5, -4}, {0, 0}, {30, 29}};
       },
       "BalloonSettingBase.json: UpForceCurve: the balloon stops rising at a height of 0 m"},
      {[](Game& game) { game.Of<BalloonSettingBase>().UpForceCurve.Points.back().Y += 5; },
       "BalloonSettingBase.json: UpForceCurve: the balloon stops at # m, but rises again from # m"},
      {[](Game& game) {
         // The other way round: it sinks where the value lies below the height. That holds at -5
         // with -6, but at 30 both are equal, so from there nothing brings it down.
         game.Of<BalloonSettingBase>().DownForceCurve.Points = {{-5, -6}, {30, 30}};
       },
       "BalloonSettingBase.json: DownForceCurve: the balloon does not sink from a height of 30 m"},
      {[](Game& game) { game.Of<GameSettingsBase>().MapSettings.MaxSpeed += 1; },
       "GameSettingsBase.json: MapSettings.SecondTutorialOasisDistance: the first flight ends after # m: "
       "4% of MaxFuelCapacity x SecondsFromOneFuel x MaxSpeed"},
      {[](Game& game) { game.Of<GameSettingsBase>().MapSettings.MoveEnd.Z = 12; },
       "GameSettingsBase.json: MapSettings.MoveEnd: from MoveStart to MoveEnd the ground must move by one "
       "GroundTileSize"},
      {[](Game& game) { game.Of<GameSettingsBase>().MapSettings.TileCenterOffset = 3; },
       "GameSettingsBase.json: MapSettings.TileCenterOffset: no column is left for interest points: it must "
       "be below half of GroundTileXCount"},
      {[](Game& game) { game.Of<TileLootSpawnScriptable>()[1].TileLevel = 3; },
       "TileLootSpawnScriptable.json: 3: there are only columns 0 to 2 on both sides"},
      {[](Game& game) { game.Of<MapsBase>()[0].SafeAreaRadius = 50; },
       "MapsBase.json: Default.SafeAreaRadius: interest points come as far out as # m"},
      {[](Game& game) {
         auto& zone = game.Of<ObjectSpawnSettingsBase>().SpawnSettings.SpawnZone;
         // Puts the far end of the zone, Y plus Height, at 60, whatever Y is tuned to. A fixed
         // Height would make the case depend on that other number.
         zone.Height = 60 - zone.Y;
       },
       "Materials/SandSky.json: Sky.FogCloses: an oasis that leaves is seen # m away, so the fog must close "
       "before"},
      {[](Game& game) { game.Write("Materials", "SandSky.json", R"({"Color": "#FFFFFF"})"); },
       "Materials/SandSky.json: Default has it as its sky, so it needs one"},
      {[](Game& game) { game.Of<ObjectSpawnSettingsBase>().SpawnSettings.OasisObjects = 2; },
       "ObjectSpawnSettingsBase.json: SpawnSettings.OasisObjects: a game begins with one pair of oases, so "
       "it must be 1"},
      {[](Game& game) { game.Of<MapsBase>()[0].PlayerAngleY = 90; },
       "MapsBase.json: Default.PlayerAngleY: must be 0: the camera always begins by looking ahead"},
      {[](Game& game) {
         // The collider is flat but lifted to a height of 1, so of the conditions in the message
         // it is the height that fails.
         game.Template("SandGround", R"({"At": [0, 1, 0], "Scripts": {"PlaneCollider": {}}})");
       },
       "Templates/SandGround.json: its collider must be flat, at height 0, within 140 m"},
      {[](Game& game) { game.Of<ObjectBase>()[1].Prefabs = {"Plnk"}; },
       "ObjectBase.json: Plank: Templates/Plnk does not exist; what is still to come stands in "
       "Manifest.json"},
      {[](Game& game) {
         // From here on the cases are about names that lead nowhere. "Sandsky" and "Woodhit"
         // differ from the right names in one capital letter only, so the letters' case has to
         // count.
         game.Of<ObjectSpawnSettingsBase>().InterestPointObjectChance[0].PrefabName = "Poi_Grove";
       },
       "ObjectSpawnSettingsBase.json: Poi_Grove does not stand in PrefabsBase.json"},
      {[](Game& game) {
         // The wrong name sits in a child of the template. The message therefore gives the whole
         // path, from Children down to Model, and not only the file.
         game.Template("Stool",
                       R"({"Children": {"Leg": {"Scripts": {"ModelView": {"Model": "StoolLeg"}}}}})");
       },
       "Templates/Stool.json: Children.Leg.Scripts.ModelView.Model: Models/StoolLeg does not exist; what is "
       "still to come stands in Manifest.json"},
      {[](Game& game) { game.Of<MapsBase>()[0].Sky = "Sandsky"; },
       "MapsBase.json: Default.Sky: Sandsky does not stand in MaterialsBase.json"},
      {[](Game& game) { game.Of<FxObjectBase>()[0].Prefab = "Woodhit"; },
       "FxObjectBase.json: WoodHit: Effects/Woodhit does not exist; what is still to come stands in "
       "Manifest.json"},
  });
}

// Much here is checked against a second list or a template: the queue against the list of oases,
// the enemies against their spawn points. Several cases replace a template with a tiny one that
// has just the parts its rule looks at.
TEST(Rules, OfOasesAndLoot) {
  // Values stand just outside what is allowed, such as a MaxItems of 11 with a limit of 10, or a
  // TileLevel of 0 for the middle that must stay free. The delay and the weights are set to 0,
  // with which nothing could be drawn or timed.
  Expect({
      {[](Game& game) {
         // Both lists keep the same names, so nothing is missing; only the order no longer agrees.
         std::swap(game.Of<OasisBaseScriptable>().Oasises[0], game.Of<OasisBaseScriptable>().Oasises[1]);
       },
       "OasisBaseScriptable.json: OasisSpawnQueue: the list Oasises must begin with these, in the same "
       "order; Oasis_first is not in its place"},
      {[](Game& game) { game.Of<OasisBaseScriptable>().OasisSpawnQueue.push_back("Oasis_first"); },
       "OasisBaseScriptable.json: OasisSpawnQueue: Oasis_first stands here twice"},
      {[](Game& game) {
         // The z of 3 lies above 0, which is the fault meant here. There is no point on the right
         // either, but that belongs to the next case, and Expect doesn't mind a further message.
         game.Template(
             "Oasis_first",
             R"({"Scripts": {"OasisView": {"Radius": 22}}, "Children": {"Left": {"At": [-11, 0, 3], "Scripts": {"ModulePointView": {}}}}})");
       },
       "Templates/Oasis_first.json: a ModulePointView stands at z = 3; above 0 the module would outlive its "
       "oasis"},
      {[](Game& game) {
         // The same template with z = -3, which is allowed. What remains is that the only point
         // has a negative x, so the other side is empty.
         game.Template(
             "Oasis_first",
             R"({"Scripts": {"OasisView": {"Radius": 22}}, "Children": {"Left": {"At": [-11, 0, -3], "Scripts": {"ModulePointView": {}}}}})");
       },
       "Templates/Oasis_first.json: the first oasis needs a ModulePointView on both sides"},
      {[](Game& game) { game.Template("Oasis_third", R"({"Scripts": {"OasisView": {"Radius": 30}}})"); },
       "Templates/Oasis_third.json: OasisView.Radius must be between 20.6 and 24.4, found 30"},
      {[](Game& game) {
         // The message gives x and z and leaves out the height, so {16, 0, 1} becomes [16, 1].
         game.Oasis("Oasis_first").SpawnPoints[0].Position = {16, 0, 1};
       },
       "OasisBaseScriptable.json: Oasises.Oasis_first: what lies at [16, 1] is 4 m from the balloon; it "
       "needs 5.5"},
      {[](Game& game) {
         // Here the distance is taken from the middle of the oasis: the root of 1 x 1 + 1 x 1 is
         // 1.414214, far below 7.
         game.Of<OasisBaseScriptable>().TutorialOasis.SpawnPoints[0].Position = {1, 0, 1};
       },
       "OasisBaseScriptable.json: TutorialOasis: what lies at [1, 1] is 1.414214 m from the balloon; it "
       "needs 7"},
      {[](Game& game) { game.Oasis("Oasis_first").SpawnPoints[0].LootChances[0].Weight = 0; },
       "OasisBaseScriptable.json: Oasises.Oasis_first: nothing can come to [#, #]: its weights add up to "
       "0"},
      {[](Game& game) {
         // Looks through all points for the Rifle, since its place in the list may change with the
         // design. Turning it into another weapon keeps the number of points as it was, so just
         // the wanted thing is missing.
         for (auto& point : game.Of<OasisBaseScriptable>().TutorialOasis.SpawnPoints)
           if (point.LootChances[0].Type == ObjectType::Rifle)
             point.LootChances[0].Type = ObjectType::Revolver;
       },
       "OasisBaseScriptable.json: TutorialOasis.Loot: the tutorial needs Rifle, 1 x, each as the only loot "
       "of its point"},
      {[](Game& game) { game.Of<TileLootSpawnScriptable>()[0].Harvest[0].Harvest = ObjectType::Axe; },
       "TileLootSpawnScriptable.json: 1: Axe does not lie about on the open sand"},
      {[](Game& game) { game.Of<TileLootSpawnScriptable>()[0].TileLevel = 0; },
       "TileLootSpawnScriptable.json: 0: nothing may lie in the middle, where the deck lands"},
      {[](Game& game) { game.Of<OasisSpawnEnemyBase>()[0].StartEnemyCount = 9; },
       "OasisSpawnEnemyBase.json: Oasis_second: StartEnemyCount must not be above MaxSpawnedEnemy, nor that "
       "above EnemyCount"},
      {[](Game& game) { game.Of<OasisSpawnEnemyBase>()[0].MinSpawnDelay = 0; },
       "OasisSpawnEnemyBase.json: Oasis_second: MinSpawnDelay must be above 0, and MaxSpawnDelay not below "
       "it"},
      {[](Game& game) { game.Template("Oasis_second", R"({"Scripts": {"OasisView": {"Radius": 22}}})"); },
       "Templates/Oasis_second.json: enemies live here, but there is no EnemySpawnPointView"},
      {[](Game& game) { game.Of<DropContainersBaseScriptable>()[0].MaxItems = 11; },
       "DropContainersBaseScriptable.json: Traveller's bundle: MinItems and MaxItems must be from 1 to 10, "
       "the lesser one first"},
      {[](Game& game) { game.Of<DropContainersBaseScriptable>()[0].UnlockCoinPrice = 5; },
       "DropContainersBaseScriptable.json: Traveller's bundle: a Locked crate has an UnlockCoinPrice, and no "
       "other has one"},
      {[](Game& game) { game.Of<AiContainerSettingsBase>()[0].Container.Items[0].Weight = 0; },
       "AiContainerSettingsBase.json: Beetle: RawMeat needs a Weight and a Count"},
  });
}

// Most of these rules weigh two tables against each other: noise against hearing, speed against
// speed, damage against health. A # stands for the side that the case leaves alone, so tuning it
// doesn't break the test.
TEST(Rules, OfThePlayerAndTheEnemies) {
  // Entry 2 is level 3. With a RequiredExperience of 1 it no longer needs more than level 2 does.
  Expect({
      {[](Game& game) { game.Of<PlayerBase>().LevelByExperienceVos[2].RequiredExperience = 1; },
       "PlayerBase.json: LevelByExperienceVos: level 3 must come after level 2 and need more experience"},
      {[](Game& game) { game.Of<NoiseSettingsBase>().Noises.pop_back(); },
       "NoiseSettingsBase.json: Noises: Harvest must stand here, if only with 0"},
      {[](Game& game) { game.Of<AiContainerSettingsBase>().pop_back(); },
       "AiContainerSettingsBase.json: the Seeker must stand here"},
      {[](Game& game) {
         // Raises both entries in one go. The message reckons with 200 harvests, so 1000 is out of
         // reach as long as a single one makes less than 5.
         game.Of<AiSettingsBase>()[0].AppearNoise = game.Of<AiSettingsBase>()[1].AppearNoise = 1000;
       },
       "NoiseSettingsBase.json: Noises: Harvest is too quiet: 200 times # does not wake the Seeker, who "
       "hears 1000"},
      {[](Game& game) {
         // There is a "sequence" in this tree, but it stands beside "remove damaged" and not
         // around it. So it isn't enough that the tree has one somewhere: it has to be the parent.
         game.Of<AiBTreeSettingsBase>()[0].Task = {
             "selector", {{"fly"}, {"sequence"}, {"remove damaged"}, {"inverter", {{"idle"}, {"idle"}}}}};
       },
       "AiBTreeSettingsBase.json: Beetle: \"remove damaged\" takes two steps, so it must stand in a "
       "\"sequence\""},
      {[](Game& game) { game.Of<InitialPlayerParametersBase>().Speed = 3; },
       "InitialPlayerParametersBase.json: Speed: enemies run at 3 m/s, and the player must get away"},
      {[](Game& game) {
         // At Speed 2 the animation is over after half its Length, while the blow is still
         // reckoned for the whole of it. That is why the message sends the designer to Length.
         game.Write("Animations", "Beetle.json",
                    R"({"States": {"Stab": {"Kind": "Attack", "Length": 1, "Speed": 2}}})");
       },
       "Animations/Beetle.json: States.Stab: a blow is reckoned at Speed 1; make it shorter or longer by its "
       "Length"},
      {[](Game& game) { game.Of<AiSettingsBase>()[0].MaxHealth = 6000; },
       "AiSettingsBase.json: Beetle.MaxHealth: no weapon does more damage than # before it breaks"},
      {[](Game& game) { game.Of<ScriptableCameraBase>().BasicOffset.Y = 1; },
       "ScriptableCameraBase.json: BasicOffset: a drag of 400 pixels down no longer aims at the floor 2 m "
       "ahead: look at this height and at CameraSensitivity"},
      {[](Game& game) {
         // The box is 0.4 wide and its centre lies 1 to the side, so it doesn't reach the middle.
         // A drag straight down, with 0 to the left, passes it by.
         game.Template(
             "StoneBoulder",
             R"({"Scripts": {"InteractableView": {}, "BoxCollider": {"Center": [1, 0.2, 0], "Size": [0.4, 0.4, 0.4]}}})");
       },
       "Templates/StoneBoulder.json: a drag of 250 pixels down and 0 left no longer aims at a boulder 3 m "
       "ahead: look at its BoxCollider, the camera's BasicOffset and MaxAngle, and CameraSensitivity"},
      {[](Game& game) { game.Of<ScriptableCameraBase>().MaxAngle = 75; },
       "Templates/Plank.json: a drag of 900 pixels down and 0 left no longer aims at a plank on which one "
       "stands: look at its BoxCollider, the camera's BasicOffset and MaxAngle, and CameraSensitivity"},
  });
}

// Quests are found by Id across all missions: 101 and 102 belong to Mission_Letter, 201 to
// Mission_Kiln, 302 and 303 to Mission_Wings.
TEST(Rules, OfMissions) {
  // In the second case the last action of quest 101 is the one that starts 102. With it gone, the
  // message names ToTheKiln, which nobody starts any more, and not the quest that was changed.
  Expect({
      {[](Game& game) { game.Quest(102).Id = 101; },
       "MissionBase.json: Mission_Letter.Quests.ToTheKiln: another quest has the Id 101"},
      {[](Game& game) { game.Quest(101).CompleteActions.pop_back(); },
       "MissionBase.json: Mission_Letter.Quests.ToTheKiln: exactly one other quest must start it "
       "(StartOtherQuestCa); found 0"},
      {[](Game& game) { game.Quest(203).PreStartActions.clear(); },
       "MissionBase.json: no quest uses AddNoteInNearestDropContainerPsa"},
      {[](Game& game) { game.Quest(102).LocationName = "Oasis_module_1"; },
       "MissionBase.json: Mission_Letter.Quests.ToTheKiln: LocationName must be an oasis of the queue, found "
       "Oasis_module_1"},
      {[](Game& game) {
         // The note itself is well formed; it is the mission 9 that can't be found. The fault is
         // told at the template, since that is where the number stands.
         game.Template("Oasis_first",
                       R"({"Children": {"Letter": {"Scripts": {"NoteModel": {"MissionId": 9}}}}})");
       },
       "Templates/Oasis_first.json: a NoteModel starts the mission 9, which does not exist"},
      {[](Game& game) { game.Quest(302).LocationName = "Oasis_module_1"; },
       "MissionBase.json: Mission_Wings.Quests.CanvasAndGears: its oasis needs at least two crates "
       "(DropContainer)"},
      {[](Game& game) { game.Quest(201).LocationName = "Oasis_first"; },
       "MissionBase.json: Mission_Kiln.Quests.KilnBeetles: its oasis needs more enemies than come at once"},
      {[](Game& game) {
         // Two are asked for, but the quest ends with the first piece, so the second would never
         // be counted.
         game.Quest(303).CollectLootQb = ecs::ItemVo{ObjectType::Hat, 2};
       },
       "MissionBase.json: Mission_Wings.Quests.PilotsRope: one piece ends it, so it can only ask for 1"},
      {[](Game& game) {
         // The old condition is taken away before the new one is set, so the quest has one way to
         // end and the rule about crates is what it breaks.
         game.Quest(101).CollectLootQb = {};
         game.Quest(101).ObtainItemFromDropContainerQb = ObjectType::Flint;
       },
       "MissionBase.json: Mission_Letter.Quests.FirstFlint: the first mission must do without crates: one "
       "may be locked"},
      {[](Game& game) { game.Of<MissionBase>()[0].Texts.AdditionalRecords.pop_back(); },
       "Texts/Mission_Letter.json: AdditionalRecords: the quest ToTheKiln adds record 2"},
  });
}

// The quests of the diary are numbered from 11 in the order of the list: entry 0 is 11 and entry 2
// is 13. Levels are numbered from 1, so DiaryLevelRewards[0] is level 1.
TEST(Rules, OfTheDiary) {
  Expect({
      {[](Game& game) {
         // Takes out the second page. The days behind it stay, so this is a gap in the middle and
         // not just a shorter diary.
         game.Of<DiaryDatabase>().DiaryRecords.erase(game.Of<DiaryDatabase>().DiaryRecords.begin() + 1);
       },
       "DiaryDatabase.json: DiaryRecords: day 2 has no page"},
      {[](Game& game) {
         // Changes the type and leaves the settings as they were for the old one, so the amount
         // that EnterLocations wants isn't there.
         game.Of<DiaryDatabase>().DiaryQuests[0].CompleteConditionType = EQuestConditionType::EnterLocations;
       },
       "DiaryDatabase.json: DiaryQuests.11: CompleteConditionSettings do not say how many: see what "
       "EnterLocations needs in DiaryQuestVo.h"},
      {[](Game& game) {
         // A Hat comes from a recipe of the Workbench, so a quest to gather one could not be
         // fulfilled.
         game.Of<DiaryDatabase>().DiaryQuests[0].CompleteConditionSettings.ExpectedObjectType =
             ObjectType::Hat;
       },
       "DiaryDatabase.json: DiaryQuests.11: Hat neither lies about nor can be harvested"},
      {[](Game& game) {
         // The reverse of the case before: this quest wants something made, and for an Apple there
         // is no recipe.
         game.Of<DiaryDatabase>().DiaryQuests[2].CompleteConditionSettings.ExpectedObjectType =
             ObjectType::Apple;
       },
       "DiaryDatabase.json: DiaryQuests.13: no recipe makes Apple"},
      {[](Game& game) { game.Of<DiaryDatabase>().DiaryLevelByPoints.back().RequiredPoints = 100'000; },
       "DiaryDatabase.json: DiaryLevelByPoints: all tasks together give # points, too few for the last "
       "level"},
      {[](Game& game) { game.Of<DiaryDatabase>().DiaryLevelRewards.pop_back(); },
       "DiaryDatabase.json: DiaryLevelRewards: level 10 must stand here, once"},
      {[](Game& game) { game.Of<DiaryDatabase>().DiaryLevelRewards[0].FullRewards.clear(); },
       "DiaryDatabase.json: DiaryLevelRewards.1: the tutorial promises two rewards"},
      {[](Game& game) { game.Of<DiaryDatabase>().DiaryLevelRewards[1].RegularRewards[0].Amount = 1000; },
       "DiaryDatabase.json: DiaryLevelRewards.2: the rewards of a level must fit into 4 slots"},
  });
}

TEST(Rules, ATranslationMayBeUnfinished) {
  Game game;
  // Read by way of the folder of the Game, which still links to the real texts at this point.
  std::ifstream file(engine::AssetPath("Texts/Localization.json"));
  std::string texts(std::istreambuf_iterator<char>(file), {});
  // The last brace closes the whole object, so the new language comes in as a further member
  // behind the existing ones. It has a single key, and the rest of it is missing.
  texts.insert(texts.rfind('}'), R"(, "German": {"Button.Close": "SCHLIESSEN"})");
  game.Write("Texts", "Localization.json", texts);
  std::string remark;
  // The listener has to be there before Told(), since the remark is made while the rules run.
  const auto log = engine::OnLog([&](const engine::LogLine& line) { remark += line.Text; });
  // A gap in a translation is no fault: the list stays empty, and the remark goes to the log
  // alone.
  EXPECT_THAT(game.Told(), testing::IsEmpty());
  // Only the beginning of the list of keys is compared, as it grows with each new text.
  EXPECT_THAT(remark,
              testing::HasSubstr("German: not translated, and shown in English: Message.One.Arg, Menu"));
}

// Signs, patterns and texts are checked here against the places that use them. Where a case
// removes the last entry of a list, the message names what stood there, so adding an entry at the
// end changes the expected text.
TEST(Rules, OfWhatIsShown) {
  // Places in a pattern count from 0: two arguments fill {0} and {1}, so {2} has nothing to show.
  Expect({
      {[](Game& game) { game.Of<GameLogsBaseScriptable>()[0].Pattern = "+{0} {2}"; },
       "GameLogsBaseScriptable.json: AddItemToContainer: The pattern \"+{0} {2}\" asks for {2}, but there "
       "are 2 arguments"},
      {[](Game& game) { game.Of<SpinnerRewards>()[0].RewardType = ecs::ERewardType::Gasoline; },
       "SpinnerRewards.json: the wheel gives coins and experience, not Gasoline"},
      {[](Game& game) { game.Of<GameLogsBaseScriptable>().pop_back(); },
       "GameLogsBaseScriptable.json: DealDamage: this line does not exist"},
      {[](Game& game) {
         // English has to be complete, unlike the German of the test above. With one key left in
         // it, the others are missing, and the case asks for the message about one of them.
         game.Write("Texts", "Localization.json", R"({"English": {"Button.Close": "CLOSE {0}"}})");
       },
       "Texts/Localization.json: English: Message.One.Arg is missing"},
      {[](Game& game) {
         // Here English is missing altogether. The key exists in German, but that doesn't make up
         // for it.
         game.Write("Texts", "Localization.json", R"({"German": {"Button.Close": "ZU {0}"}})");
       },
       "Texts/Localization.json: English: Button.Close is missing"},
      {[](Game& game) { game.Of<InteractingIconBase>().OfCrosshair.clear(); },
       "InteractingIconBase.json: OfCrosshair: Loot has no sign"},
      {[](Game& game) { game.Of<InteractingIconBase>().OfButton[0].Icon = "Hnd"; },
       "InteractingIconBase.json: Loot: there is no Hnd in Panels/Theme/Symbols.json"},
      {[](Game& game) { game.Of<IconsDatabase>().IconObjects[1].Sprite = "Hand"; },
       "IconsDatabase.json: IconObjects: Plank: Panels/Theme/Symbols.json has a Hand as well"},
      {[](Game& game) { game.Of<FxObjectBase>().pop_back(); },
       "FxObjectBase.json: FlyingBoxExplosion has no effect"},
  });
}

TEST(Rules, WantANoteForEveryMissionOnceThereIsOne) {
  Game game;
  // Ends in the middle on purpose: "Children" and the outermost brace are still open, so that each
  // use can add its own children and close both. The points at -11 and 11 satisfy the rule that
  // wants one on either side.
  const std::string camps = R"({"Scripts": {"OasisView": {"Radius": 22}}, "Children": {
      "Left": {"At": [-11, 0, 0], "Scripts": {"ModulePointView": {}}},
      "Right": {"At": [11, 0, 0], "Scripts": {"ModulePointView": {}}})";
  // Where the stones' letter lies.
  game.Template("Oasis_sixth", camps + R"(,
      "Burrow": {"Scripts": {"EnemySpawnPointView": {}}},
      "Way": {"Scripts": {"WayPointView": {}}}}})");
  // Writes the first oasis anew with the given notes and answers what the rules then say. The
  // second call replaces the file of the first, so both can work on the same Game.
  const auto letter = [&](const std::string& missions) {
    game.Template("Oasis_first", camps + R"(,
      "Letter": {"Scripts": {"NoteModel": )" +
                                     missions + R"(, "PlayerLevelGainedNct": [{}, {}, {}, {}]}}}})");
    return game.Told();
  };
  // Four missions with a note for each: nothing to complain about. This also shows that the two
  // small templates break no other rule.
  EXPECT_THAT(letter(R"([{"MissionId": 1}, {"MissionId": 2}, {"MissionId": 3}, {"MissionId": 4}])"),
              testing::IsEmpty());
  // Mission 4 is left out, and this must be the only message. ElementsAre is stricter than the
  // search in Expect, so an additional complaint would fail here.
  EXPECT_THAT(
      letter(R"([{"MissionId": 1}, {"MissionId": 2}, {"MissionId": 3}])"),
      testing::ElementsAre("MissionBase.json: Mission_Stones: no oasis of the queue has a NoteModel for it"));
}

TEST(Rules, NoticeATemplateThatUsesItself) {
  Game game;
  game.Template("Stone", R"({"Use": "Stone"})");
  // Following "Use" would lead from Stone to Stone without an end. The answer has to be an
  // exception and not a line in the list, which is why this case can't go through Expect.
  EXPECT_THROW(game.Told(), engine::Error);
}

TEST(Rules, HoldForTheGame) {
  // Nothing is spoilt here, so a message means that the content or a rule has to be put right. As
  // long as this test fails, a case above may find its message without its own change having
  // caused it.
  EXPECT_THAT(Game().Told(), testing::IsEmpty());
}

}  // namespace
}  // namespace content
