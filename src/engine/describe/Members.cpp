/*
 * Reaches the members of described records by name and turns typed memory into a Value. FindMember
 * resolves a name to a type and an address, and both Get and Set build on it. Clear and IsCleared
 * form a pair: the JSON writer may leave out what IsCleared accepts, and the reader restores it
 * with Clear, so a change to a kind in one belongs in the other too. InFiles combines the marks
 * that decide how a member appears in files.
 */
#include "engine/describe/Members.h"

#include <algorithm>

#include "engine/describe/As.h"
#include "engine/describe/Json.h"

namespace engine::describe {
namespace {

// Reading never changes a value, though the tables serve both.
void* Writable(const void* place) {
  return const_cast<void*>(place);
}

void* PlaceOf(const Member& member, void* record) {
  return static_cast<char*>(record) + member.Offset;
}

}  // namespace

Value ToValue(const Type& type, const void* place) {
  switch (type.Is) {
    case Kind::Flag:
      return As<bool>(place);
    case Kind::Int:
      return As<int>(place);
    case Kind::Long:
      return As<std::int64_t>(place);
    case Kind::Float:
      return As<float>(place);
    case Kind::Double:
      return As<double>(place);
    case Kind::Text:
      return As<std::string>(place);
    case Kind::Enum:
      return EnumValue{&type.Names(), As<int>(place)};
    case Kind::Identifier:
      return Identifier{As<int>(place)};
    case Kind::Vector:
    case Kind::Cell: {
      Value::List numbers;
      // The parts keep the order of the description but lose their names.
      for (const Member& part : type.Fields())
        numbers.push_back(ToValue(*part.Is, PlaceOf(part, Writable(place))));
      return numbers;
    }
    case Kind::Record:
      return RecordView{&type.Fields(), place};
    case Kind::Coded:
      return type.Print(place);
    case Kind::Any:
      return As<Value>(place);
    case Kind::Hidden:
      return {};
    case Kind::Optional:
      // The optional itself leaves no trace: a filled one yields its item, an empty one an empty
      // Value.
      return type.Count(place) ? ToValue(*type.Item, type.At(Writable(place), 0)) : Value();
    case Kind::List: {
      Value::List list;
      for (std::size_t i = 0; i < type.Count(place); ++i)
        list.push_back(ToValue(*type.Item, type.At(Writable(place), i)));
      return list;
    }
    case Kind::Map: {
      Value::Map map;
      for (std::size_t i = 0; i < type.Count(place); ++i)
        map.Add(ToValue(*type.Key, type.KeyAt(place, i)).ToText(),
                ToValue(*type.Item, type.At(Writable(place), i)));
      return map;
    }
  }
  return {};
}

std::optional<Place> FindMember(const Record& about, void* record, std::string_view name) {
  // Own members are searched before inherited ones, so a member that repeats an inherited name
  // hides it. ToBase adjusts the address, because the offsets of the base count from its own
  // start.
  for (const Member& member : about)
    if (member.Name == name) return Place{member.Is, PlaceOf(member, record)};
  if (about.Base) return FindMember(about.Base(), about.ToBase(record), name);
  return {};
}

std::optional<Value> Get(const RecordView& record, std::string_view name) {
  const auto member = FindMember(*record.About, Writable(record.Data), name);
  return member ? std::optional(ToValue(*member->Is, member->Data)) : std::nullopt;
}

void Set(const Record& about, void* record, std::string_view name, const Value& value) {
  // The name is that of the member itself, not the key that a mark may give it in files.
  const auto member = FindMember(about, record, name);
  if (!member) throw ArgumentError(std::string(about.Name) + " has no member " + std::string(name));
  // The JSON reader knows how to fill every kind of member, and how every kind of value is written.
  ReadJson(*member->Is, member->Data, ParseJson(ToJson(value)), RecordFile);
}

void Clear(const Type& type, void* place) {
  switch (type.Is) {
    case Kind::Flag:
      As<bool>(place) = false;
      break;
    case Kind::Int:
    case Kind::Enum:
    case Kind::Identifier:
      As<int>(place) = 0;
      break;
    case Kind::Long:
      As<std::int64_t>(place) = 0;
      break;
    case Kind::Float:
      As<float>(place) = 0;
      break;
    case Kind::Double:
      As<double>(place) = 0;
      break;
    case Kind::Text:
      As<std::string>(place).clear();
      break;
    case Kind::Any:
      As<Value>(place) = {};
      break;
    case Kind::List:
    case Kind::Optional:
    case Kind::Map:
      type.Resize(place, 0);
      break;
    case Kind::Vector:
    case Kind::Cell:
    case Kind::Record: {
      const Record& about = type.Fields();
      // Wraps the base in a type so that it passes through this same case, and its own base after
      // it.
      const Type base{.Is = Kind::Record, .Fields = about.Base};
      if (about.Base) Clear(base, about.ToBase(place));
      for (const Member& member : about) Clear(*member.Is, PlaceOf(member, place));
      if (&about == &About<Quaternion>()) As<Quaternion>(place) = {};  // all zero is not a rotation
      break;
    }
    case Kind::Coded:
    case Kind::Hidden:
      break;
  }
}

bool IsCleared(const Type& type, const void* place) {
  switch (type.Is) {
    case Kind::Flag:
      return !As<bool>(place);
    case Kind::Int:
    case Kind::Enum:
    case Kind::Identifier:
      return As<int>(place) == 0;
    case Kind::Long:
      return As<std::int64_t>(place) == 0;
    case Kind::Float:
      return As<float>(place) == 0;
    case Kind::Double:
      return As<double>(place) == 0;
    case Kind::Text:
      return As<std::string>(place).empty();
    case Kind::Any:
      return As<Value>(place).IsAbsent();
    case Kind::Optional:
      return type.Count(place) == 0;
    case Kind::Vector:
    case Kind::Cell: {
      const Record& about = type.Fields();
      // Has to agree with Clear, which leaves Quaternion{}; testing the parts for zero would not.
      if (&about == &About<Quaternion>()) return As<Quaternion>(place) == Quaternion{};
      return std::all_of(about.begin(), about.end(), [&](const Member& member) {
        return IsCleared(*member.Is, PlaceOf(member, Writable(place)));
      });
    }
    default:
      // Coded and Hidden end here as well: Clear does not touch them, so they must not pass for
      // cleared.
      return false;
  }
}

const Mark* FindMark(const Record& about, std::string_view member, std::string_view service) {
  // Both names must match exactly, so a search without a service does not find marks made for one.
  // The first match wins.
  for (std::size_t i = 0; i < about.MarkCount; ++i)
    if (about.Marks[i].Of == member && about.Marks[i].For == service) return &about.Marks[i];
  return nullptr;
}

Mark InFiles(const Record& about, const Member& member) {
  // The mark is copied because the changes below must not reach the shared table. A member without
  // a mark starts from an empty one and gets its own name as key.
  const Mark* own = FindMark(about, member.Name);
  Mark mark = own ? *own : Mark{};
  if (mark.Key.empty()) mark.Key = member.Name;
  // MayMiss is the only thing taken over from the mark of the whole record; a Hidden or ReadOnly
  // there does not spread to the members.
  if (const Mark* all = FindMark(about, {})) mark.MayMiss |= all->MayMiss;
  mark.Hidden |= member.Is->Is == Kind::Hidden;
  return mark;
}

}  // namespace engine::describe
