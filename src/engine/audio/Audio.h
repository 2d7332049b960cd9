#pragma once

#include <exception>
#include <filesystem>
#include <map>
#include <memory>
#include <set>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Quaternion.h"
#include "engine/base/Random.h"
#include "engine/base/Vector.h"

namespace engine::threads {
class Background;
}

namespace engine::audio {

class Source;
struct SoundFile;

struct Clip {
  std::string Name;  // "Sound/Fx/ShotRifle"
  double Seconds = 0;
  unsigned Buffer = 0;  // 0 until the clip has been read
};

enum class Output {
  Speakers,
  // Everything plays and ends as usual, in the time that Poll is told, without any device. For tests, runs
  // without a window, and machines without a sound card.
  Silence
};

// Plays the game's sounds. Use one at a time, on the main thread.
class Audio {
 public:
  // The clips are the .wav and .flac files below `assets`/Sound. If the speakers cannot be had, the log says
  // so once and the output is Silence. Long clips are read in `background`; without one, at once.
  Audio(const std::filesystem::path& assets, Output output, threads::Background* background = nullptr);
  ~Audio();
  Audio(const Audio&) = delete;

  // By folder and name, such as "Sound/Fx" and "ShotRifle"; null when there is none. Loaded once, and kept.
  const Clip* Find(std::string_view folder, std::string_view name);
  // For clips that take too long to read within a frame. A source that plays one is heard as soon as it has
  // been read, which begins in the frame after Play.
  const Clip* FindLong(std::string_view folder, std::string_view name);
  // The names of a folder's clips, in alphabetical order.
  std::vector<std::string> ClipsIn(std::string_view folder) const;

  // What plays begins again there.
  void MoveTo(Output output);

  // Stops all sources but those with IgnoresPause; afterwards they go on where they were.
  void Pause(bool paused);
  bool IsPaused() const { return _paused; }

  // Stops what sounds on and on at a place, such as a fire. A single sound is heard to its end.
  void LetWorldRest(bool rests) { _worldRests = rests; }

  // Turns the volume of everything to 0, while all sounds play on.
  void Mute(bool muted);

  void PlaceListener(const Vector3& position, const Quaternion& rotation);

  // Once a frame, with its length in real time. When the speakers are lost, because the sound server was
  // restarted for example, this moves to new ones as soon as there are any.
  void Poll(float seconds);

  // With Output::Silence: the samples of the last Poll, left and right in turn, so that tests can check them.
  const std::vector<float>& Swallowed() const { return _swallowed; }

 private:
  friend class Source;

  struct Device;

  void MoveTo(std::unique_ptr<Device> device);
  void AwaitSpeakers(float seconds);

  // Ends a voice within a few frames. A sound that is cut off clicks.
  void FadeOut(unsigned voice);
  // Halves its volume. True once it can't be heard any more.
  static bool Fade(unsigned voice);
  const Clip* Keep(const std::string& path, const SoundFile& sound);
  void GiveUp(const std::string& path, const std::exception_ptr& error);
  // Has the clip read in the background. False when that has failed.
  bool ReadLater(const Clip& clip);

  std::unique_ptr<Device> _device;
  threads::Background* _background;
  std::map<std::string, std::filesystem::path, std::less<>> _files;
  std::map<std::string, Clip, std::less<>> _clips;
  std::set<std::string> _beingRead;
  std::vector<Source*> _sources;
  std::vector<unsigned> _fading;  // voices without a source
  Random _random;
  std::vector<float> _swallowed;
  float _untilAttempt = 0;  // seconds before it looks for new speakers
  bool _paused = false;
  bool _worldRests = false;
};

}  // namespace engine::audio
