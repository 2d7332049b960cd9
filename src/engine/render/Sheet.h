#pragma once

#include <cstdint>
#include <vector>

#include "engine/base/Bounds.h"

// Triangles that the canvas draws on top of the scene, in pixels and in few batches.
namespace engine::render {

// Pixels, four bytes each, red first, rows from the top down. Alpha is not multiplied in.
struct Image {
  int Width = 0;
  int Height = 0;
  std::vector<std::uint8_t> Pixels;
};

using ImageId = int;  // 0 is a plain white one

struct SheetVertex {
  float X = 0;  // from the left
  float Y = 0;  // from the top
  float U = 0;
  float V = 0;
  std::uint32_t Rgba = 0xFFFFFFFF;  // red in the lowest byte
};

struct SheetBatch {
  ImageId Image = 0;
  Rect Clip;  // pixels, from the top left; an empty one clips nothing
  std::uint32_t FirstIndex = 0;
  std::uint32_t IndexCount = 0;
};

struct Sheet {
  std::vector<SheetVertex> Vertices;
  std::vector<std::uint32_t> Indices;
  std::vector<SheetBatch> Batches;

  void Clear() {
    Vertices.clear();
    Indices.clear();
    Batches.clear();
  }
};

class IImages {
 public:
  virtual ~IImages() = default;
  virtual ImageId Add(const Image& image) = 0;
  virtual void Update(ImageId id, const Image& image) = 0;
  // For an image of the same size as before in which only the rows from `begin` to before `end` differ.
  virtual void UpdateRows(ImageId id, const Image& image, int begin, int end) = 0;
  virtual void Remove(ImageId id) = 0;
};

}  // namespace engine::render
