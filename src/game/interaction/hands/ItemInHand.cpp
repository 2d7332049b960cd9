#include "game/interaction/hands/ItemInHand.h"

#include "core/audio/IZxAudio.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace game::interaction {

using engine::animation::Animator;

void ItemInHand::OnCreated() {
  _animator = Owner().Get<Animator>();
  if (!_animator) throw engine::Error(Owner().Name() + " needs an Animator to be used");
  _motion = _animator->OnState().On([this](const engine::animation::StateEvent& event) {
    if (event.Change == engine::animation::StateChange::Hit) OnInteracted();
  });
}

void ItemInHand::Interact(std::function<void()> onInteracted) {
  static const auto use = Animator::Id("Use");
  _onInteracted = std::move(onInteracted);
  _animator->SetTrigger(use);
}

void ItemInHand::OnInteracted() {
  engine::LogInfo("[AbstractItemInHand] OnInteracted");
  if (MuzzleFlare) MuzzleFlare->Play();
  if (Sound != core::audio::ESoundFxType::None) _audio.PlayFx(engine::NameOf(Sound));
  if (_onInteracted) _onInteracted();
}

}  // namespace game::interaction
