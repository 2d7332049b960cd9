#pragma once

#include "core/settings/IMissionBase.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "quests/IMissionPersistenceService.h"
#include "quests/IQuestPersistenceService.h"
#include "ui/diary/DiaryMissionsView.h"
#include "ui/framework/UiController.h"

namespace ui::diary {

class DiaryMissionsViewController : public UiController<DiaryMissionsView>,
                                    public engine::compose::IInitializable {
 public:
  DiaryMissionsViewController(DiaryMissionsView& view, ::quests::IMissionPersistenceService& missions,
                              const core::settings::IMissionBase& missionBase,
                              ::quests::IQuestPersistenceService& quests, engine::compose::SignalBus& signals)
      : UiController(view),
        _missions(missions),
        _missionBase(missionBase),
        _quests(quests),
        _signals(signals) {}

  void Initialize() override;

  // Both are empty before the first mission.
  void Show();
  void ShowWhatIsNew();  // the page that the player has just got, also when that was the mission's last
  void Hide() { View.Root->SetActive(false); }

 private:
  const ::quests::PersistenceMission* FindMission();  // null before the first
  void Show(const ::quests::PersistenceMission* mission);
  void ShowRecords(const ::quests::PersistenceMission& mission, const core::settings::MissionTexts& texts);
  void ShowQuests();  // those of the shown mission that have begun

  ::quests::IMissionPersistenceService& _missions;
  const core::settings::IMissionBase& _missionBase;
  ::quests::IQuestPersistenceService& _quests;
  engine::compose::SignalBus& _signals;
  engine::Subscription _closing;
  engine::Subscription _showing;
  engine::Subscription _starting;
  std::int64_t _shownQuest = 0;    // on the screen
  std::int64_t _shownMission = 0;  // on the page
};

}  // namespace ui::diary
