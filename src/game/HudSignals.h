#pragma once

#include "engine/base/Vector.h"
#include "engine/describe/Describe.h"

// Damage, noise and other events that the head-up display shows.
namespace signals {

struct SignalPlayerHealth {
  float Fraction = 0;  // of the most that he can have
};
DESCRIBE(SignalPlayerHealth, Fraction)

struct SignalPlayerHurt {
  engine::Vector3 LookDirection;
  engine::Vector3 HitDirection;  // from the attacker to the player
};
DESCRIBE(SignalPlayerHurt, LookDirection, HitDirection)

struct SignalNoiseLevel {
  float Noise = 0;
  float AppearSeekerNoise = 0;  // at which the Seeker comes out
};
DESCRIBE(SignalNoiseLevel, Noise, AppearSeekerNoise)

// Fired each second while he is too far from his balloon.
struct SignalLeaveArea {
  int SecondsBeforeDeath = 0;
};
DESCRIBE(SignalLeaveArea, SecondsBeforeDeath)

struct SignalPlayerShoots {};
DESCRIBE(SignalPlayerShoots)

// A shot or a blow has struck an enemy or a flying box.
struct SignalPlayerHits {};
DESCRIBE(SignalPlayerHits)

// The player builds nothing any more.
struct SignalBuildingEnded {};
DESCRIBE(SignalBuildingEnded)

}  // namespace signals
