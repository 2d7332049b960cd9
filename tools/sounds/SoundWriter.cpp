/*
 * Stores a clip as 16-bit mono sound through libsndfile, first creating the folders it belongs in.
 */
#include "SoundWriter.h"

#include <sndfile.hh>

#include "engine/base/Errors.h"

namespace sounds {

void Write(const std::filesystem::path& file, const Samples& samples, int rate) {
  std::filesystem::create_directories(file.parent_path());
  const int format = file.extension() == ".flac" ? SF_FORMAT_FLAC : SF_FORMAT_WAV;
  SndfileHandle out(file.c_str(), SFM_WRITE, format | SF_FORMAT_PCM_16, 1, rate);
  // A file that couldn't be opened also ends up here, since libsndfile then writes 0 samples.
  if (out.write(samples.data(), static_cast<sf_count_t>(samples.size())) !=
      static_cast<sf_count_t>(samples.size()))
    throw engine::Error("Cannot write " + file.string() + ": " + out.strError());
}

}  // namespace sounds
