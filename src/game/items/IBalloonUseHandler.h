#pragma once

#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"
#include "game/items/IUseHandler.h"

namespace game::items {

ENUM(EBalloonState, Up = 0, Down = 1)

struct BalloonUseResponse : IUseResponse {
  ecs::ObjectType ObjectType = ecs::ObjectType::None;
  EBalloonState BalloonState = EBalloonState::Up;
  bool Success = false;
};
DESCRIBE_FIELDS(BalloonUseResponse, ObjectType, BalloonState, Success)

// The balloon's handle: the balloon flies while it is used.
class IBalloonUseHandler : public IUseHandler {
 public:
  // Whether the player has to stand on a floor to use it.
  virtual bool GetPlayerStayOnFloorLayerEnable() const = 0;
  virtual void SetPlayerStayOnFloorLayerEnable(bool val) = 0;
};

}  // namespace game::items
