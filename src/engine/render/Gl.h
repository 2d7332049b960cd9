#pragma once

#include <epoxy/gl.h>

#include <utility>

// Handles of OpenGL that free themselves. Only this folder's sources include them.
namespace engine::render::gl {

template <class Kind>
class Handle {
 public:
  Handle() { Kind::Make(&_id); }
  Handle(Handle&& other) noexcept : _id(std::exchange(other._id, 0)) {}
  Handle& operator=(Handle&& other) noexcept {
    std::swap(_id, other._id);
    return *this;
  }
  ~Handle() {
    if (_id) Kind::Free(&_id);
  }
  operator GLuint() const { return _id; }

 private:
  GLuint _id = 0;
};

struct BufferKind {
  static void Make(GLuint* id) { glGenBuffers(1, id); }
  static void Free(GLuint* id) { glDeleteBuffers(1, id); }
};
struct VertexArrayKind {
  static void Make(GLuint* id) { glGenVertexArrays(1, id); }
  static void Free(GLuint* id) { glDeleteVertexArrays(1, id); }
};
struct TextureKind {
  static void Make(GLuint* id) { glGenTextures(1, id); }
  static void Free(GLuint* id) { glDeleteTextures(1, id); }
};
struct FramebufferKind {
  static void Make(GLuint* id) { glGenFramebuffers(1, id); }
  static void Free(GLuint* id) { glDeleteFramebuffers(1, id); }
};
struct RenderbufferKind {
  static void Make(GLuint* id) { glGenRenderbuffers(1, id); }
  static void Free(GLuint* id) { glDeleteRenderbuffers(1, id); }
};

using Buffer = Handle<BufferKind>;
using VertexArray = Handle<VertexArrayKind>;
using Texture = Handle<TextureKind>;
using Framebuffer = Handle<FramebufferKind>;
using Renderbuffer = Handle<RenderbufferKind>;

}  // namespace engine::render::gl
