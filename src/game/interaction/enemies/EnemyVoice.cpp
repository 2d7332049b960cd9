/*
 * Looks up the clips once, at construction, and keeps the sound source at the enemy's place and at
 * the volume from the settings.
 */
#include "game/interaction/enemies/EnemyVoice.h"

#include "engine/base/Log.h"

namespace game::interaction {
namespace {

// An empty name means no sound and gives null quietly; a name that isn't found gives null and an
// error in the log.
const engine::audio::Clip* Find(engine::audio::Audio& audio, const std::string& name) {
  const engine::audio::Clip* clip = name.empty() ? nullptr : audio.Find("Sound/Fx", name);
  if (!clip && !name.empty()) engine::LogError("There is no sound Sound/Fx/" + name);
  return clip;
}

}  // namespace

EnemyVoice::EnemyVoice(engine::audio::Audio& audio, core::IInGameSettingsService& inGameSettingsService,
                       engine::Random& random, const AudioClips& clips)
    : _inGameSettingsService(inGameSettingsService),
      _random(random),
      _source(audio),
      _takeDamage(Find(audio, clips.TakeDamage)),
      _roar(Find(audio, clips.Roar)) {
  for (const std::string& attack : clips.Attacks) _attacks.push_back(Find(audio, attack));
  _source.Clip = Find(audio, clips.Moving);
  _source.Loop = true;
}

void EnemyVoice::Attack() {
  if (!_attacks.empty()) PlayOnce(_attacks[_random.Range(0, static_cast<int>(_attacks.size()))]);
}

void EnemyVoice::OnUpdate() {
  const auto& wishes = _inGameSettingsService.Settings();
  // Disabled effects only get volume 0, so the moving sound runs on and is heard again once they
  // are enabled.
  _source.Volume = wishes.SoundFxEnabled ? wishes.SoundFxVolume : 0;
  _source.Position = Owner().Position();
}

}  // namespace game::interaction
