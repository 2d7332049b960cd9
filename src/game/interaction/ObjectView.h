#pragma once

#include "ecs/model/game/LocalPosition.h"
#include "ecs/model/game/ParentTransform.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Velocity.h"
#include "game/interaction/LinkableView.h"

namespace game::interaction {

// Something that stands, lies or flies in the world where its entity says.
class ObjectView : public LinkableView,
                   public ecs::game::ILocalPositionListener,
                   public ecs::game::IGamePositionListener,
                   public ecs::game::IRotationListener,
                   public ecs::game::IParentTransformListener,
                   public ecs::game::IVelocityListener {
 public:
  void OnLocalPosition(ecs::GameEntity& entity, engine::Vector3 value) override;
  void OnPosition(ecs::GameEntity& entity, engine::Vector3 value) override;
  void OnRotation(ecs::GameEntity& entity, engine::Quaternion value) override;
  void OnParentTransform(ecs::GameEntity& entity, engine::scene::Object* value) override;
  void OnVelocity(ecs::GameEntity& entity, engine::Vector3 value) override;  // by so much in this frame

 protected:
  void OnLink(ecs::GameEntity& entity) override;

  // Writes the object's place into the entity without raising an event, since it changes in each frame.
  void WritePosition(ecs::GameEntity& entity) const;
  void WriteLocalPosition(ecs::GameEntity& entity) const;
};

}  // namespace game::interaction
