/*
 * Applies the lessons' changes to the world and takes them back. Begin sets the reach, the error
 * text and the locks; LockHandleInFlight then lets the platform's ground events decide about the
 * balloon's handle until End drops both subscriptions. The error text in the shared TutorialState
 * and the lock on the handle entity are separate and are set separately.
 */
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
  // Computed from the distance read at construction, not from the current one: 3 becomes 6, and a
  // repeated call gives 6 again, not 12.
  _detectInteractable.SetRayCastDistance(2 * _initialRayCastDistance);
  UnlockDropContainers();
  SetBalloonIgnoreInteracting(true);
}

void TutorialWorld::End() {
  _detectInteractable.SetRayCastDistance(_initialRayCastDistance);
  _state.IsTutorial = false;
  _state.SentFor.clear();
  // Both subscriptions end before the handle is unlocked, since a later take-off would otherwise
  // lock it again after the lessons.
  _landing.End();
  _takeOff.End();
  AllowTakeOff();
  SetBalloonHandleLocked(false);
  SetBalloonIgnoreInteracting(false);
}

void TutorialWorld::LockHandleInFlight() {
  ecs::GameEntity* platform = _game.furnitureContainerEntity();
  // Without a platform nothing is subscribed and the handle stays as it is.
  if (!platform) return;
  _landing = platform->SubscribeOnGroundListener(*this);
  _takeOff = platform->SubscribeOnGroundRemovedListener(*this);
  // The events only tell of later changes, so the present state is applied here by hand.
  if (platform->isOnGround())
    AllowTakeOff();
  else
    OnOnGroundRemoved(*platform);
}

// Something has ended the flight too early, such as the player's death. A locked handle is still in use then.
void TutorialWorld::OnOnGround(ecs::GameEntity&) {
  AllowTakeOff();
  SetBalloonHandleLocked(false);
  if (ecs::GameEntity* handle = game::GetBalloonHandle(_game)) handle->isUsed(false);
}

void TutorialWorld::OnOnGroundRemoved(ecs::GameEntity&) {
  _state.BalloonHandleError = "<color=#FF0000>Wait till you get the safe place</color>";
  SetBalloonHandleLocked(true);
}

void TutorialWorld::UnlockDropContainers() {
  const ecs::GameEntity* oasis = nullptr;
  // The first oasis with this name wins. The name is read only after hasName has confirmed that
  // there is one.
  for (const ecs::GameEntity& one : _game.GetGroup(ecs::GameMatcher::Oasis()))
    if (!oasis && one.hasName() && one.name().Value == "OasisTutorial") oasis = &one;
  if (!oasis) return;
  for (ecs::GameEntity& child : _game.GetEntitiesWithParent(oasis->uid().Value))
    if (child.isDropContainer()) child.isLocked(false);
}

void TutorialWorld::SetBalloonIgnoreInteracting(bool ignore) {
  // Does nothing while there is no balloon, so Begin and End can be called without one.
  if (ecs::GameEntity* balloon = _game.balloonEntity()) balloon->isIgnoreInteracting(ignore);
}

void TutorialWorld::SetBalloonHandleLocked(bool locked) {
  if (ecs::GameEntity* handle = game::GetBalloonHandle(_game)) handle->isLocked(locked);
}

}  // namespace tutorial
