#include "engine/canvas/paint/Atlas.h"

#include <algorithm>
#include <utility>

#include "engine/base/Log.h"

namespace engine::canvas::paint {
namespace {

constexpr int Gap = 1;  // or neighbours would shine through where a picture is drawn enlarged

int SizeFor(int screenHeight) {
  return screenHeight <= 1440 ? 2048 : 4096;
}

}  // namespace

Atlas::Atlas(render::IImages& images) : _images(images) {
  Clear(SizeFor(0));
  _id = _images.Add(_page);
}

Atlas::~Atlas() {
  _images.Remove(_id);
}

void Atlas::BeginFrame(int screenHeight) {
  const int size = SizeFor(screenHeight);
  // What is no longer in use goes: only what the next frames draw comes back.
  if (_isFull || size != Size()) Clear(size);
}

void Atlas::Clear(int size) {
  ++_edition;
  _isFull = false;
  _shelves.clear();
  _page = {size, size, std::vector<std::uint8_t>(std::size_t{4} * size * size)};
  const Region block = Add({4, 4, std::vector<std::uint8_t>(64, 255)});
  _white = {block.X + 1, block.Y + 1, 2, 2};
}

Region Atlas::Add(const render::Image& image) {
  if (image.Width <= 0 || image.Height <= 0) return {};
  Shelf* shelf = FindShelf(image.Width + Gap, image.Height + Gap);
  if (!shelf) {
    if (!std::exchange(_isFull, true)) LogWarning("The canvas has more pictures than it has room for");
    return {};
  }
  const Region region{shelf->End, shelf->Y, image.Width, image.Height};
  shelf->End += image.Width + Gap;
  for (int row = 0; row < image.Height; ++row)
    std::copy_n(image.Pixels.begin() + std::size_t{4} * row * image.Width, 4 * image.Width,
                _page.Pixels.begin() + std::size_t{4} * ((region.Y + row) * Size() + region.X));
  _changed = true;
  return region;
}

// Pictures of about the same height stand beside each other.
Atlas::Shelf* Atlas::FindShelf(int width, int height) {
  for (Shelf& shelf : _shelves)
    if (height <= shelf.Height && height * 4 > shelf.Height * 3 && shelf.End + width <= Size()) return &shelf;
  const int top = _shelves.empty() ? 0 : _shelves.back().Y + _shelves.back().Height;
  if (top + height > Size() || width > Size()) return nullptr;
  return &_shelves.emplace_back(Shelf{top, height, 0});
}

void Atlas::Upload() {
  if (std::exchange(_changed, false)) _images.Update(_id, _page);
}

}  // namespace engine::canvas::paint
