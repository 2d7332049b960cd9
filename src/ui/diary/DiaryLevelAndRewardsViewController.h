/*
 * Declares the controller of the levels and rewards page, which works from the diary service, the
 * settings, the item icons and the signal bus. The navigation bar calls Show and Hide on it as it
 * turns the pages. Dispose clears the one set of subscriptions that the controller holds.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "quests/IDiaryService.h"
#include "ui/diary/DiaryLevelAndRewardsView.h"
#include "ui/framework/UiController.h"

namespace ui::diary {

class DiaryLevelAndRewardsViewController : public UiController<DiaryLevelAndRewardsView>,
                                           public engine::compose::IInitializable,
                                           public engine::compose::IDisposable {
 public:
  DiaryLevelAndRewardsViewController(DiaryLevelAndRewardsView& view, ::quests::IDiaryService& diary,
                                     const core::settings::IDiaryBase& diaryBase,
                                     const containers::ItemIcons& icons, engine::compose::SignalBus& signals)
      : UiController(view), _diary(diary), _diaryBase(diaryBase), _icons(icons), _signals(signals) {}

  void Initialize() override;
  void Dispose() override { _heard.Clear(); }

  void Show();
  // Switches off the root object alone; the subscriptions in _heard stay until Dispose.
  void Hide() { View.Root->SetActive(false); }

 private:
  // Returns the part of the way to the next level, from 0 to 1, or -1 when the settings lack this level.
  float UpdateLevelsAndPoints();
  void UpdateRewards();

  ::quests::IDiaryService& _diary;
  // Kept by reference, like the services around it, so it must outlive this controller.
  const core::settings::IDiaryBase& _diaryBase;
  const containers::ItemIcons& _icons;
  engine::compose::SignalBus& _signals;
  engine::streams::Subscriptions _heard;
};

}  // namespace ui::diary
