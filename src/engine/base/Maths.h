#pragma once

#include <cstdint>

// Arithmetic whose result the language leaves undefined, or that differs between machines.
namespace engine {

inline constexpr float Pi = 3.14159265358979f;
inline constexpr float DegreesInRadian = 180 / Pi;

constexpr float Clamp01(float value) {
  return value < 0 ? 0 : value > 1 ? 1 : value;
}

// With crossed limits the upper one wins.
template <class T>
constexpr T Clamp(T value, T least, T most) {
  const T raised = value < least ? least : value;
  return raised > most ? most : raised;
}

constexpr float Lerp(float from, float to, float fraction) {
  return from + (to - from) * Clamp01(fraction);
}

// Halves go to the even neighbour: 0.5 gives 0, 1.5 gives 2.
float RoundToEven(float value);
int RoundToInt(float value);

// A number too large for an int gives the nearest int, and not-a-number gives 0.
int ToInt(float value);

// Differ by less than a millionth of the larger one.
bool AboutEqual(float a, float b);

// Into [0, 360).
float WholeTurn(float degrees);

// Hashes and counters that are meant to wrap.
constexpr std::int32_t WrappingAdd(std::int32_t a, std::int32_t b) {
  return static_cast<std::int32_t>(static_cast<std::uint32_t>(a) + static_cast<std::uint32_t>(b));
}
constexpr std::int32_t WrappingMultiply(std::int32_t a, std::int32_t b) {
  return static_cast<std::int32_t>(static_cast<std::uint32_t>(a) * static_cast<std::uint32_t>(b));
}

}  // namespace engine
