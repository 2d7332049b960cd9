/*
 * A handler for tests that turns each event into one line of text in a list owned by the test. For
 * an event, the parameters object is made empty, filled with the sum and duration, and then read
 * by SendEvent.
 */
#pragma once

#include <string>

#include "analytics/events/AEventHandler.h"

namespace analytics::events {

// Writes down what a service would be told: "kill_enemy weapon_type: Axe, tutorial: False"
class RecordingHandler : public AEventHandler {
 public:
  RecordingHandler(Services service, const game::TutorialState& tutorial, std::vector<std::string>& lines)
      : AEventHandler(service, tutorial), _lines(lines) {}

 protected:
  struct Extras : IParameters {
    std::string Text;
    void Fill(const AnalyticAttribute& attribute, const engine::describe::Value& value) override {
      if (attribute.ParameterType == EventParameterType::Sum) Text += " sum " + value.ToText();
      if (attribute.ParameterType == EventParameterType::Duration) Text += " duration " + value.ToText();
    }
  };

  // The same object serves each event, so it is emptied first; otherwise the sum of one event
  // would end up in the line of the next.
  IParameters& CreateEmptyParams() override { return _extras = {}; }
  void SendEvent(const AnalyticAttribute& attribute, const ParamsBuffer& paramsBuffer) override {
    _lines.push_back(std::string(attribute.Event) + ' ' + engine::describe::Value(paramsBuffer).ToText() +
                     _extras.Text + (attribute.UseNumberInSameSession ? " numbered" : ""));
  }

 private:
  // Owned by the caller, and must outlive the handler.
  std::vector<std::string>& _lines;
  Extras _extras;
};

}  // namespace analytics::events
