#pragma once

#include <cstdint>
#include <initializer_list>
#include <string>
#include <string_view>
#include <vector>

namespace engine::scene {

// Names for the groups that queries and cameras tell apart.
class Layers {
 public:
  using Mask = std::uint32_t;

  explicit Layers(std::vector<std::string> names = {"Default"}) : _names(std::move(names)) {}

  int Find(std::string_view name) const {  // -1 when unknown
    for (std::size_t i = 0; i < _names.size(); ++i)
      if (_names[i] == name) return static_cast<int>(i);
    return -1;
  }
  const std::string& NameOf(int layer) const { return _names.at(layer); }

  // One bit for each known name; unknown ones add nothing.
  Mask MaskOf(std::initializer_list<std::string_view> names) const {
    Mask mask = 0;
    for (const std::string_view name : names)
      if (const int layer = Find(name); layer >= 0) mask |= Mask{1} << layer;
    return mask;
  }

 private:
  std::vector<std::string> _names;
};

}  // namespace engine::scene
