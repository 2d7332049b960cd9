/*
 * Declares the handler that turns use of the balloon's handle into flight. It keeps no flight
 * state of its own: that lies in the match and the balloon entity, and the handler owns just the
 * switch for the floor check. The contexts, the ray cast provider and the tutorial state are held
 * by reference, so they must outlive it.
 */
#pragma once

#include "game/TutorialState.h"
#include "game/items/IBalloonUseHandler.h"
#include "game/world/IRayCastProvider.h"

namespace ecs {
class GameEntity;
class MatchContext;
class SignalContext;
}  // namespace ecs

namespace game::world {

class BalloonUseHandler : public items::IBalloonUseHandler {
 public:
  BalloonUseHandler(ecs::MatchContext& match, ecs::SignalContext& signal, IRayCastProvider& rayCastProvider,
                    const TutorialState& tutorial)
      : _match(match), _signal(signal), _rayCastProvider(rayCastProvider), _tutorial(tutorial) {}

  bool GetPlayerStayOnFloorLayerEnable() const override { return _playerStayOnFloorLayerEnable; }
  void SetPlayerStayOnFloorLayerEnable(bool val) override { _playerStayOnFloorLayerEnable = val; }

  bool CanBeUsed(ecs::GameEntity& handle, ecs::GameEntity& balloon) override;
  bool Responds(ecs::GameEntity& handle, ecs::GameEntity& balloon) override;
  // Leaves the flight flags alone; the most it does is create the signal for the fuel hint.
  void PreHandleUseBegin(ecs::GameEntity& handle, ecs::GameEntity& balloon) override;
  std::unique_ptr<items::IUseResponse> HandleUseBegin(ecs::GameEntity& handle,
                                                      ecs::GameEntity& balloon) override;
  void HandleUseExecute(ecs::GameEntity& handle, ecs::GameEntity& balloon) override;
  std::unique_ptr<items::IUseResponse> HandleUseComplete(ecs::GameEntity& handle,
                                                         ecs::GameEntity& balloon) override;
  void Reset(ecs::GameEntity& handle) override;

 private:
  bool OffersFuel(const ecs::GameEntity& balloon) const;
  void Fly(ecs::GameEntity& balloon, bool isFlying);

  ecs::MatchContext& _match;
  ecs::SignalContext& _signal;
  IRayCastProvider& _rayCastProvider;
  // Read anew at each call, so a change of lesson counts from the next question on.
  const TutorialState& _tutorial;
  // While true, CanBeUsed refuses a player who does not stand on the floor layer.
  bool _playerStayOnFloorLayerEnable = true;
};

}  // namespace game::world
