/*
 * Turns one parsed value at a time into the C++ object behind a void pointer, led by the kind in
 * its type table. ReadValue is the switch in the middle: plain kinds are settled here, while
 * lists, maps, optionals and records go to methods that this part only calls. A wrong kind of
 * value ends in Refuse, an unknown enumeration entry or an unreadable coded text in Doubt. Strict
 * mode accepts fewer notations than tolerant mode.
 */
#include <cmath>
#include <limits>

#include "engine/base/NumberText.h"
#include "engine/base/Text.h"
#include "engine/describe/As.h"
#include "engine/describe/Reader.h"

// The part of the reader that takes single values.
namespace engine::describe {
namespace {

// Puts a found value into the words of a misfit. Quotation marks tell the text "3" from the number
// 3, and a text of 250 characters shows its first 100 and three dots.
std::string Shown(const Value& found) {
  if (found.IsAbsent()) return "null";
  if (const auto* list = found.As<Value::List>()) return "a list of " + std::to_string(list->size());
  if (found.As<Value::Map>()) return "an object";
  if (const auto* flag = found.As<bool>()) return *flag ? "true" : "false";
  const auto* text = found.As<std::string>();
  if (!text) return found.ToText();
  constexpr std::size_t most = 100;  // a damaged file may hold a text of any length
  return "\"" + (text->size() <= most ? *text : text->substr(0, most) + "...") + "\"";
}

// Some servers put numbers into quotation marks.
Value Unquoted(const Value& json) {
  const auto* text = json.As<std::string>();
  if (!text) return json;
  // Whole numbers are tried first, so "12" becomes a 64-bit 12 that Whole accepts, and large ones
  // lose no digits in a double. "1.5" becomes a double, and "abc" stays a text for the misfit to
  // quote.
  if (const auto whole = ParseNumber<std::int64_t>(*text)) return *whole;
  const auto number = ParseNumber<double>(*text);
  return number && std::isfinite(*number) ? Value(*number) : json;
}

// Anything but Int is parsed as a float, so records written in the joined form may have only int
// and float members.
bool ReadPart(const Type& type, void* place, std::string_view text) {
  if (type.Is == Kind::Int) {
    const auto number = ParseNumber<int>(text);
    if (number) As<int>(place) = *number;
    return number.has_value();
  }
  const auto number = ParseNumber<float>(text);
  if (number) As<float>(place) = *number;
  return number && std::isfinite(*number);
}

}  // namespace

bool Reader::Refuse(const Step& at, std::string_view expected, const Value& found) {
  _misfits.push_back({at.Path(), std::string(expected) + " expected, found " + Shown(found)});
  return false;
}

bool Reader::ReadValue(const Type& type, void* place, const Value& json, const Step& at) {
  // An absent value leaves a member as it began, unless the member's type can be absent itself.
  if (!_strict && json.IsAbsent() && type.Is != Kind::Optional && type.Is != Kind::Any) return false;
  switch (type.Is) {
    case Kind::Flag:
      if (const auto* flag = json.As<bool>()) return As<bool>(place) = *flag, true;
      return Refuse(at, "true or false", json);
    case Kind::Int:
    case Kind::Long:
    case Kind::Float:
    case Kind::Double:
      // The text "12" is a misfit in strict mode, but 12 in tolerant mode.
      return ReadNumber(type, place, _strict ? json : Unquoted(json), at);
    case Kind::Text:
      if (const auto* text = json.As<std::string>()) return As<std::string>(place) = *text, true;
      if (!_strict && json.Number()) return As<std::string>(place) = json.ToText(), true;
      return Refuse(at, "a text", json);
    case Kind::Enum:
      return ReadEnum(type, place, json, at);
    case Kind::Identifier:
      return ReadIdentifier(place, json, at);
    case Kind::Coded:
      return ReadCoded(type, place, json, at);
    case Kind::Vector:
    case Kind::Cell:
      return _form.JoinVectors ? ReadJoined(type.Fields(), place, json, at)
                               : ReadVector(type.Fields(), place, json, at);
    case Kind::Optional:
      return ReadOptional(type, place, json, at);
    case Kind::List:
      return ReadList(type, place, json, at);
    case Kind::Map:
      return ReadMap(type, place, json, at);
    case Kind::Record:
      return ReadRecord(type.Fields(), place, json, at);
    case Kind::Any:
      return As<Value>(place) = json, true;
    // No misfit is noted: a hidden member is passed over in silence.
    case Kind::Hidden:
      return false;
  }
  return false;
}

bool Reader::ReadNumber(const Type& type, void* place, const Value& json, const Step& at) {
  if (type.Is == Kind::Int || type.Is == Kind::Long) {
    const auto whole = json.Whole();
    if (!whole) return Refuse(at, "a whole number", json);
    if (type.Is == Kind::Long) return As<std::int64_t>(place) = *whole, true;
    // 3000000000 turns into -1294967296 in the cast, no longer equals itself and is refused
    // instead of wrapping.
    if (*whole != static_cast<int>(*whole)) return Refuse(at, "a number of 32 bits", json);
    return As<int>(place) = static_cast<int>(*whole), true;
  }
  const auto number = json.Number();
  if (!number) return Refuse(at, "a number", json);
  if (type.Is == Kind::Double) return As<double>(place) = *number, true;
  // Checked before the cast, as converting a double beyond the range of float is undefined. 1e39
  // is refused, since a float ends near 3.4e38.
  if (std::abs(*number) > std::numeric_limits<float>::max()) return Refuse(at, "a smaller number", json);
  return As<float>(place) = static_cast<float>(*number), true;
}

// Stores the number of the entry that matches, by exact name or by value. Writing it as an int
// relies on the size check in TypeFor.
bool Reader::ReadEnum(const Type& type, void* place, const Value& json, const Step& at) {
  const EnumInfo& names = type.Names();
  const auto* name = json.As<std::string>();
  const auto number = json.Whole();
  if (!name && !number) return Refuse(at, "a name of " + std::string(names.Name), json);
  // Numbers are checked too: the value may become an index.
  for (const EnumEntry& entry : names)
    if (name ? entry.Name == *name : entry.Value == *number) return As<int>(place) = entry.Value, true;
  std::string all;
  for (const EnumEntry& entry : names) all.append(all.empty() ? " (" : ", ").append(entry.Name);
  const bool canBeRead = names.end() - names.begin() <= 20;
  return Doubt(at, Shown(json) + " is no " + std::string(names.Name) + (canBeRead ? all + ")" : ""));
}

bool Reader::ReadIdentifier(void* place, const Value& json, const Step& at) {
  const auto* object = json.As<Value::Map>();
  if (!object) return Refuse(at, "an object with \"_value\"", json);
  // An object without "_value" counts as read and gives 0.
  As<int>(place) = 0;
  const Value* number = object->Find("_value");
  return !number || ReadNumber(TypeOf<int>, place, *number, Step{&at, "_value"});
}

bool Reader::ReadCoded(const Type& type, void* place, const Value& json, const Step& at) {
  const auto* text = json.As<std::string>();
  if (!text) return Refuse(at, "a text", json);
  return type.Parse(place, *text) ||
         Doubt(at, Shown(json) + " is not written like " + std::string(type.Example));
}

bool Reader::ReadVector(const Record& about, void* place, const Value& json, const Step& at) {
  const auto* list = json.As<Value::List>();
  const auto count = static_cast<std::size_t>(about.End - about.Begin);
  // Three numbers for a rotation are angles. They go into a vector of their own first, so a bad
  // angle leaves the quaternion as it was.
  if (&about == &About<Quaternion>() && list && list->size() == 3) {
    Vector3 degrees;
    if (!ReadVector(About<Vector3>(), &degrees, json, at)) return false;
    return As<Quaternion>(place) = Quaternion::Euler(degrees), true;
  }
  if (!list || list->size() != count)
    return Refuse(at, "a list of " + std::to_string(count) + " numbers", json);
  for (std::size_t i = 0; i < count; ++i) {
    const Member& part = about.Begin[i];
    // Parts are stored one by one: a misfit in the third is found after the first two were
    // written.
    if (!ReadNumber(*part.Is, static_cast<char*>(place) + part.Offset, (*list)[i], Step{&at, {}, i}))
      return false;
  }
  return true;
}

// "1|2|3" fills three members in the order of the table. Anything but a text gives no parts and is
// refused for being too short.
bool Reader::ReadJoined(const Record& about, void* place, const Value& json, const Step& at) {
  const auto* text = json.As<std::string>();
  const auto parts = text ? Split(*text, '|') : std::vector<std::string_view>();
  const auto count = static_cast<std::size_t>(about.End - about.Begin);
  bool fits = parts.size() >= count;  // more are ignored
  for (std::size_t i = 0; fits && i < count; ++i) {
    const Member& part = about.Begin[i];
    fits = ReadPart(*part.Is, static_cast<char*>(place) + part.Offset, parts[i]);
  }
  return fits || Refuse(at, std::to_string(count) + " numbers joined by \"|\"", json);
}

// Keys are texts in JSON, so numbers are unquoted in strict mode too: "7" serves for an int, an
// identifier or the value of an enumeration. Other kinds must be numbers, as ReadNumber takes a
// kind it doesn't know for a float.
bool Reader::ReadKey(const Type& type, void* place, const std::string& key, const Step& at) {
  if (type.Is == Kind::Text) return As<std::string>(place) = key, true;
  const Value number = Unquoted(key);
  if (type.Is == Kind::Enum) return ReadEnum(type, place, number, at);
  return ReadNumber(type.Is == Kind::Identifier ? TypeOf<int> : type, place, number, at);
}

}  // namespace engine::describe
