#pragma once

#include <string>

namespace game::world {

// Chooses the map of the next game.
class IMatchManager {
 public:
  virtual ~IMatchManager() = default;
  virtual void StartTutorialMatch() = 0;
  virtual void StartMatch(const std::string& mapName) = 0;  // throws when there is no such map
};

}  // namespace game::world
