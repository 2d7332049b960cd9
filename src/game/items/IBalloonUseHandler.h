#pragma once

#include "ecs/model/ObjectType.h"
#include "engine/base/EnumNames.h"
#include "game/items/IUseHandler.h"

namespace game::items {

ENUM(EBalloonState, Up = 0, Down = 1)

struct BalloonUseResponse : IUseResponse {
  ecs::ObjectType ObjectType = ecs::ObjectType::None;
  EBalloonState BalloonState = EBalloonState::Up;
  bool Success = false;
};

// The balloon's handle: the balloon flies while it is used.
class IBalloonUseHandler : public IUseHandler {
 public:
  // Whether the player has to stand on a floor to use it.
  virtual bool GetPlayerStayOnFloorLayerEnable() const = 0;
  virtual void SetPlayerStayOnFloorLayerEnable(bool val) = 0;
};

}  // namespace game::items
