#pragma once

#include <string>

#include "engine/describe/Describe.h"

namespace analytics::client {

// The client's addresses: "Analytics" in services.json. An empty address turns off what it is for;
// without a server nothing is sent at all. An address with a password in it must begin with https.
struct ZxAuthModel {
  std::string ServerUrl;
  std::string CrashReportsUrl;
  std::string IpServiceUrl;  // answers with nothing but the address that the player is seen under
};
MARKS(ZxAuthModel, {.MayMiss = true})
DESCRIBE(ZxAuthModel, ServerUrl, CrashReportsUrl, IpServiceUrl)

// "AnalyticsOptions" in services.json.
struct ZxConfigModel {
  bool EnableFirstAppLaunchSegment = false;  // every event says whether this is the first start of the game
  bool EnableManualSessionHandling = false;  // only input begins a session, and nothing extends or ends it
  int SessionDuration = 60;                  // seconds without input that end a session
  int StoredRequestLimit = 1000;             // more wait for the server only at the cost of the oldest
  int TotalBreadcrumbsAllowed = 100;
  bool EnableAutomaticCrashReporting = true;  // errors in the log become crash reports
};
MARKS(ZxConfigModel, {.MayMiss = true})
DESCRIBE(ZxConfigModel, EnableFirstAppLaunchSegment, EnableManualSessionHandling, SessionDuration,
         StoredRequestLimit, TotalBreadcrumbsAllowed, EnableAutomaticCrashReporting)

}  // namespace analytics::client
