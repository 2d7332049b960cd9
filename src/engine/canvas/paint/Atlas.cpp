/*
 * Packs small pictures into one square page, side by side on shelves, and keeps track of the rows
 * to upload. BeginFrame comes before a frame's pictures are added, Upload after them. Once the
 * page is full at its limit, pictures that don't fit get empty regions until the next BeginFrame
 * clears the page. The edition then rises, which tells holders of regions to add their pictures
 * again.
 */
#include "engine/canvas/paint/Atlas.h"

#include <algorithm>
#include <utility>

#include "engine/base/Log.h"

namespace engine::canvas::paint {
namespace {

constexpr int Gap = 1;  // free pixels between pictures, or the edge of an enlarged one shows its neighbour

constexpr int FirstSize = 1024;

int LimitFor(int screenHeight) {
  return screenHeight <= 1440 ? 2048 : 4096;
}

}  // namespace

Atlas::Atlas(render::IImages& images) : _images(images), _limit(LimitFor(0)) {
  _page = {FirstSize, FirstSize, std::vector<std::uint8_t>(std::size_t{4} * FirstSize * FirstSize)};
  Clear();
  _id = _images.Add(_page);
  _sizeUploaded = Size();
}

Atlas::~Atlas() {
  _images.Remove(_id);
}

void Atlas::BeginFrame(int screenHeight) {
  _limit = LimitFor(screenHeight);
  // Starts with an empty page. Pictures that are still in use are drawn and added again.
  if (_isFull) Clear();
}

void Atlas::Clear() {
  ++_edition;
  _isFull = false;
  _shelves.clear();
  std::ranges::fill(_page.Pixels, 0);
  _firstChanged = 0;
  // The wiped pixels must reach the uploaded image too, so every row counts as changed.
  _endOfChanged = Size();
  const Region block = Add({4, 4, std::vector<std::uint8_t>(64, 255)});
  // Leaves out the block's rim, so that smoothing at the edges of the region still reads white.
  _white = {block.X + 1, block.Y + 1, 2, 2};
}

Region Atlas::Add(const render::Image& image) {
  if (image.Width <= 0 || image.Height <= 0) return {};
  Shelf* shelf = FindShelf(image.Width + Gap, image.Height + Gap);
  // Doubles from 1024 to 2048, and to 4096 where the screen has more than 1440 rows.
  while (!shelf && Size() < _limit) {
    Grow();
    shelf = FindShelf(image.Width + Gap, image.Height + Gap);
  }
  if (!shelf) {
    if (!std::exchange(_isFull, true)) LogWarning("The canvas has more pictures than it has room for");
    return {};
  }
  const Region region{shelf->End, shelf->Y, image.Width, image.Height};
  shelf->End += image.Width + Gap;
  for (int row = 0; row < image.Height; ++row)
    std::copy_n(image.Pixels.begin() + std::size_t{4} * row * image.Width, 4 * image.Width,
                _page.Pixels.begin() + std::size_t{4} * ((region.Y + row) * Size() + region.X));
  _firstChanged = std::min(_firstChanged, region.Y);
  _endOfChanged = std::max(_endOfChanged, region.Y + region.Height);
  return region;
}

// Every picture keeps its place.
void Atlas::Grow() {
  const int size = 2 * Size();
  render::Image page{size, size, std::vector<std::uint8_t>(std::size_t{4} * size * size)};
  for (int row = 0; row < Size(); ++row)
    std::copy_n(_page.Pixels.begin() + std::size_t{4} * row * Size(), 4 * Size(),
                page.Pixels.begin() + std::size_t{4} * row * size);
  _page = std::move(page);
}

// Pictures of about the same height stand beside each other.
Atlas::Shelf* Atlas::FindShelf(int width, int height) {
  // A shelf 40 high takes heights from 31 to 40; a lower picture would waste too much of it.
  for (Shelf& shelf : _shelves)
    if (height <= shelf.Height && height * 4 > shelf.Height * 3 && shelf.End + width <= Size()) return &shelf;
  const int top = _shelves.empty() ? 0 : _shelves.back().Y + _shelves.back().Height;
  if (top + height > Size() || width > Size()) return nullptr;
  return &_shelves.emplace_back(Shelf{top, height, 0});
}

void Atlas::Upload() {
  if (Size() != _sizeUploaded)
    _images.Update(_id, _page);
  else if (_firstChanged < _endOfChanged)
    _images.UpdateRows(_id, _page, _firstChanged, _endOfChanged);
  _sizeUploaded = Size();
  // An empty span: the next Add narrows it to its own rows through min and max.
  _firstChanged = Size();
  _endOfChanged = 0;
}

}  // namespace engine::canvas::paint
