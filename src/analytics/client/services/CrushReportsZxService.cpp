/*
 * Turns errors into JSON reports and sends each of them once, without the stored queue. Errors
 * come from the log through LogCallback or straight from a caller, and both ways end in
 * SendCrashReportAsync. The breadcrumbs gathered until then go along as one text and stay for
 * later reports. A shared count of unanswered reports limits how many are under way.
 */
#include "analytics/client/services/CrushReportsZxService.h"

#include "engine/base/NumberText.h"
#include "engine/base/Text.h"
#include "engine/describe/Json.h"

namespace analytics::client {

void CrushReportsZxService::LogCallback(std::string_view message, std::string_view stackTrace,
                                        engine::LogType type) {
  const bool isFault = type == engine::LogType::Error || type == engine::LogType::Exception;
  // Only this automatic path depends on the setting; a direct call of SendCrashReportAsync sends
  // regardless of it. What comes from the log is reported as not nonfatal and without segments.
  if (_config.EnableAutomaticCrashReporting && isFault)
    SendCrashReportAsync(message, stackTrace, type, nullptr, false);
}

void CrushReportsZxService::SendCrashReportAsync(std::string_view message, std::string_view stackTrace,
                                                 engine::LogType, const SegmentModel* segments,
                                                 bool nonfatal) {
  constexpr int mostUnanswered = 20;
  // With 20 reports unanswered the next one is dropped before any text is built, and it is not
  // made up for later.
  if (_address.empty() || *_unanswered >= mostUnanswered) return;
  std::string logs;
  // The line break goes between crumbs only: "a" and "b" give "a\nb", and no crumbs give an empty
  // text.
  for (const std::string& crumb : _breadcrumbs) logs += (logs.empty() ? "" : "\n") + crumb;
  SegmentModel report{{"_os", engine::ToLower(_facts.Platform)},
                      {"_os_version", _facts.System},
                      {"_manufacture", _facts.Model},
                      {"_device", _facts.Name},
                      {"_resolution", _facts.Resolution},
                      {"_app_version", _facts.ProgramVersion},
                      {"_cpu", _facts.Processor},
                      {"_opengl", _facts.GraphicsVersion},
                      {"_ram_total", engine::ToText(_facts.MemoryInMegabytes)},
                      {"_bat", engine::ToText(_facts.Battery)},
                      {"_orientation", _facts.Orientation},
                      {"_online", engine::ToText(_facts.IsOnline)},
                      {"_name", message},
                      {"_error", stackTrace},
                      {"_nonfatal", nonfatal},
                      {"_logs", logs}};
  if (segments) report.Add("_custom", *segments);
  // The server takes the report as a text within the body.
  const SegmentModel body{{"crash", ToJson(report, engine::describe::IndentedWire)}};
  ++*_unanswered;
  // The callback holds its own share of the count and not this service, so it can still run after
  // the service is gone.
  _requests.SendOnce(_utils.WithIdentity(_address), ToJson(body, engine::describe::Wire),
                     [unanswered = _unanswered](const engine::web::Answer&) { --*unanswered; });
}

void CrushReportsZxService::AddBreadcrumbs(std::string_view value) {
  constexpr std::size_t longest = 1000;
  // Zero would make the loop below pop from an empty deque, and a negative limit would turn into a
  // huge unsigned one that never trims.
  if (_config.TotalBreadcrumbsAllowed <= 0) return;
  // Makes room before adding: with a limit of 3 and 3 crumbs held, the oldest goes and the new one
  // is the third again.
  while (_breadcrumbs.size() >= static_cast<std::size_t>(_config.TotalBreadcrumbsAllowed))
    _breadcrumbs.pop_front();
  _breadcrumbs.push_back(engine::CutToCharacters(value, longest));
}

}  // namespace analytics::client
