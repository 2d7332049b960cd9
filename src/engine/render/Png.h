#pragma once

#include <filesystem>

#include "engine/render/Sheet.h"

// Picture files. Both throw an Error that names the file and the fault.
namespace engine::render {

Image ReadPng(const std::filesystem::path& path);
void WritePng(const std::filesystem::path& path, const Image& image);

}  // namespace engine::render
