/*
 * Samples a key table at a moment, interpolating between the neighbouring keys.
 */
#include "engine/animation/Motion.h"

#include <algorithm>

namespace engine::animation {

Vector3 Sample(const std::vector<Key>& keys, float time, Vector3 atRest) {
  if (keys.empty()) return atRest;
  const auto value = [](const Key& key) { return Vector3{key.X, key.Y, key.Z}; };
  // Keys must be sorted by Time. The next key is strictly later than time and the last one is not,
  // so the divisor below is above 0.
  const auto next = std::upper_bound(keys.begin(), keys.end(), time,
                                     [](float moment, const Key& key) { return moment < key.Time; });
  if (next == keys.begin()) return value(keys.front());
  if (next == keys.end()) return value(keys.back());
  const Key& last = *std::prev(next);
  return Lerp(value(last), value(*next), (time - last.Time) / (next->Time - last.Time));
}

}  // namespace engine::animation
