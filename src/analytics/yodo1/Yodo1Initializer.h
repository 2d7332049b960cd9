#pragma once

#include <string_view>

#include "engine/device/AdvertSdk.h"
#include "engine/streams/Scheduler.h"
#include "engine/web/ConnectionChecker.h"

namespace analytics::yodo1 {

// Starts the network's library once for the whole process, as soon as there is a connection.
class Yodo1Initializer {
 public:
  static constexpr float UpdateInterval = 2;  // seconds from a failed check to the next

  Yodo1Initializer(engine::device::IAdvertSdk& sdk, engine::web::IConnectionChecker& connection,
                   engine::streams::Scheduler& scheduler)
      : _sdk(sdk), _connection(connection), _scheduler(scheduler) {}

  void InitializeSdk();
  bool SdkInitialized() const { return _sdkInitialized; }

 private:
  void Try(std::string_view when);

  engine::device::IAdvertSdk& _sdk;
  engine::web::IConnectionChecker& _connection;
  engine::streams::Scheduler& _scheduler;
  bool _sdkInitialized = false;
  engine::Subscription _asking;
  engine::Subscription _retry;
};

}  // namespace analytics::yodo1
