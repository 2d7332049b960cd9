#pragma once

namespace game::world {

// Puts the player back beside the landed balloon, well and safe.
class IGameReviveService {
 public:
  virtual ~IGameReviveService() = default;
  virtual void Revive() = 0;
};

}  // namespace game::world
