#pragma once

#include <memory>
#include <type_traits>
#include <vector>

#include "engine/streams/Listener.h"

namespace engine::streams {

// Numbers and pointers go by value, all else by reference.
template <class T>
using Told = std::conditional_t<std::is_scalar_v<T>, T, const T&>;

// Tells those who listen, in the order in which they came, before Fire returns. Nothing is kept for later.
// Hand out a `const Subject&` where others may listen but not fire.
//
// Listeners may come, go, fire again and even destroy the subject while it fires: new ones are called
// from the next Fire on, ended ones not any more. What a listener throws leaves Fire.
template <class... Values>
class Subject {
 public:
  Subject() = default;
  Subject(const Subject&) = delete;
  Subject& operator=(const Subject&) = delete;
  ~Subject() {
    if (_audience && _audience->Firing > 0) _audience.release()->Orphaned = true;  // the loop below frees it
  }

  Subscription On(std::function<void(Told<Values>...)> call) const {
    if (!_audience) _audience = std::make_unique<Audience>();
    _audience->Sweep();
    auto listener = std::make_shared<Listener<Told<Values>...>>(std::move(call));
    _audience->Listeners.push_back(listener);
    return Subscription(std::move(listener));
  }

  void Fire(Told<Values>... values) {
    if (!_audience) return;
    Audience& audience = *_audience;
    const Round round(audience);
    for (std::size_t i = 0, count = audience.Listeners.size(); i < count && !audience.Orphaned; ++i) {
      auto& listener = *audience.Listeners[i];
      if (listener.Live)
        listener.Call(values...);
      else
        audience.Worn = true;
    }
  }

  bool HasListeners() const {
    if (_audience)
      for (const auto& listener : _audience->Listeners)
        if (listener->Live) return true;
    return false;
  }

 private:
  struct Audience {
    std::vector<std::shared_ptr<Listener<Told<Values>...>>> Listeners;
    int Firing = 0;
    bool Worn = false;  // some have ended and are to be removed
    bool Orphaned = false;

    void Sweep() {
      if (Firing > 0) return;
      std::erase_if(Listeners, [](const auto& listener) { return !listener->Live; });
      Worn = false;
    }
  };

  struct Round {
    explicit Round(Audience& audience) : Of(audience) { ++Of.Firing; }
    ~Round() {
      if (--Of.Firing > 0) return;
      if (Of.Orphaned)
        delete &Of;
      else if (Of.Worn)
        Of.Sweep();
    }
    Audience& Of;
  };

  mutable std::unique_ptr<Audience> _audience;
};

// For a control to offer: a button's click, a slot's selection. Others listen and do what was asked for.
template <class... Values>
using Command = Subject<Values...>;

}  // namespace engine::streams
