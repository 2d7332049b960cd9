/*
 * Plays the use motion of a held item and reports back when the blow lands. Interact stores the
 * callback and sets the trigger; the animator's state events then reach OnMotion, which runs the
 * effects and the callback on Hit.
 */
#include "game/interaction/hands/ItemInHand.h"

#include "core/audio/IZxAudio.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace game::interaction {

using engine::animation::Animator;
using engine::animation::StateChange;

namespace {

constexpr char Use[] = "Use";

}  // namespace

void ItemInHand::OnCreated() {
  _animator = Owner().Get<Animator>();
  // Failing here lets the other methods use _animator without a check.
  if (!_animator) throw engine::Error(Owner().Name() + " needs an Animator to be used");
  _motion = _animator->OnState().On([this](const auto& event) { OnMotion(event); });
}

void ItemInHand::Interact(std::function<void()> onInteracted) {
  _onInteracted = std::move(onInteracted);
  // While the motion plays, _hasLanded decides: false drops the press, true keeps it for OnMotion.
  if (_animator->IsPlaying(Use))
    _isWantedAgain = _hasLanded;
  else
    _animator->SetTrigger(Animator::Id(Use));
}

void ItemInHand::OnMotion(const engine::animation::StateEvent& event) {
  if (event.Name != Use) return;
  _hasLanded = event.Change == StateChange::Hit;
  if (_hasLanded) OnInteracted();
  // The exchange clears the wish, so one late press gives one more blow.
  if (event.Change == StateChange::Left && std::exchange(_isWantedAgain, false))
    _animator->SetTrigger(Animator::Id(Use));
}

void ItemInHand::OnInteracted() {
  engine::LogInfo("[AbstractItemInHand] OnInteracted");
  if (MuzzleFlare) MuzzleFlare->Play();
  if (Sound != core::audio::ESoundFxType::None) _audio.PlayFx(engine::NameOf(Sound));
  if (_onInteracted) _onInteracted();
}

}  // namespace game::interaction
