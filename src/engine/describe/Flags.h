/*
 * Holds an enumeration's values as the bits of one int, and converts them to and from a
 * comma-separated text of their names, which is how a described record reads and writes such a
 * member.
 */
#pragma once

#include <initializer_list>
#include <optional>
#include <string>

#include "engine/base/Text.h"
#include "engine/describe/Describe.h"

namespace engine {

// Several values at once of an enumeration whose values are single bits. Files say "Floor, Wall".
template <class E>
struct Flags {
  int Bits = 0;

  Flags() = default;
  Flags(E value) : Bits(static_cast<int>(value)) {}
  Flags(std::initializer_list<E> values) {
    for (E value : values) Bits |= static_cast<int>(value);
  }

  bool Has(E value) const { return Bits & static_cast<int>(value); }

  std::string ToText() const {
    std::string text;
    // The order is that of the enumeration's table: if it lists A = 1 before B = 2, the text "B,
    // A" is read as 3 and written as "A, B". An entry of value 0 is never written.
    for (const EnumEntry& entry : AboutEnum<E>())
      if (Bits & entry.Value) text.append(text.empty() ? "" : ", ").append(entry.Name);
    return text;
  }
  static std::optional<Flags> Parse(std::string_view text) {
    Flags flags;
    // No flags are written as an empty text, so that has to read back as none.
    if (Trimmed(text).empty()) return flags;
    for (std::string_view name : Split(text, ',')) {
      const auto value = ParseEnum<E>(Trimmed(name));
      // One unknown name refuses the whole text.
      if (!value) return {};
      flags.Bits |= static_cast<int>(*value);
    }
    return flags;
  }
  bool operator==(const Flags&) const = default;
};

namespace describe {

template <class E>
struct TypeFor<Flags<E>> : CodedType<Flags<E>, &Flags<E>::ToText, &Flags<E>::Parse> {
  static constexpr Type Make() { return TypeFor::CodedType::Make("the names of its flags: \"A, B\""); }
};

}  // namespace describe
}  // namespace engine
