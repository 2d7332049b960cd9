#pragma once

#include <cstdint>
#include <string>
#include <string_view>

namespace ecs {

// Which entity is meant, in anything that outlives the current step. 0 is a real entity.
class Uid {
 public:
  constexpr Uid() = default;
  constexpr explicit Uid(std::int32_t value) : _value(value) {}
  constexpr explicit operator std::int32_t() const { return _value; }

  static const Uid Empty;  // no entity

  std::string ToString() const;  // "Uid #42"
  // Reads what ToString writes. Throws OutOfRangeError when the text is too short, and Error when no whole
  // number follows.
  static Uid Parse(std::string_view text);

  constexpr bool operator==(const Uid&) const = default;

 private:
  std::int32_t _value = 0;
};

inline constexpr Uid Uid::Empty{-1};

}  // namespace ecs

template <>
struct std::hash<ecs::Uid> {
  std::size_t operator()(ecs::Uid uid) const noexcept {
    return static_cast<std::size_t>(static_cast<int>(uid));
  }
};
