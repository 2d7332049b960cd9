/*
 * Views a row of entity pointers as references to a derived class. It copies no pointers, so their
 * storage must outlive the span and its iterators.
 */
#pragma once

#include <iterator>
#include <span>

#include "engine/entities/Entity.h"

namespace engine::entities {

// Some entities in a row, as references of their own class.
template <class E>
class EntitySpan {
 public:
  explicit EntitySpan(std::span<Entity* const> entities) : _entities(entities) {}

  int Count() const { return static_cast<int>(_entities.size()); }
  // Neither the index nor the cast is checked: the index must lie from 0 to Count() - 1, and the
  // entity must really be an E.
  E& operator[](int index) const { return static_cast<E&>(*_entities[index]); }

  class Iterator {
   public:
    using value_type = E;
    using reference = E&;
    using pointer = E*;
    using difference_type = std::ptrdiff_t;
    using iterator_category = std::forward_iterator_tag;

    Iterator() = default;
    explicit Iterator(Entity* const* at) : _at(at) {}
    E& operator*() const { return static_cast<E&>(**_at); }
    E* operator->() const { return &**this; }
    Iterator& operator++() {
      ++_at;
      return *this;
    }
    // The increment yields the old pointer, so the result still points to the entity before the
    // step.
    Iterator operator++(int) { return Iterator(_at++); }
    bool operator==(const Iterator&) const = default;

   private:
    Entity* const* _at = nullptr;
  };
  Iterator begin() const { return Iterator(_entities.data()); }
  // One past the last pointer; for an empty span it equals begin().
  Iterator end() const { return Iterator(_entities.data() + _entities.size()); }

 private:
  std::span<Entity* const> _entities;
};

}  // namespace engine::entities
