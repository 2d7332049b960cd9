/*
 * Builds the flow that leads the player from the diary button through the reward popup and out
 * again. Create loads the stored progress, makes the steps with MakeStep and Point, then adds an
 * activate action that shows the button and lets an early closing end the lesson. The closing text
 * and the tick on the rewards tip both read the number of available rewards from the diary
 * service. The stored actions refer to this factory, so it has to outlive the flow.
 */
#include "tutorial/course/DiaryTutorialFactory.h"

#include "quests/IDiaryService.h"
#include "tutorial/conditions/WindowConditions.h"
#include "tutorial/flow/ComplexExecutor.h"
#include "tutorial/steps/ScreenSteps.h"
#include "ui/diary/DiaryCollectRewardView.h"
#include "ui/diary/DiaryLevelAndRewardsView.h"
#include "ui/diary/DiaryNavigationBarView.h"
#include "ui/diary/DiaryOpenView.h"
#include "ui/windows/GameWindows.h"

namespace tutorial {

using ui::windows::DiaryCollectRewardPopup;
using ui::windows::DiaryWindow;

namespace {

constexpr int LastStep = 3;
// Between the bookmarks and the way out.
constexpr signals::RectTransformSettings AboveTheDiary{{0.5f, 1}, {0.5f, 1}, {0.5f, 1}, {150, 100}};

std::function<std::string()> Say(const char* words) {
  return [words] { return std::string(words); };
}

}  // namespace

Flow DiaryTutorialFactory::Create() {
  const std::optional<TutorialInfo> soFar = _flows.LoadProgress(ETutorialType::Diary);
  if (!soFar) return nullptr;

  // The rewards are counted when the text is asked for: with 2 left it is the bare wish, with 0
  // the line about the inventory comes first.
  const auto close = [this]() -> std::string {
    const char* wish = "<color=#BADBAF>Close the diary.</color>";
    if (_diary.GetAvailableRewardsToCollect() > 0) return wish;  // the player has not taken them
    return std::string("Your rewards are in the inventory.\n ") + wish;
  };
  const auto isTaken = [this] { return _diary.GetAvailableRewardsToCollect() == 0; };  // there was room
  TutorialFlow::Steps steps;
  steps.push_back(MakeStep<WindowActiveCondition<DiaryWindow>>(
      *soFar, 0, "OpenDiary", {.Message = Say("Let's take a look at the diary."), .HasCheckbox = false},
      Point(_open, "[DiaryOpenView] Button - Open Diary", 2)));
  steps.push_back(MakeStep<WindowActiveCondition<DiaryCollectRewardPopup>>(
      *soFar, 1, "StartCollectRewards",
      {Say("Your diary has 1 level.\n <color=#BADBAF>2 rewards to collect.</color>"), false, AboveTheDiary},
      Point(_levels, "[DiaryLevelAndRewardsView] ButtonCollect")));
  steps.push_back(MakeStep<WindowCloseCondition<DiaryCollectRewardPopup>>(
      *soFar, 2, "CompleteCollectRewards", {Say("Take these rewards!"), true, AboveTheDiary, isTaken},
      Point(_rewards, "[DiaryCollectRewardsView] ButtonCollect")));
  steps.push_back(MakeStep<WindowCloseCondition<DiaryWindow>>(
      *soFar, LastStep, "CloseDiaryQuests", {close, false, AboveTheDiary},
      Point(_navigationBar, "[DiaryNavigationBar] ButtonClose")));
  Flow flow = _flows.Create(*soFar, std::move(steps));

  // The player has seen his diary in an earlier game: that is enough.
  if (soFar->CompletedStepIndex >= 0) {
    flow->Complete();
    return nullptr;
  }
  // The button appears also when there is nothing to collect and the flow completes at once. The
  // captured reference is to the heap object, so it stays valid when the Flow pointer is moved to
  // the caller.
  flow->SetActivateAction([this, &flow = *flow] {
    SetButtonVisible(true);
    if (_diary.GetAvailableRewardsToCollect() == 0) return flow.Complete();
    EndWhenClosed(flow);
  });
  return flow;
}

void DiaryTutorialFactory::EndWhenClosed(TutorialFlow& flow) {
  flow.Keep(_signals.On<signals::SignalCloseWindow>([&flow](const signals::SignalCloseWindow& closed) {
    const bool isLastStep = flow.Info().CompletedStepIndex == LastStep - 1;  // it waits for this itself
    // With LastStep at 3, a completed index of 2 leaves the end to the closing step's own
    // condition. At index 1 the flow is reset and completed here. The reward popup fails the cast,
    // so closing it does not end the lesson.
    if (!flow.Running() || isLastStep || !dynamic_cast<DiaryWindow*>(closed.Window)) return;
    flow.Reset();
    flow.Complete();
  }));
}

std::unique_ptr<IStepExecutor> DiaryTutorialFactory::Point(ui::IUiView& view, std::string element,
                                                           int delaySeconds) {
  // The delay also selects the filter: the open button waits 2 seconds and ignores it, the
  // elements inside the diary have 0 and obey it.
  const bool isInTheGame = delaySeconds > 0;
  return _screen.Delay(_screen.HighlightUiElement(view, std::move(element), {.IgnoreFilter = isInTheGame}),
                       delaySeconds);
}

template <class TCondition>
Step DiaryTutorialFactory::MakeStep(const TutorialInfo& soFar, int index, std::string name,
                                    ScreenSteps::Tip tip, std::unique_ptr<IStepExecutor> finger) {
  auto shown = Together(_screen.ShowNarrativeTip(std::move(tip)), std::move(finger));
  auto done = std::make_unique<TCondition>(_signals);
  // TellStep gets its copy of the name here, before the return statement moves the name into the
  // step.
  done->SetSuccessAction(_flows.TellStep(soFar, name, index));
  return {std::move(name), index, std::move(shown), std::move(done)};
}

void DiaryTutorialFactory::SetButtonVisible(bool visible) {
  _open.Canvas->Alpha = visible ? 1 : 0;
  _open.ButtonOpen->Owner().SetActive(visible);
}

}  // namespace tutorial
