#pragma once

#include "engine/compose/Ask.h"

namespace engine::compose {

// A service that is found at first use, for two services that need each other. Don't use it in the
// constructor, which would close the circle, nor in the destructor, where the other may be gone.
template <class T>
class Lazy {
 public:
  explicit Lazy(Container& container) : _container(&container), _asker(detail::Asker(container)) {}
  explicit Lazy(T& known) : _found(&known) {}  // for tests

  T& operator*() const {
    if (!_found)
      _found = static_cast<T*>(detail::AskOneFor(_asker, *_container, TypeInfoOf<std::remove_const_t<T>>));
    return *_found;
  }
  T* operator->() const { return &**this; }

 private:
  Container* _container = nullptr;
  const TypeInfo* _asker = nullptr;
  mutable T* _found = nullptr;
};

}  // namespace engine::compose
