#pragma once

#include <vector>

#include "engine/render/Sheet.h"

namespace engine::canvas::paint {

// Where a picture lies in the atlas, in its pixels. Nothing is drawn of an empty one.
struct Region {
  int X = 0;
  int Y = 0;
  int Width = 0;
  int Height = 0;
};

// One large picture that holds all the small ones: letters, corners, icons. That is why a whole screen of
// panels is a single draw call.
class Atlas {
 public:
  explicit Atlas(render::IImages& images);
  ~Atlas();
  Atlas(const Atlas&) = delete;

  // The page grows where there is no room, up to a limit. Beyond that the region is empty, and the next
  // BeginFrame makes room.
  Region Add(const render::Image& image);
  Region White() const { return _white; }

  // Before each frame. On a larger screen letters and icons have more pixels, so the limit is higher.
  void BeginFrame(int screenHeight);
  // Regions of an earlier edition are void.
  int Edition() const { return _edition; }

  int Size() const { return _page.Width; }  // both ways; it may grow with each Add
  render::ImageId Id() const { return _id; }
  void Upload();  // after each frame

 private:
  struct Shelf {
    int Y = 0;
    int Height = 0;
    int End = 0;
  };

  void Clear();
  void Grow();
  Shelf* FindShelf(int width, int height);

  render::IImages& _images;
  render::Image _page;
  render::ImageId _id = 0;
  int _limit;
  int _sizeUploaded = 0;
  int _firstChanged = 0;  // rows that are not uploaded yet
  int _endOfChanged = 0;
  bool _isFull = false;
  int _edition = 0;
  std::vector<Shelf> _shelves;
  Region _white;
};

}  // namespace engine::canvas::paint
