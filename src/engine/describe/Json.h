#pragma once

#include <string>
#include <string_view>

#include "engine/base/Errors.h"
#include "engine/describe/Value.h"

namespace engine::describe {

// The text is no JSON, or holds a value that does not fit its member.
struct JsonError : Error {
  using Error::Error;
};

// How a document writes its records. Reading needs the same form: what is left out means something there.
struct Form {
  bool LeaveOutAbsent = false;    // members that hold nothing
  bool LeaveOutDefaults = false;  // 0, false and empty texts too; reading then sets them
  bool JoinVectors = false;       // "1|2.5|-3" instead of [1,2.5,-3]
  bool Indented = false;
};
inline constexpr Form RecordFile{};
inline constexpr Form SavedGame{.LeaveOutAbsent = true, .LeaveOutDefaults = true, .JoinVectors = true};
inline constexpr Form Wire{.LeaveOutAbsent = true};
inline constexpr Form IndentedWire{.LeaveOutAbsent = true, .Indented = true};

std::string WriteJson(const Type& type, const void* place, const Form& form);
void ReadJson(const Type& type, void* place, const Value& json, const Form& form);

// Objects and lists without a fixed record. Throws a JsonError.
Value ParseJson(std::string_view text);

template <class T>
std::string ToJson(const T& value, const Form& form = RecordFile) {
  return WriteJson(TypeOf<T>, &value, form);
}

// Missing members keep what they begin with, unknown keys are ignored. Throws a JsonError for anything else
// that does not fit, except that a value which a later version may have added (to an enumeration) is logged
// and left out.
template <class T>
T FromValue(const Value& json, const Form& form = RecordFile) {
  T value{};
  ReadJson(TypeOf<T>, &value, json, form);
  return value;
}
template <class T>
T FromJson(std::string_view text, const Form& form = RecordFile) {
  return FromValue<T>(ParseJson(text), form);
}

}  // namespace engine::describe
