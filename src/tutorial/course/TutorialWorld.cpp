#include "tutorial/course/TutorialWorld.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Name.h"
#include "ecs/model/game/Parent.h"
#include "game/GameExtensions.h"

namespace tutorial {

void TutorialWorld::Begin() {
  _state.IsTutorial = true;
  _state.BalloonHandleError = "<color=#FF0000>You have to collect and harvest all items first</color>";
  _detectInteractable.SetRayCastDistance(2 * _initialRayCastDistance);
  UnlockDropContainers();
  SetBalloonIgnoreInteracting(true);
}

void TutorialWorld::End() {
  _detectInteractable.SetRayCastDistance(_initialRayCastDistance);
  _state.IsTutorial = false;
  EndFlight();
}

void TutorialWorld::HoldHandleInFlight() {
  ecs::GameEntity* platform = _game.furnitureContainerEntity();
  if (!platform || platform->isOnGround()) return LetHimStart();
  _state.BalloonHandleError = "<color=#FF0000>Wait till you get the safe place</color>";
  SetBalloonHandleLocked(true);
  _landing = platform->SubscribeOnGroundListener(*this);
}

void TutorialWorld::EndFlight() {
  _landing.End();
  LetHimStart();
  SetBalloonHandleLocked(false);
  SetBalloonIgnoreInteracting(false);
}

// Something has ended the flight before its time. Nobody else lets go of a locked handle.
void TutorialWorld::OnOnGround(ecs::GameEntity&) {
  LetHimStart();
  SetBalloonHandleLocked(false);
  if (ecs::GameEntity* handle = game::GetBalloonHandle(_game)) handle->isUsed(false);
}

void TutorialWorld::UnlockDropContainers() {
  const ecs::GameEntity* oasis = nullptr;
  for (const ecs::GameEntity& one : _game.GetGroup(ecs::GameMatcher::Oasis()))
    if (!oasis && one.hasName() && one.name().Value == "OasisTutorial") oasis = &one;
  if (!oasis) return;
  for (ecs::GameEntity& child : _game.GetEntitiesWithParent(oasis->uid().Value))
    if (child.isDropContainer()) child.isLocked(false);
}

void TutorialWorld::SetBalloonIgnoreInteracting(bool ignore) {
  if (ecs::GameEntity* balloon = _game.balloonEntity()) balloon->isIgnoreInteracting(ignore);
}

void TutorialWorld::SetBalloonHandleLocked(bool locked) {
  if (ecs::GameEntity* handle = game::GetBalloonHandle(_game)) handle->isLocked(locked);
}

}  // namespace tutorial
