#pragma once

#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/canvas/paint/Atlas.h"

namespace engine::canvas::paint {

// One letter at one size, in pixels.
struct Glyph {
  Region Picture;
  float Left = 0;  // from where the letter begins to its picture
  float Rise = 0;  // from the line that letters stand on up to the picture's top
  float Advance = 0;
};

// Files to look for letters in, the best first.
struct FontFiles {
  std::vector<std::string> Regular;
  std::vector<std::string> Bold;
};

// Letters as pictures, drawn afresh for each size, since an enlarged one is blurred.
class Fonts {
 public:
  Fonts(Atlas& atlas, const FontFiles& files);  // throws an Error when one can't be read
  ~Fonts();

  const Glyph& Get(char32_t letter, int pixels, bool bold);
  float CapitalHeight(int pixels) const { return _capitalHeight * static_cast<float>(pixels); }

 private:
  struct Library;
  Glyph Draw(char32_t letter, int pixels, bool bold);

  Atlas& _atlas;
  std::unique_ptr<Library> _library;
  float _capitalHeight = 0;
  int _edition = 0;
  std::unordered_map<std::uint64_t, Glyph> _glyphs;
};

}  // namespace engine::canvas::paint
