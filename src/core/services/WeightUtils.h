#pragma once

#include "core/services/IRandomProvider.h"
#include "engine/base/Errors.h"

// Chance lists of the settings: each entry is drawn as often as its weight says.
namespace core {

template <class Entries>
float CalcWeightSum(const Entries& entries) {
  float sum = 0;
  for (const auto& entry : entries) sum += entry.Weight;
  return sum;
}

// Throws when there is nothing to choose: an empty list, or all weights 0.
template <class Entries>
auto& GetByWeight(Entries& entries, IRandomProvider& random) {
  const float drawn = random.Range(0.0f, CalcWeightSum(entries));
  float sum = 0;
  typename std::remove_reference_t<decltype(*std::begin(entries))>* last = nullptr;
  for (auto& entry : entries) {
    if (entry.Weight <= 0) continue;
    last = &entry;
    if (drawn < (sum += entry.Weight)) break;
  }
  // A draw may equal the total: then the last one is meant.
  if (!last) throw engine::Error("[ObjectService] Can't choose object");
  return *last;
}

}  // namespace core
