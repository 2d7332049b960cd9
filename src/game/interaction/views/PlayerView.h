/*
 * Declares the link between the player's entity and the character controller on his body. Velocity
 * events move the controller and its result flows back into the entity, while position events set
 * the place directly. OnCreated has to run before any velocity arrives, since it finds the
 * controller and reads its settings.
 */
#pragma once

#include "ecs/model/game/Interacting.h"
#include "ecs/model/game/ItemInHands.h"
#include "engine/compose/Lazy.h"
#include "game/interaction/IItemInHandHandler.h"
#include "game/interaction/ObjectView.h"

namespace ecs {
class GameContext;
}
namespace engine::physics {
class CharacterController;
}

namespace game::interaction {

// The player's body. It moves as far as colliders allow, and writes its place into the player's entity.
class PlayerView : public ObjectView,
                   public ecs::game::IItemInHandsListener,
                   public ecs::game::IItemInHandsRemovedListener,
                   public ecs::game::IInteractingListener {
 public:
  PlayerView(ecs::GameContext& game, engine::compose::Lazy<IItemInHandHandler> itemInHandHandler)
      : _game(game), _itemInHandHandler(itemInHandHandler) {}

  void OnCreated() override;
  void OnPosition(ecs::GameEntity& player, engine::Vector3 value) override;
  void OnRotation(ecs::GameEntity& player, engine::Quaternion value) override;
  void OnVelocity(ecs::GameEntity& player, engine::Vector3 value) override;
  void OnItemInHands(ecs::GameEntity& player, ecs::Uid itemUid, ecs::ObjectType objectType) override;
  void OnItemInHandsRemoved(ecs::GameEntity& player) override;
  void OnInteracting(ecs::GameEntity& player) override;

 protected:
  void OnLink(ecs::GameEntity& player) override;

 private:
  void SetSkin(float width, float minMoveDistance);

  ecs::GameContext& _game;
  engine::compose::Lazy<IItemInHandHandler> _itemInHandHandler;
  // OnCreated throws when there is none, so the other methods use it unchecked.
  engine::physics::CharacterController* _controller = nullptr;
  // This and the next are the controller's own settings, used again whenever the player touches a
  // side or has no ground below.
  float _defaultSkinWidth = 0;
  float _defaultMinMoveDistance = 0;
};

}  // namespace game::interaction
