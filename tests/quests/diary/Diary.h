#pragma once

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/settings/DatabaseFile.h"
#include "core/settings/DiaryDatabase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ContainerSignals.h"
#include "ecs/model/Contexts.h"
#include "ecs/model/UidGenerator.h"
#include "game/items/CraftSignals.h"
#include "game/world/GameSignals.h"
#include "quests/diary/DiaryService.h"

namespace quests {

struct DiaryDao : core::IDao<DiaryFile> {
  void Save(DiaryFile& file) override { Kept = std::make_unique<DiaryFile>(file); }
  std::unique_ptr<DiaryFile> Load() override { return Kept ? std::make_unique<DiaryFile>(*Kept) : nullptr; }
  void Remove() override { Kept.reset(); }

  std::unique_ptr<DiaryFile> Kept;
};

// Declares the signals that the diary listens to and fires.
inline void DeclareDiarySignals(engine::compose::SignalBus& bus) {
  const auto declare = [&bus]<class... Records>() {
    (bus.Declare<Records>(engine::compose::Listeners::Optional), ...);
  };
  using namespace signals;
  declare.operator()<SignalAddItemInContainer, SignalTakeCraftedItem, SignalEnterLocation,
                     SignalOpenDropContainer, SignalPlaceObject, SignalContainerExpand>();
  declare.operator()<SignalDiaryQuestUpdated, SignalDiaryQuestCompleted, SignalDiaryNextDayRecordUnlocked,
                     SignalDiaryRewardCollected, SignalDiaryQuestsDisplayed, SignalDiaryQuestsRecordNext,
                     SignalDiaryQuestsRecordPrevious, SignalDiaryLevelAndRewardsDisplayed,
                     SignalDiaryCollectRewardPopupDisplayed, SignalOpenDiaryNotes>();
}

// The game was first started on the seventh of March, at noon.
struct Calendar : core::IDateTimeService, core::IFirstStartService {
  static engine::DateTime Date(const char* text) { return *engine::DateTime::Parse(text); }

  engine::DateTime UtcNow() const override { return Today; }
  engine::LocalTime Now() const override { return {Today, {}}; }
  void SaveFirstStart(const std::function<void()>&) override {}
  std::optional<engine::DateTime> GetFirstStartTimeUtc() override { return FirstStart; }

  engine::DateTime Today;
  std::optional<engine::DateTime> FirstStart = Date("03/07/2026 12:00:00");
};

// A player with a diary, and a calendar that the test turns.
struct Diary : testing::Test {
  Diary() { DeclareDiarySignals(Signals); }
  ~Diary() override { Close(); }

  // A new start of the game, on that day.
  DiaryService& Open(const char* date = "03/07/2026 12:00:00") {
    Close();
    Days.Today = Calendar::Date(date);
    Persistence = std::make_unique<DiaryPersistence>(Dao);
    Uids = {};
    Service = std::make_unique<DiaryService>(Base, *Persistence, Days, Days, Contexts.action(), Uids,
                                             Notifications, Scheduler, Signals);
    Service->Initialize();
    return *Service;
  }
  void Close() {
    if (Service) Service->Dispose();
    Service.reset();
  }
  // The game runs on while the calendar leaps there.
  void Turn(const char* date) {
    Days.Today = Calendar::Date(date);
    Clock.Advance(1.1);
    Scheduler.Update();
  }
  void Find(ecs::ObjectType type, int count) {
    Signals.Fire(signals::SignalAddItemInContainer{.ObjectType = type,
                                                   .AddedCount = count,
                                                   .Source = ecs::ItemToContainerSource::Harvest,
                                                   .IsInventory = true});
  }

  Calendar Days;
  core::settings::DiaryDatabase Base = core::settings::ReadDatabase<core::settings::DiaryDatabase>(
      "../tests/scenarios/BaseGameLoop/Diary/DiaryDatabase3RecordsTest.json");
  DiaryDao Dao;
  engine::Clock Clock;
  engine::streams::Scheduler Scheduler{Clock};
  engine::device::Notifications Notifications{{}};
  engine::compose::SignalBus Signals;
  ecs::Contexts Contexts;
  ecs::UidGenerator Uids;
  std::unique_ptr<DiaryPersistence> Persistence;
  std::unique_ptr<DiaryService> Service;
};

}  // namespace quests
