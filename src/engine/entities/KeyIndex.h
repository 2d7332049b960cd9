#pragma once

#include <algorithm>
#include <memory>
#include <unordered_map>

#include "engine/entities/EntityList.h"
#include "engine/entities/KeyTable.h"

namespace engine::entities {

// Finds entities by a value that their component of one kind holds. It reads the value from the record that
// it is handed, never from the entity.
class KeyIndex {
 public:
  virtual ~KeyIndex() = default;
  // Throws when the entity may not have this record. Nothing has been stored by then.
  virtual void Check(const Entity& entity, const void* record) const = 0;
  virtual void Added(Entity& entity, const void* record) = 0;
  virtual void Replaced(Entity& entity, const void* was, const void* now) = 0;
  virtual void Removed(Entity& entity, const void* record) = 0;

 protected:
  [[noreturn]] static void FailTwice(const Entity& entity, const Entity& holder);
};

// Says of "&UidComponent::Value" what its type is, and reads it.
template <class Field>
struct FieldType;
template <class R, class T>
struct FieldType<T R::*> {
  using Record = R;
  using Type = T;
};

template <auto Field>
class KeyOf {
 protected:
  using Key = typename FieldType<decltype(Field)>::Type;
  static const Key& Read(const void* record) {
    return static_cast<const typename FieldType<decltype(Field)>::Record*>(record)->*Field;
  }
};

// At most one entity for each key.
template <auto Field>
class PrimaryIndex final : public KeyIndex, KeyOf<Field> {
  using typename KeyOf<Field>::Key;
  using KeyOf<Field>::Read;

 public:
  explicit PrimaryIndex(EntityPool&) {}
  Entity* Find(const Key& key) const { return _entities.Find(key); }

  void Check(const Entity& entity, const void* record) const override {
    const Entity* holder = Find(Read(record));
    if (holder && holder != &entity) FailTwice(entity, *holder);
  }
  void Added(Entity& entity, const void* record) override { _entities.Set(Read(record), &entity); }
  void Replaced(Entity& entity, const void* was, const void* now) override {
    Removed(entity, was);
    Added(entity, now);
  }
  void Removed(Entity&, const void* record) override { _entities.Remove(Read(record)); }

 private:
  KeyTable<Key, Entity> _entities;
};

// The entities of each key, in the order in which they came to it.
template <auto Field>
class SetIndex final : public KeyIndex, KeyOf<Field> {
  using typename KeyOf<Field>::Key;
  using KeyOf<Field>::Read;

 public:
  explicit SetIndex(EntityPool& pool) : _pool(pool) {}

  // The set itself, which follows later changes. An empty one stays while it is referred to.
  const std::shared_ptr<EntityList>& Find(const Key& key) {
    if (_sets.size() >= _many) ForgetEmptySets();
    std::shared_ptr<EntityList>& set = _sets[key];
    if (!set) set = std::make_shared<EntityList>(_pool, _places);
    return set;
  }

  void Check(const Entity&, const void*) const override {}
  void Added(Entity& entity, const void* record) override { Find(Read(record))->Add(entity); }
  void Replaced(Entity& entity, const void* was, const void* now) override {
    if (Read(was) == Read(now)) return;  // keeps its place
    Removed(entity, was);
    Added(entity, now);
  }
  void Removed(Entity& entity, const void* record) override { Find(Read(record))->Remove(entity); }

 private:
  static constexpr std::size_t Few = 64;

  // Keys go with the entities that they stand for, and new ones come for as long as the game lasts.
  void ForgetEmptySets() {
    std::erase_if(_sets, [](const auto& entry) {
      const std::shared_ptr<EntityList>& set = entry.second;
      return set->Count() == 0 && set.use_count() == 1;
    });
    _many = std::max(Few, _sets.size() * 2);
  }

  EntityPool& _pool;
  EntityList::Places _places;
  std::unordered_map<Key, std::shared_ptr<EntityList>, KeyHash> _sets;
  std::size_t _many = Few;
};

}  // namespace engine::entities
