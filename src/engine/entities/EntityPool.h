#pragma once

#include <cstdint>
#include <memory>
#include <utility>
#include <vector>

namespace engine::entities {

class Entity;

// The entity objects of a context. One that was destroyed is used again only when it is no longer held
// and no walk is open, since a walk may still come to it.
class EntityPool {
 public:
  // Makes some entities of the context's own class and appends them. The result owns their memory.
  using MakeBlock = std::shared_ptr<void> (*)(std::vector<Entity*>& made);
  explicit EntityPool(MakeBlock makeBlock) : _makeBlock(makeBlock) {}

  Entity& Take();
  void Retain(Entity& entity, const void* owner);
  void Release(Entity& entity, const void* owner);
  void Hold(Entity& entity);  // without an owner; each call needs a LetGo
  void LetGo(Entity& entity);

  // For the length of a call that may destroy the entity.
  class Holding {
   public:
    Holding(EntityPool& pool, Entity& entity) : _pool(pool), _entity(entity) { pool.Hold(entity); }
    ~Holding() { _pool.LetGo(_entity); }
    Holding(const Holding&) = delete;
    Holding& operator=(const Holding&) = delete;

   private:
    EntityPool& _pool;
    Entity& _entity;
  };

  void WalkBegins() { ++_walks; }
  void WalkEnds() {
    if (!--_walks && !_waiting.empty()) Reuse();
  }

 private:
  void Reuse();

  MakeBlock _makeBlock;
  std::vector<std::shared_ptr<void>> _blocks;
  std::uint32_t _count = 0;
  std::vector<Entity*> _free;
  std::vector<Entity*> _waiting;                               // let go while a walk was open
  std::vector<std::pair<const Entity*, const void*>> _owners;  // few
  int _walks = 0;
};

}  // namespace engine::entities
