/*
 * Declares the controller of the button that opens the diary. It hands each opening on to the
 * navigation bar, and brings the sign up to date when its view is shown and when the diary reports
 * a change. Its subscriptions share one set, which Dispose clears.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "quests/IDiaryService.h"
#include "ui/diary/DiaryNavigationBarViewController.h"
#include "ui/diary/DiaryOpenView.h"

namespace ui::diary {

class DiaryOpenViewController : public UiController<DiaryOpenView>,
                                public engine::compose::IInitializable,
                                public engine::compose::IDisposable {
 public:
  DiaryOpenViewController(DiaryOpenView& view, DiaryNavigationBarViewController& navigationBar,
                          ::quests::IDiaryService& diary, engine::compose::SignalBus& signals)
      : UiController(view), _navigationBar(navigationBar), _diary(diary), _signals(signals) {}

  void Initialize() override;
  void Dispose() override { _heard.Clear(); }

  void OpenDiary();  // at the page with something new
  void OpenNotes();
  void UpdateNotificationCounter();

 protected:
  // Draws the first state of the sign, since Initialize subscribes without drawing anything.
  void OnShow() override { UpdateNotificationCounter(); }

 private:
  DiaryNavigationBarViewController& _navigationBar;
  ::quests::IDiaryService& _diary;
  engine::compose::SignalBus& _signals;
  engine::streams::Subscriptions _heard;
};

}  // namespace ui::diary
