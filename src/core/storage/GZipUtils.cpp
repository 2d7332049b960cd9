/*
 * Packs a buffer into gzip form in one call, unpacks a file piece by piece up to a limit, and
 * computes a CRC-32, all through zlib. Both directions end their stream before they judge the
 * result.
 */
#include "core/storage/GZipUtils.h"

#include <zlib.h>

#include "engine/base/Errors.h"

namespace core::gzip {
namespace {

using engine::Error;

// The added 16 makes zlib write and expect a gzip header and trailer instead of its own.
constexpr int GZipForm = MAX_WBITS + 16;

// The library asks for writable bytes, though it only reads them.
Bytef* Bytes(const char* data) {
  return reinterpret_cast<Bytef*>(const_cast<char*>(data));
}

}  // namespace

std::size_t Compress(std::span<const char> data, std::span<char> compressed) {
  z_stream stream{};
  stream.next_in = Bytes(data.data());
  stream.avail_in = static_cast<uInt>(data.size());
  stream.next_out = Bytes(compressed.data());
  stream.avail_out = static_cast<uInt>(compressed.size());
  if (deflateInit2(&stream, Z_BEST_SPEED, Z_DEFLATED, GZipForm, MAX_MEM_LEVEL, Z_DEFAULT_STRATEGY) != Z_OK)
    throw Error("There is no memory to compress with");
  // Z_FINISH wants all output at once, so a stream that has not ended here ran out of room.
  const int result = deflate(&stream, Z_FINISH);
  deflateEnd(&stream);
  if (result != Z_STREAM_END) throw Error("The compressed data does not fit its array");
  return stream.total_out;
}

std::string DecompressFile(engine::files::DataFolder& folder, engine::files::FileName name,
                           std::size_t most) {
  // A missing file reads as empty, so inflate never reaches the end of a stream and the error
  // below is thrown.
  const std::string packed = folder.Read(name).value_or("");
  z_stream stream{};
  stream.next_in = Bytes(packed.data());
  stream.avail_in = static_cast<uInt>(packed.size());
  if (inflateInit2(&stream, GZipForm) != Z_OK) throw Error("There is no memory to decompress with");

  std::string unpacked;
  int result = Z_OK;
  // The limit is checked between pieces of 64 KiB, so the text can pass it by at most one piece
  // before the loop stops.
  while (result == Z_OK && unpacked.size() <= most) {
    char part[1 << 16];
    stream.next_out = Bytes(part);
    stream.avail_out = sizeof part;
    result = inflate(&stream, Z_NO_FLUSH);
    // avail_out is what inflate left unused: with 100 bytes left, 65,436 are appended.
    unpacked.append(part, sizeof part - stream.avail_out);
  }
  inflateEnd(&stream);
  if (result != Z_STREAM_END || unpacked.size() > most)
    throw Error("Cannot decompress " + folder.PathOf(name).string());
  return unpacked;
}

std::uint32_t Checksum(std::string_view content) {
  return static_cast<std::uint32_t>(
      crc32(0, reinterpret_cast<const Bytef*>(content.data()), static_cast<uInt>(content.size())));
}

}  // namespace core::gzip
