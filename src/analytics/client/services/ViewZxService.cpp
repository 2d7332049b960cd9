/*
 * Turns the opening and closing of views into view events. Opening stores the time under the
 * view's name; closing looks it up, works out the duration and removes it, so the two calls must
 * use the same name. Both then go through Record, which builds the segments.
 */
#include "analytics/client/services/ViewZxService.h"

#include "engine/base/NumberText.h"

namespace analytics::client {

void ViewZxService::RecordOpenViewAsync(std::string_view name, bool hasSessionBegunWithView) {
  if (name.empty()) return;
  // A view opened again before it was closed keeps its first time: opened at 10 and 15 seconds and
  // closed at 20, it lasted 10 seconds.
  _opened.try_emplace(std::string(name), _time.UtcNow());
  engine::LogDetail("[ViewZxService] RecordOpenViewAsync: " + std::string(name));
  Record(name, true, hasSessionBegunWithView, {});
}

void ViewZxService::RecordCloseViewAsync(std::string_view name, bool hasSessionBegunWithView) {
  if (name.empty()) return;
  // Stays empty when the view was never opened or is already closed; the closing event is still
  // recorded, without a duration.
  std::optional<double> duration;
  if (const auto opened = _opened.find(name); opened != _opened.end()) {
    duration = (_time.UtcNow() - opened->second).TotalSeconds();
    _opened.erase(opened);
  }
  engine::LogDetail("[ViewZxService] RecordCloseViewAsync: " + std::string(name) +
                    ", duration: " + (duration ? engine::ToText(*duration) : ""));
  Record(name, false, hasSessionBegunWithView, duration);
}

void ViewZxService::ReportActionAsync(std::string_view type, int x, int y, int width, int height) {
  const SegmentModel segment{{"type", type}, {"x", x}, {"y", y}, {"width", width}, {"height", height}};
  _events.ReportCustomEventAsync(ZxEventModel::ActionEvent, &segment);
}

void ViewZxService::Record(std::string_view name, bool opens, bool hasSessionBegunWithView,
                           std::optional<double> duration) {
  // Opening gives visit 1 and exit 0, closing the reverse, so one event key serves for both.
  _events.RecordEventAsync(
      ZxEventModel{.Key = std::string(ZxEventModel::ViewEvent),
                   .Duration = duration,
                   .Segmentation = SegmentModel{{"name", name},
                                                {"segment", _platform},
                                                {"exit", opens ? 0 : 1},
                                                {"visit", opens ? 1 : 0},
                                                {"start", hasSessionBegunWithView ? 1 : 0},
                                                {"bounce", 0}}});
}

}  // namespace analytics::client
