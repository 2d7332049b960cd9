/*
 * Finds clips by path, keeps their samples in OpenAL buffers and drives the voices of all sources
 * once a frame. Find and FindLong return pointers into _clips, whose entries are never removed; a
 * buffer of 0 means that the clip has still to be read. Keep fills an entry, and GiveUp strikes a
 * bad file from _files. MoveTo swaps the device, after which voices and buffers must be made anew.
 * Poll updates the sources, fades stopped voices and, without speakers, renders the time that has
 * passed.
 */
#include "engine/audio/Audio.h"

#include <AL/al.h>
#include <AL/alc.h>
#define AL_ALEXT_PROTOTYPES
#include <AL/alext.h>
#include <stdlib.h>

#include <cmath>
#include <limits>
#include <utility>

#include "engine/audio/SoundFile.h"
#include "engine/audio/Source.h"
#include "engine/base/Assets.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/threads/Background.h"

namespace engine::audio {
namespace {

namespace fs = std::filesystem;

constexpr int SilentRate = 44100;

constexpr float SecondsBetweenAttempts = 3;

// When its first device is opened, OpenAL reads an alsoft.conf from each of these folders, the last one
// first. Then it reads the player's own, so that each of his settings replaces the game's.
void SetUpOpenAl() {
  // Worked out once, because the variable is changed below: read again for a second Audio, it
  // would name the assets folder twice. /etc/xdg is the default when it is unset or empty.
  static const std::string folders = [] {
    const char* known = ::getenv("XDG_CONFIG_DIRS");
    return std::string(known && *known ? known : "/etc/xdg") + ":" + AssetPath("Sound");
  }();
  ::setenv("XDG_CONFIG_DIRS", folders.c_str(), 1);
}

// assets/Sound/Fx/ShotRifle.wav gets the key "Sound/Fx/ShotRifle". Of two files that differ only
// in their ending, the one visited last wins. A missing folder gives an empty map.
std::map<std::string, fs::path, std::less<>> FindFiles(const fs::path& assets) {
  std::map<std::string, fs::path, std::less<>> files;
  std::error_code none;
  for (const auto& entry : fs::recursive_directory_iterator(assets / "Sound", none))
    if (const auto ending = entry.path().extension(); ending == ".wav" || ending == ".flac")
      files[fs::path(entry.path()).replace_extension().lexically_relative(assets).generic_string()] =
          entry.path();
  return files;
}

unsigned MakeBuffer(const SoundFile& sound) {
  ALuint buffer = 0;
  alGetError();
  alGenBuffers(1, &buffer);
  alBufferData(buffer, sound.Channels == 1 ? AL_FORMAT_MONO16 : AL_FORMAT_STEREO16, sound.Samples.data(),
               static_cast<ALsizei>(sound.Samples.size() * sizeof(short)), sound.Rate);
  if (alGetError() != AL_NO_ERROR) throw Error("the sound device does not take it");
  return buffer;
}

}  // namespace

struct Audio::Device {
  // Null when there are none.
  static std::unique_ptr<Device> OpenSpeakers() {
    ALCdevice* speakers = alcOpenDevice(nullptr);
    return speakers ? std::make_unique<Device>(speakers, nullptr) : nullptr;
  }
  static std::unique_ptr<Device> OpenSilence() {
    // Pairs of name and value, ended by 0. Poll renders in this format: two floats a frame at
    // SilentRate.
    const ALCint format[] = {ALC_FORMAT_CHANNELS_SOFT,
                             ALC_STEREO_SOFT,
                             ALC_FORMAT_TYPE_SOFT,
                             ALC_FLOAT_SOFT,
                             ALC_FREQUENCY,
                             SilentRate,
                             0};
    auto silence = std::make_unique<Device>(alcLoopbackOpenDeviceSOFT(nullptr), format);
    silence->IsSilent = true;
    return silence;
  }

  Device(ALCdevice* handle, const ALCint* format)
      : Handle(handle), Context(alcCreateContext(handle, format)) {}
  Device(const Device&) = delete;
  ~Device() {
    // A context can't be destroyed while it is current. When MoveTo replaces a device, the new one
    // is already current and stays so.
    if (alcGetCurrentContext() == Context) alcMakeContextCurrent(nullptr);
    alcDestroyContext(Context);
    alcCloseDevice(Handle);
  }

  void Use() const {
    if (!Context || !alcMakeContextCurrent(Context)) throw Error("OpenAL does not start");
    alDistanceModel(AL_LINEAR_DISTANCE_CLAMPED);
  }
  bool IsLost() const {
    ALCint isConnected = ALC_TRUE;
    alcGetIntegerv(Handle, ALC_CONNECTED, 1, &isConnected);
    return !isConnected;
  }

  ALCdevice* Handle;
  ALCcontext* Context;
  bool IsSilent = false;
};

Audio::Audio(const fs::path& assets, Output output, threads::Background* background)
    : _background(background), _files(FindFiles(assets)) {
  SetUpOpenAl();
  MoveTo(output);
}

// Sources may outlive the Audio. With _audio null they neither begin voices nor touch its lists,
// and their old voices go down with the device.
Audio::~Audio() {
  for (Source* source : _sources) {
    source->Stop();
    source->_once.clear();
    source->_audio = nullptr;
  }
}

// A clip that FindLong has entered but that is still unread is read here at once, into the same
// entry.
const Clip* Audio::Find(std::string_view folder, std::string_view name) {
  const std::string path = std::string(folder).append("/").append(name);
  if (const auto loaded = _clips.find(path); loaded != _clips.end() && loaded->second.Buffer)
    return &loaded->second;
  const auto file = _files.find(path);
  if (file == _files.end()) return nullptr;
  try {
    return Keep(path, SoundFile::Read(file->second));
  } catch (const std::exception&) {
    GiveUp(path, std::current_exception());
    return nullptr;
  }
}

const Clip* Audio::FindLong(std::string_view folder, std::string_view name) {
  if (!_background) return Find(folder, name);
  const std::string path = std::string(folder).append("/").append(name);
  return _files.contains(path) ? &_clips.try_emplace(path, Clip{path}).first->second : nullptr;
}

bool Audio::ReadLater(const Clip& clip) {
  const auto file = _files.find(clip.Name);
  if (file == _files.end()) return false;
  // Waiting sources ask in each frame, but one request is enough. The name stays in the set after
  // the read, which tells MoveTo that the clip is a long one.
  if (!_beingRead.insert(clip.Name).second) return true;
  _background->Run([place = file->second] { return SoundFile::Read(place); },
                   [this, path = clip.Name](const SoundFile& sound) {
                     try {
                       Keep(path, sound);
                     } catch (const std::exception&) {
                       GiveUp(path, std::current_exception());
                     }
                   },
                   [this, path = clip.Name](const std::exception_ptr& error) { GiveUp(path, error); });
  return true;
}

const Clip* Audio::Keep(const std::string& path, const SoundFile& sound) {
  Clip& clip = _clips.try_emplace(path, Clip{path}).first->second;
  // Find may have read the clip while the background was still at it. Then the first buffer stays,
  // as voices may be using it.
  if (!clip.Buffer) clip.Buffer = MakeBuffer(sound);
  clip.Seconds = sound.Seconds();
  return &clip;
}

// Logs the error, and forgets the file: from then on there is no such clip.
void Audio::GiveUp(const std::string& path, const std::exception_ptr& error) {
  try {
    std::rethrow_exception(error);
  } catch (const std::exception& reason) {
    LogError("Cannot play " + path + ": " + reason.what());
  }
  // The entry in _clips stays, since sources may point to it.
  _files.erase(path);
}

std::vector<std::string> Audio::ClipsIn(std::string_view folder) const {
  std::vector<std::string> names;
  // The map is sorted by path, and so by name within one folder. Files in subfolders are left out.
  for (const auto& [path, file] : _files)
    if (fs::path(path).parent_path() == folder) names.push_back(file.stem().string());
  return names;
}

void Audio::Pause(bool paused) {
  _paused = paused;
  for (Source* source : _sources) source->Update();
}

void Audio::Mute(bool muted) {
  alListenerf(AL_GAIN, muted ? 0.0f : 1.0f);
}

void Audio::PlaceListener(const Vector3& position, const Quaternion& rotation) {
  const Vector3 forward = rotation * Vector3::Forward(), up = rotation * Vector3::Up();
  const float orientation[] = {forward.X, forward.Y, -forward.Z, up.X, up.Y, -up.Z};
  alListener3f(AL_POSITION, position.X, position.Y, -position.Z);  // the device's z points backwards
  alListenerfv(AL_ORIENTATION, orientation);
}

void Audio::FadeOut(unsigned voice) {
  if (voice) _fading.push_back(voice);
}

void Audio::MoveTo(Output output) {
  std::unique_ptr<Device> device;
  if (output == Output::Speakers) {
    device = Device::OpenSpeakers();
    if (!device) LogWarning("There is no sound device, so the game is silent");
  }
  MoveTo(device ? std::move(device) : Device::OpenSilence());
}

// The volume is tested as it was before the halving: from 1 the calls see 1, 0.5, 0.25 and so on,
// and the eighth sees 0.0078 and returns true.
bool Audio::Fade(unsigned voice) {
  float volume = 0;
  alGetSourcef(voice, AL_GAIN, &volume);
  alSourcef(voice, AL_GAIN, volume / 2);
  return volume < 0.01f;
}

// All voices and buffers belong to the old device.
void Audio::MoveTo(std::unique_ptr<Device> device) {
  // Comes first: if it throws, the old device and its voices are still in place. The buffers made
  // below go to the context that is now current.
  device->Use();
  for (Source* source : _sources) source->BeginAgain();
  _fading.clear();
  _device = std::move(device);
  // A clip still being read has no buffer and keeps its name in _beingRead; its callback will fill
  // it on the new device. A long one that has been read loses its name there, so that ReadLater
  // can ask again. The rest are read here.
  for (auto& [path, clip] : _clips) {
    // A long one is read in the background when its source finds that it has no buffer.
    if (!std::exchange(clip.Buffer, 0) || _beingRead.erase(path)) continue;
    try {
      Keep(path, SoundFile::Read(_files.at(path)));
    } catch (const std::exception&) {
      GiveUp(path, std::current_exception());
    }
  }
}

// Opening a device waits for the sound server, which may just be starting.
void Audio::AwaitSpeakers(float seconds) {
  _untilAttempt -= seconds;
  if (_untilAttempt > 0 || !_background) return;
  // Infinity stays infinity when seconds are taken off, so no second attempt starts while this one
  // runs.
  _untilAttempt = std::numeric_limits<float>::infinity();
  _background->Run(Device::OpenSpeakers, [this](std::unique_ptr<Device> speakers) {
    _untilAttempt = SecondsBetweenAttempts;
    if (speakers) MoveTo(std::move(speakers));
  });
}

void Audio::Poll(float seconds) {
  if (_device->IsLost()) return AwaitSpeakers(seconds);
  for (Source* source : _sources) source->Update();
  std::erase_if(_fading, [](unsigned voice) {
    const bool hasFaded = Fade(voice);
    if (hasFaded) alDeleteSources(1, &voice);
    return hasFaded;
  });
  if (!_device->IsSilent) return;
  // The loopback device plays on only as far as it is rendered. A game frame of 1/60 s takes 735
  // frames of sound, or 1470 floats.
  const auto frames = std::lround(seconds * SilentRate);
  _swallowed.resize(frames * 2);
  alcRenderSamplesSOFT(_device->Handle, _swallowed.data(), static_cast<ALCsizei>(frames));
}

}  // namespace engine::audio
