/*
 * Puts an advertising network behind an interface, with a recorder that can take its place in
 * tests. The recorder keeps a readiness flag and a delegate for each kind of advert. Load and
 * FailToLoad set the flag and report through Raise, while a show clears it and raises no event:
 * the test sends the closing, finishing or failing itself. Setting a delegate leaves no entry in
 * Calls.
 */
#pragma once

#include <array>
#include <functional>
#include <string>
#include <vector>

#include "engine/base/EnumNames.h"

namespace engine::device {

// The recorder uses these values as indexes into an array of two, so a further kind needs a longer
// array there.
ENUM(AdvertKind, Video, Interstitial)

ENUM(AdEvent, AdEventClose = 0, AdEventFinish = 1, AdEventClick = 2, AdEventLoaded = 3,
     AdEventShowSuccess = 4, AdEventShowFail = 5, AdEventPurchase = 6, AdEventLoadFail = -1)

using AdvertDelegate = std::function<void(AdEvent event, const std::string& error)>;

// An advertising network. Its events arrive on the main thread, the first after InitializeSdk.
class IAdvertSdk {
 public:
  virtual ~IAdvertSdk() = default;
  virtual void SetLogEnable(bool enable) = 0;
  virtual void SetTagForUnderAgeOfConsent(bool underAge) = 0;
  virtual void SetDoNotSell(bool doNotSell) = 0;
  virtual void InitializeSdk() = 0;
  virtual void SetUserConsent(bool consent) = 0;
  virtual bool VideoIsReady() = 0;
  virtual void ShowVideo() = 0;
  virtual bool InterstitialIsReady() = 0;
  virtual void ShowInterstitial() = 0;
  virtual void SetRewardVideoDelegate(AdvertDelegate heard) = 0;  // an empty one ends it
  virtual void SetInterstitialAdDelegate(AdvertDelegate heard) = 0;
};

// Shows nothing. A test reads the recorded calls and sends the events of the network.
class RecordingAdvertSdk final : public IAdvertSdk {
 public:
  std::vector<std::string> Calls;  // "SetUserConsent True", "ShowVideo"

  // Reaches the delegate before it returns, and does nothing when none is set. Readiness stays as
  // it is; Load and FailToLoad change it.
  void Raise(AdvertKind kind, AdEvent event, const std::string& error = {});
  // As the network does by itself, without a call.
  void Load(AdvertKind kind);
  void FailToLoad(AdvertKind kind, const std::string& error);

  void SetLogEnable(bool enable) override { Note("SetLogEnable", enable); }
  void SetTagForUnderAgeOfConsent(bool underAge) override { Note("SetTagForUnderAgeOfConsent", underAge); }
  void SetDoNotSell(bool doNotSell) override { Note("SetDoNotSell", doNotSell); }
  void InitializeSdk() override;
  void SetUserConsent(bool consent) override { Note("SetUserConsent", consent); }
  bool VideoIsReady() override { return Of(AdvertKind::Video).IsReady; }
  // Recorded even when no video is ready, so a test can notice a show that came too early.
  void ShowVideo() override { Show(AdvertKind::Video, "ShowVideo"); }
  bool InterstitialIsReady() override { return Of(AdvertKind::Interstitial).IsReady; }
  void ShowInterstitial() override { Show(AdvertKind::Interstitial, "ShowInterstitial"); }
  void SetRewardVideoDelegate(AdvertDelegate heard) override {
    Of(AdvertKind::Video).Heard = std::move(heard);
  }
  void SetInterstitialAdDelegate(AdvertDelegate heard) override {
    Of(AdvertKind::Interstitial).Heard = std::move(heard);
  }

 private:
  struct Advert {
    bool IsReady = false;
    AdvertDelegate Heard;
  };

  Advert& Of(AdvertKind kind) { return _adverts[static_cast<std::size_t>(kind)]; }
  // SetUserConsent(false) is kept as "SetUserConsent False".
  void Note(const char* call, bool value) {
    Calls.push_back(std::string(call) + (value ? " True" : " False"));
  }
  void Show(AdvertKind kind, const char* call);

  std::array<Advert, 2> _adverts;
  // Stays true once set; until then Raise passes nothing on.
  bool _isInitialized = false;
};

}  // namespace engine::device
