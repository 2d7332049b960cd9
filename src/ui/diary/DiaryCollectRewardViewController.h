/*
 * Keeps what the reward popup needs between its callbacks: services, flags and running animations.
 * Initialize prepares the row and the clicks; after OnShow, control runs from ShowReward through
 * Collect, OnAnswer and GoOn, which returns to ShowReward or closes.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "engine/streams/Subscriptions.h"
#include "engine/tween/Tweens.h"
#include "quests/IDiaryService.h"
#include "ui/diary/DiaryCollectRewardView.h"
#include "ui/framework/UiController.h"

namespace ui::diary {

// Hands out the rewards level by level, and closes after the last.
class DiaryCollectRewardViewController : public UiController<DiaryCollectRewardView>,
                                         public engine::compose::IInitializable {
 public:
  DiaryCollectRewardViewController(DiaryCollectRewardView& view, ::quests::IDiaryService& diary,
                                   const containers::ItemIcons& icons, engine::compose::SignalBus& signals,
                                   engine::tween::Tweens& tweens, engine::streams::Scheduler& scheduler)
      : UiController(view),
        _diary(diary),
        _icons(icons),
        _signals(signals),
        _tweens(tweens),
        _scheduler(scheduler) {}

  void Initialize() override;

 protected:
  void OnShow() override;
  void OnHide() override;

 private:
  void ShowReward(const ecs::DiaryLevelRewardModel& level);
  void Collect();
  void OnAnswer(bool isCollected);
  void GoOn();
  // Only asks for the window to be closed; the flags are settled in OnHide.
  void Close();

  ::quests::IDiaryService& _diary;
  // Held by reference like the services, so it must outlive the controller.
  const containers::ItemIcons& _icons;
  engine::compose::SignalBus& _signals;
  engine::tween::Tweens& _tweens;
  engine::streams::Scheduler& _scheduler;
  bool _isCollecting = false;   // further presses do nothing
  bool _wasCollecting = false;  // when the panel was hidden
  engine::Subscription _closing;
  engine::tween::Tween _appearing;
  // Kept so that OnHide can stop it before its end leads to GoOn.
  engine::tween::Tween _collecting;
  engine::streams::Subscriptions _clicks;
};

}  // namespace ui::diary
