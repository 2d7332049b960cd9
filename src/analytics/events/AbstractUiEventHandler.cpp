/*
 * Reports clicks and toggle changes of the controls that the views list with a UI event attribute.
 * Follow subscribes to such a control, and Publish then sends at once or some frames later through
 * the methods of the service's own handler. GetWindowNamesInQueue gives that handler the path of
 * open windows.
 */
#include "analytics/events/AbstractUiEventHandler.h"

#include <algorithm>

#include "engine/base/Errors.h"
#include "engine/base/Guard.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/Toggle.h"

namespace analytics::events {

// Each control has its own guard, so one of a wrong kind does not keep the rest from being
// followed.
void AbstractUiEventHandler::HandleAnalyticables(const std::vector<IAnalyticable*>& analyticables) {
  for (const IAnalyticable* view : analyticables)
    for (const AnalyticControl& control : view->AnalyticControls())
      if (const auto* attribute = std::get_if<UiEventAttribute>(&control.Attribute))
        engine::RunGuarded("A report", [&] { Follow(*view, control, *attribute); });
}

void AbstractUiEventHandler::Follow(const IAnalyticable& view, const AnalyticControl& control,
                                    const UiEventAttribute& attribute) {
  if (const auto* button = dynamic_cast<const engine::canvas::Button*>(control.Control)) {
    // Before the click opens or closes a window.
    _uses.Add(button->Clicking().On([this, button, attribute] {
      Publish(*button, attribute.PublishEventWithDelay, [this, attribute] {
        SendButtonClickEvent(attribute.Event, attribute.ApplyPreviousWindowsNames);
      });
    }));
  } else if (const auto* toggle = dynamic_cast<const engine::canvas::Toggle*>(control.Control)) {
    _uses.Add(toggle->IsOn.OnChange([this, toggle, attribute](bool) {
      Publish(*toggle, attribute.PublishEventWithDelay, [this, toggle, attribute] {
        // Read when the event goes out: with a delay, this is the state three frames after the
        // change.
        SendChangeToggleEvent(attribute.Event, toggle->IsOn.Value(), attribute.ApplyPreviousWindowsNames);
      });
    }));
  } else {
    // A null control ends up here too, as both casts then give null.
    throw engine::ArgumentError(
        "Ui event attribute can be applied only to UI.Button, UI.Toggle, analyticable: " +
        std::string(view.ViewName()) + ", field: " + std::string(control.Field));
  }
}

// The control may be gone when the delay is over. Then nothing is reported.
void AbstractUiEventHandler::Publish(const engine::canvas::Control& control, bool isDelayed,
                                     std::function<void()> send) {
  if (!isDelayed) {
    // Runs within the click or the change itself, long after the guard around Follow has ended, so
    // it needs one of its own.
    engine::RunGuarded("A report", send);
    return;
  }
  _uses.Add(_scheduler.AfterFrames(PublishEventDelayFrames,
                                   [alive = engine::scene::Ref(&control), send = std::move(send)] {
                                     if (alive) send();
                                   }));
}

std::string AbstractUiEventHandler::GetWindowNamesInQueue() const {
  std::string names;
  // The list CraftWindow, GameHudWindow is walked backwards and gives :GameHudWindow:CraftWindow.
  // Without open windows the text is empty.
  const std::vector<std::string> topmostFirst = _windowController.WindowNames();
  std::for_each(topmostFirst.rbegin(), topmostFirst.rend(),
                [&](const std::string& name) { names += ':' + name; });
  return names;
}

}  // namespace analytics::events
