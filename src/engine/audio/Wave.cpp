/*
 * Reads a WAV file by walking its chunks: "fmt " is remembered, the first "data" ends the walk
 * with a Wave or an Error, and others are skipped. The samples stay as the file holds them, packed
 * or plain.
 */
#include "engine/audio/Wave.h"

#include <algorithm>
#include <cstdint>
#include <cstring>
#include <fstream>
#include <iterator>
#include <string_view>

#include "engine/base/Errors.h"

namespace engine::audio {
namespace {

enum Coding : std::uint16_t { Plain = 1, Packed = 0x11 };

// Laid out like the start of a "fmt " chunk: 16 bytes without gaps, so that Read can copy it
// whole.
struct Format {
  std::uint16_t Coding, Channels;
  std::uint32_t Rate, BytesPerSecond;
  std::uint16_t BlockBytes, Bits;
};

}  // namespace

double Wave::Seconds() const {
  // A packed block has a header of 4 bytes, which holds one sample, and two samples in each
  // further byte. A block of 256 bytes thus gives 252 * 2 + 1 = 505.
  const double samples = PackedBlock > 0 ? Data.size() / (4 + (PackedBlock - 1) / 2.0) * PackedBlock
                                         : static_cast<double>(Data.size() / 2);
  return samples / Channels / Rate;
}

Wave Wave::Read(const std::filesystem::path& file) {
  std::ifstream stream(file, std::ios::binary);
  const std::string content(std::istreambuf_iterator<char>(stream), {});
  const auto fail = [&](const char* why) { throw Error(file.string() + ": " + why); };
  std::string_view rest = content;
  if (rest.size() < 12 || rest.substr(0, 4) != "RIFF" || rest.substr(8, 4) != "WAVE")
    fail("this is no WAV file");
  rest.remove_prefix(12);

  // Chunks follow: four letters, a length, the content, filled up to an even length.
  Format format{};
  while (rest.size() >= 8) {
    const std::string_view name = rest.substr(0, 4);
    std::uint32_t size;
    std::memcpy(&size, rest.data() + 4, 4);
    rest.remove_prefix(8);
    if (size > rest.size()) fail("the file is cut off");
    if (name == "fmt " && size >= sizeof format) {
      std::memcpy(&format, rest.data(), sizeof format);
    } else if (name == "data") {
      // Rate is still 0 if no "fmt " came before, so such a file fails here too.
      if (format.Rate == 0 || format.Channels < 1 || format.Channels > 2)
        fail("one or two channels are expected");
      Wave wave{format.Channels, static_cast<int>(format.Rate), 0, std::string(rest.substr(0, size))};
      if (format.Coding == Packed && format.Channels == 1 && format.BlockBytes > 4)
        wave.PackedBlock = (format.BlockBytes - 4) * 2 + 1;
      else if (format.Coding != Plain || format.Bits != 16)
        fail("16-bit samples are expected");
      const int unit = wave.PackedBlock ? format.BlockBytes : 2 * format.Channels;
      // Drops an unfinished block at the end: 1000 bytes in blocks of 256 become 768.
      wave.Data.resize(wave.Data.size() / unit * unit);
      return wave;
    }
    // The last chunk may lack its filler byte.
    rest.remove_prefix(std::min<std::size_t>(size + size % 2, rest.size()));
  }
  fail("there is no sound in it");
  return {};
}

}  // namespace engine::audio
