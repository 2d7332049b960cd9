#pragma once

#include <utility>

#include "engine/streams/Subject.h"

namespace engine::streams {

// A value that tells when it changes. Hand out a `const Property&` where others may only read and listen.
template <class T>
class Property {
 public:
  explicit Property(T initial = {}) : _value(std::move(initial)) {}

  const T& Value() const { return _value; }

  void Set(T value) {
    if (!(value == _value)) SetAndTell(std::move(value));
  }
  // Tells also when the value is the same as before.
  void SetAndTell(T value) {
    _value = std::move(value);
    const T told = _value;  // a listener may set another, or destroy this property
    _changes.Fire(told);
  }

  // Calls at once with the present value, then at each change.
  Subscription On(std::function<void(Told<T>)> call) const {
    auto subscription = _changes.On(call);
    const T told = _value;
    call(told);
    return subscription;
  }
  Subscription OnChange(std::function<void(Told<T>)> call) const { return _changes.On(std::move(call)); }

 private:
  T _value;
  Subject<T> _changes;
};

}  // namespace engine::streams
