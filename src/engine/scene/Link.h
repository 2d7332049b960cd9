#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "engine/describe/Describe.h"
#include "engine/scene/Object.h"

namespace engine::scene {

// While a template's files are read, names in links are looked up below this object.
class LinkScope {
 public:
  explicit LinkScope(Object& root) : _outer(std::exchange(_current, this)), _root(root) {}
  ~LinkScope() { _current = _outer; }
  LinkScope(const LinkScope&) = delete;

  static Object* Find(std::string_view name);

 private:
  static LinkScope* _current;
  LinkScope* _outer;
  Object& _root;
};

// Another object of the same template, or a script on it, which the template's file gives by the object's
// name. An empty name leads nowhere, which the script must expect.
//
//   Link<canvas::Button> Interact;   …   Interact->Clicked()
template <class T>
class Link {
 public:
  static std::optional<Link> Parse(std::string_view name) {
    Link link;
    if (name.empty()) return link;
    link._object = LinkScope::Find(name);
    return link._object ? std::optional(link) : std::nullopt;
  }
  std::string ToText() const { return _object ? _object->Name() : ""; }

  T* Get() const {
    Object* object = _object.Get();
    if constexpr (std::is_same_v<T, Object>)
      return object;
    else
      return object ? object->Get<T>() : nullptr;
  }
  T* operator->() const { return Get(); }
  T& operator*() const { return *Get(); }
  explicit operator bool() const { return Get(); }

 private:
  Ref<Object> _object;
};

}  // namespace engine::scene

template <class T>
struct engine::describe::TypeFor<engine::scene::Link<T>>
    : engine::describe::CodedType<engine::scene::Link<T>, &engine::scene::Link<T>::ToText,
                                  &engine::scene::Link<T>::Parse> {
  static constexpr Type Make() { return TypeFor::CodedType::Make("an object of this template"); }
};
