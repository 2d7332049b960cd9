#pragma once

#include <memory>
#include <vector>

#include "engine/entities/ContextInfo.h"
#include "engine/entities/Destruction.h"
#include "engine/entities/GroupTable.h"
#include "engine/entities/KeyIndex.h"
#include "engine/entities/RecordPool.h"

namespace engine::entities {

class Collector;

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
  EntityList& GroupOf(const Matcher& matcher) { return FindOrMakeGroup(matcher).Members(); }
  EntityList& GroupOfKind(int kind);
  EntityList& Entities() { return _entities; }

  // Goes on when a destruction fails, and throws the first failure at the end.
  void DestroyAllEntities();
  void ResetCreationIndex() { _nextCreationIndex = 0; }
  void Reset();  // both

 protected:
  Context(const ContextInfo& info, EntityPool::MakeBlock makeBlock);

  Entity& Create();

  // For kinds of which the context has at most one. The value stands for the entity: with it that comes and
  // goes.
  Entity& Existing(int kind);
  Entity& CreateSingle(int kind);
  void SetSingleFlag(int kind, bool isOn);

  // An index must be there before the first entity.
  template <class Index>
  void AddIndex(int kind) {
    _kinds[kind].Index = std::make_unique<Index>(_pool);
  }
  template <class Index>
  Index& GetIndex(int kind) const {
    return static_cast<Index&>(*_kinds[kind].Index);
  }

 private:
  friend class Entity;
  friend class Collector;

  struct PerKind {
    RecordPool Records;
    std::unique_ptr<KeyIndex> Index;
    Group* Alone = nullptr;  // the group that asks for this kind and nothing else
  };

  std::string NameOf(int kind) const { return std::string(_info.Kinds[kind]); }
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
  std::vector<PerKind> _kinds;
  std::vector<PagedTable<void*>> _records;  // by kind, then by entity; flags have none
  GroupTable _groups;
  std::vector<Collector*> _collectors;
  Destruction _destruction;
  std::uint32_t _nextCreationIndex = 0;
};

}  // namespace engine::entities
