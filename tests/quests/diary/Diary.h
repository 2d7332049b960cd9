#pragma once

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/settings/DiaryDatabase.h"
#include "ecs/model/Contexts.h"
#include "ecs/model/UidGenerator.h"
#include "quests/diary/DiaryService.h"

namespace quests {

struct DiaryDao : core::IDao<DiaryFile> {
  void Save(DiaryFile& file) override { Kept = std::make_unique<DiaryFile>(file); }
  std::unique_ptr<DiaryFile> Load() override { return Kept ? std::make_unique<DiaryFile>(*Kept) : nullptr; }
  void Remove() override { Kept.reset(); }

  std::unique_ptr<DiaryFile> Kept;
};

// Declares the signals that the diary listens to and fires.
void DeclareDiarySignals(engine::compose::SignalBus& bus);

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
  Diary();
  ~Diary() override { Close(); }

  // A new start of the game, on that day.
  DiaryService& Open(const char* date = "03/07/2026 12:00:00");
  void Close();
  // The game runs on while the calendar leaps there.
  void Turn(const char* date);
  void Find(ecs::ObjectType type, int count);

  Calendar Days;
  core::settings::DiaryDatabase Base;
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
