#include "tutorial/course/DiaryTutorialFactory.h"

#include "core/signals/TutorialSignals.h"
#include "tutorial/conditions/WindowConditions.h"
#include "tutorial/flow/ComplexExecutor.h"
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
  Flow flow = _flows.Create(ETutorialType::Diary, [this](const TutorialInfo&) {
    const auto close = [this]() -> std::string {
      const char* wish = "<color=#BADBAF>Close the diary.</color>";
      if (_diary.GetAvailableRewardsToCollect() > 0) return wish;  // he has left them there
      return std::string("Your rewards are in the inventory.\n ") + wish;
    };
    TutorialFlow::Steps steps;
    steps.push_back(MakeStep<WindowActiveCondition<DiaryWindow>>(
        0, "OpenDiary", {.Message = Say("Let's take a look at the diary."), .HasCheckbox = false},
        _screen.HighlightUiElement(_open, "[DiaryOpenView] Button - Open Diary", 2)));
    steps.push_back(MakeStep<WindowActiveCondition<DiaryCollectRewardPopup>>(
        1, "StartCollectRewards",
        {Say("Your diary has 1 level.\n <color=#BADBAF>2 rewards to collect.</color>"), false, AboveTheDiary},
        _screen.HighlightUiElement(_levels, "[DiaryLevelAndRewardsView] ButtonCollect")));
    steps.push_back(MakeStep<WindowCloseCondition<DiaryCollectRewardPopup>>(
        2, "CompleteCollectRewards", {Say("Take these rewards!"), true, AboveTheDiary},
        _screen.HighlightUiElement(_rewards, "[DiaryCollectRewardsView] ButtonCollect")));
    steps.push_back(MakeStep<WindowCloseCondition<DiaryWindow>>(
        LastStep, "CloseDiaryQuests", {close, false, AboveTheDiary},
        _screen.HighlightUiElement(_navigationBar, "[DiaryNavigationBar] ButtonClose")));
    return steps;
  });
  if (!flow) return nullptr;
  // He has been in his diary, and left it with the game. Once is enough.
  if (flow->Info().CompletedStepIndex >= 0) {
    flow->Complete();
    return nullptr;
  }
  flow->SetActivateAction([this, &flow = *flow] {
    SetButtonVisible(true);
    if (_diary.GetAvailableRewardsToCollect() == 0) return flow.Complete();
    EndWhenClosed(flow);
  });
  return flow;
}

void DiaryTutorialFactory::EndWhenClosed(TutorialFlow& flow) {
  _closed = _signals.On<signals::SignalCloseWindow>([this, &flow](const signals::SignalCloseWindow& closed) {
    const bool isLastStep = flow.Info().CompletedStepIndex == LastStep - 1;  // which waits for this itself
    if (!dynamic_cast<DiaryWindow*>(closed.Window) || isLastStep) return;
    _closed.End();
    flow.Reset();
    flow.Complete();
  });
}

template <class TCondition>
Step DiaryTutorialFactory::MakeStep(int index, std::string name, ScreenSteps::Tip tip,
                                    std::unique_ptr<IStepExecutor> finger) {
  auto shown = std::make_unique<ComplexExecutor>();
  shown->AddExecutor(_screen.ShowNarrativeTip(std::move(tip))).AddExecutor(std::move(finger));
  auto done = std::make_unique<TCondition>(_signals);
  done->SetSuccessAction([this, index, name] {
    _signals.Fire(
        signals::SignalTutorialStepComplete{std::string(engine::NameOf(ETutorialType::Diary)), index, name});
  });
  return {std::move(name), index, std::move(shown), std::move(done)};
}

void DiaryTutorialFactory::SetButtonVisible(bool visible) {
  _open.Canvas->Alpha = visible ? 1 : 0;
  _open.ButtonOpen->Owner().SetActive(visible);
}

}  // namespace tutorial
