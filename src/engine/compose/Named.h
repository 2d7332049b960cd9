#pragma once

#include <cstddef>
#include <string_view>

namespace engine::compose {

template <std::size_t Size>
struct Id {
  consteval Id(const char (&text)[Size]) {
    for (std::size_t i = 0; i < Size; ++i) Text[i] = text[i];
  }
  constexpr operator std::string_view() const { return {Text, Size - 1}; }
  char Text[Size];
};

// In a constructor: the service that was bound with this identifier.
//   Radar(Named<"ui", ICamera> camera)
template <Id Name, class T>
class Named {
 public:
  explicit Named(T& service) : _service(&service) {}
  T& operator*() const { return *_service; }
  T* operator->() const { return _service; }

 private:
  T* _service;
};

}  // namespace engine::compose
