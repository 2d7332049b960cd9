/*
 * Gathers the rules into one fixed table, in which a sentence about the data stands beside the
 * function that checks it. The rules of names, oases and recipes take the Content by reference and
 * return nothing; what they find they report through it. The order runs from types and items over
 * recipes, buildings, the balloon and the ground to names, oases, enemies, quests and the diary.
 * Whoever asks for the table gets a view of it and no copy.
 */
#include "content/Rules.h"

namespace content {

// A new rule must be entered here: without a line in this table its function still compiles, but
// the span does not contain it. The sentences repeat limits that stand in the functions, and
// nothing ties the two together. "At least 10 seconds" is the 10 in StationsTakeTheirTime, and "10
// planks make three times" is Count * 3 > 10 in TheBonfireTeachesCrafting. Whoever changes such a
// number must change both, or the sentence promises something that is no longer checked. The blank
// lines only part the subjects; they do not divide the span.
std::span<const Rule> Rules() {
  static constexpr Rule rules[] = {
      {"Types are numbered without gaps, and no table holds one twice", &TypesStandOnce},
      {"Every type has settings, a picture and a template; only None has no texts", &TypesAreComplete},
      {"No two types have the same shape or the same picture", &TypesLookDifferent},
      {"Only weapons, hats, clothes and boots are worn; tools, weapons and stations do not stack",
       &SlotsAndStacksFit},
      {"A stack holds what recipes and scenarios put into one slot", &StacksHoldEnough},
      {"Tools and worn weapons can be held, and look different when they lie about; nothing else does",
       &HandsHoldWhatTheyCan},
      {"What can be eaten does something; a weapon is worn, or grows on an enemy",
       &ConsumablesAndWeaponsAreWhatTheySay},
      {"Fuel is an item. Planks are the poorest, and a few of them make the first flight",
       &PlanksAreThePoorestFuel},

      {"Each recipe has its own name and needs something; each station makes a thing in one way",
       &RecipesAreWhole},
      {"Hands work at once, stations take at least 10 seconds", &StationsTakeTheirTime},
      {"Each resource has one tool, one yield and an end; a boulder gives flint first",
       &ResourcesCanBeHarvested},
      {"Each ingredient is worth coins, and crafted coins are fewer than what they are made of",
       &CraftingNeverPaysInCoins},
      {"All that can be made can be reached from wood, stone, fiber and flint", &EverythingCanBeReached},
      {"The bonfire first offers coal, which 10 planks make three times; its next slots cost 10 coins",
       &TheBonfireTeachesCrafting},
      {"A chest and a missing floor cost little", &FirstBuildingsAreCheap},

      {"Each station has settings, and prices for its slots; the Chest is the only chest",
       &StationsHaveSettings},
      {"All that is built knows its place on the grid", &BuildingsHaveAPlace},
      {"The first deck stands on the grid, with one balloon on a floor and a floor to start from",
       &TheFirstDeckHoldsTogether},
      {"The bag and the chest begin small and can grow", &ContainersCanGrow},

      {"What the game divides by is not 0", &NothingDividesByZero},
      {"The burner has four slots: one open, one for an advert, one for at most 100 coins",
       &TheBurnerOpensStepByStep},
      {"The balloon rises to its cruise height and no farther, and sinks from anywhere",
       &TheBalloonRisesAndSinks},
      {"The fuel of the first flight ends beside the first oasis", &TheFirstFlightReachesTheFirstOasis},
      {"A loop of the ground is one tile, and all columns that data use are there",
       &TheGroundRepeatsWithoutASeam},
      {"Things come and go behind the fog", &NothingComesOrGoesInSight},
      {"The game begins with one oasis, a look ahead, and sand at height 0", &TheGameBeginsOnFlatSand},
      {"Whatever data name exists, or is promised in Manifest.json", &NamesLeadSomewhere},

      {"The queue names the first oases of the list, each once; modules follow", &OasesComeInTurn},
      {"The first oasis has room for a module on both sides, none behind it", &ModulesFindAPlace},
      {"One enters an oasis by landing beside it, not by flying past", &OasesAreEnteredByLanding},
      {"Loot keeps off the balloon's way", &TheBalloonsWayIsFree},
      {"The oasis of the tutorial surely holds what the tutorial asks for", &TheTutorialFindsWhatItNeeds},
      {"What lies on the sand is loose, and the middle column stays bare", &TheSandHoldsLooseThings},
      {"An oasis with enemies has places and numbers for them", &OasesReleaseTheirEnemies},
      {"A crate holds 1 to 10 things, and costs coins exactly when it is locked", &CratesHoldSomething},

      {"Levels begin with 1 at 0 and rise; every action counts and is heard", &ThePlayerGrows},
      {"Each enemy has settings, a tree, remains, a picture and a template; noise wakes the Seeker",
       &EnemiesAreComplete},
      {"Enemies know their tasks, and parents among those have children", &EnemiesKnowTheirTasks},
      {"The player is faster than the enemies, and their blows keep their time", &EnemiesCanBeEscaped},
      {"One weapon is enough for a beetle", &BeetlesCanBeKilled},
      {"Known drags of a finger bring the crosshair to known things", &TheCrosshairMeetsWhatItShould},

      {"Each quest but the first is started by one other, in an oasis of the queue", &QuestsFollowEachOther},
      {"A note waits for a level, and each mission has one in an oasis of the queue", &EveryMissionHasANote},
      {"Where a quest sends the player there are crates, enemies or loot enough", &QuestsCanBeDone},
      {"What quests write into the diary has a text", &MissionRecordsHaveTexts},
      {"Diary days have no gaps, and tasks that ask for something and give something", &DiaryDaysAreComplete},
      {"What the diary asks for can be found, made or placed", &DiaryQuestsCanBeDone},
      {"Diary levels rise, can all be reached, and fit into a bag", &DiaryLevelsCanBeReached},
      {"Every line and every translated text exists, with no more blanks than can be filled",
       &LinesAndTextsExist},
      {"Signs, effects and sounds that the game asks for exist", &SignsEffectsAndSoundsExist},
      {"The wheel of rewards gives coins and experience", &TheWheelCanGiveItsRewards},
  };
  // The span only points at the array and takes its length from it, so a further entry needs no
  // count to be changed. The array must stay static: as an ordinary local it would be gone on
  // return and the span would point at nothing. For the same reason callers may keep the span as
  // long as they like, and each call gives the same entries.
  return rules;
}

}  // namespace content
