/*
 * Decodes a whole sound file into 16-bit samples with libsndfile, and throws an Error for one it
 * can't use.
 */
#include "engine/audio/SoundFile.h"

#include <sndfile.h>

#include <memory>

#include "engine/base/Errors.h"

namespace engine::audio {

SoundFile SoundFile::Read(const std::filesystem::path& path) {
  SF_INFO info{};
  const std::unique_ptr<SNDFILE, int (*)(SNDFILE*)> file(sf_open(path.c_str(), SFM_READ, &info), sf_close);
  if (!file) throw Error(sf_strerror(nullptr));
  if (info.channels > 2) throw Error("more than two channels");
  SoundFile sound{info.channels, info.samplerate, std::vector<short>(info.frames * info.channels)};
  // The header may promise more frames than can be read, so the samples are cut to those that
  // came.
  sound.Samples.resize(
      sf_read_short(file.get(), sound.Samples.data(), static_cast<sf_count_t>(sound.Samples.size())));
  if (sound.Samples.empty()) throw Error("there is no sound in it");
  return sound;
}

}  // namespace engine::audio
