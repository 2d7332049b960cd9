/*
 * Draws a column of debug buttons while the view is shown and acts on a press within the same
 * call. The free spin goes through the controller, whereas the other buttons drive the view
 * directly and end in a log line.
 */
#include "ui/rewards/SpinnerPreview.h"

#include "engine/base/Log.h"
#include "engine/base/NumberText.h"

namespace ui::rewards {

using ecs::ERewardType;

void SpinnerPreview::GuiRender() {
  if (!_view.IsShow()) return;
  float top = 60;
  // Each call moves the next button 40 lower, so the order of the calls is the order on screen:
  // six buttons with their tops from 60 to 260.
  const auto button = [&](std::string_view text) {
    const bool isPressed = _gui.Button({static_cast<float>(_gui.ScreenWidth()) - 200, top, 180, 30}, text);
    top += 40;
    return isPressed;
  };
  if (button("Free spin")) _controller.RunSpinAnimation(SpinType::Free);
  // An angle above 360 is still a place on the wheel: 500 stands where 140 does.
  if (button("Turn the wheel"))
    _view.RunSpinAnimation(_random.Range(200.0f, 500.0f), _random.Range(3.0f, 5.0f),
                           [] { engine::LogInfo("RunSpinAnimation complete"); });
  if (button("Some coins")) Fly(ERewardType::Coins, _random.Range(15, 20));
  if (button("100 coins")) Fly(ERewardType::Coins, 100);
  if (button("Some experience")) Fly(ERewardType::Experience, _random.Range(15, 20));
  if (button("100 experience")) Fly(ERewardType::Experience, 100);
}

// The flight starts from the number the counter shows now, or from 0 if its text is not a number.
// Any type but Coins uses the experience counter.
void SpinnerPreview::Fly(ERewardType type, int amount) {
  const RewardCounter counter = type == ERewardType::Coins ? _coins.Counter() : _experience.Counter();
  _view.RunRewardAnimation({.RewardType = type, .Amount = amount},
                           engine::ParseNumber<int>(counter.Text->Text()).value_or(0), counter,
                           [] { engine::LogInfo("RunRewardAnimation complete"); });
}

}  // namespace ui::rewards
