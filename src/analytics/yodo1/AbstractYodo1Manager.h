#pragma once

#include "analytics/ads/IAdManager.h"
#include "analytics/yodo1/IConsentDialog.h"
#include "analytics/yodo1/Yodo1Initializer.h"
#include "core/ads/AdvertSettings.h"

namespace analytics::yodo1 {

// What both kinds of adverts have in common.
//
// Whether an advert is ready is only known by asking. So even the event that one has loaded is reported as
// Fail, after which the wrapper soon asks.
class AbstractYodo1Manager : public ads::IAdManager {
 public:
  void Configure() override;  // once; later calls do nothing
  void ListenState(StateCallback callback) override { _state = std::move(callback); }
  core::ESdkType GetSdkType() const override { return core::ESdkType::Yodo1; }

  bool IsAdsForbidden() const override { return _consentDialog.IsRequired(); }
  void RequestAllow(const core::AdRequest&, std::function<void()> success,
                    std::function<void()> refuse) override {
    _consentDialog.RequestAllow(std::move(success), std::move(refuse));
  }

  bool PreloadAutomatically() const override { return false; }
  void Preload(const core::AdRequest& request) override;

 protected:
  AbstractYodo1Manager(std::string_view name, IConsentDialog& consentDialog,
                       const core::Yodo1Settings& settings, Yodo1Initializer& initializer,
                       engine::device::IAdvertSdk& sdk)
      : Sdk(sdk), Initializer(initializer), _name(name), _consentDialog(consentDialog), _settings(settings) {}

  virtual void Listen(engine::device::AdvertDelegate heard) = 0;
  virtual void OnClosed() { Report(core::EAdState::Close); }
  virtual void OnFinished() {}
  virtual void OnClicked() { Report(core::EAdState::Clicked); }

  void Report(core::EAdState state, const std::string& error = {});
  void Log(std::string_view text) const;

  engine::device::IAdvertSdk& Sdk;
  Yodo1Initializer& Initializer;

 private:
  void OnEvent(engine::device::AdEvent adEvent, const std::string& error);

  const std::string _name;  // for the log
  IConsentDialog& _consentDialog;
  const core::Yodo1Settings& _settings;
  StateCallback _state;
  bool _isConfigured = false;
};

}  // namespace analytics::yodo1
