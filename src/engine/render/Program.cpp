/*
 * Compiles two shader texts, links them into one program and sets its uniforms by name. A fault in
 * compiling or linking becomes an Error with the driver's log. The setters return the program, so
 * that calls can be chained after Use.
 */
#include "engine/render/Program.h"

#include <string>

#include "engine/base/Errors.h"

namespace engine::render::gl {
namespace {

constexpr const char* Desktop = "#version 330 core\n";
constexpr const char* Small =
    "#version 300 es\nprecision highp float; precision highp sampler2D; precision highp sampler2DShadow;\n";

void Attach(GLuint program, GLenum kind, std::string_view text) {
  // Without lengths, glShaderSource reads up to a terminating zero, which a string_view need not
  // have.
  const std::string body(text);
  // The version line must come first in a shader, so the texts themselves carry none. OpenGL ES
  // also needs the precisions, as its fragment shaders have no default for floats.
  const char* parts[] = {epoxy_is_desktop_gl() ? Desktop : Small, body.c_str()};
  const GLuint shader = glCreateShader(kind);
  glShaderSource(shader, 2, parts, nullptr);
  glCompileShader(shader);
  GLint compiled = 0;
  glGetShaderiv(shader, GL_COMPILE_STATUS, &compiled);
  char log[2000] = "";
  if (!compiled) glGetShaderInfoLog(shader, sizeof log, nullptr, log);
  glAttachShader(program, shader);
  glDeleteShader(shader);  // freed together with the program
  if (!compiled) throw Error(std::string("A shader does not compile: ") + log);
}

}  // namespace

Program::Program(std::string_view vertexShader, std::string_view fragmentShader) : _id(glCreateProgram()) {
  Attach(_id, GL_VERTEX_SHADER, vertexShader);
  Attach(_id, GL_FRAGMENT_SHADER, fragmentShader);
  glLinkProgram(_id);
  GLint linked = 0;
  glGetProgramiv(_id, GL_LINK_STATUS, &linked);
  char log[2000] = "";
  if (!linked) glGetProgramInfoLog(_id, sizeof log, nullptr, log);
  if (!linked) throw Error(std::string("Two shaders do not fit together: ") + log);
}

// A name that the linked program does not use has the location -1, which OpenGL silently ignores,
// so a misspelt name raises no error here.
const Program& Program::Set(const char* name, float value) const {
  glUniform1f(glGetUniformLocation(_id, name), value);
  return *this;
}
const Program& Program::Set(const char* name, Vector2 value) const {
  glUniform2f(glGetUniformLocation(_id, name), value.X, value.Y);
  return *this;
}
const Program& Program::Set(const char* name, Vector3 value) const {
  glUniform3f(glGetUniformLocation(_id, name), value.X, value.Y, value.Z);
  return *this;
}
const Program& Program::Set(const char* name, Color value) const {
  glUniform4f(glGetUniformLocation(_id, name), value.R, value.G, value.B, value.A);
  return *this;
}
// Reads 16 floats, column after column, as GL_FALSE asks for no transposing.
const Program& Program::SetMatrix(const char* name, const float* columns) const {
  glUniformMatrix4fv(glGetUniformLocation(_id, name), 1, GL_FALSE, columns);
  return *this;
}

}  // namespace engine::render::gl
