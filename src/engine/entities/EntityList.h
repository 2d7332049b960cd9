#pragma once

#include "engine/entities/EntityPool.h"
#include "engine/entities/PagedTable.h"
#include "engine/entities/SteadyList.h"

namespace engine::entities {

// Entities in the order in which they came. While the list is walked they stay valid, whatever happens.
class EntityList {
 public:
  // For each entity, 1 more than its slot. Lists that never share an entity can share the table.
  using Places = PagedTable<std::uint32_t>;

  EntityList(EntityPool& pool, Places& places) : _pool(pool), _places(places) {}

  int Count() const { return _entities.Count(); }
  bool Contains(const Entity& entity) const;
  bool Add(Entity& entity);  // false when it is there already
  bool Remove(Entity& entity);
  Entity* First();
  Entity* Single();  // none or one; more are an error

  class Walk {
   public:
    explicit Walk(EntityList& list) : _guard(list._pool), _walk(list._entities) {}
    Entity& operator*() const { return **_walk; }
    Walk& operator++() {
      ++_walk;
      return *this;
    }
    bool operator==(std::default_sentinel_t end) const { return _walk == end; }

   private:
    struct Guard {
      explicit Guard(EntityPool& pool) : Pool(pool) { Pool.WalkBegins(); }
      ~Guard() { Pool.WalkEnds(); }
      Guard(const Guard&) = delete;
      EntityPool& Pool;
    };
    Guard _guard;
    SteadyList<Entity*>::Walk _walk;
  };
  Walk begin() { return Walk(*this); }
  std::default_sentinel_t end() { return {}; }

 private:
  void Tidy();

  EntityPool& _pool;
  Places& _places;
  SteadyList<Entity*> _entities;
};

}  // namespace engine::entities
