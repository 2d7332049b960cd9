#pragma once

#include <functional>
#include <string>

#include "analytics/events/IAnalyticHandler.h"
#include "core/services/IOpenWindows.h"
#include "engine/streams/Scheduler.h"
#include "engine/streams/Subscriptions.h"

namespace analytics::events {

// Follows the buttons and toggles of the views. The service's own handler sends the events.
class AbstractUiEventHandler : public IAnalyticHandler {
 public:
  static constexpr int PublishEventDelayFrames = 3;

  AbstractUiEventHandler(const core::IOpenWindows& windowController, engine::streams::Scheduler& scheduler)
      : _windowController(windowController), _scheduler(scheduler) {}

  void HandleAnalyticables(const std::vector<IAnalyticable*>& analyticables) override;

 protected:
  virtual void SendButtonClickEvent(std::string_view key, bool applyPreviousWindowsNames) = 0;
  virtual void SendChangeToggleEvent(std::string_view key, bool isOn, bool applyPreviousWindowsNames) = 0;

  // The open windows, the oldest first, each after a colon: ":GameHudWindow:CraftWindow"
  std::string GetWindowNamesInQueue() const;

 private:
  void Follow(const IAnalyticable& view, const AnalyticControl& control, const UiEventAttribute& attribute);
  void Publish(const engine::canvas::Control& control, bool isDelayed, std::function<void()> send);

  const core::IOpenWindows& _windowController;
  engine::streams::Scheduler& _scheduler;
  engine::streams::Subscriptions _uses;
};

}  // namespace analytics::events
