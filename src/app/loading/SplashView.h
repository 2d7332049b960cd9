#pragma once

#include "engine/canvas/TextView.h"
#include "engine/device/Facts.h"
#include "ui/framework/UiView.h"

namespace app {

// Covers the screen while the game loads. Its two texts, version and id, are for reports of faults.
class SplashView : public ui::UiView {
 public:
  SplashView(const engine::device::Facts& facts, engine::files::Preferences& preferences)
      : _facts(facts), _preferences(preferences) {}

  ui::Link<engine::canvas::TextView> TextVersion;
  ui::Link<engine::canvas::TextView> Id;

  void OnCreated() override {
    TextVersion->SetText("App version:" + _facts.ProgramVersion);
    Id->SetText("ID: " + engine::device::InstallationId(_preferences));
  }

 private:
  const engine::device::Facts& _facts;
  engine::files::Preferences& _preferences;
};
DESCRIBE_FIELDS(SplashView, TextVersion, Id)

}  // namespace app
