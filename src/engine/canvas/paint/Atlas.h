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

  // Empty when there is no room; the next BeginFrame then makes some.
  Region Add(const render::Image& image);
  Region White() const { return _white; }

  // Before each frame. On a larger screen letters and icons have more pixels.
  void BeginFrame(int screenHeight);
  // Regions of an earlier edition are void.
  int Edition() const { return _edition; }

  int Size() const { return _page.Width; }  // both ways
  render::ImageId Id() const { return _id; }
  void Upload();  // after each frame

 private:
  struct Shelf {
    int Y = 0;
    int Height = 0;
    int End = 0;
  };

  void Clear(int size);
  Shelf* FindShelf(int width, int height);

  render::IImages& _images;
  render::Image _page;
  render::ImageId _id = 0;
  bool _changed = false;
  bool _isFull = false;
  int _edition = 0;
  std::vector<Shelf> _shelves;
  Region _white;
};

}  // namespace engine::canvas::paint
