/*
 * Compares and prints values whose kind is known only at run time. Both visit the variant, with
 * Same and Printer holding overloads for the kinds that need their own treatment. Both also
 * recurse: lists and maps hold values again, and a record view fetches its members as values
 * through its table and follows Base to what it inherits.
 */
#include "engine/describe/Value.h"

#include <cmath>

#include "engine/base/NumberText.h"
#include "engine/describe/Members.h"

namespace engine::describe {
namespace {

template <class T>
bool Same(const T& a, const T& b) {
  return a == b;
}
// This and the next win over the template, as C++ prefers a plain function when both match equally
// well.
bool Same(float a, float b) {
  return a == b || (std::isnan(a) && std::isnan(b));
}
bool Same(double a, double b) {
  return a == b || (std::isnan(a) && std::isnan(b));
}

// Compares contents, not addresses: two separate records with the same table are equal when their
// members are, inherited ones included. Different tables are unequal at once.
bool Same(const RecordView& a, const RecordView& b) {
  if (a.About != b.About) return false;
  if (a.Data == b.Data) return true;
  const Record& about = *a.About;
  for (const Member& member : about)
    if (Get(a, member.Name) != Get(b, member.Name)) return false;
  if (!about.Base) return true;
  // ToBase only converts the pointer, so dropping the const changes nothing in the record.
  const auto base = [&](const RecordView& r) { return about.ToBase(const_cast<void*>(r.Data)); };
  return Same(RecordView{&about.Base(), base(a)}, RecordView{&about.Base(), base(b)});
}

struct Printer {
  std::string operator()(std::monostate) const { return {}; }
  std::string operator()(const std::string& text) const { return text; }
  std::string operator()(Identifier value) const { return engine::ToText(value.Number); }
  // Of must be set. A number without a name prints as the number.
  std::string operator()(EnumValue value) const {
    const auto name = value.Of->NameOf(value.Number);
    return name ? std::string(*name) : engine::ToText(value.Number);
  }
  std::string operator()(const Value::List& list) const {
    std::string text;
    for (const Value& value : list) Append(text, value.ToText());
    return text;
  }
  std::string operator()(const Value::Map& map) const {
    std::string text;
    for (const auto& [key, value] : map) Append(text, key + ": " + value.ToText());
    return text;
  }
  // Inherited members first, as in files.
  std::string operator()(const RecordView& record) const {
    const Record& about = *record.About;
    std::string text;
    if (about.Base) text = (*this)(RecordView{&about.Base(), about.ToBase(const_cast<void*>(record.Data))});
    for (const Member& member : about)
      Append(text, std::string(member.Name) + ": " + Get(record, member.Name)->ToText());
    return text;
  }
  std::string operator()(auto number) const { return engine::ToText(number); }

  // The comma depends on the text so far, not on the position: a list of an absent value and 1
  // gives "1", without a comma in front.
  static void Append(std::string& text, const std::string& more) {
    if (!text.empty()) text += ", ";
    text += more;
  }
};

}  // namespace

Value::Value() = default;
Value::Value(bool flag) : _value(flag) {}
Value::Value(int number) : _value(number) {}
Value::Value(std::int64_t number) : _value(number) {}
Value::Value(float number) : _value(number) {}
Value::Value(double number) : _value(number) {}
Value::Value(std::string text) : _value(std::move(text)) {}
Value::Value(std::string_view text) : _value(std::string(text)) {}
// Without this one a literal would turn into a bool, a conversion that C++ prefers to building a
// class. The pointer must not be null.
Value::Value(const char* text) : _value(std::string(text)) {}
Value::Value(EnumValue value) : _value(value) {}
Value::Value(Identifier value) : _value(value) {}
Value::Value(RecordView record) : _value(record) {}
Value::Value(List list) : _value(std::move(list)) {}
Value::Value(Map map) : _value(std::move(map)) {}
Value::Value(const Value& other) = default;
Value::Value(Value&& other) noexcept = default;
Value& Value::operator=(const Value& other) = default;
Value& Value::operator=(Value&& other) noexcept = default;
Value::~Value() = default;

std::optional<std::int64_t> Value::Whole() const {
  if (const auto* number = As<int>()) return *number;
  if (const auto* number = As<std::int64_t>()) return *number;
  return {};
}

// Beyond 2 to the power of 53 a 64-bit number may be rounded: 9007199254740993 gives
// 9007199254740992.
std::optional<double> Value::Number() const {
  if (const auto* number = As<float>()) return *number;
  if (const auto* number = As<double>()) return *number;
  const auto whole = Whole();
  return whole ? std::optional(static_cast<double>(*whole)) : std::nullopt;
}

std::string Value::ToText() const {
  return std::visit(Printer(), _value);
}

// The indexes are compared first, or std::get would throw on another kind. So an int 1 and a
// double 1.0 differ.
bool operator==(const Value& a, const Value& b) {
  return a._value.index() == b._value.index() &&
         std::visit(
             [&](const auto& value) {
               return Same(value, std::get<std::decay_t<decltype(value)>>(b._value));
             },
             a._value);
}

}  // namespace engine::describe
