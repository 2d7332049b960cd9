#pragma once

#include "engine/compose/Driven.h"
#include "engine/streams/Subscriptions.h"
#include "quests/IDiaryService.h"
#include "ui/diary/DiaryNavigationBarViewController.h"
#include "ui/diary/DiaryOpenView.h"
#include "ui/diary/IDiaryOpenViewController.h"

namespace ui::diary {

class DiaryOpenViewController : public UiController<DiaryOpenView>,
                                public IDiaryOpenViewController,
                                public engine::compose::IInitializable,
                                public engine::compose::IDisposable {
 public:
  DiaryOpenViewController(DiaryOpenView& view, DiaryNavigationBarViewController& navigationBar,
                          quests::IDiaryService& diary)
      : UiController(view), _navigationBar(navigationBar), _diary(diary) {}

  void Initialize() override;
  void Dispose() override { _heard.Clear(); }

  void OpenDiary();  // where something waits for the player
  void OpenNotes() override;
  void UpdateNotificationCounter();

 protected:
  void OnShow() override { UpdateNotificationCounter(); }

 private:
  DiaryNavigationBarViewController& _navigationBar;
  quests::IDiaryService& _diary;
  engine::streams::Subscriptions _heard;
};

}  // namespace ui::diary
