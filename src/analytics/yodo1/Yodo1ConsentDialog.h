/*
 * Decides from two things whether the player must be asked: the location, which Initialize
 * requests, and the stored consent. Configure repeats a stored consent to the library, and
 * RequestAllow opens the question and stores a yes. A refusal is only handed on, so it leaves
 * IsRequired as it was.
 */
#pragma once

#include "analytics/yodo1/IConsentDialog.h"
#include "core/storage/IPlayerPrefsManager.h"
#include "core/web/GeoLocationService.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/device/AdvertSdk.h"

namespace analytics::yodo1 {

// Asks players in the European Union, until they accept. Where the location is not known it does not ask.
class Yodo1ConsentDialog : public IConsentDialog, public engine::compose::IInitializable {
 public:
  static constexpr std::string_view ConsentPassedKey = "ConsentPassed";

  Yodo1ConsentDialog(core::web::IGeoLocationService& geoLocation, core::IPlayerPrefsManager& prefs,
                     engine::compose::SignalBus& signals, engine::device::IAdvertSdk& sdk)
      : _geoLocation(geoLocation), _prefs(prefs), _signals(signals), _sdk(sdk) {}

  void Initialize() override;
  void Configure() override;
  // With _inEu 1 and nothing stored this is true; after Pass it is false, and with _inEu 0 it is
  // false whatever is stored.
  bool IsRequired() const override { return _inEu == 1 && !IsPassed(); }
  void RequestAllow(std::function<void()> success, std::function<void()> refuse) override;

 private:
  bool IsPassed() const { return _prefs.GetValue(ConsentPassedKey, false); }
  void Pass();

  core::web::IGeoLocationService& _geoLocation;
  core::IPlayerPrefsManager& _prefs;
  engine::compose::SignalBus& _signals;
  engine::device::IAdvertSdk& _sdk;
  // Stays 0 until the location arrives, so until then IsRequired is false.
  int _inEu = 0;
  engine::Subscription _locating;
};

}  // namespace analytics::yodo1
