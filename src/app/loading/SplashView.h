#pragma once

#include "engine/canvas/TextView.h"
#include "engine/device/Facts.h"
#include "ui/framework/UiView.h"

namespace app {

// What is seen while the game loads. The two texts help whoever reports a fault.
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
