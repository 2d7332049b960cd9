/*
 * Declares a view that hands its camera and the place where shots begin to a camera holder, and
 * turns events of the entity into animation. Death has one handler that sets the state and one
 * that clears it, while a shot is a single event and needs no counterpart.
 */
#pragma once

#include "ecs/model/game/PlayerDead.h"
#include "ecs/model/game/PlayerShot.h"
#include "engine/describe/Describe.h"
#include "engine/scene/Link.h"
#include "game/interaction/ObjectView.h"
#include "game/world/IPlayerCameraHolder.h"

namespace game::interaction {

// The player's camera. It falls down when he dies and jumps up when he shoots.
class PlayerCameraView : public ObjectView,
                         public ecs::game::IPlayerDeadListener,
                         public ecs::game::IPlayerDeadRemovedListener,
                         public ecs::game::IPlayerShotListener {
 public:
  engine::scene::Link<engine::scene::Object> ProjectilePlace;  // where shots begin

  explicit PlayerCameraView(world::IPlayerCameraHolder& cameraHolder) : _cameraHolder(cameraHolder) {}

  void OnPlayerDead(ecs::GameEntity& entity) override;
  void OnPlayerDeadRemoved(ecs::GameEntity& entity) override;
  void OnPlayerShot(ecs::GameEntity& entity) override;

 protected:
  void OnLink(ecs::GameEntity& entity) override;

 private:
  // Kept as a reference, so the holder has to outlive the view.
  world::IPlayerCameraHolder& _cameraHolder;
};
DESCRIBE_FIELDS(PlayerCameraView, ProjectilePlace)

}  // namespace game::interaction
