#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

namespace engine::navigation {

// One bit for each area that an agent may walk on.
using AreaMask = std::uint32_t;

constexpr AreaMask MaskOf(int area) {
  return AreaMask{1} << (area & 31);
}

// Names for kinds of ground. The first is that of a surface which names none.
class AreaNames {
 public:
  explicit AreaNames(std::vector<std::string> names = {"Walkable"}) : _names(std::move(names)) {}

  // "Walkable" and behind it "Zone1", "Zone2" and so on.
  static AreaNames Numbered(std::string_view name, int count) {
    AreaNames areas;
    for (int i = 1; i <= count; ++i) areas._names.push_back(std::string(name) + std::to_string(i));
    return areas;
  }

  int Find(std::string_view name) const {  // -1 when unknown
    for (std::size_t i = 0; i < _names.size(); ++i)
      if (_names[i] == name) return static_cast<int>(i);
    return -1;
  }

 private:
  std::vector<std::string> _names;
};

}  // namespace engine::navigation
