/*
 * Shows the player's coins and animates a gain. A new sum first finishes the count that is
 * running, then starts from the number on the panel. A smaller or equal sum is written at once.
 */
#include "ui/hud/indicators/CoinsView.h"

#include <algorithm>

#include "engine/base/NumberText.h"
#include "engine/canvas/Motions.h"

namespace ui::hud {
namespace {

engine::tween::Tween Swell(engine::scene::Object& coin, float seconds) {
  return engine::tween::Change(seconds,
                               [&coin](float way) {
                                 // Grows steadily and snaps back at the end: halfway the scale is
                                 // 1.1, and at way 1 it is 1 again.
                                 coin.SetLocalScale(engine::Vector3::One() * (way < 1 ? 1 + 0.2f * way : 1));
                               })
      .For(coin);
}

}  // namespace

void CoinsView::Listen(ecs::GameEntity& player) {
  _change = player.SubscribeCoinsListener(*this);
  SetCoins(player.coins().Value);
}

void CoinsView::OnCoins(ecs::GameEntity&, int value) {
  // Must be read before SetCoins, which ends the running count and may start another.
  const bool wasCounting = _counting.IsPlaying();
  SetCoins(value);
  if (!wasCounting && _counting.IsPlaying()) _audio.PlayFx("AddCoin");
}

void CoinsView::SetCoins(int value) {
  _counting.Kill(engine::tween::Stop::AtItsEnd);  // the next count begins at the end of this one
  // If the text is no number, the new value stands in for it, so the sum is written without
  // counting.
  const int shown = engine::ParseNumber<int>(TextCoins->Text()).value_or(value);
  if (Instant || value <= shown)
    TextCoins->SetText(engine::ToText(value));
  else
    _counting = _tweens.Play(CountUp(shown, value));
}

engine::tween::Tween CoinsView::CountUp(int from, int to) {
  // At least 1, because SetCoins counts only upwards. From 5 to 8 the steps type +5, +6 and +7,
  // and the last call writes 8. From 5 to 105 they end at +14, and the last call writes 105.
  const int steps = std::min(to - from, MaxAnimationCoins);
  engine::tween::Sequence count;
  for (int i = 0; i < steps; ++i) {
    const float start = static_cast<float>(i) * AnimationDelayInterval;
    count.Insert(start, TypeText(*TextCoins, "+" + engine::ToText(from + i), AnimationDelayInterval));
    count.Insert(start + AnimationDelayInterval, Swell(ImageCoins->Owner(), AnimationDelayInterval));
  }
  return count.Call([this, to] { TextCoins->SetText(engine::ToText(to)); });
}

}  // namespace ui::hud
