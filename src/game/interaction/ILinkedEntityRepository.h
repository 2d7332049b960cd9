#pragma once

#include <vector>

namespace ecs {
class GameEntity;
}

namespace game::interaction {

// Which entity a scene object shows, by the hash of its view: the way back from what a ray has hit. An entry
// ends with the entity, or with the link between the two.
class ILinkedEntityRepository {
 public:
  virtual ~ILinkedEntityRepository() = default;
  virtual std::vector<ecs::GameEntity*> GetAllItems() const = 0;
  virtual void Add(int id, ecs::GameEntity& entity) = 0;  // throws when the id is taken
  virtual ecs::GameEntity& Get(int id) const = 0;         // throws when there is none: ask HasItem first
  virtual bool HasItem(int id) const = 0;
  virtual void Update(int id, ecs::GameEntity& entity) = 0;  // in place of the one that is there
  virtual void Delete(int id) = 0;
};

}  // namespace game::interaction
