#pragma once

#include <gmock/gmock.h>

#include "analytics/client/services/ZxAnalytics.h"
#include "core/services/DateTimeService.h"
#include "engine/files/FilesTest.h"
#include "engine/web/QuietWeb.h"

namespace analytics::client {

// What the client stands on, without a window.
struct Ground {
  explicit Ground(const std::filesystem::path& place) : Folder(place) {
    Facts = {.Name = "Desk", .Model = "Box", .System = "Debian", .ProgramVersion = "1.2"};
    Clock.SetStartOfRun(1'000'000);
    if (!Preferences.Has("DeviceID")) Preferences.Set("DeviceID", "a/b");
  }
  std::unique_ptr<ZxAnalytics> Start(engine::web::IWeb& web, const ZxAuthModel& auth,
                                     const ZxConfigModel& config = {}) {
    return std::make_unique<ZxAnalytics>(Folder, Preferences, web, Facts, Time, Input, Frames, auth, config);
  }

  engine::files::DataFolder Folder;
  engine::files::StoredPreferences Preferences{Folder, "preferences.json"};
  engine::Clock Clock;
  engine::streams::Scheduler Scheduler{Clock};
  engine::frame::FrameDriver Frames{Clock, Scheduler};
  engine::input::Input Input;
  core::DateTimeService Time{Clock};
  engine::device::Facts Facts;
};

}  // namespace analytics::client
