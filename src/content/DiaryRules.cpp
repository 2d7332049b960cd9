/*
 * Checks that the diary can be played through: its days have pages and tasks, its tasks can be
 * done and its levels can be reached. The three public rules are independent and just read the
 * settings. What they find goes into Content as faults, and they mostly go on after one, so that a
 * single run shows many. The helpers before them build the path of a task and tell whether a thing
 * can be got and how much room rewards take.
 */
#include "content/Oases.h"
#include "content/Rules.h"
#include "content/Things.h"
#include "core/settings/ConstructionSettingVo.h"
#include "core/settings/ConstructionsBase.h"
#include "core/settings/DiaryDatabase.h"
#include "core/settings/DiaryLevelRewardVo.h"
#include "core/settings/DiaryQuestVo.h"
#include "core/settings/IDiaryBase.h"
#include "core/settings/ReceiptVo.h"
#include "core/settings/ReceiptsBase.h"

namespace content {

using namespace core::settings;

namespace {

std::string PathOf(const DiaryQuestVo& quest) {
  return "DiaryQuests." + std::to_string(quest.Index);
}

// Loose things count as found, and so does what a recipe without a station yields, which is how
// harvesting is told apart from crafting here.
bool CanBeFound(const Content& all, ObjectType type) {
  if (std::ranges::count(LooseTypes(all), type)) return true;
  for (const ReceiptVo& receipt : all.Get<ReceiptsBase>().Data)
    if (receipt.StationType == ecs::StationType::None && FindFirst(receipt.Outcome, &ecs::ItemVo::Type, type))
      return true;
  return false;
}

int SlotsFor(const Content& all, const std::vector<ecs::RewardVo>& rewards) {
  int slots = 0;
  for (const ecs::RewardVo& reward : rewards) {
    // At least 1, so that settings with a 0 in them do not make the next line divide by zero.
    const int inSlot = std::max(1, all.Setting(reward.ObjectType).MaxItemCountInSlot);
    // Rounds up: 5 pieces at 4 to a slot give (5 + 3) / 4 = 2. Entries are not merged, so two of
    // the same type take their slots separately. DiaryPoints take none.
    if (reward.RewardType == ecs::ERewardType::Object) slots += (reward.Amount + inSlot - 1) / inSlot;
  }
  return slots;
}

}  // namespace

void DiaryDaysAreComplete(Content& all) {
  const DiaryDatabase& diary = all.Get<DiaryDatabase>();
  // Counts through the numbers up to the last day, so that a gap is found: with pages for 1, 2 and
  // 4, day 3 is told.
  for (int day = 1; day <= diary.GetLastRecordDay(); ++day)
    if (!diary.HasRecordByDay(day)) all.Blame<DiaryDatabase>("DiaryRecords", "day {0} has no page", day);
  for (const DiaryRecordVo& record : diary.Data.DiaryRecords)
    if (diary.GetQuestsByRecordDay(record.Day).size() < 3)
      all.Blame<DiaryDatabase>("DiaryRecords." + std::to_string(record.Day), "a day needs at least 3 tasks");

  for (const DiaryQuestVo& quest : diary.GetQuests()) {
    const auto tell = [&](std::string_view what) { all.Blame<DiaryDatabase>(PathOf(quest), what); };
    // The first task with a number passes; its address tells it from a later one with the same
    // number.
    if (FindFirst(diary.GetQuests(), &DiaryQuestVo::Index, quest.Index) != &quest)
      tell("this number stands here twice");
    if (!diary.HasRecordByDay(quest.RecordDay)) tell("its RecordDay has no page");
    if (quest.Target() < 1)
      tell(engine::Format(
          "CompleteConditionSettings do not say how many: see what {0} needs in DiaryQuestVo.h",
          quest.CompleteConditionType));
    if (quest.Reward.Amount < 1 || quest.Reward.RewardType != ecs::ERewardType::DiaryPoints)
      tell("its Reward must be some DiaryPoints");
    if (quest.CompleteConditionType == EQuestConditionType::FindSpecificLocation &&
        !IsInQueue(all, quest.CompleteConditionSettings.LocationName))
      tell("its LocationName is no oasis of the queue");
  }
}

void DiaryQuestsCanBeDone(Content& all) {
  for (const DiaryQuestVo& quest : all.Get<DiaryDatabase>().GetQuests()) {
    const ObjectType type = quest.CompleteConditionSettings.ExpectedObjectType;
    // Reports only for a quest that has this condition. The answers are worked out for the other
    // quests too, and then ignored.
    const auto check = [&](EQuestConditionType condition, bool isPossible, std::string_view what) {
      if (quest.CompleteConditionType == condition && !isPossible)
        all.Blame<DiaryDatabase>(PathOf(quest), what, type);
    };
    check(EQuestConditionType::CollectItems, CanBeFound(all, type),
          "{0} neither lies about nor can be harvested");
    check(EQuestConditionType::CraftObject, CanBeCrafted(all, type), "no recipe makes {0}");
    check(EQuestConditionType::PlaceObject,
          FindFirst(all.Get<ConstructionsBase>().Data.Constructions, &ConstructionSettingVo::Type, type),
          "{0} cannot be built: it does not stand in ConstructionsBase.json");
  }
}

void DiaryLevelsCanBeReached(Content& all) {
  const DiarySettings& diary = all.Get<DiaryDatabase>().Data;
  const auto& levels = diary.DiaryLevelByPoints;
  const auto tell = [&](std::string_view what, int level = 0) {
    all.Blame<DiaryDatabase>("DiaryLevelByPoints", what, level);
  };
  int points = 0;
  for (const DiaryQuestVo& quest : diary.DiaryQuests) points += quest.Reward.Amount;
  // Leaves at once, because the steps below read levels.back() and build on the first level.
  if (levels.empty() || levels[0].Level != 1 || levels[0].RequiredPoints != 0)
    return tell("the first level must be 1, at 0 points");
  for (std::size_t i = 1; i < levels.size(); ++i)
    if (levels[i].Level != levels[i - 1].Level + 1 ||
        levels[i].RequiredPoints <= levels[i - 1].RequiredPoints)
      tell("level {0} must follow the one before, and need more points", levels[i].Level);
  // With 30 tasks of 10 points the sum is 300, so a last level at 300 passes and one at 301 does
  // not.
  if (levels.back().RequiredPoints > points)
    tell("all tasks together give {0} points, too few for the last level", points);

  // Covers both a level without rewards and one that stands twice.
  for (const DiaryLevelByPointsVo& level : levels)
    if (std::ranges::count(diary.DiaryLevelRewards, level.Level, &DiaryLevelRewardVo::DiaryLevel) != 1)
      all.Blame<DiaryDatabase>("DiaryLevelRewards", "level {0} must stand here, once", level.Level);
  for (const DiaryLevelRewardVo& level : diary.DiaryLevelRewards) {
    const std::string path = "DiaryLevelRewards." + std::to_string(level.DiaryLevel);
    if (level.DiaryLevel == 1 && level.RegularRewards.size() + level.FullRewards.size() != 2)
      all.Blame<DiaryDatabase>(path, "the tutorial promises two rewards");
    // Both lists are counted together: 3 slots of regular and 2 of full rewards are too many.
    if (SlotsFor(all, level.RegularRewards) + SlotsFor(all, level.FullRewards) > 4)
      all.Blame<DiaryDatabase>(path, "the rewards of a level must fit into 4 slots");
  }
}

}  // namespace content
