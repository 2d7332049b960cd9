/*
 * Rasterises sheets on the processor into a page of RGBA bytes. Pictures arrive through the
 * IImages calls and are kept as copies by id; Draw takes the triangles of each batch, Triangle
 * finds the pixels they cover, Sample fetches the picture's colour there and Blend mixes it into
 * the page. A picture must have been added before a sheet that uses it is drawn. Reset replaces
 * the page but keeps the pictures.
 */
#pragma once

#include <algorithm>
#include <cmath>
#include <fstream>
#include <map>
#include <string>

#include "engine/base/Color.h"
#include "engine/render/Sheet.h"

namespace engine::canvas {

// Draws sheets without any graphics card, so that tests can look at single pixels and people at whole panels.
class Paper : public render::IImages {
 public:
  explicit Paper(int width = 64, int height = 64, Color ground = {0, 0, 0, 1}) {
    Reset(width, height, ground);
  }

  void Reset(int width, int height, Color ground) {
    _page = {width, height, {}};
    // Adding 0.5 before the cast rounds to the nearest byte: 0.5 * 255 + 0.5 is 128. The ground's
    // own alpha is ignored, the page is opaque.
    for (int i = 0; i < width * height; ++i)
      for (const float part : {ground.R, ground.G, ground.B, 1.0f})
        _page.Pixels.push_back(static_cast<std::uint8_t>(part * 255 + 0.5f));
  }

  render::ImageId Add(const render::Image& image) override {
    // Ids begin at 1, because Sample takes 0 for no picture, and they are not reused after Remove.
    _images[++_lastId] = image;
    return _lastId;
  }
  void Update(render::ImageId id, const render::Image& image) override { _images.at(id) = image; }
  void UpdateRows(render::ImageId id, const render::Image& image, int begin, int end) override {
    // Four bytes per pixel. The same offset is used in both pictures, so the given one must be the
    // whole picture with the width of the stored one, not just the changed rows; end is not
    // included.
    const auto row = std::ptrdiff_t{4} * image.Width;
    std::copy(image.Pixels.begin() + row * begin, image.Pixels.begin() + row * end,
              _images.at(id).Pixels.begin() + row * begin);
  }
  void Remove(render::ImageId id) override { _images.erase(id); }

  void Draw(const render::Sheet& sheet) {
    for (const render::SheetBatch& batch : sheet.Batches)
      for (std::uint32_t i = 0; i < batch.IndexCount; i += 3) {
        // Three indices are read from here on, so a batch's IndexCount has to be a multiple of
        // three.
        const std::uint32_t* corner = &sheet.Indices.at(batch.FirstIndex + i);
        Triangle(batch, sheet.Vertices.at(corner[0]), sheet.Vertices.at(corner[1]),
                 sheet.Vertices.at(corner[2]));
      }
  }

  Color At(int x, int y) const {
    // x must be less than the width: at() checks the array as a whole, and a larger x would give a
    // pixel of the next row.
    const std::uint8_t* pixel = &_page.Pixels.at(std::size_t{4} * (y * _page.Width + x));
    return {pixel[0] / 255.0f, pixel[1] / 255.0f, pixel[2] / 255.0f, 1};
  }
  const render::Image& Page() const { return _page; }

  void Save(const std::string& file) const {  // as PPM
    std::ofstream out(file, std::ios::binary);
    out << "P6 " << _page.Width << ' ' << _page.Height << " 255\n";
    // PPM has three bytes per pixel, so the step is four and the alpha byte is left out.
    for (std::size_t i = 0; i < _page.Pixels.size(); i += 4)
      out.write(reinterpret_cast<const char*>(&_page.Pixels[i]), 3);
  }

 private:
  // As a graphics card does it: pixels whose centres lie inside, colours between the nearest four of a
  // picture.
  void Triangle(const render::SheetBatch& batch, const render::SheetVertex& a, const render::SheetVertex& b,
                const render::SheetVertex& c) {
    // Twice the area of the triangle, with a sign that tells which way round its corners go. At
    // zero there is nothing to fill, and mix would divide by zero.
    const float area = (b.X - a.X) * (c.Y - a.Y) - (c.X - a.X) * (b.Y - a.Y);
    if (area == 0) return;
    // The bounds are clipped to the page here, which is why Blend can write without checking x and
    // y.
    const int left = std::max(0.0f, std::floor(std::min({a.X, b.X, c.X})));
    const int right = std::min<float>(_page.Width, std::ceil(std::max({a.X, b.X, c.X})));
    const int top = std::max(0.0f, std::floor(std::min({a.Y, b.Y, c.Y})));
    const int bottom = std::min<float>(_page.Height, std::ceil(std::max({a.Y, b.Y, c.Y})));
    // Tells how far a point lies inside an edge, as twice the area of the triangle it forms with
    // that edge. The sign of area is multiplied in so that inside is positive for both directions
    // of turning; -1 means outside.
    const auto side = [&](const render::SheetVertex& from, const render::SheetVertex& to, float x, float y) {
      const float value =
          ((to.X - from.X) * (y - from.Y) - (to.Y - from.Y) * (x - from.X)) * (area > 0 ? 1 : -1);
      const float dx = (to.X - from.X) * (area > 0 ? 1 : -1), dy = (to.Y - from.Y) * (area > 0 ? 1 : -1);
      // Of two triangles that share an edge only one owns the pixels on it.
      const bool owns = dy < 0 || (dy == 0 && dx > 0);
      return value > 0 || (value == 0 && owns) ? value : -1;
    };
    for (int y = top; y < bottom; ++y)
      for (int x = left; x < right; ++x) {
        const float px = x + 0.5f, py = y + 0.5f;
        // Each value belongs to the corner opposite its edge and is that corner's weight. At
        // corner a, ofA is the whole area and the other two are 0, so mix gives a's value.
        const float ofC = side(a, b, px, py), ofA = side(b, c, px, py), ofB = side(c, a, px, py);
        if (ofA < 0 || ofB < 0 || ofC < 0) continue;
        const float sum = ofA + ofB + ofC;
        const auto mix = [&](float va, float vb, float vc) { return (va * ofA + vb * ofB + vc * ofC) / sum; };
        // The tint is not mixed: that of the first corner holds for the whole triangle.
        Blend(x, y, Sample(batch.Image, mix(a.U, b.U, c.U), mix(a.V, b.V, c.V)), a.Rgba);
      }
  }

  Color Sample(render::ImageId id, float u, float v) const {
    if (id == 0) return {};
    const render::Image& image = _images.at(id);
    // Colours sit at the centres of a picture's pixels, hence the half. In a picture two wide, u =
    // 0.25 gives x = 0, the first column alone, and u = 0.5 gives x = 0.5, half of each.
    const float x = u * image.Width - 0.5f, y = v * image.Height - 0.5f;
    const int column = static_cast<int>(std::floor(x)), row = static_cast<int>(std::floor(y));
    float sum[4] = {};
    for (int i = 0; i < 4; ++i) {
      // The lowest bit of i picks the column and the next one the row. Neighbours beyond the
      // border are replaced by the border pixel, so column -1 reads column 0.
      const int atX = std::clamp(column + i % 2, 0, image.Width - 1);
      const int atY = std::clamp(row + i / 2, 0, image.Height - 1);
      const float weight = (i % 2 ? x - column : 1 - x + column) * (i / 2 ? y - row : 1 - y + row);
      for (int part = 0; part < 4; ++part)
        sum[part] += weight * image.Pixels[std::size_t{4} * (atY * image.Width + atX) + part] / 255.0f;
    }
    return {sum[0], sum[1], sum[2], sum[3]};
  }

  void Blend(int x, int y, Color color, std::uint32_t tint) {
    std::uint8_t* pixel = &_page.Pixels[std::size_t{4} * (y * _page.Width + x)];
    // The tint holds red in its lowest byte and alpha in its highest. White with the tint
    // 0x80FFFFFF on black has an alpha of 128 / 255, and 255 * 0.502 + 0.5 is stored as 128.
    const float alpha = color.A * (tint >> 24) / 255.0f;
    const float parts[] = {color.R, color.G, color.B};
    for (int part = 0; part < 3; ++part) {
      const float ink = parts[part] * (tint >> 8 * part & 0xFF);
      pixel[part] = static_cast<std::uint8_t>(pixel[part] + (ink - pixel[part]) * alpha + 0.5f);
    }
  }

  render::Image _page;
  std::map<render::ImageId, render::Image> _images;
  render::ImageId _lastId = 0;
};

}  // namespace engine::canvas
