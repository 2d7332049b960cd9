#pragma once

#include <string_view>

#include "engine/base/Color.h"
#include "engine/base/Vector.h"
#include "engine/render/Gl.h"

namespace engine::render::gl {

// A pair of shaders. The same text runs on desktop OpenGL and on OpenGL ES.
class Program {
 public:
  Program(std::string_view vertexShader, std::string_view fragmentShader);
  ~Program() { glDeleteProgram(_id); }
  Program(const Program&) = delete;

  const Program& Use() const {
    glUseProgram(_id);
    return *this;
  }
  // These need a call of Use before.
  const Program& Set(const char* name, float value) const;
  const Program& Set(const char* name, Vector2 value) const;
  const Program& Set(const char* name, Vector3 value) const;
  const Program& Set(const char* name, Color value) const;
  const Program& SetMatrix(const char* name, const float* columns) const;

 private:
  GLuint _id;
};

}  // namespace engine::render::gl
