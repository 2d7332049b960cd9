/*
 * Offers several ways to record or report an event, all of which end in the shared request queue.
 * The short overloads of RecordEventAsync build an event and lead to the one that takes a whole
 * event. The service itself holds only settings; the numbering of events and the state of the
 * session belong to objects passed in.
 */
#pragma once

#include "analytics/client/IZxServices.h"
#include "analytics/client/services/SessionZxService.h"
#include "core/services/IDateTimeService.h"

namespace analytics::client {

class EventZxService final : public IEventZxService {
 public:
  EventZxService(const ZxConfigModel& config, RequestZxHelper& requests,
                 EventNumberInSameSessionHelper& numbers, const SessionZxService& session,
                 const core::IDateTimeService& time, std::string appVersion)
      : _config(config),
        _requests(requests),
        _numbers(numbers),
        _session(session),
        _time(time),
        _appVersion(std::move(appVersion)) {}

  void RecordEventAsync(ZxEventModel event, bool useNumberInSameSession) override;
  void RecordEventAsync(std::string_view key, bool useNumberInSameSession) override;
  void RecordEventAsync(std::string_view key, const SegmentModel& segmentation, bool useNumberInSameSession,
                        std::optional<int> count, std::optional<double> sum,
                        std::optional<double> duration) override;
  // View events and others wait in the same queue, so this and the next function do the same: they
  // start an attempt for everything that waits.
  void ReportAllRecordedViewEventsAsync() override { _requests.ProcessQueue(); }
  void ReportAllRecordedNonViewEventsAsync() override { _requests.ProcessQueue(); }
  void ReportMultipleEventsAsync(std::vector<ZxEventModel> events) override;
  void ReportCustomEventAsync(std::string_view key, const SegmentModel* segmentation,
                              std::optional<int> count, std::optional<double> sum,
                              std::optional<double> duration) override;

 private:
  void Complete(ZxEventModel& event) const;

  // A copy, so later changes to the caller's settings have no effect here.
  const ZxConfigModel _config;
  RequestZxHelper& _requests;
  // Kept outside, so that the numbers can be reset without this service knowing of it.
  EventNumberInSameSessionHelper& _numbers;
  const SessionZxService& _session;
  const core::IDateTimeService& _time;
  const std::string _appVersion;
};

}  // namespace analytics::client
