#pragma once

#include "core/proxies/CallProxy.h"
#include "game/items/IBalloonUseHandler.h"

namespace game::world {

// Announces what is done with the balloon's handle, so that flights can be counted. Nothing counts them
// yet, so the game does not bind it. An entity is told by its identifier.
class BalloonUseHandlerProxy final : public items::IBalloonUseHandler,
                                     private core::proxies::CallProxy<items::IBalloonUseHandler> {
 public:
  using CallProxy::CallProxy;
  using Response = std::unique_ptr<items::IUseResponse>;

  bool GetPlayerStayOnFloorLayerEnable() const override { return _service.GetPlayerStayOnFloorLayerEnable(); }
  void SetPlayerStayOnFloorLayerEnable(bool val) override;
  bool CanBeUsed(ecs::GameEntity& entity, ecs::GameEntity& owner) override;
  void PreHandleUseBegin(ecs::GameEntity& entity, ecs::GameEntity& owner) override;
  Response HandleUseBegin(ecs::GameEntity& entity, ecs::GameEntity& owner) override;
  void HandleUseExecute(ecs::GameEntity& entity, ecs::GameEntity& owner) override;
  Response HandleUseComplete(ecs::GameEntity& entity, ecs::GameEntity& owner) override;
  void Reset(ecs::GameEntity& entity) override;
};

}  // namespace game::world
