#pragma once

#include <optional>
#include <string>

#include "engine/base/Vector.h"
#include "engine/describe/Describe.h"

// Tips of the tutorial, and its progress for analytics.
namespace signals {

// Where on the screen a tip stands, as a rectangle of the canvas does.
struct RectTransformSettings {
  engine::Vector2 Pivot;
  engine::Vector2 AnchorMax;
  engine::Vector2 AnchorMin;
  engine::Vector2 Position;

  static constexpr RectTransformSettings BuildTopCenter() { return {{0.5f, 1}, {0.5f, 1}, {0.5f, 1}, {}}; }
};
DESCRIBE(RectTransformSettings, Pivot, AnchorMax, AnchorMin, Position)

struct SignalNarrativeTip {
  std::string Message;
  std::optional<RectTransformSettings> ViewSettings;  // empty: where the last tip was
  bool ShowCheckbox = false;
  bool Complete = false;  // the player has done what the current tip says: it is ticked and fades out
  bool End = false;       // the current tip vanishes at once

  static SignalNarrativeTip BuildComplete(bool showCheckbox) {
    return {.ShowCheckbox = showCheckbox, .Complete = true};
  }
  static SignalNarrativeTip BuildEnd() { return {.End = true}; }
};
DESCRIBE(SignalNarrativeTip, Message, ViewSettings, ShowCheckbox, Complete, End)

// For analytics.
struct SignalTutorialStepComplete {
  std::string TutorialType;
  std::optional<int> StepIndex;  // of tutorials with more than one step
  std::string StepName;
};
DESCRIBE(SignalTutorialStepComplete, TutorialType, StepIndex, StepName)

struct SignalTutorialComplete {};

}  // namespace signals
