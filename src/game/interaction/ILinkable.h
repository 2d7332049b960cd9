#pragma once

namespace engine::entities {
class Context;
class Entity;
}  // namespace engine::entities
namespace engine::scene {
class Object;
}

namespace game::interaction {

// A view of an entity: an object in the scene or an element of a panel.
class ILinkable {
 public:
  virtual ~ILinkable() = default;
  virtual int Hash() const = 0;                          // finds the entity that it shows
  virtual engine::scene::Object* Transform() const = 0;  // null once it is destroyed
  virtual int ViewInstanceId() const = 0;                // of its scene object
  virtual void Link(engine::entities::Entity& entity, engine::entities::Context& context) = 0;
};

}  // namespace game::interaction
