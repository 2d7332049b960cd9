/*
 * Turns adverts, presses of buttons and toggles, and the opening and closing of windows into named
 * events for a reporter. Each handler completes a segment of parameters and then lends it to the
 * service by pointer. The segment is a local object, so the pointer holds only during the call.
 */
#include "analytics/adapters/ReportingHandlers.h"

#include "core/signals/WindowSignals.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"

namespace analytics::adapters {

void ReportingAdHandler::PublishEvent(core::EAdState state, Segment segment, std::optional<double> duration) {
  // The answer of the network is already merged into the segment and may have brought a duration
  // of its own, which then stays.
  if (duration && !segment.Find("duration")) segment.Add("duration", *duration);
  // A video watched to its end is reported twice, here and then as a plain "ad" like other states.
  // The type is read without a check: the base class puts it into each segment, in lower case.
  if (state == core::EAdState::Complete && *segment.Find("type") == "video")
    _service.ReportEvent("ad.impression.vast", _watched == WatchedVideo::WithSegment ? &segment : nullptr);
  _service.ReportEvent("ad", &segment);
}

void ReportingUiHandler::SendButtonClickEvent(std::string_view key, bool applyPreviousWindowsNames) {
  engine::LogDetail(engine::Format("[{0}] Send event, button: {1}", _name, key));
  Send({{"button", key}}, applyPreviousWindowsNames);
}

void ReportingUiHandler::SendChangeToggleEvent(std::string_view key, bool isOn,
                                               bool applyPreviousWindowsNames) {
  engine::LogDetail(engine::Format("[{0}] Send event, toggle: {1}, is on: {2}", _name, key, isOn));
  Send({{"toggle", key}, {"isOn", isOn}}, applyPreviousWindowsNames);
}

// The segment is taken by value because the names of the windows may still be added to it.
void ReportingUiHandler::Send(Segment segment, bool applyPreviousWindowsNames) {
  if (applyPreviousWindowsNames) segment.Add("windows", GetWindowNamesInQueue());
  _service.ReportEvent("ui", &segment);
}

void ReportingViewHandler::HandleSignal(const events::AnySignal& signal) {
  const auto report = [this](const char* event, const char* change, const std::string& window) {
    engine::LogDetail(engine::Format("[{0}] {1} window {2}", _name, change, window));
    const Segment segment{{"view", window}};
    _service.ReportEvent(event, &segment);
  };
  if (const auto* opened = signal.As<signals::SignalWindowOpened>()) report("openview", "Open", opened->Name);
  if (const auto* closed = signal.As<signals::SignalCloseWindow>())
    report("closeview", "Close", closed->Name);
}

}  // namespace analytics::adapters
