#pragma once

#include <optional>
#include <string>

#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"

namespace pictures {

// One picture, and what happens in the game before it is taken. Places are in metres from the balloon's
// place; +z is where it comes from, and x is on the right when one looks there.
struct Shot {
  std::string Oasis;  // replaces those of a new game
  engine::Vector3 OasisAt = {20, 0, 0};
  bool HasCamp = false;  // with a camp in the oasis
  bool Flies = false;    // the balloon takes off at the start
  bool WakesSeeker = false;
  float Seconds = 1;                      // of game time before the picture
  std::optional<engine::Vector3> Player;  // where the player stands; left out: on the deck
  ecs::ObjectType Holds{};                // in the player's hand
  std::optional<float> Struck;            // the player uses it so many seconds before the picture

  // Where it is taken from. Left out: through the player's eyes, with the panels on the screen.
  std::optional<engine::Vector3> Eye;
  engine::Vector3 Aim;
  std::string Of;  // the nearest object of that name: eye and aim are seen from there, its front towards +z
  float FieldOfView = 50;  // not of the player's eyes
};
MARKS(Shot, {.MayMiss = true})
DESCRIBE(Shot, Oasis, OasisAt, HasCamp, Flies, WakesSeeker, Seconds, Player, Holds, Struck, Eye, Aim, Of,
         FieldOfView)

}  // namespace pictures
