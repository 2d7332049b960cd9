#pragma once

#include <cmath>
#include <cstdint>

#include "ecs/model/ConstructionPlace.h"
#include "ecs/model/Uid.h"
#include "engine/base/Bounds.h"
#include "engine/base/DateTime.h"
#include "engine/base/Errors.h"
#include "engine/base/Quaternion.h"

// Checks for the values of a saved game, which come from a file and may be anything. Each function returns
// its value, or throws when the game could not count, measure or look up with it. Texts in place of numbers
// and unknown names are refused before, by the reader.
namespace persistence {

inline void Demand(bool isSound, const char* what) {
  if (!isSound) throw engine::Error(std::string("it has ") + what + " that cannot be");
}

// Without the advice for programmers that errors of entities add.
inline std::string FirstLine(const engine::Error& error) {
  const std::string text = error.what();
  return text.substr(0, text.find('\n'));
}

inline int Checked(int number) {
  Demand(std::abs(std::int64_t{number}) <= 1'000'000'000, "a number");  // coins may be owed
  return number;
}
inline float Checked(float number) {
  Demand(std::abs(number) <= 1e6f, "a number");
  return number;
}
inline engine::Vector3 Checked(engine::Vector3 place) {
  Demand(place.LengthSquared() <= 1e10f, "a place");
  return place;
}
inline engine::Quaternion Checked(engine::Quaternion r) {
  Demand(std::abs(r.X * r.X + r.Y * r.Y + r.Z * r.Z + r.W * r.W - 1) < 0.01f, "a rotation");
  return r;
}
inline engine::Bounds Checked(engine::Bounds box) {
  return {Checked(box.Center), Checked(box.Size)};
}
inline ecs::ConstructionPlace Checked(ecs::ConstructionPlace place) {
  Demand(place.InRange(), "a place on deck");
  return place;
}
inline engine::DateTime Checked(engine::DateTime moment) {
  Demand(moment.Ticks >= 0 && moment.Ticks < 3'155'378'976'000'000'000, "a moment");  // before the year 10000
  return moment;
}
inline ecs::Uid Checked(ecs::Uid uid) {
  return uid;  // it is only ever searched for, and may be missing
}
template <class E>
requires std::is_enum_v<E> E Checked(E value) {
  return value;
}

}  // namespace persistence
