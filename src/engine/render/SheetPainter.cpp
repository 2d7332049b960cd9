/*
 * Uploads a whole sheet at once and then makes one draw call for each batch, with that batch's
 * clip and texture. Stored images and borrowed targets share one range of ids, and a borrowed
 * target wins when both have the same id. The vertex layout is recorded once in the constructor,
 * so that drawing only has to bind it again.
 */
#include "engine/render/SheetPainter.h"

#include <cstddef>

#include "engine/render/Shaders.h"

namespace engine::render {

SheetPainter::SheetPainter() : _program(shaders::SheetVertex, shaders::SheetFragment) {
  // The vertex array also remembers the index buffer bound here, so Draw doesn't bind that one
  // again.
  glBindVertexArray(_layout);
  glBindBuffer(GL_ARRAY_BUFFER, _vertices);
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, _indices);
  const auto offset = [](std::size_t bytes) { return reinterpret_cast<const void*>(bytes); };
  glVertexAttribPointer(0, 2, GL_FLOAT, GL_FALSE, sizeof(SheetVertex), offset(offsetof(SheetVertex, X)));
  glVertexAttribPointer(1, 2, GL_FLOAT, GL_FALSE, sizeof(SheetVertex), offset(offsetof(SheetVertex, U)));
  glVertexAttribPointer(2, 4, GL_UNSIGNED_BYTE, GL_TRUE, sizeof(SheetVertex),
                        offset(offsetof(SheetVertex, Rgba)));
  for (GLuint i = 0; i < 3; ++i) glEnableVertexAttribArray(i);
  // Image 0 is one white pixel: multiplied by it, a tint stays as it is.
  Store(0, {1, 1, {255, 255, 255, 255}});
}

// An id that is new gets its texture from the map's operator[]; a known one has its content and
// size replaced.
void SheetPainter::Store(ImageId id, const Image& image) {
  glBindTexture(GL_TEXTURE_2D, _images[id]);
  glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
  glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, image.Width, image.Height, 0, GL_RGBA, GL_UNSIGNED_BYTE,
               image.Pixels.data());
  for (const GLenum filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER})
    glTexParameteri(GL_TEXTURE_2D, filter, GL_LINEAR);
  for (const GLenum edge : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T})
    glTexParameteri(GL_TEXTURE_2D, edge, GL_CLAMP_TO_EDGE);
}

// `image` is the whole picture, so the rows before `begin` are skipped: at a width of 256 and a
// `begin` of 10, that is 10240 bytes. The texture must already have this size.
void SheetPainter::StoreRows(ImageId id, const Image& image, int begin, int end) {
  glBindTexture(GL_TEXTURE_2D, _images[id]);
  glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
  glTexSubImage2D(GL_TEXTURE_2D, 0, 0, begin, image.Width, end - begin, GL_RGBA, GL_UNSIGNED_BYTE,
                  image.Pixels.data() + std::size_t{4} * image.Width * begin);
}

// Only the address is kept, so the target has to stay alive and in place until Forget is called.
void SheetPainter::Borrow(ImageId id, const Target& target) {
  _targets[id] = &target;
}

void SheetPainter::Forget(ImageId id) {
  _images.erase(id);
  _targets.erase(id);
}

void SheetPainter::Draw(const Target& target, const Sheet& sheet) {
  if (sheet.Batches.empty()) return;
  target.BeginSheet();
  glDisable(GL_DEPTH_TEST);
  glDisable(GL_CULL_FACE);
  glEnable(GL_BLEND);
  // Alpha has a factor of its own: half-transparent paint on an empty target leaves an alpha of
  // 0.5, where GL_SRC_ALPHA would leave 0.25.
  glBlendFuncSeparate(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA, GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
  glBindVertexArray(_layout);
  glBindBuffer(GL_ARRAY_BUFFER, _vertices);
  glBufferData(GL_ARRAY_BUFFER, sheet.Vertices.size() * sizeof(SheetVertex), sheet.Vertices.data(),
               GL_STREAM_DRAW);
  glBufferData(GL_ELEMENT_ARRAY_BUFFER, sheet.Indices.size() * sizeof(std::uint32_t), sheet.Indices.data(),
               GL_STREAM_DRAW);
  _program.Use().Set("size",
                     Vector2{static_cast<float>(target.Width()), static_cast<float>(target.Height())});
  for (const SheetBatch& batch : sheet.Batches) {
    const Rect& clip = batch.Clip;
    if (clip == Rect{}) {
      glDisable(GL_SCISSOR_TEST);
    } else {
      glEnable(GL_SCISSOR_TEST);
      const int left = static_cast<int>(clip.X), top = static_cast<int>(clip.Y);
      const int right = static_cast<int>(clip.Right()), bottom = static_cast<int>(clip.Top());
      // OpenGL counts from the bottom. In a target 600 high, a clip from 100 to 150 starts at 450
      // and is 50 high. A negative size would be an OpenGL error.
      glScissor(left, target.Height() - bottom, std::max(0, right - left), std::max(0, bottom - top));
    }
    const auto drawn = _targets.find(batch.Image);
    const auto stored = _images.find(batch.Image);
    if (drawn == _targets.end() && stored == _images.end()) continue;
    glBindTexture(GL_TEXTURE_2D, drawn != _targets.end() ? drawn->second->Texture() : GLuint(stored->second));
    glDrawElements(GL_TRIANGLES, static_cast<GLsizei>(batch.IndexCount), GL_UNSIGNED_INT,
                   reinterpret_cast<const void*>(std::size_t(batch.FirstIndex) * sizeof(std::uint32_t)));
  }
  // The scissor would also cut off later clears and copies.
  glDisable(GL_SCISSOR_TEST);
  glDisable(GL_BLEND);
}

}  // namespace engine::render
