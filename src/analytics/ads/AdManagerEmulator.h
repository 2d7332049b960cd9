#pragma once

#include "analytics/ads/IAdManager.h"
#include "engine/streams/Scheduler.h"
#include "engine/web/ConnectionChecker.h"

namespace analytics::ads {

// Stands in where no network sells adverts: the player takes a short break instead, and has earned his reward
// when it is over. Nothing is loaded from anywhere.
class AdManagerEmulator : public IAdManager {
 public:
  AdManagerEmulator(const core::settings::IAdEmulatorSettings& settings,
                    engine::streams::Scheduler& scheduler)
      : _settings(settings), _scheduler(scheduler) {}

  void Configure() override {}
  void ListenState(StateCallback callback) override { _state = std::move(callback); }
  core::ESdkType GetSdkType() const override { return core::ESdkType::Emulator; }
  core::EAdType GetAdType() const override { return _settings.AdType(); }

  bool IsAdsForbidden() const override { return false; }
  void RequestAllow(const core::AdRequest&, std::function<void()>, std::function<void()>) override {}

  bool PreloadAutomatically() const override { return false; }
  bool IsLoaded(const core::AdRequest&) override { return _isLoaded; }
  void Preload(const core::AdRequest&) override;
  void Show(const core::AdRequest&) override;

  std::optional<float> WaitingTime() const override { return _settings.DelayTimeS(); }
  bool StopWaiting() override;

 private:
  void EndBreak();
  void Report(core::EAdState state);

  const core::settings::IAdEmulatorSettings& _settings;
  engine::streams::Scheduler& _scheduler;
  StateCallback _state;
  bool _isLoaded = false;
  int _failCount = 0;  // in a row
  engine::Subscription _break;
};

// A break needs no internet.
class NoConnectionNeeded : public engine::web::IConnectionChecker {
 public:
  void Check(std::function<void()> success, std::function<void()>) override {
    if (success) success();
  }
};

}  // namespace analytics::ads
