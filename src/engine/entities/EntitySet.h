#pragma once

#include <memory>
#include <utility>
#include <vector>

#include "engine/entities/Entity.h"
#include "engine/entities/EntityList.h"

namespace engine::entities {

// Shows the entities that match or that are filed under a key, always as they are now. It is a mere handle:
// keep and copy it freely.
//
//   for (GameEntity& enemy : _enemies) enemy.isDestroyed(true);
//
// A loop visits what was there when it began, in order of entry, whatever its body does to them.
template <class E>
class EntitySet {
 public:
  // Of a group, which lives as long as its context.
  explicit EntitySet(EntityList& list) : _list(std::shared_ptr<void>(), &list) {}
  // Of a key, which may come and go.
  explicit EntitySet(std::shared_ptr<EntityList> list) : _list(std::move(list)) {}

  int Count() const { return _list->Count(); }
  bool IsEmpty() const { return !_list->Count(); }
  bool Contains(const E& entity) const { return _list->Contains(entity); }

  E* First() const { return static_cast<E*>(_list->First()); }
  E* Single() const { return static_cast<E*>(_list->Single()); }  // none or one; more are an error
  // To sort or choose from. Unlike a loop, this does not keep destroyed entities from being used again.
  std::vector<E*> ToVector() const {
    std::vector<E*> entities;
    for (E& entity : *this) entities.push_back(&entity);
    return entities;
  }

  class Walk : public EntityList::Walk {
   public:
    using EntityList::Walk::Walk;
    E& operator*() const { return static_cast<E&>(EntityList::Walk::operator*()); }
  };
  Walk begin() const { return Walk(*_list); }
  std::default_sentinel_t end() const { return {}; }

 private:
  std::shared_ptr<EntityList> _list;
};

}  // namespace engine::entities
