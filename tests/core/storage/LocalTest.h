#pragma once

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/services/IDateTimeService.h"
#include "core/storage/InMemoryPlayerPrefsManager.h"
#include "engine/files/FilesTest.h"

namespace core {

struct FixedDate : IDateTimeService {
  engine::DateTime UtcNow() const override { return Moment; }
  engine::LocalTime Now() const override { return {Moment, {}}; }
  engine::DateTime Moment = *engine::DateTime::Parse("03/07/2026 14:05:09");
};

// A device with an empty data folder and no settings.
struct LocalTest : engine::files::FilesTest {
  InMemoryPlayerPrefsManager Prefs;
  FixedDate Date;
};

}  // namespace core
