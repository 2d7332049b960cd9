/*
 * Reports changes of virtual currency balances. A change becomes a small JSON object that is
 * handed to the request queue, which stores it and brings it to the server in order with the other
 * requests. Nothing is kept here between calls.
 */
#pragma once

#include "analytics/client/IZxServices.h"
#include "analytics/client/requests/RequestZxHelper.h"
#include "core/services/IDateTimeService.h"
#include "engine/describe/Json.h"

namespace analytics::client {

class BalanceZxService final : public IBalanceZxService {
 public:
  BalanceZxService(RequestZxHelper& requests, const core::IDateTimeService& time, std::string appVersion)
      : _requests(requests), _time(time), _appVersion(std::move(appVersion)) {}

  void RecordChangeVirtualCurrencyBalance(std::string_view virtualCurrency, std::int64_t delta,
                                          std::string_view source, std::string_view sourceArgument) override {
    // The time is taken now and not when the request leaves, which may be as late as the next run.
    const SegmentModel change{{"vc", virtualCurrency},
                              {"d", delta},
                              {"s", source},
                              {"arg", sourceArgument},
                              {"ts", _time.UtcNow().UnixMilliseconds()},
                              {"appv", _appVersion}};
    _requests.Send(engine::web::Method::POST, "balances", ToJson(change, engine::describe::Wire));
  }

 private:
  // Held by reference, like the clock, so both must outlive this service.
  RequestZxHelper& _requests;
  const core::IDateTimeService& _time;
  const std::string _appVersion;
};

}  // namespace analytics::client
