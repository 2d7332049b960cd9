#pragma once

#include <map>

#include "analytics/client/IZxServices.h"
#include "core/services/IDateTimeService.h"

namespace analytics::client {

// A closed window's event says how long it was open.
class ViewZxService final : public IViewZxService {
 public:
  ViewZxService(IEventZxService& events, const core::IDateTimeService& time, std::string platform)
      : _events(events), _time(time), _platform(std::move(platform)) {}

  void RecordOpenViewAsync(std::string_view name, bool hasSessionBegunWithView) override;
  void RecordCloseViewAsync(std::string_view name, bool hasSessionBegunWithView) override;

  // A touch, with its place on the screen. The game reports none.
  void ReportActionAsync(std::string_view type, int x, int y, int width, int height);

 private:
  void Record(std::string_view name, bool opens, bool hasSessionBegunWithView,
              std::optional<double> duration);

  IEventZxService& _events;
  const core::IDateTimeService& _time;
  const std::string _platform;
  std::map<std::string, engine::DateTime, std::less<>> _opened;
};

}  // namespace analytics::client
