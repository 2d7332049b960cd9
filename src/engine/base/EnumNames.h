#pragma once

#include <array>
#include <optional>
#include <string_view>

// ENUM(Season, Spring = 1, Summer, Winter = 7) declares the enumeration together with the names of its
// values, which files, texts and templates use.
namespace engine {

struct EnumEntry {
  std::string_view Name;
  int Value = 0;
};

struct EnumInfo {
  std::string_view Name;
  const EnumEntry* Begin = nullptr;
  const EnumEntry* End = nullptr;
  const EnumEntry* begin() const { return Begin; }
  const EnumEntry* end() const { return End; }

  std::optional<std::string_view> NameOf(int value) const;
  std::optional<int> ValueOf(std::string_view name) const;
};

namespace detail {

// Both walk plain characters: each call of a function would cost every source that includes the enumeration.
consteval std::size_t CountEntries(const char* at) {
  std::size_t count = 0;
  bool named = false;
  for (; *at; ++at) {
    if (*at == ',')
      named = false;
    else if (*at != ' ' && !named)
      named = true, ++count;
  }
  return count;
}

// Reads "Spring = 1, Summer, Winter = 7", as the compiler does. Values are whole decimal numbers.
template <std::size_t Count>
consteval std::array<EnumEntry, Count> ReadEntries(const char* at) {
  std::array<EnumEntry, Count> entries;
  int next = 0;
  for (EnumEntry& entry : entries) {
    while (*at == ' ' || *at == ',') ++at;
    const char* const name = at;
    while (*at && *at != ' ' && *at != '=' && *at != ',') ++at;
    entry.Name = {name, static_cast<std::size_t>(at - name)};
    while (*at == ' ') ++at;
    if (*at == '=') {
      next = 0;
      bool negative = false;
      while (*++at && *at != ',') {
        if (*at == '-')
          negative = true;
        else if (*at >= '0' && *at <= '9')
          next = next * 10 + (*at - '0');
        else if (*at != ' ')
          throw "the value of an enumeration is a whole decimal number";
      }
      if (negative) next = -next;
    }
    entry.Value = next++;
  }
  return entries;
}

}  // namespace detail

template <class E>
const EnumInfo& AboutEnum() {
  return EnumInfoOf(E{});
}

// Empty for a number that is no value of the enumeration.
template <class E>
std::string_view NameOf(E value) {
  return AboutEnum<E>().NameOf(static_cast<int>(value)).value_or(std::string_view{});
}

template <class E>
std::optional<E> ParseEnum(std::string_view name) {
  const auto value = AboutEnum<E>().ValueOf(name);
  return value ? std::optional(static_cast<E>(*value)) : std::nullopt;
}

// Numbers from files and saves are checked here before they become a value.
template <class E>
std::optional<E> ToEnum(int value) {
  return AboutEnum<E>().NameOf(value) ? std::optional(static_cast<E>(value)) : std::nullopt;
}

}  // namespace engine

#define ENUM(Type, ...) ENUM_NAMED_BY(EnumInfoOf, Type, __VA_ARGS__)

// For an enumeration with more values than the code names. EnumInfoOf(Type) then needs a
// definition that returns them all.
#define ENUM_CONSTANTS(Type, ...)               \
  ENUM_NAMED_BY(ConstantsOf, Type, __VA_ARGS__) \
  const ::engine::EnumInfo& EnumInfoOf(Type);

#define ENUM_NAMED_BY(Function, Type, ...)                                                            \
  enum class Type : int { __VA_ARGS__ };                                                              \
  inline const ::engine::EnumInfo& Function(Type) {                                                   \
    static constexpr auto entries =                                                                   \
        ::engine::detail::ReadEntries<::engine::detail::CountEntries(#__VA_ARGS__)>(#__VA_ARGS__);    \
    static constexpr ::engine::EnumInfo info{#Type, entries.data(), entries.data() + entries.size()}; \
    return info;                                                                                      \
  }
