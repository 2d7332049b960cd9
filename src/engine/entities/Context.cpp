#include "engine/entities/Context.h"

#include <cctype>
#include <exception>

#include "engine/entities/Collector.h"
#include "engine/entities/Destruction.h"
#include "engine/entities/EntityError.h"
#include "engine/entities/GroupTable.h"
#include "engine/entities/KeyIndex.h"
#include "engine/entities/ListenerList.h"
#include "engine/entities/RecordPool.h"

namespace engine::entities {
namespace {

[[noreturn]] void Fail(const std::string& what, const Entity& entity, const std::string& hint) {
  throw EntityError("Could not " + what + " " + entity.ToString() + "!", hint);
}

}  // namespace

struct Context::PerKind {
  RecordPool Records;
  std::unique_ptr<KeyIndex> Index;
  Group* Alone = nullptr;  // the group that asks for this kind and nothing else
};

Context::Context(const ContextInfo& info, EntityPool::MakeBlock makeBlock)
    : _info(info),
      _pool(makeBlock),
      _entities(_pool, _places),
      _kinds(std::make_unique<PerKind[]>(info.Kinds.size())),
      _records(std::make_unique<PagedTable<void*>[]>(info.Kinds.size())),
      _groups(std::make_unique<GroupTable>(_pool, static_cast<int>(info.Kinds.size()))),
      _destruction(std::make_unique<Destruction>()) {}

// Calls no listeners: they may be half destroyed by now.
Context::~Context() {
  for (Collector* collector : _collectors) collector->ContextEnds();
  for (Entity& entity : _entities) entity._isEnabled = false;
  for (Entity& entity : _entities)
    while (!entity._kinds.IsEmpty()) TakeOff(entity, entity._kinds.First());
}

Entity& Context::Create() {
  Entity& entity = _pool.Take();
  entity._context = this;
  entity._records = _records.get();
  entity._creationIndex = _nextCreationIndex++;
  entity._isEnabled = true;
  _pool.Hold(entity);
  _entities.Add(entity);
  return entity;
}

Entity& Context::Existing(int kind) {
  if (Entity* entity = GroupOfKind(kind).Single()) return *entity;
  throw EntityError(std::string(Name()) + " has no " + NameOf(kind) + "!",
                    "Ask has" + NameOf(kind) + "() before.");
}

Entity& Context::CreateSingle(int kind) {
  if (!GroupOfKind(kind).Single()) return Create();
  std::string accessor = NameOf(kind) + "Entity";
  accessor[0] = static_cast<char>(std::tolower(accessor[0]));
  throw EntityError("Could not set " + NameOf(kind) + "!\n" + std::string(Name()) +
                        " already has an entity with " + std::string(_info.Records[kind]) + "!",
                    "You should check if the context already has a " + accessor +
                        " before setting it or use context.Replace" + NameOf(kind) + "().");
}

void Context::SetSingleFlag(int kind, bool isOn) {
  Entity* holder = GroupOfKind(kind).Single();
  if (isOn && !holder) Create().SetFlag(kind, true);
  if (!isOn && holder) holder->Destroy();
}

// Empty for lists of listeners.
std::string Context::TextOf(const Entity& entity, int kind) const {
  const void* record = _records[kind].Get(entity._number);
  if (!record) return "Is" + NameOf(kind);
  const RecordType& type = _kinds[kind].Records.Type();
  if (&type == &RecordTypeOf<ListenerListComponent>) return {};
  const std::string value = type.ShortText ? type.ShortText(record) : "";
  if (value.empty()) return NameOf(kind);
  return value.starts_with(NameOf(kind)) ? value : NameOf(kind) + ": " + value;  // "Uid #42"
}

void Context::CheckCanAdd(const Entity& entity, int kind) const {
  if (!entity._isEnabled) [[unlikely]]
    Fail("add " + NameOf(kind) + " to", entity, "It was destroyed before.");
  if (entity.Has(kind)) [[unlikely]]
    Fail("add " + NameOf(kind) + " to", entity, "It has one; replace it.");
}

void Context::Add(Entity& entity, int kind, const RecordType& type, void* record) {
  CheckCanAdd(entity, kind);
  PerKind& store = _kinds[kind];
  if (store.Index) store.Index->Check(entity, record);
  void* stored = store.Records.Take(type, record);
  _records[kind].At(entity._number) = stored;
  entity._kinds.Add(kind);
  if (store.Index) store.Index->Added(entity, stored);
  _groups->Gained(entity, kind);
}

void Context::Replace(Entity& entity, int kind, const RecordType& type, void* record) {
  if (!entity.Has(kind) || !entity._isEnabled) return Add(entity, kind, type, record);
  PerKind& store = _kinds[kind];
  if (store.Index) store.Index->Check(entity, record);
  void* stored = store.Records.Take(type, record);
  void* previous = std::exchange(_records[kind][entity._number], stored);
  if (store.Index) store.Index->Replaced(entity, previous, stored);
  _groups->Replaced(entity, kind);
  store.Records.Give(previous);
}

void Context::AddFlag(Entity& entity, int kind) {
  CheckCanAdd(entity, kind);
  entity._kinds.Add(kind);
  _groups->Gained(entity, kind);
}

void Context::Remove(Entity& entity, int kind) {
  if (!entity.Has(kind)) Fail("remove " + NameOf(kind) + " from", entity, "It has none.");
  TakeOff(entity, kind);
}

// The record is destroyed last, when everything is in order again: the destructors of its members may call
// back.
void Context::TakeOff(Entity& entity, int kind) {
  PerKind& store = _kinds[kind];
  void* record = _records[kind].Get(entity._number);
  entity._kinds.Remove(kind);
  if (store.Index) store.Index->Removed(entity, record);
  _groups->Lost(entity, kind);
  if (!record) return;
  _records[kind][entity._number] = nullptr;
  store.Records.Give(record);
}

void Context::Destroy(Entity& entity) {
  if (!entity._isEnabled) Fail("destroy", entity, "It was destroyed before.");
  entity._isEnabled = false;
  while (!entity._kinds.IsEmpty()) TakeOff(entity, entity._kinds.First());
  _entities.Remove(entity);
  const EntityPool::Holding untilAllAreTold(_pool, entity);
  _pool.LetGo(entity);
  if (std::exchange(entity._isAwaited, false)) _destruction->Tell(entity);
}

Subscription Context::OnDestroyed(Entity& entity, std::function<void()> tell) {
  if (!entity._isEnabled) Fail("wait for the end of", entity, "It was destroyed before.");
  entity._isAwaited = true;
  return _destruction->Await(entity, std::move(tell));
}

void Context::DestroyAllEntities() {
  std::exception_ptr failure;
  for (Entity& entity : _entities) {
    try {
      if (entity._isEnabled) entity.Destroy();
    } catch (...) {
      if (!failure) failure = std::current_exception();
    }
  }
  if (failure) std::rethrow_exception(failure);
}

void Context::Reset() {
  ResetCreationIndex();  // first, since a destruction may fail
  DestroyAllEntities();
}

void Context::KeepIndex(int kind, std::unique_ptr<KeyIndex> index) {
  _kinds[kind].Index = std::move(index);
}
KeyIndex& Context::IndexOf(int kind) const {
  return *_kinds[kind].Index;
}

EntityList& Context::GroupOf(const Matcher& matcher) {
  return FindOrMakeGroup(matcher).Members();
}

EntityList& Context::GroupOfKind(int kind) {
  Group*& group = _kinds[kind].Alone;
  if (!group) group = &FindOrMakeGroup(Matcher::AllOf(_info, {kind}));
  return group->Members();
}

Group& Context::FindOrMakeGroup(const Matcher& matcher) {
  if (Group* group = _groups->Find(matcher)) return *group;
  Group& group = _groups->Make(matcher);
  for (Entity& entity : _entities)
    if (matcher.Matches(entity._kinds)) group.Enter(entity);
  return group;
}

void Context::Connect(Collector& collector, const Trigger& trigger) {
  Group& group = FindOrMakeGroup(trigger.On);
  _groups->Watch(group);
  group.Tell(collector, trigger);
}

}  // namespace engine::entities
