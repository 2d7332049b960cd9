#pragma once

#include <functional>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/canvas/Slider.h"
#include "engine/canvas/TextView.h"
#include "engine/canvas/Toggle.h"
#include "engine/describe/Value.h"
#include "engine/scene/Link.h"

namespace core::eventbus {

using engine::describe::Value;

// The value as a T. Numbers become wider ones; nothing else changes its kind.
template <class T>
std::optional<T> CastTo(const Value& value) {
  if (const T* same = value.As<T>()) return *same;
  if constexpr (std::is_same_v<T, std::int64_t>)
    return value.Whole();
  else if constexpr (std::is_same_v<T, float>)
    return value.Whole();
  else if constexpr (std::is_same_v<T, double>)
    return value.Number();
  return {};
}

// Whether an operation with these parameters can take the arguments of a call.
template <class... Parameters>
bool ParametersMatch(const std::vector<Value>& arguments) {
  std::size_t at = 0;
  return arguments.size() == sizeof...(Parameters) && (CastTo<Parameters>(arguments[at++]) && ...);
}

// What a listener wants to hear of, and where the published value goes.
class ListenerTable {
 public:
  // Writes the value into a field of the listener, or shows it by the control that the field leads to.
  template <class T>
  ListenerTable& Field(std::string event, T& field) {
    _fields.push_back({std::move(event), [&field](const Value& value) {
                         if (const auto cast = CastTo<T>(value)) field = *cast;
                       }});
    return *this;
  }
  template <class Control>
  ListenerTable& Field(std::string event, const engine::scene::Link<Control>& field) {
    _fields.push_back({std::move(event), [&field](const Value& value) {
                         if (Control* control = field.Get()) Show(*control, value);
                       }});
    return *this;
  }

  template <class Listener, class T>
  ListenerTable& Method(std::string event, std::string name, Listener& listener,
                        void (Listener::*method)(T)) {
    _methods.push_back({std::move(event), [name, &listener, method](const Value& value) {
                          if (const auto cast = CastTo<std::decay_t<T>>(value))
                            (listener.*method)(*cast);
                          else
                            RefuseCast(name, value);
                        }});
    return *this;
  }

  // Fills the fields before it calls the methods.
  void Deliver(std::string_view event, const Value& value) const;

 private:
  struct Entry {
    std::string Event;
    std::function<void(const Value&)> Take;
  };

  static void Show(engine::canvas::TextView& label, const Value& value);
  static void Show(engine::canvas::Slider& slider, const Value& value);
  static void Show(engine::canvas::Toggle& toggle, const Value& value);
  static void RefuseCast(const std::string& method, const Value& value);

  std::vector<Entry> _fields;
  std::vector<Entry> _methods;
};

class IEventListener {
 public:
  virtual ~IEventListener() = default;
  virtual void Listen(ListenerTable& table) = 0;
};

}  // namespace core::eventbus
