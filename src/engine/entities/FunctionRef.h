#pragma once

#include <type_traits>
#include <utility>

namespace engine::entities {

// Refers to something callable for the length of one call. Unlike std::function it never allocates.
template <class Signature>
class FunctionRef;

template <class Result, class... Arguments>
class FunctionRef<Result(Arguments...)> {
 public:
  template <class Callable>
  FunctionRef(const Callable& callable)
      : _callable(&callable), _call([](const void* what, Arguments... arguments) -> Result {
          return (*static_cast<const Callable*>(what))(std::forward<Arguments>(arguments)...);
        }) {}
  Result operator()(Arguments... arguments) const {
    return _call(_callable, std::forward<Arguments>(arguments)...);
  }

 private:
  const void* _callable;
  Result (*_call)(const void*, Arguments...);
};

}  // namespace engine::entities
