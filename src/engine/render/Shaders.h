#pragma once

// The text of all shaders. Only this folder's sources include it.
namespace engine::render::shaders {

// The colour of air in a direction of length 1. Sky and fog share it: what is wholly in the fog can't be told
// from the sky behind it. Stands before the fragment shaders that call it.
inline constexpr char Air[] = R"(
uniform vec4 top, horizon, sun;
uniform vec3 toSun;
vec3 Air(vec3 way) {
  float t = clamp(way.y * 1.6, 0.0, 1.0);
  vec3 c = mix(horizon.rgb, top.rgb, t * (2.0 - t)) + vec3(0.18, 0.05, 0.06) * t * (1.0 - t);
  float near = max(dot(way, toSun), 0.0);
  near *= near;
  return c + (sun.rgb - 0.55) * 0.3 * near * near;
})";

// Where a corner of a shape lies in the world. Stands before the vertex shaders that call it.
inline constexpr char Place[] = R"(
layout(location = 0) in vec3 position;
layout(location = 3) in vec4 rowX;
layout(location = 4) in vec4 rowY;
layout(location = 5) in vec4 rowZ;
layout(location = 7) in vec2 ownColorsAndSoft;
uniform vec2 pressFrom, pressTo;
uniform float pressHeight;
vec3 Place() {
  vec4 p = vec4(position, 1.0);
  vec3 place = vec3(dot(rowX, p), dot(rowY, p), dot(rowZ, p));
  vec2 under = step(pressFrom, place.xz) * step(place.xz, pressTo) * ownColorsAndSoft.y;
  place.y = mix(place.y, min(place.y, pressHeight), under.x * under.y);
  return place;
})";

inline constexpr char WorldVertex[] = R"(
layout(location = 1) in vec4 normalAndHeight;
layout(location = 2) in vec4 colorAndGlow;
layout(location = 6) in vec4 tint;
uniform mat4 view, sunView;
uniform vec3 eye, toSun;
uniform vec4 sun, shade;
uniform float foot;
flat out vec4 lit, dark, lift;
out vec4 inSun;
out vec3 way;
out float height;
void main() {
  vec3 place = Place();
  vec3 n = normalAndHeight.xyz;
  n = normalize(vec3(dot(rowX.xyz, n), dot(rowY.xyz, n), dot(rowZ.xyz, n)));
  vec3 color = mix(vec3(1.0), colorAndGlow.rgb, ownColorsAndSoft.x) * tint.rgb;
  float facing = dot(n, toSun);
  // Shade has warm light from the sand on its undersides, and cool light from the sky on top.
  vec3 reflected = mix(vec3(0.94, 0.82, 0.7), vec3(0.88, 0.92, 1.02), n.y * 0.5 + 0.5);
  vec3 around = shade.rgb * (reflected + 0.14 * facing);
  vec3 full = sun.rgb * 0.8 + 0.36;
  float glow = colorAndGlow.a;
  dark.rgb = mix(color * around, color, glow);
  // How much darker the face gets where it meets the sand.
  dark.a = foot * min(1.0 - n.y, 1.0) * (1.0 - glow);
  lit = vec4(mix(color * mix(around, full, pow(max(facing, 0.0), 0.3)), color, glow), tint.a);
  way = place - eye;
  height = normalAndHeight.w;
  inSun = sunView * vec4(place, 1.0);
  // The shadow map is read a little off the face, or the face would lie in its own shadow.
  lift = sunView * vec4(n * 0.15 + toSun * 0.1, 0.0);
  gl_Position = view * vec4(place, 1.0);
})";

// Stands before WorldFragment. Without a graphics card both ways of an "if" are worked out, and a loop runs
// at least once, so that only a shader of its own saves near things the fog.
inline constexpr char Foggy[] = "const bool isInFog = true;";
inline constexpr char Clear[] = "const bool isInFog = false;";

inline constexpr char WorldFragment[] = R"(
flat in vec4 lit, dark, lift;
in vec4 inSun;
in vec3 way;
in float height;
uniform vec3 eye;
uniform vec2 fog;
uniform sampler2DShadow shadows;
out vec4 color;
void main() {
  vec4 at = inSun + lift * inSun.w * max(inSun.w, 0.5);  // the map gets coarser with the distance
  // Two looks, half a pixel of the map to each side, and a steep slope from dark to light: no steps, and no haze.
  vec3 place = at.xyz / max(at.w, 0.01), aside = vec3(0.5 / float(textureSize(shadows, 0).x), 0.0, 0.0);
  float shine = texture(shadows, place + aside) + texture(shadows, place - aside);
  vec3 c = mix(dark.rgb, lit.rgb, clamp(shine * 1.75 - 1.25, 0.0, 1.0));
  c *= height < 0.0 ? 0.88 : 1.0;
  float low = clamp(1.0 - 1.8 * (way.y + eye.y), 0.0, 1.0);
  c *= 1.0 - dark.a * low * low;
  if (isInFog) {
    float far = length(way), f = clamp((far - fog.x) * fog.y, 0.0, 1.0);
    c = mix(c, Air(way / far), f * f * (3.0 - 2.0 * f));
  }
  color = vec4(c, lit.a);
})";

inline constexpr char ShadowVertex[] = R"(
uniform mat4 view;
void main() { gl_Position = view * vec4(Place(), 1.0); })";

inline constexpr char ShadowFragment[] = "void main() {}";

// The shape again, moved by a few pixels.
inline constexpr char RimVertex[] = R"(
uniform mat4 view;
uniform vec2 aside;
void main() {
  gl_Position = view * vec4(Place(), 1.0);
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

// A sun with two rings of glow, and long clouds that drift.
inline constexpr char SkyFragment[] = R"(
in vec3 way;
uniform vec4 clouds;
uniform float time;
out vec4 color;
void main() {
  vec3 d = normalize(way);
  vec3 c = Air(d);
  float near = dot(d, toSun);
  c = mix(c, sun.rgb, 0.22 * (step(0.985, near) + step(0.9945, near)));
  c = mix(c, vec3(1.0, 0.97, 0.88), step(0.9988, near));
  // Clouds drift in three layers, so far apart that no two ever meet. Most of the sky lies between them.
  float layer = clamp(floor((d.y - 0.05) / 0.105 + 0.5), 1.0, 3.0);
  for (float up = d.y - 0.05 - 0.105 * layer; up > -0.013 && up < 0.035; up += 1.0) {
    float at = atan(d.x, d.z) * (2.0 + layer) + layer * 2.4 + time * 0.004 * layer;
    float width = (sin(at) + 0.45 * sin(at * 2.0 + layer) - 0.35) * (0.016 + 0.005 * layer);
    float inside = step(-0.35 * width, up) * step(up, width);
    c = mix(c, clouds.rgb, inside * clouds.a * (0.7 + 0.3 * step(0.25 * width, up)));
  }
  color = vec4(c, 1.0);
})";

// A belt round the horizon, behind everything. Each row of dunes has its crests there, as slopes that the eye
// sees.
inline constexpr char DunesVertex[] = R"(
uniform mat4 view;
uniform vec3 eye;
uniform float sides;
out float slope;
out vec3 crests;
void main() {
  float at = float(gl_VertexID / 2) * 6.2831853 / sides;
  slope = gl_VertexID % 2 == 0 ? -eye.y / 190.0 : 0.09;
  crests = vec3(0.05, 0.03, 0.024);
  crests += vec3(0.022, 0.011, 0.007) * sin(vec3(4.0, 7.0, 9.0) * at + vec3(1.0, 4.0, 2.0));
  crests += vec3(0.012, 0.006, 0.004) * sin(vec3(11.0, 16.0, 23.0) * at);
  gl_Position = view * vec4(eye + vec3(sin(at), slope, cos(at)), 1.0);
  gl_Position.z = gl_Position.w * 0.99999;
})";

// Three rows of dunes with mist at their feet darken the air. The higher the eye, the farther they come
// apart: the nearest sink most.
inline constexpr char DunesFragment[] = R"(
in float slope;
in vec3 crests;
uniform vec3 eye;
out vec4 color;
void main() {
  vec3 feet = eye.y / vec3(-900.0, -380.0, -190.0);
  vec3 rise = (slope - feet) / crests;
  rise *= step(0.0, rise) * step(rise, vec3(1.0));
  vec3 shade = rise.x * vec3(0.06, 0.08, 0.07) + rise.y * vec3(0.08, 0.13, 0.15) + rise.z * vec3(0.09, 0.17, 0.24);
  color = vec4(1.0 - shade, 1.0);
})";

inline constexpr char WholeVertex[] = R"(
void main() {
  gl_Position = vec4(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0, 0.0, 1.0);
})";

// Blurs a picture along its edges, and nowhere else, so that their steps become slopes.
inline constexpr char SmoothFragment[] = R"(
uniform sampler2D scene;
out vec4 color;
void main() {
  ivec2 at = ivec2(gl_FragCoord.xy), low = max(at - 1, 0), high = min(at + 1, textureSize(scene, 0) - 1);
  float a = texelFetch(scene, low, 0).g, b = texelFetch(scene, ivec2(high.x, low.y), 0).g;
  float c = texelFetch(scene, ivec2(low.x, high.y), 0).g, d = texelFetch(scene, high, 0).g;
  vec2 way = vec2(c + d - a - b, a + c - b - d), pixel = 1.0 / vec2(textureSize(scene, 0));
  vec2 along = clamp(way / (min(abs(way.x), abs(way.y)) + 0.02), -6.0, 6.0) / 4.0 * pixel;
  vec2 middle = gl_FragCoord.xy * pixel;
  vec4 blurred = 0.5 * (texture(scene, middle + along) + texture(scene, middle - along));
  color = dot(way, way) > 0.02 ? blurred : texelFetch(scene, at, 0);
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
