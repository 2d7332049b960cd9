/*
 * Draws letters with FreeType and puts them into the atlas. Get keeps each glyph by letter, size
 * and weight, and calls Draw only for a new one. When the atlas has a new edition the old regions
 * are void, so all glyphs are dropped and drawn again on demand.
 */
#include "engine/canvas/paint/Fonts.h"

#include <ft2build.h>
#include FT_FREETYPE_H

#include "engine/base/Errors.h"

namespace engine::canvas::paint {

struct Fonts::Library {
  explicit Library(const FontFiles& files) {
    if (FT_Init_FreeType(&Handle)) throw Error("FreeType doesn't start");
    Open(files.Regular, Regular);
    Open(files.Bold, Bold);
  }
  ~Library() { FT_Done_FreeType(Handle); }  // its faces too

  void Open(const std::vector<std::string>& files, std::vector<FT_Face>& faces) {
    for (const std::string& file : files)
      if (FT_New_Face(Handle, file.c_str(), 0, &faces.emplace_back())) {
        // The destructor doesn't run when the constructor throws, so the library is released here.
        FT_Done_FreeType(Handle);
        throw Error("Can't read the font " + file);
      }
  }

  FT_Library Handle = nullptr;
  std::vector<FT_Face> Regular;
  std::vector<FT_Face> Bold;
};

Fonts::Fonts(Atlas& atlas, const FontFiles& files)
    : _atlas(atlas), _library(std::make_unique<Library>(files)) {
  const FT_Face face = _library->Regular.front();
  if (FT_Load_Char(face, 'H', FT_LOAD_NO_SCALE)) throw Error(files.Regular.front() + " has no H");
  // A share of the font size, from unscaled units: 1400 of 2048 gives 0.68, or about 19 pixels at
  // size 28.
  _capitalHeight = static_cast<float>(face->glyph->metrics.horiBearingY) / face->units_per_EM;
}

Fonts::~Fonts() = default;

const Glyph& Fonts::Get(char32_t letter, int pixels, bool bold) {
  if (_edition != _atlas.Edition()) _glyphs.clear();
  _edition = _atlas.Edition();
  // The letter fills the upper half, the size starts at bit 1 and bold is bit 0: size 28 in bold
  // makes the lower half 57.
  const std::uint64_t key = std::uint64_t{letter} << 32 | static_cast<std::uint32_t>(pixels) << 1 | bold;
  const auto [at, isNew] = _glyphs.try_emplace(key);
  // A glyph that found no room is kept as well, with an empty picture, until the next edition.
  if (isNew) at->second = Draw(letter, pixels, bold);
  return at->second;
}

Glyph Fonts::Draw(char32_t letter, int pixels, bool bold) {
  const auto& faces = bold ? _library->Bold : _library->Regular;
  FT_Face face = faces.front();  // draws a box for what none has
  for (const FT_Face one : faces)
    if (FT_Get_Char_Index(one, letter)) {
      face = one;
      break;
    }
  FT_Set_Pixel_Sizes(face, 0, pixels);
  // Letters keep their widths, so that a text has the same shape at each size, and get crisp tops and feet.
  if (FT_Load_Char(face, letter, FT_LOAD_RENDER | FT_LOAD_TARGET_LIGHT)) return {};

  const FT_Bitmap& bitmap = face->glyph->bitmap;
  const auto width = static_cast<int>(bitmap.width), height = static_cast<int>(bitmap.rows);
  render::Image image{width, height, std::vector<std::uint8_t>(std::size_t{4} * width * height, 255)};
  // White everywhere, with the letter's cover as alpha. Rows of the bitmap are pitch bytes apart,
  // which may be more than its width.
  for (int y = 0; y < height; ++y)
    for (int x = 0; x < width; ++x)
      image.Pixels[std::size_t{4} * (y * width + x) + 3] = bitmap.buffer[y * bitmap.pitch + x];
  // The linear advance is in 65536ths of a pixel and isn't rounded to whole pixels.
  return {_atlas.Add(image), static_cast<float>(face->glyph->bitmap_left),
          static_cast<float>(face->glyph->bitmap_top), face->glyph->linearHoriAdvance / 65536.0f};
}

}  // namespace engine::canvas::paint
