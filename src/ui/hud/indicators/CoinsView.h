#pragma once

#include "core/audio/IZxAudio.h"
#include "ecs/model/game/Coins.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "engine/tween/Tweens.h"
#include "ui/framework/GameLinkableUiView.h"

namespace ui::hud {

// The player's coins. New ones are counted in one by one, at most ten steps for a large sum. Those
// that follow while it counts are heard together with the first.
class CoinsView : public GameLinkableUiView, public ecs::game::ICoinsListener {
 public:
  static constexpr float AnimationDelayInterval = 0.1f;
  static constexpr int MaxAnimationCoins = 10;
  static inline bool Instant = false;  // for tests that read the number

  CoinsView(core::audio::IZxAudio& audio, engine::tween::Tweens& tweens) : _audio(audio), _tweens(tweens) {}

  Link<engine::canvas::TextView> TextCoins;  // the panel's file must give it a number
  Link<engine::canvas::ImageView> ImageCoins;

  void Reset() override {}
  void OnCoins(ecs::GameEntity&, int value) override;

 protected:
  void Listen(ecs::GameEntity& player) override;
  void Unlisten(ecs::GameEntity&) override { _change.End(); }

 private:
  void SetCoins(int value);
  engine::tween::Tween CountUp(int from, int to);

  core::audio::IZxAudio& _audio;
  engine::tween::Tweens& _tweens;
  engine::tween::Tween _counting;
  engine::Subscription _change;
};
DESCRIBE_FIELDS(CoinsView, TextCoins, ImageCoins)

}  // namespace ui::hud
