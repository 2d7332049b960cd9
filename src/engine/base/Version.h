#pragma once

#include <compare>
#include <string>
#include <string_view>

namespace engine {

struct Version {
  int Major = 0;
  int Minor = 0;
  int Patch = 0;

  // "1.17" is 1.17.0, and what follows the third number is ignored. Throws an ArgumentError for anything
  // else.
  static Version FromString(std::string_view version);
  std::string ToString() const;

  auto operator<=>(const Version&) const = default;
  bool IsEqual(const Version& other) const { return *this == other; }
  bool IsGreaterThan(const Version& other) const { return *this > other; }
  bool IsLessThan(const Version& other) const { return *this < other; }
  bool IsGreaterThanOrEqual(const Version& other) const { return *this >= other; }
  int CompareTo(const Version& other) const { return (*this > other) - (*this < other); }
};

}  // namespace engine
