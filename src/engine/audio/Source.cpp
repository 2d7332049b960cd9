/*
 * Turns the fields of a Source into settings of its OpenAL voices. Begin makes a voice that is
 * mute and not started; Apply, called right after it and then by Update in each frame, sets volume
 * and place and starts it. Play has one voice, _main, while those of PlayOnce gather in _once
 * until they end. A clip without a buffer waits in _awaited until Update finds it read.
 */
#include "engine/audio/Source.h"

#include <AL/al.h>

#include <algorithm>
#include <utility>

#include "engine/base/Maths.h"

namespace engine::audio {
namespace {

constexpr float FullyLoudWithin = 2;

// No voice counts as ended; one that has not started yet does not.
bool HasEnded(unsigned voice) {
  ALint state = AL_STOPPED;
  if (voice) alGetSourcei(voice, AL_SOURCE_STATE, &state);
  return state == AL_STOPPED;
}

void End(unsigned& voice) {
  if (voice) alDeleteSources(1, &voice);
  voice = 0;
}

}  // namespace

Source::Source(Audio& audio) : _audio(&audio) {
  audio._sources.push_back(this);
}

Source::~Source() {
  if (!_audio) return;
  Stop();
  for (const Voice voice : _once) _audio->FadeOut(voice);
  std::erase(_audio->_sources, this);
}

Source::Voice Source::Begin(const engine::audio::Clip& clip) {
  if (!_audio) return 0;
  Voice voice = 0;
  alGetError();
  alGenSources(1, &voice);
  if (alGetError() != AL_NO_ERROR) return 0;  // the device plays no more sounds at once
  alSourcei(voice, AL_BUFFER, static_cast<ALint>(clip.Buffer));
  alSourcef(voice, AL_GAIN, 0);
  return voice;
}

void Source::Play() {
  Stop();
  if (!Clip) return;
  if (!Clip->Buffer) {
    _awaited = Clip;
    return;
  }
  _main = Begin(*Clip);
  Apply(_main, Loop);
}

void Source::Stop() {
  _awaited = nullptr;
  if (_audio) _audio->FadeOut(std::exchange(_main, 0));
}

bool Source::IsPlaying() const {
  return _awaited || !HasEnded(_main);
}

void Source::PlayOnce(const engine::audio::Clip& clip) {
  constexpr float Off = 0.05f;  // the pitch varies by this share, so that repeated blows don't sound alike
  const Voice voice = Begin(clip);
  if (!voice) return;
  alSourcef(voice, AL_PITCH, _audio->_random.Range(1 - Off, 1 + Off));
  _once.push_back(voice);
  Apply(voice, false);
}

void Source::BeginAgain() {
  // The numbers are dropped without deleting, as they mean nothing on the new device. The main
  // sound waits for its new buffer; single sounds are lost.
  if (std::exchange(_main, 0)) _awaited = Clip;
  _once.clear();
}

void Source::Update() {
  if (HasEnded(_main)) End(_main);
  if (_awaited && _awaited->Buffer)
    _main = Begin(*std::exchange(_awaited, nullptr));
  else if (_awaited && !_audio->ReadLater(*_awaited))
    _awaited = nullptr;
  for (Voice& voice : _once)
    if (HasEnded(voice)) End(voice);
  std::erase(_once, 0u);
  Apply(_main, Loop);
  for (const Voice voice : _once) Apply(voice, false);
}

void Source::Apply(Voice voice, bool loop) const {
  if (!voice) return;
  alSourcei(voice, AL_LOOPING, loop);
  // Without a position the voice sits on the listener.
  alSourcei(voice, AL_SOURCE_RELATIVE, !Position);
  const Vector3 place = Position.value_or(Vector3{});
  alSource3f(voice, AL_POSITION, place.X, place.Y, -place.Z);  // the device's z points backwards
  // Loudness falls in a straight line from here to Reach: with 40, a source at 21 metres has half
  // its volume.
  alSourcef(voice, AL_REFERENCE_DISTANCE, FullyLoudWithin);
  alSourcef(voice, AL_MAX_DISTANCE, Reach);

  ALint state;
  alGetSourcei(voice, AL_SOURCE_STATE, &state);
  const bool rests =
      (_audio->IsPaused() && !IgnoresPause) || (_audio->_worldRests && Position.has_value() && loop);
  if (rests) {
    // Fades over several frames before it pauses. A voice that has not started just waits.
    if (state == AL_PLAYING && Audio::Fade(voice)) alSourcePause(voice);
    return;
  }
  // A loop begins in the middle of a wave, and would click if it did not swell.
  float loudest = 1;
  if (loop) {
    alGetSourcef(voice, AL_GAIN, &loudest);
    // At Volume 1 a loop goes 0.01, 0.03, 0.07 and so on, and reaches 1 with the seventh call.
    // Without the 0.01 it would never leave 0.
    loudest = std::min(2 * loudest + 0.01f, 1.0f);
  }
  alSourcef(voice, AL_GAIN, Clamp(Volume, 0.0f, loudest));
  if (state == AL_INITIAL || state == AL_PAUSED) alSourcePlay(voice);
}

}  // namespace engine::audio
