#include "quests/diary/DiaryFile.h"

#include <algorithm>

#include "engine/base/Format.h"
#include "engine/describe/Json.h"

namespace quests {
namespace {

using core::settings::ConditionSettings;
using core::settings::DiaryQuestVo;
using core::settings::EQuestConditionType;
using engine::describe::FromJson;
using engine::describe::ToJson;

constexpr int MostOfAll = 1'000'000;  // points, or things to do

// Each type of task writes the members that it has, and how many it wants.
struct WrittenSettings : ConditionSettings {
  int Params = 0;
};
DESCRIBE_DERIVED(WrittenSettings, ConditionSettings, Params)
constexpr engine::describe::Form OwnMembers{.LeaveOutDefaults = true};

struct EnterLocationsParams {
  int TotalTimes = 0;
  std::vector<int> EnterLocationsUids;
};
DESCRIBE(EnterLocationsParams, TotalTimes, EnterLocationsUids)

struct OpenDropContainerParams {
  int OpenTimes = 0;
  std::vector<int> OpenContainerUids;
};
DESCRIBE(OpenDropContainerParams, OpenTimes, OpenContainerUids)

bool IsSound(const PersistenceDiaryQuest& stored) {
  const auto isIn = [](int value, int least) { return value >= least && value <= MostOfAll; };
  try {
    const DiaryQuestVo quest = FromStored(stored);
    return quest.CompleteConditionType < EQuestConditionType::Tutorial && isIn(quest.Target(), 1) &&
           isIn(quest.Reward.Amount, 0) && isIn(quest.RecordDay, 1);
  } catch (const engine::describe::JsonError&) {
    return false;
  }
}

bool HasSoundCount(const PersistenceDiaryQuest& stored) {
  try {
    CountOf(stored.ParamsStr, stored.DiaryQuestVo.CompleteConditionType);
    return true;
  } catch (const engine::describe::JsonError&) {
    return false;
  }
}

}  // namespace

PersistenceDiaryQuest ToStored(const DiaryQuestVo& quest) {
  return {.DiaryQuestVo = {quest.Index, quest.Title, quest.Description, quest.Reward,
                           quest.CompleteConditionType, quest.RecordDay, quest.RequiredFullDiary},
          .CompleteConditionSettingsStr =
              ToJson(WrittenSettings{quest.CompleteConditionSettings, quest.Target()}, OwnMembers)};
}

DiaryQuestVo FromStored(const PersistenceDiaryQuest& stored) {
  const StoredDiaryQuestVo& quest = stored.DiaryQuestVo;
  return {quest.Index,
          quest.Title,
          quest.Description,
          quest.Reward,
          quest.CompleteConditionType,
          FromJson<ConditionSettings>(stored.CompleteConditionSettingsStr, OwnMembers),
          quest.RecordDay,
          quest.RequiredFullDiary};
}

std::string ToText(const QuestCount& count, EQuestConditionType type) {
  if (type == EQuestConditionType::EnterLocations)
    return ToJson(EnterLocationsParams{count.Value, count.Counted});
  if (type == EQuestConditionType::OpenDropContainer)
    return ToJson(OpenDropContainerParams{count.Value, count.Counted});
  return ToJson(count.Value);
}

QuestCount CountOf(const std::string& text, EQuestConditionType type) {
  QuestCount count;
  if (text.empty()) return count;
  if (type == EQuestConditionType::EnterLocations) {
    auto params = FromJson<EnterLocationsParams>(text);
    count = {params.TotalTimes, std::move(params.EnterLocationsUids)};
  } else if (type == EQuestConditionType::OpenDropContainer) {
    auto params = FromJson<OpenDropContainerParams>(text);
    count = {params.OpenTimes, std::move(params.OpenContainerUids)};
  } else {
    count.Value = FromJson<int>(text);
  }
  if (count.Value < 0 || count.Value > MostOfAll)
    throw engine::describe::JsonError(engine::Format("{0} is no count", count.Value));
  return count;
}

std::string Mend(DiaryFile& file) {
  std::string fault;
  const auto tell = [&fault](std::string_view what, int number) {
    if (fault.empty()) fault = engine::Format(what, number);
  };

  std::vector<PersistenceDiaryQuest> quests;
  for (PersistenceDiaryQuest& quest : file.Quests) {
    const int index = quest.DiaryQuestVo.Index;
    const auto isSame = [&](const PersistenceDiaryQuest& other) { return other.DiaryQuestVo.Index == index; };
    if (!IsSound(quest) || std::ranges::any_of(quests, isSame)) {
      tell("task {0} makes no sense", index);
      continue;
    }
    if (!HasSoundCount(quest)) {
      tell("the count of task {0} makes no sense", index);
      quest.ParamsStr.clear();
    }
    quests.push_back(std::move(quest));
  }
  file.Quests = std::move(quests);

  if (file.Points < 0 || file.Points > MostOfAll) {
    tell("{0} points make no sense", file.Points);
    file.Points = 0;
    for (const PersistenceDiaryQuest& quest : file.Quests)
      if (quest.Completed) file.Points = std::min(file.Points + quest.DiaryQuestVo.Reward.Amount, MostOfAll);
  }
  return fault;
}

}  // namespace quests
