/*
 * Separates the names of an enemy's sounds, which come from data, from the script that plays them.
 * One source serves both the looped moving sound, which runs between StartMoving and StopMoving,
 * and the single sounds, which go through PlayOnce.
 */
#pragma once

#include <string>
#include <vector>

#include "core/storage/IInGameSettingsService.h"
#include "engine/audio/Source.h"
#include "engine/base/Random.h"
#include "engine/scene/Object.h"

namespace game::interaction {

// Names of clips below assets/Sound/Fx.
struct AudioClips {
  std::vector<std::string> Attacks;
  std::string TakeDamage;
  std::string Roar;
  std::string Moving;  // again and again
};
MARKS(AudioClips, {.Of = "Roar", .MayMiss = true}, {.Of = "Moving", .MayMiss = true})
DESCRIBE(AudioClips, Attacks, TakeDamage, Roar, Moving)

// Plays the sounds of an enemy.
class EnemyVoice : public engine::scene::Script {
 public:
  EnemyVoice(engine::audio::Audio& audio, core::IInGameSettingsService& inGameSettingsService,
             engine::Random& random, const AudioClips& clips);

  void Attack();  // one of its sounds
  void TakeDamage() { PlayOnce(_takeDamage); }
  void Roar() { PlayOnce(_roar); }
  void StartMoving() { _source.Play(); }
  void StopMoving() { _source.Stop(); }

  void OnUpdate() override;
  // The moving sound loops, so it has to be ended here when the enemy is switched off.
  void OnDisabled() override { StopMoving(); }

 private:
  // Updates volume and place first, so a sound played before this frame's OnUpdate doesn't start
  // with old ones. A null clip is skipped.
  void PlayOnce(const engine::audio::Clip* clip) {
    OnUpdate();
    if (clip) _source.PlayOnce(*clip);
  }

  core::IInGameSettingsService& _inGameSettingsService;
  engine::Random& _random;
  engine::audio::Source _source;
  std::vector<const engine::audio::Clip*> _attacks;
  const engine::audio::Clip* _takeDamage;
  const engine::audio::Clip* _roar;
};

}  // namespace game::interaction
