#pragma once

#include <functional>
#include <string>
#include <utility>

#include "engine/base/Subscription.h"
#include "engine/entities/FunctionRef.h"
#include "engine/entities/KindSet.h"
#include "engine/entities/PagedTable.h"
#include "engine/entities/RecordType.h"

namespace engine::entities {

class Context;
class Listener;
class ListenerList;
struct ListenerListComponent;

// One thing of a context: the components it has, at most one of each kind. The generated entity classes add
// named operations and no data; an entity fills one cache line.
class alignas(64) Entity {
 public:
  Entity(const Entity&) = delete;
  Entity& operator=(const Entity&) = delete;

  // False once destroyed. What still refers to the entity then finds it without components.
  bool IsEnabled() const { return _isEnabled; }
  // Counts the entities of the context since it was last reset.
  std::uint32_t CreationIndex() const { return _creationIndex; }
  bool Has(int kind) const { return _kinds.Has(kind); }
  const KindSet& Kinds() const { return _kinds; }
  std::string ToString() const;  // "Game #7 (ObjectType: Apple, Count: 2, Uid #42)"

  // Removes the components one by one, then calls what waits for the end.
  void Destroy();
  // For views and registries that must let go of the entity. Its components are gone by then.
  Subscription OnDestroyed(std::function<void()> tell);

  // While a destroyed entity is held, its object is not used for a new one. An owner holds it once.
  void Retain(const void* owner);
  void Release(const void* owner);
  int HolderCount() const { return static_cast<int>(_holders); }

  // Calls the listeners in the list that this kind holds, if there is one.
  void TellListeners(int kind, FunctionRef<void(Listener&)> call);

 protected:
  Entity() = default;
  ~Entity() = default;

  template <class Record>
  const Record& Read(int kind) const {
    return *static_cast<const Record*>(Find(kind));
  }
  template <class Record>
  Record& InPlace(int kind) const {
    return *static_cast<Record*>(Find(kind));
  }
  template <class Record, class... Fields>
  void Add(int kind, Fields&&... fields) {
    Record record = Record::Of(std::forward<Fields>(fields)...);
    AddRecord(kind, RecordTypeOf<Record>, &record);
  }
  template <class Record, class... Fields>
  void Replace(int kind, Fields&&... fields) {
    Record record = Record::Of(std::forward<Fields>(fields)...);
    ReplaceRecord(kind, RecordTypeOf<Record>, &record);
  }
  void Remove(int kind);
  void SetFlag(int kind, bool isOn) {
    if (isOn != Has(kind)) ChangeFlag(kind, isOn);
  }

  // For the kinds that hold a ListenerList.
  const ListenerListComponent& ReadList(int kind) const { return Read<ListenerListComponent>(kind); }
  void AddList(int kind, std::shared_ptr<ListenerList> list);
  void ReplaceList(int kind, std::shared_ptr<ListenerList> list);
  void AddListener(int kind, Listener& listener);
  void RemoveListener(int kind, const Listener* listener, bool removeComponentWhenEmpty);
  // Ends the registration with the token, unless the entity or the listener has gone before.
  Subscription SubscribeListener(int kind, Listener& listener);

 private:
  friend class Context;
  friend class EntityPool;
  friend class EntityList;
  friend class Collector;

  void* Find(int kind) const {
    if (!Has(kind)) [[unlikely]]
      FailRead(kind);
    return _records[kind][_number];
  }
  void AddRecord(int kind, const RecordType& type, void* record);
  void ReplaceRecord(int kind, const RecordType& type, void* record);
  void ChangeFlag(int kind, bool isOn);
  [[noreturn]] void FailRead(int kind) const;

  KindSet _kinds;
  const PagedTable<void*>* _records = nullptr;  // the context's, one for each kind
  Context* _context = nullptr;
  std::uint32_t _number = 0;  // its entry in the tables; stays with the object when that is reused
  std::uint32_t _creationIndex = 0;
  std::uint32_t _holders = 0;
  bool _isEnabled = false;
  bool _isAwaited = false;  // a callback waits for its end
};
static_assert(sizeof(Entity) == 64);

}  // namespace engine::entities
