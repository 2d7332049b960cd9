#pragma once

// The shaders' texts. For the sources of this folder only.
namespace engine::render::shaders {

// The colour of air: of the sky in a direction, and of the fog before it, so that what fades is gone.
// Goes before the fragment shaders that need it.
inline constexpr char Air[] = R"(
uniform vec4 top, horizon;
vec3 Air(float upwards) {
  float t = clamp(upwards * 1.6, 0.0, 1.0);
  return mix(horizon.rgb, top.rgb, t * (2.0 - t));
})";

inline constexpr char WorldVertex[] = R"(
layout(location = 0) in vec3 position;
layout(location = 1) in vec4 normalAndHeight;
layout(location = 2) in vec4 colorAndGlow;
layout(location = 3) in vec4 rowX;
layout(location = 4) in vec4 rowY;
layout(location = 5) in vec4 rowZ;
layout(location = 6) in vec4 tint;
layout(location = 7) in float ownColors;
uniform mat4 view, sunView;
uniform vec3 eye, toSun;
uniform vec4 sun, shade;
flat out vec4 lit;
flat out vec3 dark;
flat out vec3 lift;
out vec3 way, inSun;
out float height;
void main() {
  vec4 p = vec4(position, 1.0);
  vec3 place = vec3(dot(rowX, p), dot(rowY, p), dot(rowZ, p));
  vec3 n = normalAndHeight.xyz;
  n = normalize(vec3(dot(rowX.xyz, n), dot(rowY.xyz, n), dot(rowZ.xyz, n)));
  vec3 color = mix(vec3(1.0), colorAndGlow.rgb, ownColors) * tint.rgb;
  float facing = dot(n, toSun);
  // Light that comes from the whole sky, and from the sand below.
  vec3 around = shade.rgb * (0.9 + 0.1 * n.y + 0.12 * facing);
  vec3 full = sun.rgb * 1.06 + 0.12;
  dark = mix(color * around, color, colorAndGlow.a);
  lit = vec4(mix(color * mix(around, full, sqrt(max(facing, 0.0))), color, colorAndGlow.a), tint.a);
  way = place - eye;
  height = normalAndHeight.w;
  inSun = (sunView * vec4(place, 1.0)).xyz * 0.5 + 0.5;
  // A face must not lie in its own shadow.
  lift = mat3(sunView) * n * 0.03 - vec3(0.0, 0.0, 0.0004);
  gl_Position = view * vec4(place, 1.0);
})";

inline constexpr char WorldFragment[] = R"(
flat in vec4 lit;
flat in vec3 dark;
flat in vec3 lift;
in vec3 way, inSun;
in float height;
uniform vec2 fog;
uniform sampler2DShadow shadows;
out vec4 color;
void main() {
  vec3 c = mix(dark, lit.rgb, texture(shadows, inSun + lift));
  c *= height < 0.0 ? 0.88 : 1.0;
  float far = length(way);
  float f = clamp((far - fog.x) * fog.y, 0.0, 1.0);
  color = vec4(mix(c, Air(way.y / far), f * f * (3.0 - 2.0 * f)), lit.a);
})";

inline constexpr char ShadowVertex[] = R"(
layout(location = 0) in vec3 position;
layout(location = 3) in vec4 rowX;
layout(location = 4) in vec4 rowY;
layout(location = 5) in vec4 rowZ;
uniform mat4 view;
void main() {
  vec4 p = vec4(position, 1.0);
  gl_Position = view * vec4(dot(rowX, p), dot(rowY, p), dot(rowZ, p), 1.0);
})";

inline constexpr char ShadowFragment[] = "void main() {}";

// The same shape again, a few pixels to one side.
inline constexpr char RimVertex[] = R"(
layout(location = 0) in vec3 position;
layout(location = 3) in vec4 rowX;
layout(location = 4) in vec4 rowY;
layout(location = 5) in vec4 rowZ;
uniform mat4 view;
uniform vec2 aside;
void main() {
  vec4 p = vec4(position, 1.0);
  gl_Position = view * vec4(dot(rowX, p), dot(rowY, p), dot(rowZ, p), 1.0);
  gl_Position.xy += aside * gl_Position.w;
  gl_Position.z -= 0.0005 * gl_Position.w;
})";

inline constexpr char RimFragment[] = R"(
uniform vec4 paint;
out vec4 color;
void main() { color = paint; })";

inline constexpr char SkyVertex[] = R"(
uniform vec3 right, up, ahead;
out vec3 way;
void main() {
  vec2 corner = vec2(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0);
  way = ahead + right * corner.x + up * corner.y;
  gl_Position = vec4(corner, 1.0, 1.0);
})";

// Cut from paper too: a sun with two rings of glow, and long clouds that drift.
inline constexpr char SkyFragment[] = R"(
in vec3 way;
uniform vec3 toSun;
uniform vec4 sun, clouds;
uniform float time;
out vec4 color;
void main() {
  vec3 d = normalize(way);
  vec3 c = Air(d.y);
  float near = dot(d, toSun);
  c = mix(c, sun.rgb, 0.22 * (step(0.985, near) + step(0.9945, near)));
  c = mix(c, vec3(1.0, 0.97, 0.88), step(0.9988, near));
  // They drift in layers, so far apart that no two ever meet. Most of the sky is between them: a loop that does
  // not run costs nothing, while without a graphics card an "if" is worked through in any case.
  float layer = clamp(floor((d.y - 0.05) / 0.105 + 0.5), 1.0, 3.0);
  for (float up = d.y - 0.05 - 0.105 * layer; up > -0.013 && up < 0.035; up += 1.0) {
    float at = atan(d.x, d.z) * (2.0 + layer) + layer * 2.4 + time * 0.004 * layer;
    float width = (sin(at) + 0.45 * sin(at * 2.0 + layer) - 0.35) * (0.016 + 0.005 * layer);
    float inside = step(-0.35 * width, up) * step(up, width);
    c = mix(c, clouds.rgb, inside * clouds.a * (0.7 + 0.3 * step(0.25 * width, up)));
  }
  color = vec4(c, 1.0);
})";

inline constexpr char SheetVertex[] = R"(
layout(location = 0) in vec2 position;
layout(location = 1) in vec2 place;
layout(location = 2) in vec4 tint;
uniform vec2 size;
out vec2 at;
out vec4 paint;
void main() {
  at = place;
  paint = tint;
  gl_Position = vec4(position.x / size.x * 2.0 - 1.0, 1.0 - position.y / size.y * 2.0, 0.0, 1.0);
})";

inline constexpr char SheetFragment[] = R"(
in vec2 at;
in vec4 paint;
uniform sampler2D image;
out vec4 color;
void main() { color = paint * texture(image, at); })";

}  // namespace engine::render::shaders
