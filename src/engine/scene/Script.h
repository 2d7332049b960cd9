#pragma once

#include <type_traits>

#include "engine/scene/Ref.h"

namespace engine::scene {

class Object;

// What makes an object more than a place: a shape, a collider, a view of the game. Override what you need;
// all hooks are public, so that the world knows which ones a class has and calls no others.
class Script : public Mortal {
 public:
  virtual ~Script() = default;

  virtual void OnCreated() {}     // the object and its other scripts are there
  virtual void OnEnabled() {}     // now, and each time the object becomes active again
  virtual void OnStart() {}       // once, before the first update
  virtual void OnUpdate() {}      // each frame
  virtual void OnLateUpdate() {}  // each frame, after all updates
  virtual void OnDisabled() {}
  virtual void OnDestroyed() {}

  Object& Owner() const { return *_owner; }
  bool IsEnabled() const { return _enabled; }
  void SetEnabled(bool enabled);

 private:
  friend class Object;
  friend class World;

  struct Hooks {
    bool Update = false;
    bool LateUpdate = false;
  };

  // Naming an inherited hook gives Script's own member type.
  template <class T>
  static constexpr Hooks HooksOf() {
    return {!std::is_same_v<decltype(&T::OnUpdate), void (Script::*)()>,
            !std::is_same_v<decltype(&T::OnLateUpdate), void (Script::*)()>};
  }

  // Tells the script when it begins or ceases to take part.
  void Refresh();

  Object* _owner = nullptr;
  Hooks _hooks;
  bool _enabled = true;
  bool _running = false;
};

}  // namespace engine::scene
