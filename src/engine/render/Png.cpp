/*
 * Reads and writes pictures through libpng's simplified interface, whose png_image carries the
 * state and the text of a fault.
 */
#include "engine/render/Png.h"

#include <png.h>

#include "engine/base/Errors.h"

namespace engine::render {

Image ReadPng(const std::filesystem::path& path) {
  png_image file{};
  file.version = PNG_IMAGE_VERSION;
  Image image;
  if (png_image_begin_read_from_file(&file, path.c_str())) {
    // Asking for RGBA makes libpng convert every kind of picture to four bytes a pixel, and
    // PNG_IMAGE_SIZE follows it: 2 by 3 pixels take 24 bytes.
    file.format = PNG_FORMAT_RGBA;
    image = {static_cast<int>(file.width), static_cast<int>(file.height), {}};
    image.Pixels.resize(PNG_IMAGE_SIZE(file));
    png_image_finish_read(&file, nullptr, image.Pixels.data(), 0, nullptr);
  }
  const std::string fault = file.message;
  png_image_free(&file);
  // The structure remembers a failure of either reading step, so one check serves both.
  if (PNG_IMAGE_FAILED(file)) throw Error(path.string() + " is no picture: " + fault);
  return image;
}

void WritePng(const std::filesystem::path& path, const Image& image) {
  png_image file{};
  file.version = PNG_IMAGE_VERSION;
  file.width = image.Width;
  file.height = image.Height;
  file.format = PNG_FORMAT_RGBA;
  if (!png_image_write_to_file(&file, path.c_str(), 0, image.Pixels.data(), 0, nullptr))
    throw Error(path.string() + " cannot be written: " + file.message);
}

}  // namespace engine::render
