#pragma once

#include <optional>
#include <string>

#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"

namespace pictures {

// One picture, and what happens in the game before it is taken. Places are metres from the balloon's; +z is
// where it comes from, and x is right of whoever looks there.
struct Shot {
  std::string Oasis;  // comes instead of those that a new game has
  engine::Vector3 OasisAt = {20, 0, 0};
  bool HasCamp = false;  // in the oasis
  bool Flies = false;    // the balloon, from the beginning on
  bool WakesSeeker = false;
  float Seconds = 1;                      // that pass in the game
  std::optional<engine::Vector3> Player;  // left out: on the deck
  ecs::ObjectType Holds{};                // in his hand
  std::optional<float> Struck;            // so many seconds before the picture he uses it

  // Where it is taken from; left out: through the player's eyes, with all that is on his screen.
  std::optional<engine::Vector3> Eye;
  engine::Vector3 Aim;
  std::string Of;  // the nearest object of that name: eye and aim are seen from there, its front towards +z
  float FieldOfView = 50;  // not of the player's eyes
};
MARKS(Shot, {.MayMiss = true})
DESCRIBE(Shot, Oasis, OasisAt, HasCamp, Flies, WakesSeeker, Seconds, Player, Holds, Struck, Eye, Aim, Of,
         FieldOfView)

}  // namespace pictures
