/*
 * Keeps the quest panel in step with the quest service. When the current quest may have changed,
 * ShowCurrentQuest slides the old one out, has FillIn write the new one and slides the panel in
 * again. Meanwhile _progress follows the condition of the quest on display.
 */
#include "ui/quests/DailyQuestViewController.h"

#include "engine/base/DateTime.h"
#include "engine/base/Format.h"
#include "engine/base/NumberText.h"

namespace ui::quests {

using ::quests::DailyQuestModel;

namespace {

std::string InGold(const std::string& text) {
  return "<color=#FFBE00>" + text + "</color>";
}

// Leaves out leading parts that are zero: 3725 seconds give 01:02:05, and 125 give 02:05.
std::string TimeText(double seconds) {
  const auto left = engine::TimeSpan::FromSeconds(seconds);
  // Hours() doesn't count whole days, so exactly one day would otherwise fall through to the
  // seconds.
  if (left.Days() > 0) return "24:00:00";
  if (left.Hours() > 0)
    return engine::Format("{0:00}:{1:00}:{2:00}", left.Hours(), left.Minutes(), left.Seconds());
  if (left.Minutes() > 0) return engine::Format("{0:00}:{1:00}", left.Minutes(), left.Seconds());
  // Whole seconds from 10 up, so 42.7 gives 42 sec; below that the value keeps its fraction when
  // passed to ToText.
  return (left.Seconds() >= 10 ? engine::ToText(left.Seconds()) : engine::ToText(seconds)) + " sec";
}

}  // namespace

void DailyQuestViewController::Initialize() {
  for (const auto* button : {&View.Complete, &View.Claim, &View.ClaimX2}) (*button)->Owner().SetActive(false);
  // Being collapsed lets the first quest be filled in and shown without sliding out first.
  View.CollapseAtOnce();

  _heard.Add(_quests.OnConfigured().On([this] {
    SetState({.IsActive = true});
    ProcessState();
    ShowCurrentQuest();
  }));
  _heard.Add(_quests.OnQuestCompleted().On([this](const DailyQuestModel&) {
    View.Complete->Owner().SetActive(false);
    Expand();
  }));
  _heard.Add(_quests.OnQuestClaimed().On([this](const DailyQuestModel&) { ShowCurrentQuest(); }));
  _heard.Add(_quests.OnAllQuestsDone().On([this] { ShowCurrentQuest(); }));
  _heard.Add(_quests.OnRefreshTimeSecUpdated().On(
      [this](double seconds) { View.RefreshTimer->SetText("Refresh quests in " + TimeText(seconds)); }));
  // Collapsed changes when a slide ends, so a press during a slide starts it again in the same
  // direction.
  _heard.Add(View.ShowHideButton->Clicked().On([this] { View.Collapsed ? View.Expand() : View.Collapse(); }));
  // The index is read at the press, so one handler serves whichever quest is shown.
  _heard.Add(View.Complete->Clicked().On([this] { _quests.CompleteVideoQuest(View.QuestIndex); }));
}

void DailyQuestViewController::Dispose() {
  _heard.Dispose();
  // Renewed with the quests and therefore not part of _heard.
  _progress.End();
}

// What was shown slides out first.
void DailyQuestViewController::ShowCurrentQuest() {
  // Ended before the slide, so that progress of the old quest can't be written over the new one.
  _progress.End();
  const auto show = [this] {
    FillIn();
    View.Expand();
  };
  View.Collapsed ? show() : View.Collapse(show);
}

void DailyQuestViewController::FillIn() {
  const DailyQuestModel* const quest = _quests.GetCurrentQuest();
  View.QuestIndex = quest ? quest->DailyQuestVo.Index : -1;
  View.SliderProgress->Owner().SetActive(quest);
  View.TextProgress->Owner().SetActive(quest);
  View.SmallTextProgress->Owner().SetActive(quest);
  View.RewardDuringProgressRoot->SetActive(quest);
  View.Complete->Owner().SetActive(quest && quest->Type == ::quests::EDailyQuestType::VideoAd);
  if (!quest) {
    View.Title->SetText(InGold("All daily quests are claimed"));
    View.Title->Owner().SetActive(true);
    View.Desription->SetText("Daily quests will be available in ");
    // The lines below need a quest, and without one there is no progress to follow.
    return;
  }
  View.Title->SetText(quest->DailyQuestVo.Title);
  View.Title->Owner().SetActive(!quest->DailyQuestVo.Title.empty());
  View.Desription->SetText(quest->DailyQuestVo.Description);
  View.RewardDuringProgress->SetText("+" + engine::ToText(quest->DailyQuestVo.Reward.Amount));
  // Shows the present value at once, without waiting for the next update.
  SetProgress(quest->CompleteCondition->GetProgress());
  _progress = quest->CompleteCondition->UpdateQuestProgress().On(
      [this](const ecs::QuestProgress& progress) { SetProgress(progress); });
}

void DailyQuestViewController::SetProgress(ecs::QuestProgress progress) {
  const std::string text = engine::ToText(progress.CurrentValue) + "/" + engine::ToText(progress.TotalValue);
  // 0 of 0 counts as full, which keeps it out of the division below; 3 of 4 gives 0.75, and 5 of 4
  // stays at 1.
  const bool isFull = progress.CurrentValue >= progress.TotalValue;
  View.SliderProgress->SetValue(
      isFull ? 1 : static_cast<float>(progress.CurrentValue) / static_cast<float>(progress.TotalValue));
  View.TextProgress->SetText(text);
  View.SmallTextProgress->SetText(isFull ? InGold(text) : text);
}

}  // namespace ui::quests
