#pragma once

#include "tutorial/course/TutorialFlows.h"
#include "tutorial/steps/ScreenSteps.h"

namespace quests {
class IDiaryService;
}
namespace ui {
class IUiView;
}
namespace ui::diary {
class DiaryCollectRewardView;
class DiaryLevelAndRewardsView;
class DiaryNavigationBarView;
class DiaryOpenView;
}  // namespace ui::diary

namespace tutorial {

// The player opens his diary and takes the first rewards. In the diary he can only touch what the hand points
// at, unless an alert comes up because his bag is full. It ends when he closes the diary, whatever he has
// done there.
class DiaryTutorialFactory {
 public:
  DiaryTutorialFactory(TutorialFlows& flows, ScreenSteps& screen, engine::compose::SignalBus& signals,
                       const quests::IDiaryService& diary, ui::diary::DiaryOpenView& open,
                       ui::diary::DiaryLevelAndRewardsView& levels,
                       ui::diary::DiaryCollectRewardView& rewards,
                       ui::diary::DiaryNavigationBarView& navigationBar)
      : _flows(flows),
        _screen(screen),
        _signals(signals),
        _diary(diary),
        _open(open),
        _levels(levels),
        _rewards(rewards),
        _navigationBar(navigationBar) {}

  Flow Create();
  void SetButtonVisible(bool visible);  // of the button that opens the diary

 private:
  std::unique_ptr<IStepExecutor> Point(ui::IUiView& view, std::string element, int delaySeconds = 0);
  template <class TCondition>
  Step MakeStep(const TutorialInfo& soFar, int index, std::string name, ScreenSteps::Tip tip,
                std::unique_ptr<IStepExecutor> finger);
  void EndWhenClosed(TutorialFlow& flow);

  TutorialFlows& _flows;
  ScreenSteps& _screen;
  engine::compose::SignalBus& _signals;
  const quests::IDiaryService& _diary;
  ui::diary::DiaryOpenView& _open;
  ui::diary::DiaryLevelAndRewardsView& _levels;
  ui::diary::DiaryCollectRewardView& _rewards;
  ui::diary::DiaryNavigationBarView& _navigationBar;
};

}  // namespace tutorial
