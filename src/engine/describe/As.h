#pragma once

namespace engine::describe {

// The value at this address. The caller knows its type from the record's description.
template <class T>
T& As(void* place) {
  return *static_cast<T*>(place);
}
template <class T>
const T& As(const void* place) {
  return *static_cast<const T*>(place);
}

}  // namespace engine::describe
