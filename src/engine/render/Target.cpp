/*
 * Keeps two framebuffers of the same size: one for the scene, with depth, and a finished one with
 * colour only. A frame goes from BeginScene through EndScene into the finished one, takes its flat
 * drawings after BeginSheet, and is then copied to the window or read back. Only with samples does
 * EndScene carry the scene across.
 */
#include "engine/render/Target.h"

#include <algorithm>

#include "engine/base/Errors.h"

namespace engine::render {
namespace {

// Leaves `framebuffer` bound. The filter has to be set, as OpenGL's default expects smaller copies
// of the texture, which don't exist here.
void DrawInto(GLuint framebuffer, GLuint texture, int width, int height) {
  glBindTexture(GL_TEXTURE_2D, texture);
  glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr);
  for (const GLenum filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER})
    glTexParameteri(GL_TEXTURE_2D, filter, GL_LINEAR);
  for (const GLenum edge : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T})
    glTexParameteri(GL_TEXTURE_2D, edge, GL_CLAMP_TO_EDGE);
  glBindFramebuffer(GL_FRAMEBUFFER, framebuffer);
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, texture, 0);
}

}  // namespace

Target::Target(int width, int height, int samples) : _width(width), _height(height), _samples(samples) {
  // Goes first, so that the scene's framebuffer is the one still bound when the depth is attached
  // and the check is made.
  DrawInto(_finished, _texture, width, height);
  if (samples == 0) {
    DrawInto(_scene, _sceneTexture, width, height);
  } else {
    glBindFramebuffer(GL_FRAMEBUFFER, _scene);
    glBindRenderbuffer(GL_RENDERBUFFER, _sampledColor);
    glRenderbufferStorageMultisample(GL_RENDERBUFFER, samples, GL_RGBA8, width, height);
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_RENDERBUFFER, _sampledColor);
  }
  glBindRenderbuffer(GL_RENDERBUFFER, _depth);
  // Depth and colour need the same number of samples, or the framebuffer is incomplete. 0 gives
  // plain storage.
  glRenderbufferStorageMultisample(GL_RENDERBUFFER, samples, GL_DEPTH24_STENCIL8, width, height);
  glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_DEPTH_STENCIL_ATTACHMENT, GL_RENDERBUFFER, _depth);
  if (glCheckFramebufferStatus(GL_FRAMEBUFFER) != GL_FRAMEBUFFER_COMPLETE)
    throw Error("No picture of " + std::to_string(width) + " by " + std::to_string(height) + " can be drawn");
}

void Target::BeginScene() const {
  glBindFramebuffer(GL_FRAMEBUFFER, _scene);
  glViewport(0, 0, _width, _height);
}

void Target::EndScene() const {
  if (_samples == 0) return;
  glBindFramebuffer(GL_READ_FRAMEBUFFER, _scene);
  glBindFramebuffer(GL_DRAW_FRAMEBUFFER, _finished);
  // Copying from a framebuffer with samples to one without merges the samples of each pixel.
  glBlitFramebuffer(0, 0, _width, _height, 0, 0, _width, _height, GL_COLOR_BUFFER_BIT, GL_NEAREST);
}

// Goes straight to the finished picture, so with samples a later EndScene would cover it.
void Target::Fill(Color color) const {
  BeginSheet();
  glClearColor(color.R, color.G, color.B, color.A);
  glClear(GL_COLOR_BUFFER_BIT);
}

void Target::BeginSheet() const {
  glBindFramebuffer(GL_FRAMEBUFFER, _finished);
  glViewport(0, 0, _width, _height);
}

void Target::CopyToWindow() const {
  glBindFramebuffer(GL_READ_FRAMEBUFFER, _finished);
  glBindFramebuffer(GL_DRAW_FRAMEBUFFER, 0);
  glBlitFramebuffer(0, 0, _width, _height, 0, 0, _width, _height, GL_COLOR_BUFFER_BIT, GL_NEAREST);
}

Image Target::Read() const {
  const std::size_t row = std::size_t(_width) * 4;
  std::vector<std::uint8_t> pixels(row * _height);
  glBindFramebuffer(GL_READ_FRAMEBUFFER, _finished);
  glPixelStorei(GL_PACK_ALIGNMENT, 1);
  glReadPixels(0, 0, _width, _height, GL_RGBA, GL_UNSIGNED_BYTE, pixels.data());

  Image image{_width, _height, std::vector<std::uint8_t>(pixels.size())};
  // OpenGL's first row is the lowest: with a height of 3, row 0 of the image is row 2 of what was
  // read.
  for (int y = 0; y < _height; ++y)
    std::copy_n(pixels.begin() + row * (_height - 1 - y), row, image.Pixels.begin() + row * y);
  // Divides the alpha out again: 100 at an alpha of 128 becomes 199. Rounding can lead past the
  // top, as 129 would give 256, hence the limit. Where alpha is 0 there is no colour to regain.
  for (std::size_t i = 0; i < image.Pixels.size(); i += 4)
    if (const int alpha = image.Pixels[i + 3];
        alpha > 0 && alpha < 255)  // an edge, whose colour was mixed with the empty background
      for (int k = 0; k < 3; ++k)
        image.Pixels[i + k] = static_cast<std::uint8_t>(std::min(255, image.Pixels[i + k] * 255 / alpha));
  return image;
}

}  // namespace engine::render
