#pragma once

#include <functional>

#include "core/audio/ESoundFxType.h"
#include "engine/animation/Animator.h"
#include "engine/describe/Describe.h"
#include "engine/render/ParticleView.h"
#include "engine/scene/Link.h"

namespace core::audio {
class IZxAudio;
}

namespace game::interaction {

// A tool or a weapon as the hand holds it. Its motion says when the blow lands.
class ItemInHand : public engine::scene::Script {
 public:
  engine::scene::Link<engine::render::ParticleView> MuzzleFlare;
  core::audio::ESoundFxType Sound = core::audio::ESoundFxType::None;

  explicit ItemInHand(core::audio::IZxAudio& audio) : _audio(audio) {}

  // Calls back when the blow lands. A press before that is dropped. A press after it starts the next blow as
  // soon as the motion is over.
  void Interact(std::function<void()> onInteracted);

  void OnCreated() override;

 private:
  void OnMotion(const engine::animation::StateEvent& event);
  void OnInteracted();

  core::audio::IZxAudio& _audio;
  engine::animation::Animator* _animator = nullptr;
  std::function<void()> _onInteracted;
  bool _hasLanded = false;
  bool _isWantedAgain = false;
  engine::Subscription _motion;
};
MARKS(ItemInHand, {.Of = "MuzzleFlare", .MayMiss = true}, {.Of = "Sound", .MayMiss = true})
DESCRIBE_FIELDS(ItemInHand, MuzzleFlare, Sound)

}  // namespace game::interaction
