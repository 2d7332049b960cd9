#pragma once

#include <memory>
#include <vector>

#include "engine/entities/ContextInfo.h"
#include "engine/entities/Entity.h"
#include "engine/entities/EntityList.h"
#include "engine/entities/Matcher.h"

namespace engine::entities {

class Collector;
class Destruction;
class Group;
class GroupTable;
class KeyIndex;

// A world of entities of one class. This part knows kinds by their numbers and is compiled once; ContextOf
// and the generated contexts give it types and names.
class Context {
 public:
  virtual ~Context();
  Context(const Context&) = delete;
  Context& operator=(const Context&) = delete;

  std::string_view Name() const { return _info.Name; }
  const ContextInfo& Info() const { return _info; }
  int Count() const { return _entities.Count(); }

  // The same list for equal matchers.
  EntityList& GroupOf(const Matcher& matcher);
  EntityList& GroupOfKind(int kind);
  EntityList& Entities() { return _entities; }

  // Goes on when a destruction fails, and throws the first failure at the end.
  void DestroyAllEntities();
  void ResetCreationIndex() { _nextCreationIndex = 0; }
  void Reset();  // both

 protected:
  Context(const ContextInfo& info, EntityPool::MakeBlock makeBlock);

  Entity& Create();

  // For kinds of which the context has at most one. The entity comes and goes with the value.
  Entity& Existing(int kind);
  Entity& CreateSingle(int kind);
  void SetSingleFlag(int kind, bool isOn);

  // Indices must be there before the first entity. Only this needs KeyIndex.h.
  template <class Index>
  void AddIndex(int kind) {
    KeepIndex(kind, std::make_unique<Index>(_pool));
  }
  template <class Index>
  Index& GetIndex(int kind) const {
    return static_cast<Index&>(IndexOf(kind));
  }

 private:
  friend class Entity;
  friend class Collector;

  struct PerKind;

  void KeepIndex(int kind, std::unique_ptr<KeyIndex> index);
  KeyIndex& IndexOf(int kind) const;
  std::string NameOf(int kind) const { return std::string(_info.Kinds[kind]); }
  std::string TextOf(const Entity& entity, int kind) const;
  void CheckCanAdd(const Entity& entity, int kind) const;
  void Add(Entity& entity, int kind, const RecordType& type, void* record);
  void Replace(Entity& entity, int kind, const RecordType& type, void* record);
  void AddFlag(Entity& entity, int kind);
  void Remove(Entity& entity, int kind);
  void TakeOff(Entity& entity, int kind);
  void Destroy(Entity& entity);
  Subscription OnDestroyed(Entity& entity, std::function<void()> tell);

  Group& FindOrMakeGroup(const Matcher& matcher);
  void Connect(Collector& collector, const Trigger& trigger);

  const ContextInfo& _info;
  EntityPool _pool;
  EntityList::Places _places;
  EntityList _entities;
  std::unique_ptr<PerKind[]> _kinds;
  std::unique_ptr<PagedTable<void*>[]> _records;  // by kind, then by entity; flags have none
  std::unique_ptr<GroupTable> _groups;
  std::vector<Collector*> _collectors;
  std::unique_ptr<Destruction> _destruction;
  std::uint32_t _nextCreationIndex = 0;
};

}  // namespace engine::entities
