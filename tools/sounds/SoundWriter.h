#pragma once

#include <filesystem>

#include "Synthesis.h"

namespace sounds {

// Packed without loss if the name ends in .flac.
void Write(const std::filesystem::path& file, const Samples& samples, int rate);

}  // namespace sounds
