#pragma once

#include <cstddef>
#include <cstdint>
#include <span>
#include <string>
#include <string_view>

#include "engine/files/DataFolder.h"

// The usual gzip form, packed for speed. The game packs none of its files yet.
namespace core::gzip {

// How much of `compressed` was filled. Throws an Error when that is too small.
std::size_t Compress(std::span<const char> data, std::span<char> compressed);

// Throws an Error when the file is missing or damaged, or unpacks to more than `most` bytes.
std::string DecompressFile(engine::files::DataFolder& folder, engine::files::FileName name,
                           std::size_t most = 64 << 20);

// Another one for each single bit that changes.
std::uint32_t Checksum(std::string_view content);

}  // namespace core::gzip
