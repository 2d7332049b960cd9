/*
 * Writes a value and its maximum as whole numbers and fills the bar.
 */
#include "ui/hud/indicators/HudIndicatorViewWithInfo.h"

#include <cmath>

#include "engine/base/NumberText.h"

namespace ui::hud {

void HudIndicatorViewWithInfo::SetValue(float value, float maxValue) {
  TextValue->SetText("<b><size=20>" + GetText(value) + "</size></b> / " + GetText(maxValue));
  // Uses the unrounded value: 2.5 of 10 reads 2 / 10 but fills 0.25.
  ImageProgress->Amount = value / maxValue;
}

std::string HudIndicatorViewWithInfo::GetText(float value) {
  return engine::ToText(static_cast<int>(std::nearbyint(value)));
}

}  // namespace ui::hud
