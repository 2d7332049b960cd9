#pragma once

#include <optional>
#include <vector>

#include "engine/audio/Audio.h"

namespace engine::audio {

// A place that sounds come from. Changes of its fields are heard from the next frame on.
class Source {
 public:
  explicit Source(Audio& audio);
  ~Source();
  Source(const Source&) = delete;

  const engine::audio::Clip* Clip = nullptr;
  float Volume = 1;  // 0 to 1
  bool Loop = false;
  bool IgnoresPause = false;
  std::optional<Vector3> Position;  // without one it is equally loud everywhere
  float Reach = 40;                 // metres at which it can't be heard any more

  void Play();  // from the beginning
  void Stop();  // sounds of PlayOnce go on
  bool IsPlaying() const;

  // Plays beside everything else of this source, each time a little higher or lower.
  void PlayOnce(const engine::audio::Clip& clip);

 private:
  friend class Audio;

  using Voice = unsigned;  // 0 when the device has none left

  Voice Begin(const engine::audio::Clip& clip);
  void BeginAgain();  // the device and its voices are gone
  void Update();
  void Apply(Voice voice, bool loop) const;

  Audio* _audio;                                  // null once the Audio is gone
  const engine::audio::Clip* _awaited = nullptr;  // begins once it has been read
  Voice _main = 0;
  std::vector<Voice> _once;
};

}  // namespace engine::audio
