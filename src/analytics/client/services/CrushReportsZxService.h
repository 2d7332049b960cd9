#pragma once

#include <deque>
#include <memory>

#include "analytics/client/IZxServices.h"
#include "analytics/client/requests/RequestZxHelper.h"
#include "engine/device/Facts.h"

namespace analytics::client {

// Sends errors to an address of its own; without one nothing is sent. While many reports have no answer yet,
// more are dropped: an error of each frame must not keep the game's other requests waiting.
class CrushReportsZxService final : public ICrushReportsZxService {
 public:
  CrushReportsZxService(const ZxConfigModel& config, std::string address, const ZxUtils& utils,
                        RequestZxHelper& requests, const engine::device::Facts& facts)
      : _config(config), _address(std::move(address)), _utils(utils), _requests(requests), _facts(facts) {}

  void LogCallback(std::string_view message, std::string_view stackTrace, engine::LogType type) override;
  void SendCrashReportAsync(std::string_view message, std::string_view stackTrace, engine::LogType type,
                            const SegmentModel* segments, bool nonfatal) override;
  void AddBreadcrumbs(std::string_view value) override;

 private:
  const ZxConfigModel _config;
  const std::string _address;
  const ZxUtils& _utils;
  RequestZxHelper& _requests;
  const engine::device::Facts& _facts;
  std::deque<std::string> _breadcrumbs;
  const std::shared_ptr<int> _unanswered = std::make_shared<int>(0);  // answers may come after our end
};

}  // namespace analytics::client
