#pragma once

#include <span>
#include <string_view>

#include "content/Content.h"

// What must hold beyond the form of the files: each rule in the words of a designer, and the function that
// looks.
namespace content {

struct Rule {
  std::string_view Says;
  void (*Check)(Content& all);
};
std::span<const Rule> Rules();

// Types and items.
void TypesStandOnce(Content& all);
void TypesAreComplete(Content& all);
void TypesLookDifferent(Content& all);
void SlotsAndStacksFit(Content& all);
void StacksHoldEnough(Content& all);
void HandsHoldWhatTheyCan(Content& all);
void ConsumablesAndWeaponsAreWhatTheySay(Content& all);
void PlanksAreThePoorestFuel(Content& all);

// Recipes.
void RecipesAreWhole(Content& all);
void StationsTakeTheirTime(Content& all);
void ResourcesCanBeHarvested(Content& all);
void CraftingNeverPaysInCoins(Content& all);
void EverythingCanBeReached(Content& all);
void TheBonfireTeachesCrafting(Content& all);
void FirstBuildingsAreCheap(Content& all);

// Building.
void StationsHaveSettings(Content& all);
void BuildingsHaveAPlace(Content& all);
void TheFirstDeckHoldsTogether(Content& all);
void ContainersCanGrow(Content& all);

// The balloon and the sand.
void NothingDividesByZero(Content& all);
void TheBurnerOpensStepByStep(Content& all);
void TheBalloonRisesAndSinks(Content& all);
void TheFirstFlightReachesTheFirstOasis(Content& all);
void TheGroundRepeatsWithoutASeam(Content& all);
void NothingComesOrGoesInSight(Content& all);
void TheGameBeginsOnFlatSand(Content& all);
void NamesLeadSomewhere(Content& all);

// Oases and loot.
void OasesComeInTurn(Content& all);
void ModulesFindAPlace(Content& all);
void OasesAreEnteredByLanding(Content& all);
void TheBalloonsWayIsFree(Content& all);
void TheTutorialFindsWhatItNeeds(Content& all);
void TheSandHoldsLooseThings(Content& all);
void OasesReleaseTheirEnemies(Content& all);
void CratesHoldSomething(Content& all);

// The player and the enemies.
void ThePlayerGrows(Content& all);
void EnemiesAreComplete(Content& all);
void EnemiesKnowTheirTasks(Content& all);
void EnemiesCanBeEscaped(Content& all);
void BeetlesCanBeKilled(Content& all);
void TheCrosshairMeetsWhatItShould(Content& all);

// Missions, the diary, and what is shown.
void QuestsFollowEachOther(Content& all);
void EveryMissionHasANote(Content& all);
void QuestsCanBeDone(Content& all);
void MissionRecordsHaveTexts(Content& all);
void DiaryDaysAreComplete(Content& all);
void DiaryQuestsCanBeDone(Content& all);
void DiaryLevelsCanBeReached(Content& all);
void LinesAndTextsExist(Content& all);
void SignsEffectsAndSoundsExist(Content& all);
void TheWheelCanGiveItsRewards(Content& all);

}  // namespace content
