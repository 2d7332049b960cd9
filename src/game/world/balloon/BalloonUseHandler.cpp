/*
 * Starts and ends the flight from the balloon's handle. The flight is kept in two flags, one on
 * the match and one on the balloon, and Fly sets both together so that they agree. A locked handle
 * stops each step here that would change them. Beginning a use does not look at the fuel, so a
 * caller has to ask CanBeUsed first.
 */
#include "game/world/balloon/BalloonUseHandler.h"

#include "ecs/model/GameEntity.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/game/Fuel.h"

namespace game::world {

using items::BalloonUseResponse;
using items::EBalloonState;
using items::IUseResponse;

namespace {

bool HasFuel(const ecs::GameEntity& balloon) {
  return balloon.hasFuel() && balloon.fuel().Value > 0;
}

std::unique_ptr<IUseResponse> Fail() {
  return std::make_unique<BalloonUseResponse>();
}

std::unique_ptr<IUseResponse> Succeed(EBalloonState state) {
  auto response = std::make_unique<BalloonUseResponse>();
  response->ObjectType = ecs::ObjectType::Balloon;
  response->BalloonState = state;
  response->Success = true;
  return response;
}

}  // namespace

bool BalloonUseHandler::CanBeUsed(ecs::GameEntity& handle, ecs::GameEntity& balloon) {
  // With the floor check switched off, no ray is cast and only fuel and lock decide.
  if (_playerStayOnFloorLayerEnable && !_rayCastProvider.IsPlayerStayOnFloorLayer()) return false;
  return HasFuel(balloon) && !handle.isLocked();
}

// Wider than CanBeUsed: an empty balloon cannot fly, yet its handle still responds, so that
// PreHandleUseBegin can show the fuel hint.
bool BalloonUseHandler::Responds(ecs::GameEntity& handle, ecs::GameEntity& balloon) {
  return OffersFuel(balloon) || CanBeUsed(handle, balloon);
}

// While a lesson says at the handle what has to be done first, that is not to look for fuel.
bool BalloonUseHandler::OffersFuel(const ecs::GameEntity& balloon) const {
  // With fuel 0 this is true outside a lesson, and also in a lesson whose BalloonHandleError is
  // empty. A lesson with a text there makes it false, and so does fuel 0.5 in any case.
  return !HasFuel(balloon) && !(_tutorial.IsTutorial && !_tutorial.BalloonHandleError.empty());
}

void BalloonUseHandler::PreHandleUseBegin(ecs::GameEntity&, ecs::GameEntity& balloon) {
  if (OffersFuel(balloon)) _signal.CreateEntity().isSignalDisplayOutOfFuelHint(true);
}

std::unique_ptr<IUseResponse> BalloonUseHandler::HandleUseBegin(ecs::GameEntity& handle,
                                                                ecs::GameEntity& balloon) {
  if (_match.isPlayerFly() || handle.isLocked()) return Fail();
  Fly(balloon, true);
  return Succeed(EBalloonState::Up);
}

// Does nothing while the player flies, so it can be called again and again during one use.
void BalloonUseHandler::HandleUseExecute(ecs::GameEntity& handle, ecs::GameEntity& balloon) {
  if (!_match.isPlayerFly() && !handle.isLocked()) Fly(balloon, true);
}

std::unique_ptr<IUseResponse> BalloonUseHandler::HandleUseComplete(ecs::GameEntity& handle,
                                                                   ecs::GameEntity& balloon) {
  // Both flight flags stay as they are while the handle is locked.
  if (handle.isLocked()) return Fail();
  Fly(balloon, false);
  return Succeed(EBalloonState::Down);
}

// Touches only the used mark. CompleteUseSystem sees it removed and calls HandleUseComplete, which
// brings the balloon down.
void BalloonUseHandler::Reset(ecs::GameEntity& handle) {
  if (!handle.isLocked()) handle.isUsed(false);
}

void BalloonUseHandler::Fly(ecs::GameEntity& balloon, bool isFlying) {
  _match.isPlayerFly(isFlying);
  balloon.isInProcessing(isFlying);
}

}  // namespace game::world
