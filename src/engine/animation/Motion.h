#pragma once

#include <string>
#include <vector>

#include "engine/base/OrderedMap.h"
#include "engine/base/Vector.h"
#include "engine/describe/Describe.h"

// How a thing moves, as files under assets/Animations/ tell it: states, each with short key tables for the
// parts of a shape, and the parameters that lead from one state to the next.
namespace engine::animation {

// A moment and three numbers: metres, degrees or a scale, relative to where the part rests.
struct Key {
  float Time = 0;
  float X = 0;
  float Y = 0;
  float Z = 0;
};
DESCRIBE(Key, Time, X, Y, Z)
constexpr describe::Kind KindOf(describe::Exactly<Key>) {
  return describe::Kind::Vector;
}

struct PartMotion {
  std::vector<Key> Move;
  std::vector<Key> Turn;
  std::vector<Key> Scale;
};
MARKS(PartMotion, {.Of = "Move", .MayMiss = true}, {.Of = "Turn", .MayMiss = true},
      {.Of = "Scale", .MayMiss = true})
DESCRIBE(PartMotion, Move, Turn, Scale)

struct State {
  std::string When;   // begins with this trigger and ends when its time is over
  std::string While;  // holds as long as this flag is up, or this number is not 0
  float Length = 1;   // seconds
  float Speed = 1;
  std::string SpeedBy;  // a number that the speed is multiplied by; below 0 it runs backwards
  bool Loop = false;    // otherwise the last pose stays
  float Blend = 0.15f;  // seconds from the former pose into this one
  float Hit = -1;       // the moment that counts: the blow lands, the shot leaves
  bool OnTop = false;   // is added to the present state instead of ending it, as a flinch is
  std::string Kind;     // what the game calls states that it treats alike, such as "Attack"
  OrderedMap<std::string, PartMotion> Parts;
};
MARKS(State, {.Of = "When", .MayMiss = true}, {.Of = "While", .MayMiss = true},
      {.Of = "Speed", .MayMiss = true}, {.Of = "SpeedBy", .MayMiss = true}, {.Of = "Loop", .MayMiss = true},
      {.Of = "Blend", .MayMiss = true}, {.Of = "Hit", .MayMiss = true}, {.Of = "OnTop", .MayMiss = true},
      {.Of = "Kind", .MayMiss = true}, {.Of = "Parts", .MayMiss = true})
DESCRIBE(State, When, While, Length, Speed, SpeedBy, Loop, Blend, Hit, OnTop, Kind, Parts)

// The first state is the one at rest. When several states could begin, the last of them in the list does:
// "Dead" stands at the end, so that no blow interrupts it.
struct Motion {
  OrderedMap<std::string, State> States;
};
DESCRIBE(Motion, States)

// The pose of a part at a moment. Before the first key and after the last, that key holds.
Vector3 Sample(const std::vector<Key>& keys, float time, Vector3 atRest);

}  // namespace engine::animation
