#pragma once

#include "analytics/client/IZxServices.h"

namespace analytics::client {

// The client of the game's own analytics server, or its twin that only writes to the log.
class IZxAnalytics {
 public:
  virtual ~IZxAnalytics() = default;
  virtual ICrushReportsZxService& CrushReports() = 0;
  virtual IDeviceIdZxService& Device() = 0;
  virtual IEventZxService& Events() = 0;
  virtual IInitializationZxService& Initialization() = 0;
  virtual IOptionalParametersZxService& OptionalParameters() = 0;
  virtual IRemoteConfigZxService& RemoteConfigs() = 0;
  virtual IStarRatingZxService& StarRating() = 0;
  virtual IUserDetailsZxService& UserDetails() = 0;
  virtual IViewZxService& Views() = 0;
  virtual IBalanceZxService& Balance() = 0;
  virtual void ReportAll() = 0;  // sends what has been recorded
};

}  // namespace analytics::client
