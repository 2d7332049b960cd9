/*
 * Fills typed memory from a tree of JSON values, guided by the type tables. Lists and optionals
 * are sized first and their items read in place; records match keys to members in ReadMembers.
 * Each level keeps a Step on the stack that links to the one above, so a path is put together only
 * when there is something to report. Strict reading collects misfits and carries on, so one run
 * can report several of them; otherwise Doubt writes to the log.
 */
#include "engine/describe/Reader.h"

#include <algorithm>

#include "engine/base/Log.h"
#include "engine/describe/Members.h"
#include "engine/describe/SavedBounds.h"

namespace engine::describe {
namespace {

// Files mostly keep the order of the members, so the next key is tried first.
const Value* FindNext(const Value::Map& json, std::string_view key, std::size_t& next) {
  // The search goes round at most once. With the keys A, B, C and next at 1, looking for A tries B
  // and C, wraps to 0, finds A and leaves next at 1.
  for (std::size_t tried = 0; tried < json.size(); ++tried, ++next) {
    if (next >= json.size()) next = 0;
    const auto& [name, value] = json.begin()[next];
    if (name == key) return ++next, &value;
  }
  return nullptr;
}

bool CanBeKey(const Type& type) {
  return type.Is == Kind::Text || type.Is == Kind::Enum || type.Is == Kind::Int;
}

void CollectKeys(const Record& about, std::vector<std::string_view>& keys) {
  // Bases come first, as in ReadMembers.
  if (about.Base) CollectKeys(about.Base(), keys);
  for (const Member& member : about)
    if (const Mark mark = InFiles(about, member); !mark.Hidden) keys.push_back(mark.Key);
}

}  // namespace

std::string Reader::Step::Path() const {
  const std::string above = Above ? Above->Path() : "";
  // A Step without a key is a list item: Receipts, then index 3, then Amount gives
  // "Receipts[3].Amount". The root has nothing above it and contributes only its own path.
  if (Key.empty()) return Above ? above + "[" + std::to_string(Index) + "]" : above;
  return above.empty() ? std::string(Key) : above + "." + std::string(Key);
}

bool Reader::Doubt(const Step& at, const std::string& what) {
  if (_strict)
    _misfits.push_back({at.Path(), what});
  else
    LogWarning(at.Path() + ": " + what + ", so it is left out");
  return false;
}

void Reader::Read(const Type& type, void* place, const Value& json, std::string_view path) {
  ReadValue(type, place, json, Step{nullptr, path});
}

bool Reader::ReadOptional(const Type& type, void* place, const Value& json, const Step& at) {
  type.Resize(place, json.IsAbsent() ? 0 : 1);
  if (json.IsAbsent()) return true;
  // In a saved game a cell that may be absent is an object, while other cells are joined texts.
  const bool isObject = type.Item->Is == Kind::Cell && _form.JoinVectors;
  void* item = type.At(place, 0);
  const bool read =
      isObject ? ReadRecord(type.Item->Fields(), item, json, at) : ReadValue(*type.Item, item, json, at);
  // A value that did not fit leaves the optional empty, not half filled, and still does not count
  // as a failure of the optional.
  if (!read) type.Resize(place, 0);
  return true;
}

bool Reader::ReadList(const Type& type, void* place, const Value& json, const Step& at) {
  // Only strict reading accepts an object in place of a list of records, with each key standing
  // for the first member.
  if (const auto* map = json.As<Value::Map>(); map && _strict && type.Item->Is == Kind::Record)
    return ReadKeyedList(type, place, *map, at);
  const auto* list = json.As<Value::List>();
  if (!list) return Refuse(at, "a list", json);
  type.Resize(place, list->size());
  for (std::size_t i = 0; i < list->size(); ++i)
    ReadValue(*type.Item, type.At(place, i), (*list)[i], Step{&at, {}, i});
  return true;
}

bool Reader::ReadKeyedList(const Type& type, void* place, const Value::Map& json, const Step& at) {
  const Record& about = type.Item->Fields();
  // The short form needs a first member that a key can fill and a second one for the value. Only
  // the record's own members are counted, so a record with a base is refused.
  if (about.Base || about.End - about.Begin < 2 || !CanBeKey(*about.Begin->Is))
    return Refuse(at, "a list", json);
  type.Resize(place, json.size());
  std::size_t index = 0;
  for (const auto& [key, value] : json)
    ReadKeyedRecord(about, type.At(place, index++), key, value, Step{&at, key});
  return true;
}

void Reader::ReadKeyedRecord(const Record& about, void* record, const std::string& key, const Value& json,
                             const Step& at) {
  const auto placeOf = [&](const Member& member) { return static_cast<char*>(record) + member.Offset; };
  const auto count = about.End - about.Begin;
  const Member &first = about.Begin[0], &second = about.Begin[1];
  ReadKey(*first.Is, placeOf(first), key, at);

  const auto* rest = json.As<Value::Map>();
  // With two members, {"wood": 5} puts wood into the first and 5 into the second, even if the
  // second is itself an object. From three members on, an object holds the remaining ones by name,
  // and any other value goes to the second.
  if (rest && count > 2) {
    if (ReadMembers(about, record, *rest, at, 1) < rest->size()) RefuseUnknownKeys(about, *rest, at, 1);
  } else {
    ReadValue(*second.Is, placeOf(second), json, at);
    // The empty map has the members from the third on treated as missing.
    ReadMembers(about, record, {}, at, 2);
  }
}

bool Reader::ReadMap(const Type& type, void* place, const Value& json, const Step& at) {
  const auto* map = json.As<Value::Map>();
  if (!map) return Refuse(at, "an object", json);
  type.Resize(place, 0);
  for (const auto& [name, value] : *map) {
    const Step entry{&at, name};
    std::string text;
    alignas(std::int64_t) std::byte number[sizeof(std::int64_t)];  // room for the other kinds of keys
    // Insert takes the key by address, so the key is first read into storage that suits its kind.
    void* key = type.Key->Is == Kind::Text ? static_cast<void*>(&text) : number;
    if (!ReadKey(*type.Key, key, name, entry)) continue;
    // Null means that the key is already taken. This is recorded as a misfit even when reading is
    // not strict.
    if (void* item = type.Insert(place, key))
      ReadValue(*type.Item, item, value, entry);
    else
      _misfits.push_back({entry.Path(), "the same key stands here twice"});
  }
  return true;
}

bool Reader::ReadRecord(const Record& about, void* record, const Value& json, const Step& at) {
  if (_form.JoinVectors && &about == &About<Bounds>()) {
    SavedBounds saved;
    if (!ReadRecord(About<SavedBounds>(), &saved, json, at)) return false;
    *static_cast<Bounds*>(record) = saved.ToBounds();
    return true;
  }
  const auto* map = json.As<Value::Map>();
  if (!map) return Refuse(at, "an object", json);
  const std::size_t found = ReadMembers(about, record, *map, at);
  // Comparing the counts is enough to notice unknown keys; the lists of names are built only then.
  if (_strict && found < map->size()) RefuseUnknownKeys(about, *map, at);
  return true;
}

std::size_t Reader::ReadMembers(const Record& about, void* record, const Value::Map& json, const Step& at,
                                std::size_t known) {
  std::size_t found = about.Base ? ReadMembers(about.Base(), about.ToBase(record), json, at) : 0;
  // The base has normally used up that many keys from the front, so the search continues behind
  // them.
  std::size_t next = found;
  for (const Member& member : about) {
    if (&member < about.Begin + known) continue;
    const Mark mark = InFiles(about, member);
    if (mark.Hidden) continue;
    std::unique_ptr<void, void (*)(void*)> own{nullptr, member.Is->Delete};
    // Without a record the values are still checked: each is read into a temporary, which is
    // deleted at the end of the round.
    if (!record && member.Is->New) own.reset(member.Is->New());
    void* place = record ? static_cast<char*>(record) + member.Offset : own.get();
    if (const Value* value = FindNext(json, mark.Key, next)) {
      ++found;
      // The key of a read-only member counts as found, so it is not refused as unknown, but its
      // value is not taken.
      if (!mark.ReadOnly && place) ReadValue(*member.Is, place, *value, Step{&at, mark.Key});
    } else if (_strict) {
      if (!mark.MayMiss && !mark.ReadOnly && member.Is->Is != Kind::Optional)
        _misfits.push_back({at.Path(), "\"" + std::string(mark.Key) + "\" is missing"});
    } else if (_form.LeaveOutDefaults) {
      // The writer omits cleared members under this form, so a missing key stands for the cleared
      // value, not for what the memory held before.
      Clear(*member.Is, place);
    }
  }
  return found;
}

void Reader::RefuseUnknownKeys(const Record& about, const Value::Map& json, const Step& at,
                               std::size_t known) {
  std::vector<std::string_view> keys;
  CollectKeys(about, keys);
  // The first members were already filled from the key of the entry, so their names are neither
  // accepted nor offered here.
  keys.erase(keys.begin(), keys.begin() + known);
  std::string list;
  for (std::string_view key : keys) list.append(list.empty() ? "" : ", ").append(key);
  for (const auto& [key, value] : json)
    if (std::find(keys.begin(), keys.end(), key) == keys.end())
      _misfits.push_back({Step{&at, key}.Path(), "unknown key; " + std::string(about.Name) + " has " +
                                                     (list.empty() ? "none" : list)});
}

}  // namespace engine::describe
