/*
 * Turns a star rating into a custom event with the platform, the version and the rating as its
 * segments, and hands it to the event service.
 */
#pragma once

#include "analytics/client/IZxServices.h"

namespace analytics::client {

class StarRatingZxService final : public IStarRatingZxService {
 public:
  explicit StarRatingZxService(IEventZxService& events) : _events(events) {}

  void ReportStarRatingAsync(std::string_view platform, std::string_view appVersion, int rating) override {
    // Ratings of 1 and 5 are reported; 0 and 6 are dropped silently.
    if (rating < 1 || rating > 5) return;
    const SegmentModel segment{{"platform", platform}, {"app_version", appVersion}, {"rating", rating}};
    _events.ReportCustomEventAsync(ZxEventModel::StarRatingEvent, &segment);
  }

 private:
  IEventZxService& _events;
};

}  // namespace analytics::client
