#pragma once

#include <functional>
#include <optional>

#include "core/ads/AdSignals.h"

namespace analytics::ads {

// One kind of advert of one network. Implement this to connect a network.
//
// Fail means that none could be loaded, FailToPlay that the one to be shown could not.
class IAdManager {
 public:
  using StateCallback =
      std::function<void(core::EAdState state, const std::string& error, const core::AdResponse& response)>;

  virtual ~IAdManager() = default;
  virtual void Configure() = 0;
  virtual void ListenState(StateCallback callback) = 0;  // one; the last counts
  virtual core::ESdkType GetSdkType() const = 0;
  virtual core::EAdType GetAdType() const = 0;

  // The player has not agreed to adverts yet, and is asked.
  virtual bool IsAdsForbidden() const = 0;
  virtual void RequestAllow(const core::AdRequest& request, std::function<void()> success,
                            std::function<void()> refuse) = 0;

  virtual bool PreloadAutomatically() const = 0;  // the next one, as soon as one is over
  virtual bool IsLoaded(const core::AdRequest& request) = 0;
  virtual void Preload(const core::AdRequest& request) = 0;
  virtual void Show(const core::AdRequest& request) = 0;

  // Seconds that the player waits for an advert, where that is known.
  virtual std::optional<float> WaitingTime() const { return {}; }
  // The player waits no longer. False when the advert comes all the same.
  virtual bool StopWaiting() { return false; }
};

}  // namespace analytics::ads
